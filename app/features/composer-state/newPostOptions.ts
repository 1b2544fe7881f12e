import type { getLocations } from '@/core/actions/locations';
import {
  CLEAR_HASHTAGS,
  GET_HASHTAGS,
  GET_LOCATIONS,
  GET_MEDIA_OPTIONS,
  GET_SIGNATURES,
  GET_X_COMMUNITIES,
} from '@/core/actionTypes';
import { sliceReducer } from '@/core/store/sliceReducer';
import type { AccountMediaOptions, AccountSignatures, HashtagSuggestion, Id, Place } from '@/foundation/records';
import type { getHashtags, MediaOptionsRequest, SignaturesRequest } from './actions/optionLists';

/** A list is absent until the first answer, and empty after a failure. */
interface NewPostOptionsState {
  hashtags?: HashtagSuggestion[];
  signatures?: AccountSignatures[];
  locations?: Place[];
  /** The account, or the network, whose location field searched last. */
  searchingLocationFor?: Id;
  mediaOptions?: AccountMediaOptions[];
  hashtagsLoading?: boolean;
  signaturesLoading?: boolean;
  locationsLoading?: boolean;
  mediaOptionsLoading?: boolean;
  getXCommunitiesLoading?: boolean;
}

const initialState: NewPostOptionsState = {};

export const newPostOptionsReducer = sliceReducer(initialState, on => {
  on.loading('hashtagsLoading', GET_HASHTAGS);
  on.success<typeof getHashtags>(GET_HASHTAGS, (state, { data }) => {
    // A hashtag without its text can't be added to the post.
    state.hashtags = data.filter(({ value }) => value);
  });
  on.fail(GET_HASHTAGS, state => void (state.hashtags = []));
  on.action(CLEAR_HASHTAGS, state => void (state.hashtags = []));

  on.loading('signaturesLoading', GET_SIGNATURES);
  on.success<() => SignaturesRequest>(GET_SIGNATURES, (state, { data }) => void (state.signatures = data));
  on.fail(GET_SIGNATURES, state => void (state.signatures = []));

  on.loading('locationsLoading', GET_LOCATIONS);
  on.request<typeof getLocations>(GET_LOCATIONS, (state, _request, { searchingLocationFor }) => {
    state.searchingLocationFor = searchingLocationFor;
  });
  on.success<typeof getLocations>(GET_LOCATIONS, (state, { data }) => void (state.locations = data));
  on.fail(GET_LOCATIONS, state => void (state.locations = []));

  on.loading('mediaOptionsLoading', GET_MEDIA_OPTIONS);
  on.success<() => MediaOptionsRequest>(GET_MEDIA_OPTIONS, (state, { data }) => void (state.mediaOptions = data));
  on.fail(GET_MEDIA_OPTIONS, state => void (state.mediaOptions = []));

  on.loading('getXCommunitiesLoading', GET_X_COMMUNITIES);
});
