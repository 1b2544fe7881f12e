import type { PostState } from '../records';
import { nextClientId } from './clientId';

export const generateDraftPostParams = <Networks>(state: PostState, networks: Networks) => ({
  state,
  posts: [{ id: nextClientId('post'), networks }],
});
