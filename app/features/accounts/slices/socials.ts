import type { ConnectableAccount, Network } from '@/core/records';
import { sliceReducer } from '@/core/store/sliceReducer';

export interface SocialsState {
  /** What the network offered last. */
  accounts?: (ConnectableAccount & { provider: Network })[];
  accountsLoading?: boolean;
  connectThreadsAccountLoading?: boolean;
  connectFBGroupAccountLoading?: boolean;
  connectBlueskyAccountLoading?: boolean;
  reauthorizingBlueskyAccountLoading?: boolean;
}

const initialState: SocialsState = {};

export const socialsReducer = sliceReducer(initialState);
