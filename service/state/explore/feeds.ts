// RSS feeds and their stored articles. No address is fetched: every feed writes about the same places.
import type { Account, Article, RssFeed } from '@/foundation/records';

import type { Motif } from '../../pictures';
import { cycle, randomFrom } from '../../seed/random';
import { stateOf, type Db, type WorkspaceRow } from '../db';
import { scheduleOf } from '../postingSchedule';
import { day, hour } from '../time';
import { mentions, writeArticle } from './articles';

export type StoredArticle = Article & { id: number; url: string };

export interface FeedRow {
  record: RssFeed;
  id: number;
  articles: StoredArticle[];
  /** How many of the feed's headlines have been read, stored or not. */
  read: number;
}

const places = ['Lofoten', 'Lake Bled', 'the Dolomites', 'Madeira', 'Skye', 'Lapland', 'the Azores'];

const phrases: [headline: string, motif: Motif][] = [
  ['Three days in %s', 'landscape'],
  ['Hiking %s without the crowds', 'hikers'],
  ['Where to eat in %s', 'soup'],
  ['A photographer’s guide to %s', 'aurora'],
  [
    'We went to %s by train, ferry and bicycle, and this is everything that we wish somebody had told us before',
    'train',
  ],
  ['Winter in %s', 'hut'],
  ['Sponsored: the best hotels in %s', 'harbour'],
  ['What a week in %s really costs', 'chart'],
  ['Camping in %s', 'camp'],
  ['Meet the people of %s', 'guests'],
  ['Getting to %s by train', 'train'],
];

function headline({ record, read }: FeedRow) {
  const index = randomFrom(record.url).below(77) + read;
  const round = Math.floor(read / (places.length * phrases.length));
  const [phrase, motif] = cycle(phrases, index);
  return { title: phrase.replace('%s', cycle(places, index)) + (round > 0 ? `, part ${round + 1}` : ''), motif };
}

const passes = ({ include_keywords: wanted, exclude_keywords: unwanted }: RssFeed, title: string) =>
  (wanted.length === 0 || wanted.some(word => mentions(title, word))) && !unwanted.some(word => mentions(title, word));

/** Reads the feed's next headline, and stores it if the keywords let it pass. */
export function readNext(db: Db, feed: FeedRow, time: number): StoredArticle | undefined {
  const { title, motif } = headline(feed);
  feed.read++;
  if (!passes(feed.record, title)) return undefined;
  const written = writeArticle(db, { title, source: feed.record.name, motif, section: 'articles', time });
  const article = { ...written, id: db.nextId(), used: false };
  feed.articles.push(article);
  return article;
}

type NewFeed = Pick<RssFeed, 'name' | 'url'> & Partial<RssFeed>;

/** Makes a feed that already has the articles of the last weeks. */
export function gatherFeed(db: Db, values: NewFeed, count = 22): FeedRow {
  const id = db.nextId();
  const record: RssFeed = {
    id,
    include_keywords: [],
    exclude_keywords: [],
    accounts: [],
    action: 'none',
    post_as_photo: false,
    title_as_caption: false,
    description_as_caption: false,
    delay: { duration: 0, unit: 'Minute' },
    ...values,
  };
  const feed = { id, record, articles: [], read: 0 };
  const newest = Math.floor(db.now() / day) * day - randomFrom(record.url).below(20) * hour;
  for (let age = count - 1; age >= 0; age--) readNext(db, feed, newest - age * day);
  return feed;
}

const neverTargets: readonly string[] = ['wordpress_basic', 'wordpress_oauth', 'youtube', 'tiktok'];

export const canBeTarget = ({ provider, locked, permissions, default_board }: Account) =>
  !neverTargets.includes(provider) &&
  !locked &&
  permissions.can_access === true &&
  (provider !== 'pinterest' || Boolean(default_board));

/** One feed for each `action`. A workspace without accounts starts without feeds. */
export const feedsOf = stateOf((workspace: WorkspaceRow, db: Db): FeedRow[] => {
  if (workspace.accounts.length === 0) return [];
  const targets = workspace.accounts.filter(canBeTarget);
  const labelled = targets.flatMap(account => {
    const label = scheduleOf(workspace, account).find(slot => slot.type === 'any' && slot.label)?.label?.name;
    return label ? { id: account.id, label } : [];
  });

  const feeds = [
    gatherFeed(db, { name: 'Slow Travel Journal', url: 'https://slow-travel.example.com/feed.xml' }, 26),
    gatherFeed(db, {
      name: 'Trail Notes',
      url: 'https://trail-notes.example.com/rss',
      exclude_keywords: ['Sponsored'],
      action: 'post_now',
      accounts: targets.slice(0, 2).map(({ id }) => ({ id, label: '' })),
      title_as_caption: true,
      delay: { duration: 15, unit: 'Minute' },
    }),
    gatherFeed(db, {
      name: 'Rail & Ferry Magazine',
      url: 'https://rail-and-ferry.example.com/atom.xml',
      include_keywords: ['train', 'winter', 'week', 'days'],
      action: 'auto_schedule',
      accounts: labelled.slice(0, 2),
      post_as_photo: true,
      description_as_caption: true,
    }),
  ];
  for (const { articles } of feeds) articles.forEach((article, index) => (article.used = index % 3 === 1));
  return feeds;
});
