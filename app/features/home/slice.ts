import type { Post } from '@/core/records';
import { sliceReducer } from '@/core/store/sliceReducer';

export interface DraftsState {
  drafts?: { posts: Post[] };
  draftsLoading?: boolean;
  createDraftLoading?: boolean;
  editDraftLoading?: boolean;
  draftDeleteLoading?: boolean;
}

const initialState: DraftsState = {};

export const draftsReducer = sliceReducer(initialState);
