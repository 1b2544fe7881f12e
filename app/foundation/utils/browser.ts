import { type AuthPurpose, openAuthSession } from '@/device/authSession';
import { escapeBare } from '@/device/escapeBare';
import { closeInAppBrowser, openInAppBrowser } from '@/device/inAppBrowser';
import { openInSystem } from '@/device/links';
import { isIOS } from '@/device/platform';
import type { Id } from '../records';
import { deeplinkingOptions, webAppUrl } from '../config';
import { alert } from '../dialogs';

/** Always English, on purpose. */
const invalidUrl = 'Invalid url';

/** iOS can't present a session while the last one is still sliding away. */
const reopenDelay = 300;

/** Throws unless it is a web address. One that a text spells without its scheme, as "example.com/a", gets "https". */
export function toWebUrl(address: string) {
  const trimmed = address.trim();
  // Android finds no app for "HTTP:".
  if (/^https?:\/\/\S/i.test(trimmed)) return escapeBare(trimmed.replace(/^https?/i, scheme => scheme.toLowerCase()));
  if (/^[^\s/\\:@?#.]+(\.[^\s/\\:@?#.]+)+(:\d+)?([/?#]|$)/.test(trimmed)) return escapeBare(`https://${trimmed}`);
  throw new Error(invalidUrl);
}

/**
 * Opens a web page in the system's browser. Addresses come from feeds, posts, comments and push messages, so any scheme
 * but http and https fails, as does an address that no app can open.
 */
export const openUrl = async (url: string) => openInSystem(toWebUrl(url));

/** Takes any scheme, so only for our own addresses: a network's app, the store, an e-mail. Fails without the app. */
export const openAppLink = (url: string) => openInSystem(url);

export async function onOpenGalleryPress(uri: string | null | undefined) {
  if (uri) await openAppLink(isIOS ? 'photos-redirect://' : uri);
}

export const handleOpenFeedback = (user: { id: Id }) =>
  openInAppBrowser(`${webAppUrl}/feedback/${encodeURIComponent(user.id)}`);
export const handleOpenTrendingPostsFeedback = handleOpenFeedback;
export const handleOpenAnalyticsFeedback = handleOpenFeedback;

let newestRequest = 0;

/**
 * Opens a network's authorization page. Its answer belongs to the workspace `workspaceId`, and after a reauthorization
 * it counts only for the account `accountId`.
 */
export async function openInAppBrowserAuth(
  url: string | null | undefined,
  isReauthorize = false,
  accountId?: Id,
  workspaceId?: Id,
) {
  if (!url) return void alert(invalidUrl);
  const request = ++newestRequest;
  closeInAppBrowser();
  await new Promise(resolve => setTimeout(resolve, reopenDelay));
  if (request !== newestRequest) return;

  const purpose: AuthPurpose = isReauthorize
    ? { kind: 'reconnect', accountId, workspaceId }
    : { kind: 'connect', workspaceId };
  const { connectSchema, reauthorizeSchema } = deeplinkingOptions;
  await openAuthSession(purpose, toWebUrl(url), isReauthorize ? reauthorizeSchema : connectSchema);
}
