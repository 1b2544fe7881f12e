import { takeAuthSession, type AuthPurpose } from '@/device/authSession';
import { closeInAppBrowser } from '@/device/inAppBrowser';
import { deeplinkingOptions } from '@/foundation/config';
import type { AppRoutes } from '../types';

export type LoginValues = Record<'code' | 'provider' | 'extra', string | undefined>;

export type LinkTarget = (
  | { kind: 'connect'; params: AppRoutes['AddNewAccountScreen'] }
  | { kind: 'reconnect'; params: AppRoutes['AccountReauthorization'] }
  | { kind: 'login'; params: LoginValues }
) &
  Pick<AuthPurpose, 'workspaceId'>;

function read(url: string): LinkTarget | undefined {
  const [address, ...rest] = url.replace(/#.*/s, '').split('?');
  const query: Partial<Record<string, string>> = Object.fromEntries(new URLSearchParams(rest.join('?')));
  const { type, code, scope, state, follow, account_id: accountId, instagram_api, provider, extra } = query;

  if (url.startsWith(deeplinkingOptions.connectSchema)) {
    return { kind: 'connect', params: { type, code, scope, state, follow } };
  }
  if (url.startsWith(deeplinkingOptions.reauthorizeSchema)) {
    return { kind: 'reconnect', params: { accountId, code, scope, state, instagram_api } };
  }
  return address === deeplinkingOptions.loginSchema ? { kind: 'login', params: { code, provider, extra } } : undefined;
}

/** Any app or web page can send such a link. It counts only as the answer to a session that this app has opened. */
function takePurpose({ kind, params }: LinkTarget, isSignedIn: boolean): AuthPurpose | undefined {
  if (isSignedIn === (kind === 'login')) return undefined;
  if (kind === 'login') return takeAuthSession({ kind });
  if (kind === 'reconnect') return takeAuthSession({ kind, accountId: params.accountId });
  // The authorization of a WordPress site starts outside the app.
  return params.type === 'wordpress' ? { kind } : takeAuthSession({ kind });
}

/** Where a link of the app's scheme leads, if anywhere. */
export function deeplinking(url: string, isSignedIn: boolean): LinkTarget | undefined {
  const target = read(url);
  const purpose = target && takePurpose(target, isSignedIn);
  if (!purpose) return undefined;
  closeInAppBrowser();
  // An empty code: the user has refused on the network's page.
  return target.kind === 'connect' && target.params.code === ''
    ? undefined
    : { ...target, workspaceId: purpose.workspaceId };
}
