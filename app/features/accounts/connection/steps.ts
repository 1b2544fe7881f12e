// What connecting and reauthorizing have in common. Each step tells the user how it went, and returns whether it
// succeeded. It acts in the workspace where the user began: a tapped reminder can switch to another one meanwhile.
import { getAccountConnectionRedirectUrl } from '@/core/actions/accounts';
import type { AppThunk } from '@/core/hooks';
import { wentThrough, type RequestAction } from '@/core/request';
import { inWorkspace } from '@/core/whichWorkspace';
import { showError } from '@/foundation/banners';
import type { AccountType, Id, Network } from '@/foundation/records';
import { openInAppBrowserAuth } from '@/foundation/utils/browser';
import { AppStrings, translate } from '@/i18n';
import { reportChange } from '../reportChange';
import { getMastodonServerUrl } from './actions';

type Step = AppThunk<Promise<boolean>>;
type Workspace = Id | undefined;

/** Sends a request that connects or reauthorizes an account, and has the workspace's accounts reloaded after it. */
export const changeAccounts =
  (workspaceId: Workspace, change: RequestAction, successText?: string): Step =>
  async dispatch =>
    dispatch(reportChange(await dispatch(inWorkspace(workspaceId, change)), successText));

/** Not awaited, since on iOS the call ends only when the page is closed. The result comes back as a link. */
function openPage(url: string | undefined, workspaceId: Workspace, accountId: Id | undefined) {
  openInAppBrowserAuth(url, accountId !== undefined, accountId, workspaceId).catch(() =>
    showError(translate(AppStrings.APP_PAGE_NOT_OPENED)),
  );
}

/** Opens a network's authorization page: to connect new accounts, or with `accountId` to reauthorize that one. */
export const openAuthorizationPage =
  (workspaceId: Workspace, provider: Network, type: AccountType, accountId?: Id, username?: string): Step =>
  async dispatch => {
    const reauthorize = accountId !== undefined;
    const question = getAccountConnectionRedirectUrl(provider, type, reauthorize, accountId, username);
    const result = await dispatch(inWorkspace(workspaceId, question));
    if (!wentThrough(result)) return false;
    openPage(result.payload.data.url, workspaceId, accountId);
    return true;
  };

/** The same for Mastodon, where each server has a page of its own. */
export const openMastodonPage =
  (workspaceId: Workspace, server: string | undefined, accountId?: Id): Step =>
  async dispatch => {
    const result = await dispatch(inWorkspace(workspaceId, getMastodonServerUrl(server, accountId)));
    if (!wentThrough(result)) return false;
    openPage(result.payload.data.login_url, workspaceId, accountId);
    return true;
  };
