import {
  CLEAR_MENTIONS,
  GET_MENTIONS,
  GET_MENTIONS_FOR_POST_MEMBERS,
  GET_TAG_PRODUCTS,
  SET_MENTIONS_LOADING,
} from '@/core/actionTypes';
import { sliceReducer } from '@/core/store/sliceReducer';
import type { Mention, Person } from '@/foundation/records';
import type { getMentions, getMentionsForPostMembers, setMentionsLoading } from './actions';

interface MentionsState {
  mentions?: Mention[];
  /** The last search found nobody. */
  noMentions?: boolean;
  /** Who can be mentioned in a post's notes. */
  membersForPost?: Person[];
  mentionsLoading?: boolean;
  productsLoading?: boolean;
}

const initialState: MentionsState = {};

export const mentionsReducer = sliceReducer(initialState, on => {
  on.loading('mentionsLoading', GET_MENTIONS, GET_MENTIONS_FOR_POST_MEMBERS);
  on.loading('productsLoading', GET_TAG_PRODUCTS);
  on.action<typeof setMentionsLoading>(SET_MENTIONS_LOADING, (state, { value }) => {
    state.mentionsLoading = value;
  });

  on.request(GET_MENTIONS, state => {
    state.noMentions = undefined;
  });
  on.success<typeof getMentions>(GET_MENTIONS, (state, { data }) => {
    state.mentions = data;
    state.noMentions = data.length === 0;
  });
  on.fail(GET_MENTIONS, state => {
    state.mentions = [];
    state.noMentions = undefined;
  });
  on.action(CLEAR_MENTIONS, state => {
    state.mentionsLoading = false;
    if (state.mentions?.length !== 0) state.mentions = [];
  });

  on.success<typeof getMentionsForPostMembers>(GET_MENTIONS_FOR_POST_MEMBERS, (state, { data }) => {
    state.membersForPost = data;
  });
  on.fail(GET_MENTIONS_FOR_POST_MEMBERS, state => {
    state.membersForPost = [];
  });
});
