import { incoming } from './incoming';
import { openInSystem } from './links';
import { serviceOrigin } from './settings';

let closeAuthPage: (() => void) | undefined;

export const openInAppBrowser = (url: string) => openInSystem(url);

/** A browser can't follow a link of the app's scheme, so the service's last page posts `{ url }` to its opener. */
export async function showAuthPage(url: string, returnAddress: string) {
  closeInAppBrowser();
  const page = window.open(url, '_blank', 'popup,width=480,height=720');
  if (!page) throw new Error('The browser has blocked the window.');

  const receive = ({ source, origin, data }: MessageEvent<{ url?: unknown } | null>) => {
    if (source !== page || origin !== new URL(serviceOrigin).origin) return;
    if (typeof data?.url !== 'string' || !data.url.startsWith(returnAddress)) return;
    closeInAppBrowser();
    incoming.link.emit(data.url);
  };
  addEventListener('message', receive);
  closeAuthPage = () => {
    removeEventListener('message', receive);
    page.close();
  };
}

export function closeInAppBrowser() {
  closeAuthPage?.();
  closeAuthPage = undefined;
}
