import type { PostState } from '@/foundation/records';
import { nextClientId } from '@/foundation/utils/clientId';

export const generateDraftPostParams = <State extends PostState, Networks>(state: State, networks: Networks) => ({
  state,
  posts: [{ id: nextClientId('post'), networks }],
});
