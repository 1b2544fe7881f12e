import { getLabelsForDate, getLabelsForPostState } from '@/core/actions/labels';
import { getPosts, getPostsByDate, getRecyclePredictionsPostsByDate, type PostsQuery } from '@/core/actions/posts';
import type { Id, IsoDate, PostState } from '@/foundation/records';
import { getTimeslots } from '../actions';

/** Gathers a burst of typing or paging into one load. */
export const LOAD_WAIT = 400;

/** Their posts have no place in a calendar, and come by page. */
const undatedPostStates: readonly (PostState | '')[] = [
  'recurring',
  'recycling',
  'draft_undated',
  'draft',
  'draft_private',
  'draft_public',
  'recycling_expired',
  'recycling_failed',
  'recycling_locked',
  'recycling_paused',
  'recycling_pending',
  'recycling_reauth',
];

export const isUndated = (state: PostState | '') => undatedPostStates.includes(state);

/** All that the tab's header asks for, as plain data. */
export interface Question extends PostsQuery {
  state: PostState | '';
  accountIds: readonly Id[];
  /** Missing for an undated state. */
  range?: { from: IsoDate; to: IsoDate };
}

export const postsFor = ({ range, ...filter }: Question, page: number, isRenewal?: boolean) =>
  range ? getPostsByDate({ ...filter, ...range, isRenewal }) : getPosts({ ...filter, page, isRenewal });

export const labelsFor = ({ range, state, query }: Question) =>
  range ? getLabelsForDate(range.from, range.to, query) : getLabelsForPostState(state);

/** The service predicts without regard to state, type, member and labels. */
export const predictionsFor = ({ range, accountIds, query }: Question) =>
  range && getRecyclePredictionsPostsByDate({ accountIds, query, ...range });

export const timeslotsFor = ({ range, accountIds }: Question) =>
  range && accountIds.length === 1 ? getTimeslots(accountIds, range.from, range.to) : undefined;
