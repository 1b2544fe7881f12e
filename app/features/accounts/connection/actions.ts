import {
  ACCOUNT_CONNECTION_REDIRECT_URL,
  CALL_OFF_AUTHORIZATION,
  CLEAR_SOCIAL_ACCOUNTS,
  CONNECT_BLUESKY_ACCOUNT,
  CONNECT_FB_GROUP_ACCOUNT,
  CONNECT_THREADS_ACCOUNT,
  GET_FACEBOOK_ACCOUNTS,
  GET_GOOGLE_ACCOUNTS,
  GET_INSTAGRAM_ACCOUNTS,
  GET_LINKEDIN_ACCOUNTS,
  GET_MASTODON_ACCOUNTS,
  GET_PINTEREST_ACCOUNTS,
  GET_TELEGRAM_ACCOUNTS,
  GET_THREADS_ACCOUNTS,
  GET_TIKTOK_ACCOUNTS,
  GET_TWITTER_ACCOUNTS,
  GET_WORDPRESS_ACCOUNTS,
  GET_YOUTUBE_ACCOUNTS,
  REAUTHORIZE_ACCOUNT,
  REAUTHORIZE_BLUESKY,
  REAUTHORIZE_TELEGRAM,
  type RequestType,
} from '@/core/actionTypes';
import { endpoints, httpMethods, pathOf } from '@/core/endpoints';
import { picturePart, request } from '@/core/request';
import { localAction } from '@/core/store/localAction';
import type { ConnectableAccount, Id } from '@/foundation/records';
import type { ConnectParams } from '../routes';

/** Facebook, LinkedIn and Google wrap their list. A refusal may come with status 200. */
export type OfferBody = ConnectableAccount[] | { accounts?: ConnectableAccount[]; errors?: string[] } | undefined;

const offerRequest =
  (actionType: RequestType, url: string) =>
  ({ type, code, scope, state, follow }: ConnectParams) =>
    request<OfferBody>(actionType, {
      url,
      method: httpMethods.get,
      params: { type, code, scope, state, follow },
      onlyNewest: true,
    });

export type OfferCreator = ReturnType<typeof offerRequest>;

export const getFacebookAccounts = offerRequest(GET_FACEBOOK_ACCOUNTS, endpoints.facebookAccounts);
export const getGoogleAccounts = offerRequest(GET_GOOGLE_ACCOUNTS, endpoints.googleAccounts);
export const getInstagramAccounts = offerRequest(GET_INSTAGRAM_ACCOUNTS, endpoints.instagramAccounts);
export const getLinkedinAccounts = offerRequest(GET_LINKEDIN_ACCOUNTS, endpoints.linkedinAccounts);
export const getMastodonAccounts = offerRequest(GET_MASTODON_ACCOUNTS, endpoints.mastodonAccounts);
export const getPinterestAccounts = offerRequest(GET_PINTEREST_ACCOUNTS, endpoints.pinterestAccounts);
export const getThreadsAccounts = offerRequest(GET_THREADS_ACCOUNTS, endpoints.threadsAccounts);
export const getTikTokAccounts = offerRequest(GET_TIKTOK_ACCOUNTS, endpoints.tikTokAccounts);
export const getTwitterAccounts = offerRequest(GET_TWITTER_ACCOUNTS, endpoints.twitterAccounts);
export const getWordpressAccounts = offerRequest(GET_WORDPRESS_ACCOUNTS, endpoints.wordpressAccounts);
export const getYoutubeAccounts = offerRequest(GET_YOUTUBE_ACCOUNTS, endpoints.youtubeAccounts);

export const clearSocialAccounts = () => localAction(CLEAR_SOCIAL_ACCOUNTS);

/** Connects the channel or group with this user name or invite link. */
export const getTelegramAccount = (identifier: string) =>
  request<ConnectableAccount | undefined>(GET_TELEGRAM_ACCOUNTS, {
    url: endpoints.telegramAccounts,
    method: httpMethods.post,
    data: { account: { identifier } },
  });

export const reauthorizeTelegram = (identifier: string, accountId: Id) =>
  request(REAUTHORIZE_TELEGRAM, {
    url: endpoints.reauthorize('telegram', accountId),
    method: httpMethods.put,
    data: { account: { identifier } },
  });

export const connectFBGroupAccount = (groupUrl: string) =>
  request(CONNECT_FB_GROUP_ACCOUNT, {
    url: endpoints.facebookAccounts,
    method: httpMethods.post,
    form: { 'account[url]': groupUrl, 'account[provider]': 'facebook', 'account[type]': 'fb_group' },
  });

export const reauthorizeFBGroupAccount = (accountId: Id) =>
  request(REAUTHORIZE_ACCOUNT, {
    url: endpoints.reauthorize('facebook', accountId),
    method: httpMethods.put,
    data: { account_id: accountId, id: accountId, provider: 'facebook', type: 'fb_group' },
  });

/** The sign-in page of a Mastodon server. With `accountId` it ends in a reauthorization. */
export const getMastodonServerUrl = (serverDomain: string | undefined, accountId?: Id) =>
  request<{ login_url?: string }>(ACCOUNT_CONNECTION_REDIRECT_URL, {
    url: pathOf(endpoints.mastodonAccounts, 'application'),
    method: httpMethods.get,
    answer: 'record',
    params: { server_domain: serverDomain, follow: true, account_id: accountId },
    onlyNewest: true,
    droppedBy: [CALL_OFF_AUTHORIZATION],
  });

/** `picture` is a picked photo, or an address from which the service fetches it. */
export const connectThreadsAccount = (name: string, socialId: string, picture?: { uri: string } | string) =>
  request(CONNECT_THREADS_ACCOUNT, {
    url: endpoints.threadsAccounts,
    method: httpMethods.post,
    form: {
      'account[name]': name,
      'account[social_id]': socialId,
      'account[provider]': 'threads',
      'account[type]': 'threads',
      'account[picture]': typeof picture === 'object' ? picturePart(picture) : picture,
    },
  });

export const connectBlueskyAccount = (username: string, passCode: string) =>
  request(CONNECT_BLUESKY_ACCOUNT, {
    url: endpoints.blueskyAccounts,
    method: httpMethods.post,
    form: {
      'account[username]': username,
      'account[passCode]': passCode,
      'account[provider]': 'bluesky',
      'account[follow]': 'true',
    },
  });

export const reauthorizeBluesky = (accountId: Id, username: string, passCode: string) =>
  request(REAUTHORIZE_BLUESKY, {
    url: endpoints.reauthorize('bluesky', accountId),
    method: httpMethods.put,
    data: { account_id: accountId, id: accountId, passCode, provider: 'bluesky', type: 'bluesky', username },
  });
