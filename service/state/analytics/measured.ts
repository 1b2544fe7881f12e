// Published posts with their figures, and the question that picks among them.
import type { Account, PostInsight } from '@/foundation/records';

import { is, type Checked } from '../../http/is';
import { find, refuse } from '../../http/reply';
import type { Db, MemberRow, PostRow, UserRow, WorkspaceRow } from '../db';
import { accountsOf } from '../rights';
import { showPerson } from '../show';
import { dateIn, day } from '../time';
import { followersOn, type Page } from './audience';
import { countsOf, metricsOf, type Counts } from './postFigures';

type Content = Omit<PostRow, 'author' | 'labels' | 'notes'> & { author?: UserRow };

export interface Measured {
  post: Content;
  page: Page & Pick<Account, 'id' | 'picture'>;
  time: number;
  /** The day in the time zone of the user who asks. */
  date: string;
  counts: Counts;
}

export interface Period {
  from: string;
  to: string;
}

export interface Asker {
  db: Db;
  workspace: WorkspaceRow;
  member: MemberRow;
}

export const periodQuery = { from: is.day, to: is.day, member_id: is.optional(is.text) };

/** Who asks about which accounts, days and author. */
export interface Question extends Asker, Period {
  accounts: Account[];
  /** Missing: the question is about the whole workspace. */
  account?: Account;
  memberId?: string;
}

const givesInsights = ({ provider, type }: Account) =>
  provider !== 'telegram' && type !== 'fb_profile' && type !== 'fb_group';

export const findAccount = ({ workspace, member }: Asker, id: number | string) =>
  find(accountsOf(workspace, member), id, 'Account');

const LONGEST_PERIOD = 3660 * day;

export function questionOf(asker: Asker, asked: Checked<typeof periodQuery>, accountId?: number | string): Question {
  const { db, workspace, member } = asker;
  const { from, to, member_id } = asked;
  if (from > to) refuse(422, 'The period must not end before it starts.');
  if (Date.parse(to) - Date.parse(from) > LONGEST_PERIOD) refuse(422, 'Please choose a period of at most ten years.');
  const account = accountId === undefined ? undefined : findAccount(asker, accountId);
  const accounts = (account ? [account] : accountsOf(workspace, member)).filter(givesInsights);
  return { db, workspace, member, from, to, account, accounts, memberId: member_id || undefined };
}

export const zoneOf = ({ member }: Asker) => member.user.settings.timezone;

/** Gives the page's posts that went out in the period, with their figures. */
export function measure(question: Question, page: Measured['page'], posts: readonly Content[]): Measured[] {
  const { from, to } = question;
  const [roughStart, roughEnd] = [Date.parse(from) - day, Date.parse(to) + 2 * day];
  return posts.flatMap(post => {
    const { scheduled_at = '', text, type } = post;
    const time = Date.parse(scheduled_at);
    if (!(time >= roughStart && time < roughEnd)) return [];
    const date = dateIn(zoneOf(question), time);
    if (date < from || date > to) return [];
    // By the day in UTC, so that a post has the same figures for users in every zone.
    const published = scheduled_at.slice(0, 10);
    const followers = followersOn(page, published);
    const key = `${page.name} ${scheduled_at} ${text}`;
    const counts = countsOf({ key, provider: page.provider, followers, date: published, isVideo: type === 'video' });
    return { post, page, time, date, counts };
  });
}

export function ownPosts(question: Question): Measured[] {
  const { workspace, accounts, memberId } = question;
  const published = workspace.posts.filter(
    ({ state, post_link, author }) =>
      state === 'published' && post_link && (!memberId || String(author.id) === memberId),
  );
  return accounts.flatMap(account =>
    measure(
      question,
      account,
      published.filter(post => post.account_id === account.id),
    ),
  );
}

/** A reel, a story, a short or a document goes by that name. */
export const kindOf = ({ post }: Measured): string =>
  ['reel', 'story', 'short', 'document'].find(kind => kind === post.details.type) ?? post.type;

export function showInsight(db: Db, { post, page, time, counts }: Measured): PostInsight {
  const { author, ...content } = post as Content & Partial<PostRow>;
  const { notes: _notes, labels: _labels, ...shown } = content;
  return {
    ...shown,
    account_id: page.id,
    account_type: page.provider,
    user: author && showPerson(author),
    scheduled_at: new Date(time).toISOString(),
    details: {
      ...post.details,
      type: post.details.type ?? undefined,
      provider: page.provider,
      account: { id: page.id, name: page.name, picture: page.picture ?? '' },
    },
    analytics: metricsOf(db, counts),
  };
}
