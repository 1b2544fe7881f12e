import type { deletePost, getPost, reschedulePost } from '@/core/actions/posts';
import {
  CREATE_DRAFT,
  DELETE_DRAFT,
  DELETE_POST,
  EDIT_DRAFT,
  GET_DRAFTS,
  GET_POST,
  postAnswers,
} from '@/core/actionTypes';
import { firstError } from '@/core/request';
import { sliceReducer } from '@/core/store/sliceReducer';
import type { Id, Post } from '@/foundation/records';
import { hasId, sameId } from '@/foundation/rules/ids';
import { isIdea } from '@/foundation/rules/postState';
import type { getDrafts } from './actions';

interface DraftsState {
  drafts?: { posts?: Post[] };
  /** Why the last load has failed. */
  loadFailure?: string;
  draftsLoading?: boolean;
  createDraftLoading?: boolean;
  editDraftLoading?: boolean;
  draftDeleteLoading?: boolean;
}

const initialState: DraftsState = {};

function withChanged(posts: Post[], changed: Post) {
  const entry = isIdea(changed) ? [changed] : [];
  const isHeld = posts.some(({ id }) => sameId(id, changed.id));
  if (!isHeld) return entry.length > 0 ? [...posts, changed] : posts;
  return posts.flatMap(post => (sameId(post.id, changed.id) ? entry : post));
}

function dropIdeas(state: DraftsState, ids: readonly Id[] | undefined) {
  const posts = state.drafts?.posts?.filter(post => !hasId(ids, post.id));
  if (posts) state.drafts = { posts };
}

export const draftsReducer = sliceReducer(initialState, on => {
  on.loading('draftsLoading', GET_DRAFTS);
  on.loading('createDraftLoading', CREATE_DRAFT);
  on.loading('editDraftLoading', EDIT_DRAFT);
  on.loading('draftDeleteLoading', DELETE_DRAFT);

  on.success<typeof getDrafts>(GET_DRAFTS, (state, { data }) => {
    state.drafts = data;
    delete state.loadFailure;
  });
  on.fail(GET_DRAFTS, (state, refusal) => {
    state.loadFailure = firstError({ payload: refusal });
  });

  // An idea can also be changed and deleted as a post, from its notification.
  on.success<typeof reschedulePost>(postAnswers, ({ drafts }, { data }) => {
    if (drafts?.posts) drafts.posts = withChanged(drafts.posts, data);
  });
  on.success<typeof deletePost>([DELETE_POST, DELETE_DRAFT], (state, { data }) => dropIdeas(state, data.deleted_ids));
  // A colleague has deleted it.
  on.fail<typeof getPost>(GET_POST, (state, refusal, { postId }) => {
    if (refusal?.status === 404) dropIdeas(state, [postId]);
  });

  on.workspaceLeft(() => initialState);
});
