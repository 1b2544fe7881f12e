import type { Account, Note, Recycling } from '@/foundation/records';

import { find, refuse } from '../http/reply';
import type { Db, MemberRow, PostRow, UserRow, WorkspaceRow } from './db';
import { demand, mayChange, postsOf } from './rights';
import { day, iso } from './time';

export interface PostCall {
  workspace: WorkspaceRow;
  member: MemberRow;
  params: { id: string };
}

export const findPost = ({ workspace, member, params }: PostCall) =>
  find(postsOf(workspace, member), params.id, 'Post');

/** The post that a path names, if the member may change it. */
export function findOwnPost(call: PostCall) {
  const post = findPost(call);
  demand(mayChange(call.member, post));
  return post;
}

export const accountOf = (workspace: WorkspaceRow, post: PostRow) =>
  workspace.accounts.find(({ id }) => id === post.account_id);

export const linkOf = (db: Db, { provider }: Account, postId: number) => `${db.origin}/network/${provider}/${postId}`;

export function demandFuture(db: Db, time: string | undefined) {
  // The pickers know no seconds, so the present minute counts.
  if (!time || Date.parse(time) < db.now() - 60_000) refuse(422, 'Please choose a time in the future.');
}

/** Why nothing can go out through this account, if there is a reason. */
export function obstacleOf(account: Account) {
  if (account.locked) return 'This account is locked. Upgrade your plan to post to it.';
  return account.permissions.can_access ? undefined : 'The access to this account has expired. Please reauthorize it.';
}

/** Sends a post out now. The reason of a failure is left in its `error`. */
export function publish(db: Db, account: Account, post: PostRow) {
  post.error = obstacleOf(account);
  post.state = post.error ? 'failed' : 'published';
  post.scheduled_at = iso(db.now());
  post.post_link = post.error ? undefined : linkOf(db, account, post.id);
}

/** Puts a post into the queue, behind an approval if the member needs one for its account. */
export function schedule(account: Account, member: MemberRow, post: PostRow) {
  const { approval_needed, approval_needed_by = [] } = member.access.get(account.id) ?? {};
  post.error = undefined;
  if (approval_needed) {
    const fallback = member.role === 'admin' ? 'client' : 'admin';
    post.state = 'scheduled_pending';
    post.approval_needed_by = approval_needed_by.length > 0 ? approval_needed_by : [fallback];
    post.approved_by = [];
  } else if (account.locked) {
    post.state = 'scheduled_locked';
  } else {
    post.state = account.permissions.can_access ? 'scheduled' : 'scheduled_reauth';
  }
}

export function addNote(db: Db, post: PostRow, user: UserRow, content: Pick<Note, 'text'> & Partial<Note>): Note {
  const note = { id: db.nextId(), user_id: user.id, created_at: iso(db.now()), read: true, ...content };
  post.notes.push(note);
  return note;
}

const daysIn = { Week: 7, Month: 30, Year: 365 };

/** The coming runs of a recycling post before `end`. */
export function runsOf(recycling: Partial<Recycling>, now: number, end: number): number[] {
  const { gap, gap_freq = 'Week', start_date, expire_count, expire_date } = recycling;
  const step = Math.max(1, Number(gap) || 1) * daysIn[gap_freq] * day;
  const first = start_date ? Date.parse(start_date) : now + step;
  const last = Math.min(end - 1, expire_date ? Date.parse(expire_date) : Infinity);
  const count = Math.min(Math.floor((last - first) / step) + 1, Number(expire_count) || Infinity);
  return Array.from({ length: Math.max(0, count) }, (_, run) => first + run * step).filter(time => time > now);
}
