import type { Account, AccountType, Id, Network } from '@/foundation/records';
import type { NewAccountParameters } from '@/foundation/rules/accountConnection';
import {
  ACCOUNT_CONNECTION_REDIRECT_URL,
  ADD_ACCOUNT,
  CALL_OFF_AUTHORIZATION,
  DELETE_ACCOUNT,
  EMPTY_ACCOUNTS,
  GET_ACCOUNTS,
  REAUTHORIZE_ACCOUNT,
} from '../actionTypes';
import { endpoints, httpMethods, pathOf } from '../endpoints';
import { request, type HttpAnswer, type RequestAction, type Result } from '../request';
import { localAction } from '../store/localAction';
import type { AppThunk } from '../store/types';

export const getAccounts = (isInitial = false) =>
  request<Account[]>(GET_ACCOUNTS, {
    url: endpoints.accounts,
    method: httpMethods.get,
    outdatedBy: [endpoints.accounts, endpoints.workspaces],
    answer: 'list',
    isInitial,
    sharesNewest: true,
  });

type WordPressSite = Record<'wordpress_url' | 'username' | 'password', string>;

export const addAccount = (account: NewAccountParameters | WordPressSite, network: Network) =>
  request(ADD_ACCOUNT, { url: pathOf(endpoints.accounts, network), method: httpMethods.post, data: { account } });

type Deleted = { accountId: Account['id'] };
export type DeleteAccountRequest = RequestAction<HttpAnswer, Deleted>;

export const deleteAccount =
  ({ id }: Pick<Account, 'id'>): AppThunk<Promise<Result<HttpAnswer, Deleted>>> =>
  (dispatch, getState) => {
    const url = endpoints.deleteAccount(getState().auth.workspaceId ?? '', id);
    return dispatch(request<unknown, Deleted>(DELETE_ACCOUNT, { url, method: httpMethods.delete }, { accountId: id }));
  };

interface Reauthorization {
  accountId: Id;
  provider: Network;
  type: AccountType;
  code?: string;
  scope?: string;
  state?: string;
}

export const reauthorizeAccount = ({ accountId, provider, type, code, scope, state }: Reauthorization) =>
  request(REAUTHORIZE_ACCOUNT, {
    url: endpoints.reauthorize(provider, accountId),
    method: httpMethods.put,
    data: { code, type, scope, state },
  });

/** The network's authorization page. `accountId` and `username` count only for a reauthorization. */
export const getAccountConnectionRedirectUrl = (
  provider: Network,
  type: AccountType,
  reauthorize = false,
  accountId?: Id,
  username?: string,
) =>
  request<{ url: string }>(ACCOUNT_CONNECTION_REDIRECT_URL, {
    method: httpMethods.get,
    answer: 'record',
    onlyNewest: true,
    droppedBy: [CALL_OFF_AUTHORIZATION],
    ...(reauthorize
      ? {
          url: endpoints.reauthAccountConnectionRedirectUrl(provider, type, accountId),
          params: { username: username || undefined },
        }
      : { url: endpoints.accountConnectionRedirectUrl(provider, type) }),
  });

/** For when nobody waits for an authorization page any more: it would open over another screen. */
export const callOffAuthorization = () => localAction(CALL_OFF_AUTHORIZATION);

export const emptyAccounts = () => localAction(EMPTY_ACCOUNTS);
