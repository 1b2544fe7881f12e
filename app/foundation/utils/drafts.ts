import type { PostState } from '../records';
import { nextClientId } from './clientId';

export const generateDraftPostParams = <State extends PostState, Networks>(state: State, networks: Networks) => ({
  state,
  posts: [{ id: nextClientId('post'), networks }],
});
