import { sliceReducer } from '@/core/store/sliceReducer';
import type { Id } from '@/foundation/records';

/** Trending posts and authors that the user has hidden. Only this device knows them, for every workspace. */
export interface BlockedContentState {
  blockedPosts: Id[];
  blockedUsers: Id[];
}

const initialState: BlockedContentState = { blockedPosts: [], blockedUsers: [] };

export const blockedContentReducer = sliceReducer(initialState);
