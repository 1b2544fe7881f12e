import { sliceReducer } from '@/core/store/sliceReducer';
import type { Post } from '@/foundation/records';

export interface DraftsState {
  drafts?: { posts: Post[] };
  draftsLoading?: boolean;
  createDraftLoading?: boolean;
  editDraftLoading?: boolean;
  draftDeleteLoading?: boolean;
}

const initialState: DraftsState = {};

export const draftsReducer = sliceReducer(initialState);
