import type { Album, HashtagSuggestion, Id, Place } from '@/core/records';
import { sliceReducer } from '@/core/store/sliceReducer';

export interface NewPostOptionsState {
  hashtags?: HashtagSuggestion[];
  signatures?: { account_id: number; signatures: { id: number; label: string }[] }[];
  locations?: Place[];
  /** The account, or the network, whose location field searched last. */
  searchingLocationFor?: Id;
  /** One entry for each account. */
  mediaOptions?: { id: number; watermarks: { id: Id; name: string }[]; albums: Album[] }[];
  hashtagsLoading?: boolean;
  signaturesLoading?: boolean;
  locationsLoading?: boolean;
  mediaOptionsLoading?: boolean;
  getXCommunitiesLoading?: boolean;
}

const initialState: NewPostOptionsState = {};

export const newPostOptionsReducer = sliceReducer(initialState);
