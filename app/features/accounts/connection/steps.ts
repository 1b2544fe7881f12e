// What connecting and reauthorizing have in common. Each step tells the user how it went, and the caller whether it did.
import { getAccountConnectionRedirectUrl } from '@/core/actions/accounts';
import type { AppThunk } from '@/core/hooks';
import { failed, firstError, succeeded, type RequestAction } from '@/core/request';
import { showError } from '@/foundation/banners';
import type { AccountType, Id, Network } from '@/foundation/records';
import { openInAppBrowserAuth } from '@/foundation/utils/browser';
import { AppStrings, translate } from '@/i18n';
import { reportChange } from '../reportChange';
import { getMastodonServerUrl } from './actions';

type Step = AppThunk<Promise<boolean>>;

/** Sends a request that connects or reauthorizes an account, and has the workspace's accounts reloaded after it. */
export const changeAccounts =
  (change: RequestAction, successText?: string): Step =>
  async dispatch =>
    dispatch(reportChange(await dispatch(change), successText));

/** Nobody waits for it: on iOS that would last until the page is closed. Its answer comes back as a link. */
function openPage(url: string | undefined, accountId: Id | undefined) {
  const session = accountId === undefined ? openInAppBrowserAuth(url) : openInAppBrowserAuth(url, true, accountId);
  session.catch(() => showError(translate(AppStrings.APP_PAGE_NOT_OPENED)));
}

/** Opens a network's authorization page: to connect new accounts, or with `accountId` to reauthorize that one. */
export const openAuthorizationPage =
  (provider: Network, type: AccountType, accountId?: Id, username?: string): Step =>
  async dispatch => {
    const reauthorize = accountId !== undefined;
    const result = await dispatch(getAccountConnectionRedirectUrl(provider, type, reauthorize, accountId, username));
    if (failed(result)) showError(firstError(result));
    if (succeeded(result)) openPage(result.payload.data?.url, accountId);
    return succeeded(result);
  };

/** The same for Mastodon, where each server has a page of its own. */
export const openMastodonPage =
  (server: string | undefined, accountId?: Id): Step =>
  async dispatch => {
    const result = await dispatch(getMastodonServerUrl(server, accountId));
    if (failed(result)) showError(firstError(result));
    if (succeeded(result)) openPage(result.payload.data?.login_url, accountId);
    return succeeded(result);
  };
