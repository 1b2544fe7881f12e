import type { PostState } from '@/foundation/records';

import { is, type Checked } from '../http/is';
import { find, refuse } from '../http/reply';
import type { MemberRow, PostRow, WorkspaceRow } from './db';
import { accountsOf, postsOf } from './rights';
import { spanOf } from './time';

const groups = {
  scheduled: [
    'scheduled',
    'approved',
    'scheduled_locked',
    'scheduled_approved',
    'scheduled_reauth',
    'scheduled_pending',
    'scheduled_declined',
  ],
  published: ['published', 'published_deleted', 'published_hidden'],
  draft: ['draft', 'draft_dated', 'draft_undated', 'draft_private', 'draft_public'],
  draft_ideas: ['draft_private', 'draft_public'],
  recycling: [
    'recycling',
    'recycling_active',
    'recycling_locked',
    'recycling_pending',
    'recycling_declined',
    'recycling_reauth',
    'recycling_failed',
    'recycling_paused',
    'recycling_expired',
  ],
} satisfies Record<string, PostState[]>;

const stateFilter = is.oneOf([...new Set(Object.values(groups).flat()), 'failed', 'recurring', 'draft_ideas']);
export const postTypes = ['status', 'photo', 'video', 'link', 'gif', 'article', 'carousel', 'poll'] as const;

/** A group's name stands for the whole group. */
export function isIn(wanted: ReturnType<typeof stateFilter>, { state, scheduled_at }: PostRow): boolean {
  if (state === 'draft' && wanted === (scheduled_at ? 'draft_dated' : 'draft_undated')) return true;
  if (state === 'recycling' && wanted === 'recycling_active') return true;
  const byName: Partial<Record<string, PostState[]>> = groups;
  return byName[wanted]?.includes(state) ?? state === wanted;
}

export const postFilter = {
  state: is.optional(stateFilter),
  postType: is.optional(is.oneOf([...postTypes, 'reel', 'story', 'short', 'document'])),
  member_id: is.optional(is.id),
  account_ids: is.optional(is.list(is.id)),
  labels: is.optional(is.list(is.id)),
  query: is.optional(is.text),
  from: is.optional(is.day),
  to: is.optional(is.day),
};

type Filter = Partial<Checked<typeof postFilter>>;

/** `from` and `to` are days in the member's time zone. */
export function rangeOf(from: string | undefined, to: string | undefined, { user }: MemberRow) {
  if (!from || !to || from > to) refuse(422, 'The range needs its first and its last day, in this order.');
  return spanOf(from, to, user.settings.timezone);
}

export function filterPosts(workspace: WorkspaceRow, member: MemberRow, filter: Filter): PostRow[] {
  const { state, postType, member_id, labels, from, to } = filter;
  const accountIds = filter.account_ids?.map(id => find(accountsOf(workspace, member), id, 'Account').id);
  const words = filter.query?.trim().toLowerCase();
  const range = (from ?? to) && rangeOf(from, to, member);

  return postsOf(workspace, member).filter(post => {
    const time = Date.parse(post.scheduled_at ?? '');
    return (
      (!range || (time >= range.start && time < range.end)) &&
      (!state || isIn(state, post)) &&
      (!postType || post.type === postType || post.details.type === postType) &&
      (!member_id || post.author.id === member_id) &&
      (!accountIds || accountIds.some(id => id === post.account_id)) &&
      (!labels || post.labels.some(({ id }) => labels.includes(id))) &&
      (!words || [post.text, post.title].some(text => text?.toLowerCase().includes(words)))
    );
  });
}
