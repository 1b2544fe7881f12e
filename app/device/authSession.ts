import { showAuthPage } from './inAppBrowser';

export type AuthPurpose = (
  { kind: 'login' } | { kind: 'connect' } | { kind: 'reconnect'; accountId: string | number | undefined }
) & {
  /** Where the answer belongs. */
  workspaceId?: string | number;
};

const loginLifetime = 10 * 60_000;

// Kept when the browser closes: on Android, the link may come after that.
let pending: { purpose: AuthPurpose; openedAt: number } | undefined;

/** Opens an authorization page, in place of any earlier one. The answer goes to the listeners of `onIncomingLink`. */
export async function openAuthSession(purpose: AuthPurpose, url: string, returnAddress: string) {
  const session = { purpose, openedAt: Date.now() };
  pending = session;
  try {
    await showAuthPage(url, returnAddress);
  } catch (error) {
    if (pending === session) pending = undefined;
    throw error;
  }
}

const accountOf = (purpose: AuthPurpose) => (purpose.kind === 'reconnect' ? String(purpose.accountId) : undefined);

/**
 * Any app or web page can send a link of our scheme. Gives what the session was opened for, but only to the answer that
 * the app is waiting for, and only once; a link that doesn't fit leaves the session pending.
 */
export function takeAuthSession(answer: AuthPurpose): AuthPurpose | undefined {
  if (pending?.purpose.kind !== answer.kind || accountOf(pending.purpose) !== accountOf(answer)) return undefined;
  const { purpose, openedAt } = pending;
  pending = undefined;
  return answer.kind === 'login' && Date.now() - openedAt > loginLifetime ? undefined : purpose;
}

/** For sign-out: what one user has begun must not be finished in the name of the next. */
export function forgetAuthSession() {
  pending = undefined;
}
