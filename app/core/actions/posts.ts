import type {
  Account,
  Id,
  IsoDate,
  IsoDateTime,
  Note,
  Post,
  PostKind,
  PostState,
  PostType,
  Recurring,
  Recycling,
} from '@/foundation/records';
import {
  APPROVE_POST,
  CALL_OFF_POST_WAIT,
  CHANGE_POST_STATE,
  CHANGE_WORKSPACE,
  DECLINE_POST,
  DELETE_POST,
  DESTROY_POST,
  GET_POST,
  GET_POSTS,
  GET_RECYCLE_PREDICTION_POSTS,
  GET_SCHEDULED_POSTS,
  NEW_POST_POST_LIST_UPDATED,
  NEW_POST_SET_SHOULD_REFRESH_POST,
  POST_NOW,
  POSTS_SELECT_ACCOUNT,
  POSTS_SELECTED_LABELS_CHANGE,
  RESCHEDULE_POST,
  UPDATE_DRAFT_STATE,
  UPDATE_POST_LIST,
  UPDATE_POST_STATE,
  UPDATE_RECURRING_SETTINGS,
  UPDATE_RECYCLING_SETTINGS,
  WORKSPACE_IS_LOADING,
} from '../actionTypes';
import { endpoints, httpMethods, pathOf } from '../endpoints';
import { jobRequest, request, type Trace } from '../request';
import { localAction } from '../store/localAction';
import { traceNote } from './notes';

export interface PostsQuery {
  state?: PostState | '';
  postType?: PostType | PostKind;
  memberId?: Id;
  accountIds?: readonly Id[];
  labelIds?: readonly Id[];
  query?: string;
}

/** Whether only the service can tell which other posts belong in the list. */
export const isNarrowed = ({ postType, memberId, labelIds, query }: PostsQuery) =>
  Boolean(postType || memberId || labelIds?.length || query);

/** The first and the last day that are shown. */
type DateRange = { from: IsoDate; to: IsoDate };

type PostsAnswer = { posts: Post[]; total: number };

/** A silent reload after a change. Of a list that comes by page, it asks for the first one. */
type Renewal = { isRenewal?: boolean };

type Asked = Partial<{ page: number } & DateRange> & Pick<PostsQuery, 'state'> & Renewal & { isNarrowed: boolean };

function postsRequest(filter: PostsQuery & Renewal, part: { page: number } | DateRange) {
  const { state, postType, memberId, accountIds, labelIds, query, isRenewal } = filter;
  const params = {
    state,
    postType,
    member_id: memberId,
    account_ids: accountIds,
    ...part,
    labels: labelIds,
    query: query || undefined,
  };
  return request<PostsAnswer, Asked>(
    GET_POSTS,
    {
      url: endpoints.posts,
      method: httpMethods.get,
      answer: 'record',
      params,
      onlyNewest: true,
      outdatedBy: [endpoints.posts],
      isInitial: isRenewal,
    },
    { ...part, state, isRenewal, isNarrowed: isNarrowed(filter) },
  );
}

/** Pages count from 0. */
export const getPosts = ({ page, ...filter }: PostsQuery & Renewal & { page: number }) =>
  postsRequest(filter, { page });

export const getPostsByDate = ({ from, to, ...filter }: PostsQuery & Renewal & DateRange) =>
  postsRequest(filter, { from, to });

export const getScheduledPosts = () =>
  request<PostsAnswer>(GET_SCHEDULED_POSTS, {
    url: endpoints.posts,
    method: httpMethods.get,
    answer: 'record',
    params: { state: 'scheduled', page: 0 },
    outdatedBy: [endpoints.posts],
  });

export const getRecyclePredictionsPostsByDate = ({
  accountIds,
  from,
  to,
  query,
}: Pick<PostsQuery, 'accountIds' | 'query'> & DateRange) =>
  request<{ posts: Post[] }>(GET_RECYCLE_PREDICTION_POSTS, {
    url: endpoints.recyclePredictions,
    method: httpMethods.get,
    answer: 'record',
    params: { account_ids: accountIds, from, to, query: query || undefined },
    onlyNewest: true,
    outdatedBy: [endpoints.posts],
  });

/** Silent by default: give false for `isInitial` where the user has to wait for the post. They can then call it off. */
export const getPost = (postId: Id, isInitial = true) =>
  request<Post, { postId: Id }>(
    GET_POST,
    {
      url: pathOf(endpoints.posts, postId),
      method: httpMethods.get,
      answer: 'record',
      isInitial,
      outdatedBy: [endpoints.posts],
      droppedBy: isInitial ? undefined : [CALL_OFF_POST_WAIT],
    },
    { postId },
  );

export const callOffPostWait = () => localAction(CALL_OFF_POST_WAIT);

interface Decision {
  /** Missing when the answer was lost, and only the note shows that the decision went through. */
  post?: Post;
  note: Note;
}

export const approvePost = (postId: Id, userId?: Id) =>
  request<Decision>(APPROVE_POST, {
    url: endpoints.approvePost(postId),
    method: httpMethods.put,
    answer: 'record',
    trace: { ...traceNote(postId, userId, { reason: 'approved' }), answer: ([note]) => ({ data: { note } }) },
  });

export const declinePost = (postId: Id, reason: string, userId?: Id) =>
  request<Decision>(DECLINE_POST, {
    url: endpoints.declinePost(postId),
    method: httpMethods.put,
    answer: 'record',
    data: { text: reason },
    trace: {
      ...traceNote(postId, userId, { text: reason, reason: 'declined' }),
      answer: ([note]) => ({ data: { note } }),
    },
  });

/** "published" marks a reminder post as posted by hand. */
export const changePostState = (postId: Id, state: PostState) =>
  request<Post>(CHANGE_POST_STATE, {
    url: pathOf(endpoints.posts, postId, state),
    method: httpMethods.put,
    answer: 'record',
  });

/** Pauses or resumes a recycling post. */
export const updatePostState = (postId: Id, state: PostState) =>
  request<Post>(UPDATE_POST_STATE, {
    url: endpoints.updatePostState(postId),
    method: httpMethods.put,
    answer: 'record',
    data: { state },
  });

export const updateDraftState = (postId: Id, state: PostState) =>
  request<Post>(UPDATE_DRAFT_STATE, {
    url: endpoints.updateDraftState(postId),
    method: httpMethods.put,
    answer: 'record',
    data: { state },
  });

/** The time carries the offset of the user's zone. */
export const reschedulePost = (postId: Id, time: IsoDateTime) =>
  request<Post>(RESCHEDULE_POST, {
    url: endpoints.reschedulePost(postId),
    method: httpMethods.put,
    answer: 'record',
    data: { scheduled_at: time },
  });

/**
 * A job that succeeds may still hold the network's refusal in `failure`. A post whose `state` is already "published" is
 * sent once more, and its state can't tell whether that went through.
 */
export const postNow = (postId: Id, state?: PostState) => {
  const trace: Trace<Post> = {
    list: getPost(postId).payload.request,
    known: [],
    isSlow: true,
    find: post => ((post as Post).state === 'published' ? [post as Post] : []),
    answer: ([post]) => ({ payload: [{ post }] }),
  };
  return jobRequest<{ post: Post; failure?: string }[]>(POST_NOW, {
    url: endpoints.postNow(postId),
    method: httpMethods.post,
    trace: state === 'published' ? undefined : trace,
  });
};

export const updateRecurringSettings = (postId: Id, recurring: Recurring) =>
  request<Post>(UPDATE_RECURRING_SETTINGS, {
    url: endpoints.updateRecurringSettings(postId),
    method: httpMethods.put,
    answer: 'record',
    data: { recurring },
  });

export const updateRecyclingSettings = (postId: Id, recycling: Recycling) =>
  request<Post>(UPDATE_RECYCLING_SETTINGS, {
    url: endpoints.updateRecyclingSettings(postId),
    method: httpMethods.put,
    answer: 'record',
    data: { recycling },
  });

/** For a published post. */
export const destroyPost = (postId: Id) => {
  const trace: Trace<Post> = {
    list: getPost(postId).payload.request,
    known: [],
    find: post => ((post as Post).state === 'published_deleted' ? [post as Post] : []),
    answer: ([post]) => ({ data: { post } }),
  };
  return request<{ post: Post }>(DESTROY_POST, {
    url: endpoints.destroyPost(postId),
    method: httpMethods.delete,
    answer: 'record',
    trace,
  });
};

/** Finds out after a lost answer whether the post is gone: a second try would then be refused. */
export const traceDeletion = (postId: Id): Trace => ({
  list: getPost(postId).payload.request,
  known: [],
  gone: [{ id: postId }],
  find: () => [],
  answer: () => ({ data: { deleted_ids: [postId] } }),
});

/** For a post that is not published. The service refuses with a success whose `deleted_ids` is empty. */
export const deletePost = (postId: Id) =>
  request<{ deleted_ids: number[] }>(DELETE_POST, {
    url: endpoints.posts,
    method: httpMethods.delete,
    answer: 'record',
    params: { post_ids: [postId] },
    trace: traceDeletion(postId),
  });

export const postsSelectAccount = (account: Account) => localAction(POSTS_SELECT_ACCOUNT, { account });

export const postsSelectedLabelsChange = (selectedLabels: Id[]) =>
  localAction(POSTS_SELECTED_LABELS_CHANGE, { selectedLabels });

export const postsSetShouldRefreshPost = (shouldRefreshPost?: Post) =>
  localAction(NEW_POST_SET_SHOULD_REFRESH_POST, { shouldRefreshPost });

/** The states whose lists have to reload; null once they have. */
export const postsListUpdated = (state: PostState[] | null) => localAction(NEW_POST_POST_LIST_UPDATED, { state });

export const updatePostList = (post: Post) => localAction(UPDATE_POST_LIST, { post });

export const changeWorkspace = () => localAction(CHANGE_WORKSPACE, {});

export const workspaceLoading = (loading: boolean) => localAction(WORKSPACE_IS_LOADING, { workspaceLoading: loading });
