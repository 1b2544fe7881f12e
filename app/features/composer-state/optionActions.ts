import {
  CLEAR_HASHTAGS,
  GET_HASHTAGS,
  GET_MEDIA_OPTIONS,
  GET_SIGNATURES,
  NEW_POST_LOCATION_CUSTOMIZING,
  type RequestType,
} from '@/core/actionTypes';
import { endpoints, httpMethods } from '@/core/endpoints';
import { request, type HttpAnswer, type RequestAction, type Result } from '@/core/request';
import { localAction } from '@/core/store/localAction';
import type { AppThunk } from '@/core/store/types';
import type { AccountMediaOptions, AccountSignatures, HashtagSuggestion, Id } from '@/foundation/records';

/** `image` is the address of a picture. */
export const getHashtags = (text?: string | null, image?: string | null) =>
  request<HashtagSuggestion[]>(GET_HASHTAGS, {
    url: endpoints.hashtags,
    method: httpMethods.get,
    answer: 'list',
    params: { text, image },
  });

export const clearHashtags = () => localAction(CLEAR_HASHTAGS);

/** A list with one entry for each of the accounts, from the current workspace. */
const listPerAccount =
  <Entry>(type: RequestType, pathOf: (workspaceId: Id) => string) =>
  (accounts: readonly Id[]): AppThunk<Promise<Result<HttpAnswer<Entry[]>, undefined>>> =>
  (dispatch, getState) => {
    const url = pathOf(getState().auth.workspaceId ?? '');
    return dispatch(request<Entry[]>(type, { url, method: httpMethods.get, answer: 'list', params: { accounts } }));
  };

export const getSignatures = listPerAccount<AccountSignatures>(GET_SIGNATURES, endpoints.signatures);
export type SignaturesRequest = RequestAction<HttpAnswer<AccountSignatures[]>>;

export const getMediaOptions = listPerAccount<AccountMediaOptions>(GET_MEDIA_OPTIONS, endpoints.mediaOptions);
export type MediaOptionsRequest = RequestAction<HttpAnswer<AccountMediaOptions[]>>;

/** Switches between one location for each account and one for all accounts of a network. */
export const locationSetCustomizing = () => localAction(NEW_POST_LOCATION_CUSTOMIZING);
