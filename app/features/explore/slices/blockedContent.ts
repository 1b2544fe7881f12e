import type { blockPost, blockUser } from '@/core/actions/blockedContent';
import { BLOCK_POST, BLOCK_USER } from '@/core/actionTypes';
import { sliceReducer } from '@/core/store/sliceReducer';
import type { Id } from '@/foundation/records';

/** Trending posts and authors that the user has hidden. Only this device knows them, for every workspace. */
interface BlockedContentState {
  blockedPosts: Id[];
  blockedUsers: Id[];
}

const initialState: BlockedContentState = { blockedPosts: [], blockedUsers: [] };

export const blockedContentReducer = sliceReducer(initialState, on => {
  on.action<typeof blockPost>(BLOCK_POST, (state, { postId }) => {
    state.blockedPosts.push(postId);
  });
  on.action<typeof blockUser>(BLOCK_USER, (state, { userId }) => {
    state.blockedUsers.push(userId);
  });
});
