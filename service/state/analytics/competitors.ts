import type { Account, Competitor, CompetitorAccount, FoundPage, Network, Post } from '@/foundation/records';

import { pictureUrl } from '../../pictures';
import { followedAtFirst, rivalPages } from '../../seed/competitors';
import { contentWriter } from '../../seed/content';
import { rivalStories } from '../../seed/stories';
import { withHashtags } from '../../seed/hashtags';
import { cycle, randomFrom } from '../../seed/random';
import { workspaceNames } from '../../seed/workspaces';
import { stateOf, type Db, type WorkspaceRow } from '../db';
import { linkOf } from '../posts';
import { addDays, hour, iso } from '../time';
import { followersOn } from './audience';
import { measure, ownPosts, type Asker, type Measured, type Question } from './measured';
import { sumOf, totalsOf } from './postFigures';

interface CompetitorRow extends CompetitorAccount {
  social_id: FoundPage['id'];
  /** The id of the workspace's account that the competitor is compared with. */
  rivalOf: number;
  posts: Omit<Post, 'user' | 'account'>[];
}

export const hasCompetitors = ({ provider }: Account) => provider in followedAtFirst;

export const pagesOn = (db: Db, provider: Network): FoundPage[] =>
  rivalPages.map((name, index) => ({
    id: `${provider}-${4200 + index}`,
    name,
    picture: pictureUrl(db, 'emblem', name),
    provider,
    verified: index % 3 === 0 ? 'verified' : undefined,
  }));

/** A story for each day. On the same day, no two of the pages that are followed from the start tell the same. */
function storiesFrom(db: Db, provider: Network, name: string) {
  const places = rivalStories(db);
  const [first = []] = places;
  const before = Object.keys(followedAtFirst).indexOf(provider);
  const start = sumOf(Object.values(followedAtFirst).slice(0, before), count => count) + rivalPages.indexOf(name);
  return Array.from({ length: places.length * first.length }, (_, day) =>
    cycle(cycle(places, start + day + Math.floor(day / first.length)), start + 5 * day),
  );
}

/** Half a year of posts, as the own accounts have. */
function postsFor(db: Db, workspace: WorkspaceRow, account: Account, id: number, name: string) {
  const random = randomFrom(`posts ${account.provider} ${name}`);
  const write = contentWriter(workspace, random, storiesFrom(db, account.provider, name));
  const today = iso(db.now()).slice(0, 10);
  const diligence = random.between(0.35, 0.9);
  const days = Array.from({ length: 180 }, (_, index) => addDays(today, -1 - index));

  return days
    .map(date => ({ date, content: write(account) }))
    .filter(() => random.chance(diligence))
    .map(({ date, content }): CompetitorRow['posts'][number] => {
      const postId = db.nextId();
      return {
        ...content,
        id: postId,
        account_id: id,
        state: 'published',
        text: content.media && content.text ? withHashtags(content, name + date, name) : content.text,
        scheduled_at: iso(Date.parse(date) + (6 + random.below(14)) * hour),
        post_link: linkOf(db, account, postId),
      };
    });
}

export function newCompetitor(db: Db, workspace: WorkspaceRow, account: Account, page: FoundPage): CompetitorRow {
  const { name, picture, provider } = page;
  const id = db.nextId();
  const posts = postsFor(db, workspace, account, id, name);
  return { id, social_id: page.id, name, picture, provider, rivalOf: account.id, posts };
}

export const competitorRows = stateOf((workspace: WorkspaceRow, db: Db): CompetitorRow[] =>
  Object.entries(workspace.name === workspaceNames.main ? followedAtFirst : {}).flatMap(([network, count]) => {
    const account = workspace.accounts.find(({ provider }) => provider === network);
    if (!account) return [];
    return pagesOn(db, account.provider)
      .slice(0, count)
      .map(page => newCompetitor(db, workspace, account, page));
  }),
);

export const competitorPost = (workspace: WorkspaceRow, db: Db, id: string) =>
  competitorRows(workspace, db)
    .flatMap(({ posts }) => posts)
    .find(post => String(post.id) === id);

export const competitorsOf = ({ workspace, db }: Asker, accounts: readonly Account[]) =>
  competitorRows(workspace, db).filter(({ rivalOf }) => accounts.some(({ id }) => id === rivalOf));

/** A competitor whose figures are still being gathered has no posts. */
export const postsOfCompetitor = (question: Question, competitor: CompetitorRow) =>
  competitor.competitor_sync_in_queue ? [] : measure(question, competitor, competitor.posts);

export const showCompetitor = ({
  id,
  name,
  picture,
  provider,
  competitor_sync_in_queue = false,
}: CompetitorAccount) => ({
  id,
  name,
  picture,
  provider,
  competitor_sync_in_queue,
});

function figuresOf({ from, to }: Question, account: CompetitorAccount, posts: readonly Measured[]): Competitor {
  const head = { id: account.id, account_id: account.id, account };
  if (account.competitor_sync_in_queue) return head;
  const { reach, engagement, engagement_rate } = totalsOf(posts.map(({ counts }) => counts));
  const countOf = (...types: string[]) => posts.filter(({ post }) => types.includes(post.type)).length;
  const figures = {
    followers: followersOn(account, to),
    followers_growth: followersOn(account, to) - followersOn(account, from),
    reach,
    posts_count: posts.length,
    engagement,
    engagement_rate,
    videos_count: countOf('video'),
    photos_count: countOf('photo', 'gif'),
    links_count: countOf('link', 'carousel'),
    statuses_count: countOf('status', 'poll'),
  };
  return { ...head, ...figures };
}

/** The own pages that have competitors come first, for comparison. Whole pages are compared, so no member counts. */
export function competitorFigures(question: Question): Competitor[] {
  const competitors = competitorsOf(question, question.accounts);
  const own = question.accounts.filter(({ id }) => competitors.some(({ rivalOf }) => rivalOf === id));
  return [
    ...own.map(account =>
      figuresOf(
        question,
        { ...showCompetitor({ ...account, picture: account.picture ?? '' }), my_account: true },
        ownPosts({ ...question, accounts: [account], memberId: undefined }),
      ),
    ),
    ...competitors.map(row => figuresOf(question, showCompetitor(row), postsOfCompetitor(question, row))),
  ];
}
