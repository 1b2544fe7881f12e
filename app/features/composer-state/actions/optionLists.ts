import {
  CLEAR_HASHTAGS,
  GET_AUTOSCHEDULE_OPTIONS,
  GET_HASHTAGS,
  GET_MEDIA_OPTIONS,
  GET_SIGNATURES,
  GET_TAG_PRODUCTS,
  GET_X_COMMUNITIES,
  type RequestType,
} from '@/core/actionTypes';
import { endpoints, httpMethods, pathOf } from '@/core/endpoints';
import { request, type HttpAnswer, type RequestAction, type Result } from '@/core/request';
import { fitting } from '@/core/request/address';
import { localAction } from '@/core/store/localAction';
import type { AppThunk } from '@/core/store/types';
import type {
  AccountMediaOptions,
  AccountSignatures,
  Community,
  HashtagSuggestion,
  Id,
  ProductCatalog,
  TimeslotLabels,
} from '@/foundation/records';

/** `image` is the address of a picture. */
export const getHashtags = (text?: string | null, image?: string | null) =>
  request<HashtagSuggestion[]>(GET_HASHTAGS, {
    url: endpoints.hashtags,
    method: httpMethods.get,
    answer: 'list',
    params: { text: fitting(text), image },
    onlyNewest: true,
  });

export const clearHashtags = () => localAction(CLEAR_HASHTAGS);

/** A list with one entry for each of the accounts, from the current workspace. */
const listPerAccount =
  <Entry>(type: RequestType, pathIn: (workspaceId: Id) => string) =>
  (accounts: readonly Id[]): AppThunk<Promise<Result<HttpAnswer<Entry[]>, undefined>>> =>
  (dispatch, getState) => {
    const url = pathIn(getState().auth.workspaceId ?? '');
    return dispatch(request<Entry[]>(type, { url, method: httpMethods.get, answer: 'list', params: { accounts } }));
  };

export const getSignatures = listPerAccount<AccountSignatures>(GET_SIGNATURES, endpoints.signatures);
export type SignaturesRequest = RequestAction<HttpAnswer<AccountSignatures[]>>;

export const getMediaOptions = listPerAccount<AccountMediaOptions>(GET_MEDIA_OPTIONS, endpoints.mediaOptions);
export type MediaOptionsRequest = RequestAction<HttpAnswer<AccountMediaOptions[]>>;

export const getAutoScheduleOptions = (accounts: readonly { id: Id }[]) =>
  request<TimeslotLabels[]>(GET_AUTOSCHEDULE_OPTIONS, {
    url: endpoints.getAutoScheduleOptions(accounts.map(({ id }) => `accounts[]=${encodeURIComponent(id)}`).join('&')),
    method: httpMethods.get,
    answer: 'list',
  });

export const getCommunities = (q: string) =>
  request<Community[]>(GET_X_COMMUNITIES, {
    url: endpoints.x_communities,
    method: httpMethods.get,
    answer: 'list',
    params: { q },
  });

export const getProducts = (endpoint: 'instagram_products', query: string, account_id: Id) =>
  request<ProductCatalog[]>(GET_TAG_PRODUCTS, {
    url: pathOf(endpoints.mentions, endpoint),
    method: httpMethods.get,
    answer: 'list',
    params: { account_id, query },
  });
