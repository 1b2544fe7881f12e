import { freeze, original, type Draft } from '@reduxjs/toolkit';
import type { DeleteAccountRequest, getAccounts } from '@/core/actions/accounts';
import type { getLabels } from '@/core/actions/labels';
import type * as actions from '@/core/actions/posts';
import {
  ADD_NOTE,
  APPROVE_POST,
  CHANGE_WORKSPACE,
  DECLINE_POST,
  DELETE_ACCOUNT,
  DELETE_DRAFT,
  DELETE_POST,
  DESTROY_POST,
  EDIT_NOTE,
  GET_ACCOUNTS,
  GET_LABELS,
  GET_POST,
  GET_POST_NOTES,
  GET_POSTS,
  GET_RECYCLE_PREDICTION_POSTS,
  GET_SCHEDULED_POSTS,
  NEW_POST_SET_SHOULD_REFRESH_POST,
  POST_NOW,
  postAnswers,
  POSTS_SELECT_ACCOUNT,
  POSTS_SELECTED_LABELS_CHANGE,
  UPDATE_POST_LIST,
  WORKSPACE_IS_LOADING,
} from '@/core/actionTypes';
import { firstError } from '@/core/request';
import { sliceReducer } from '@/core/store/sliceReducer';
import type { Account, Id, Post, PostsPage } from '@/foundation/records';
import { isSelectedAccount } from '@/foundation/rules/accounts';
import { sameId } from '@/foundation/rules/ids';
import { type LoadedPosts, withChange, withPage, withPost, withoutPosts } from './loadedPosts';

interface PostsState {
  /** What the posts tab shows: a range of days, or the pages of an undated state joined. */
  posts?: LoadedPosts;
  /** Future recycles, which the calendars show beside the posts. */
  predictions?: PostsPage;
  scheduledPosts?: PostsPage;
  /** The filter bar's choice, in the order in which it was made. */
  selectedAccounts: Account[];
  selectedLabels: Id[];
  /** The post as the service returned it after the last action on it. */
  shouldRefreshPost: Post | null;
  /** Why the last "publish now" did not go out. */
  failures: string | false;
  deleted_ids?: Id[];
  /** The last published post that was deleted on its network. */
  destroyed_id?: Id;
  /** A workspace switch is reloading the workspace's data. */
  workspaceLoading: boolean;
  postsLoading?: boolean;
  predictionsLoading?: boolean;
  scheduledPostsLoading?: boolean;
  postLoading?: boolean;
  notesLoading?: boolean;
  addNoteLoading?: boolean;
  editNoteLoading?: boolean;
  postApproveLoading?: boolean;
  postDeclineLoading?: boolean;
  postDeleteLoading?: boolean;
  postNowLoading?: boolean;
}

const initialState: PostsState = {
  workspaceLoading: false,
  selectedAccounts: [],
  selectedLabels: [],
  failures: false,
  shouldRefreshPost: null,
};

type Lists = Pick<PostsState, 'posts' | 'predictions' | 'scheduledPosts'>;

/** Works on the original lists, since the draft would make a proxy for each of thousands of posts. */
function changeLists(state: Draft<PostsState>, change: (lists: Lists) => Lists) {
  Object.assign(state, change(original(state) ?? {}));
}

/** Puts the post in place of its older copies, and hands it to the screen that has it open. */
function takeChanged(state: Draft<PostsState>, post: Post | undefined) {
  state.shouldRefreshPost = post ?? null;
  if (!post) return;
  changeLists(state, ({ posts }) => ({ posts: posts && withChange(posts, post) }));
}

function dropPosts(state: Draft<PostsState>, ids: readonly Id[]) {
  changeLists(state, ({ posts, predictions, scheduledPosts }) => ({
    posts: posts && withoutPosts(posts, ids),
    predictions: predictions && withoutPosts(predictions, ids),
    scheduledPosts: scheduledPosts && withoutPosts(scheduledPosts, ids),
  }));
}

/** Makes a new list only if an account leaves it, because the tab loads its posts anew with each new list. */
function keepSelected(state: Draft<PostsState>, stays: (account: Account) => boolean) {
  if (!state.selectedAccounts.every(stays)) state.selectedAccounts = state.selectedAccounts.filter(stays);
}

export const postsReducer = sliceReducer(initialState, on => {
  on.loading('postsLoading', GET_POSTS);
  on.loading('predictionsLoading', GET_RECYCLE_PREDICTION_POSTS);
  on.loading('scheduledPostsLoading', GET_SCHEDULED_POSTS);
  on.loading('postLoading', GET_POST);
  on.loading('notesLoading', GET_POST_NOTES);
  on.loading('addNoteLoading', ADD_NOTE);
  on.loading('editNoteLoading', EDIT_NOTE);
  on.loading('postApproveLoading', APPROVE_POST);
  on.loading('postDeclineLoading', DECLINE_POST);
  on.loading('postDeleteLoading', DELETE_POST, DESTROY_POST);
  on.loading('postNowLoading', POST_NOW);

  on.success<typeof actions.getPosts>(GET_POSTS, (state, { data }, { page, state: listOf, isNarrowed, isRenewal }) =>
    changeLists(state, ({ posts: held }) => {
      const isPaged = page !== undefined;
      const posts = isPaged ? withPage(held, data, page, isRenewal) : [...data.posts];
      return { posts: freeze({ posts, total: data.total, listOf, isNarrowed, isPaged }) };
    }),
  );
  on.success<typeof actions.getRecyclePredictionsPostsByDate>(GET_RECYCLE_PREDICTION_POSTS, (state, { data }) => {
    state.predictions = freeze({ posts: data.posts.map(post => ({ ...post, isComingRun: true })) });
  });
  on.success<typeof actions.getScheduledPosts>(GET_SCHEDULED_POSTS, (state, { data }) => {
    state.scheduledPosts = freeze(data);
  });

  on.success<typeof actions.reschedulePost>(postAnswers, (state, { data }) => takeChanged(state, data));
  on.success<typeof actions.approvePost>([APPROVE_POST, DECLINE_POST], (state, { data }) => {
    if (data.post) takeChanged(state, data.post);
  });
  on.action<typeof actions.postsSetShouldRefreshPost>(NEW_POST_SET_SHOULD_REFRESH_POST, (state, payload) =>
    takeChanged(state, payload.shouldRefreshPost),
  );
  on.action<typeof actions.updatePostList>(UPDATE_POST_LIST, (state, { post }) => {
    takeChanged(state, post);
    const { posts, scheduledPosts } = original(state) ?? {};
    const list = posts ?? (scheduledPosts && { ...scheduledPosts, listOf: 'scheduled' });
    const { selectedAccounts } = state;
    const isWanted = selectedAccounts.length === 0 || isSelectedAccount(selectedAccounts, post.account_id);
    if (list && isWanted) state.posts = withPost(list, post);
  });
  on.success<typeof actions.destroyPost>(DESTROY_POST, (state, { data }) => {
    takeChanged(state, data.post);
    state.destroyed_id = data.post.id;
  });
  on.success<typeof actions.deletePost>([DELETE_POST, DELETE_DRAFT], (state, { data: { deleted_ids } }) => {
    state.deleted_ids = deleted_ids;
    dropPosts(state, deleted_ids ?? []);
  });
  // A colleague has deleted it.
  on.fail<typeof actions.getPost>(GET_POST, (state, refusal, { postId }) => {
    if (refusal?.status === 404) dropPosts(state, [postId]);
  });
  on.success<typeof actions.postNow>(POST_NOW, (state, { payload }) => {
    takeChanged(state, payload?.[0]?.post);
    state.failures = payload?.[0]?.failure || false;
  });
  on.fail(POST_NOW, (state, refusal) => {
    state.failures = firstError({ payload: refusal });
  });

  on.action<typeof actions.postsSelectAccount>(POSTS_SELECT_ACCOUNT, (state, { account }) => {
    if (isSelectedAccount(state.selectedAccounts, account.id)) keepSelected(state, ({ id }) => id !== account.id);
    else state.selectedAccounts.push(account);
  });
  on.action<typeof actions.postsSelectedLabelsChange>(POSTS_SELECTED_LABELS_CHANGE, (state, { selectedLabels }) => {
    state.selectedLabels = selectedLabels;
  });
  // An account or label that is gone has no chip left with which the user could unselect it.
  on.success<typeof getAccounts>(GET_ACCOUNTS, (state, { data }) =>
    keepSelected(state, ({ id }) => isSelectedAccount(data, id)),
  );
  on.success<() => DeleteAccountRequest>(DELETE_ACCOUNT, (state, _answer, { accountId }) =>
    keepSelected(state, ({ id }) => !sameId(id, accountId)),
  );
  on.success<typeof getLabels>(GET_LABELS, (state, { data }) => {
    const stays = (id: Id) => data.data.some(label => sameId(label.id, id));
    // The tab loads anew with each new list.
    if (!state.selectedLabels.every(stays)) state.selectedLabels = state.selectedLabels.filter(stays);
  });

  on.action(CHANGE_WORKSPACE, () => initialState);
  on.workspaceLeft(() => initialState);
  on.action<typeof actions.workspaceLoading>(WORKSPACE_IS_LOADING, (state, payload) => {
    state.workspaceLoading = payload.workspaceLoading;
  });
});
