import type { Id } from '@/foundation/records';
import { BLOCK_POST, BLOCK_USER } from '../actionTypes';
import { localAction } from '../store/localAction';

export const blockPost = (postId: Id) => localAction(BLOCK_POST, { postId });

/** `userId` is the id of the account that wrote the post. */
export const blockUser = (userId: Id) => localAction(BLOCK_USER, { userId });
