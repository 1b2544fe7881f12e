import { device } from './state';

export async function openInAppBrowser(url: string) {
  device.opened.push({ by: 'inAppBrowser', url });
  device.browserOpen = true;
}

export async function showAuthPage(url: string, returnAddress: string) {
  device.opened.push({ by: 'authPage', url, returnAddress });
  device.browserOpen = true;
}

export function closeInAppBrowser() {
  device.browserOpen = false;
}
