import { sliceReducer } from '@/core/store/sliceReducer';
import type { Mention, Person } from '@/foundation/records';

export interface MentionsState {
  mentions?: Mention[];
  /** The last search found nobody. */
  noMentions?: boolean;
  /** Who can be mentioned in a post's notes. */
  membersForPost?: Person[];
  mentionsLoading?: boolean;
  productsLoading?: boolean;
}

const initialState: MentionsState = {};

export const mentionsReducer = sliceReducer(initialState);
