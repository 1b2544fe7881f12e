import * as WebBrowser from 'expo-web-browser';
import { incoming } from './incoming';
import { isIOS } from './platform';

export async function openInAppBrowser(url: string) {
  await WebBrowser.openBrowserAsync(url);
}

/** Use `openAuthSession`, which also records that an answer is awaited. */
export async function showAuthPage(url: string, returnAddress: string) {
  if (isIOS) {
    const result = await WebBrowser.openAuthSessionAsync(url, returnAddress, { preferEphemeralSession: true });
    // Never through the system's opener: another app with the same scheme could take the one-time code.
    if (result.type === 'success') incoming.link.emit(result.url);
    return;
  }
  // Android has no such sessions. The answer arrives as an ordinary link, which also brings the app to the front.
  await WebBrowser.openBrowserAsync(url, {
    showTitle: false,
    enableBarCollapsing: true,
    enableDefaultShareMenuItem: false,
  });
}

export function closeInAppBrowser() {
  if (!isIOS) return;
  WebBrowser.dismissAuthSession();
  // It fails when no page is open.
  WebBrowser.dismissBrowser().catch(() => {});
}
