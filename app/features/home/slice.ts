import type { updateDraftState } from '@/core/actions/posts';
import { CREATE_DRAFT, DELETE_DRAFT, EDIT_DRAFT, GET_DRAFTS, UPDATE_DRAFT_STATE } from '@/core/actionTypes';
import { firstError } from '@/core/request';
import { sliceReducer } from '@/core/store/sliceReducer';
import type { Post } from '@/foundation/records';
import { hasId, sameId } from '@/foundation/rules/ids';
import type { deleteDraft, editDraft, getDrafts } from './actions';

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

const withChanged = (posts: Post[], changed: Post) => posts.map(post => (sameId(post.id, changed.id) ? changed : post));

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

  on.success<typeof editDraft>(EDIT_DRAFT, (state, { data }) => {
    const posts = state.drafts?.posts;
    if (!posts) return;
    state.drafts = { posts: posts.some(({ id }) => sameId(id, data.id)) ? withChanged(posts, data) : [...posts, data] };
  });
  // The reload that follows a switch may fail.
  on.success<typeof updateDraftState>(UPDATE_DRAFT_STATE, ({ drafts }, { data }) => {
    if (drafts?.posts) drafts.posts = withChanged(drafts.posts, data);
  });
  on.success<typeof deleteDraft>(DELETE_DRAFT, (state, { data: { deleted_ids } }) => {
    const posts = state.drafts?.posts?.filter(post => !hasId(deleted_ids, post.id));
    if (posts) state.drafts = { posts };
  });

  on.workspaceLeft(() => initialState);
});
