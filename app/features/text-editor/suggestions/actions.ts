import { CLEAR_MENTIONS, GET_MENTIONS, GET_MENTIONS_FOR_POST_MEMBERS, SET_MENTIONS_LOADING } from '@/core/actionTypes';
import { endpoints, httpMethods, pathOf } from '@/core/endpoints';
import { request } from '@/core/request';
import { localAction } from '@/core/store/localAction';
import type { Id, Mention, Person, Provider } from '@/foundation/records';

/** The fields that tag people send `mentioning` false. */
export const getMentions = (keyword: string, provider: Provider, mentioning?: boolean) =>
  request<Mention[]>(GET_MENTIONS, {
    url: pathOf(endpoints.mentions, provider),
    method: httpMethods.get,
    answer: 'list',
    params: { q: keyword, mentioning },
    onlyNewest: true,
  });

export const getMentionsForPostMembers = (postId: Id) =>
  request<Person[]>(GET_MENTIONS_FOR_POST_MEMBERS, {
    url: pathOf(endpoints.mentionsForPostMembers, postId),
    method: httpMethods.get,
    answer: 'list',
    onlyNewest: true,
  });

export const clearMentions = () => localAction(CLEAR_MENTIONS);

export const setMentionsLoading = (value: boolean) => localAction(SET_MENTIONS_LOADING, { value });
