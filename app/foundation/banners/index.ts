// No React here, so that thunks and rules can raise a banner too. The overlay host draws it, above all that is open.
import { observable } from '../utils/observable';

const ERROR_DURATION = 3000;
const SUCCESS_DURATION = 4000;

export interface Banner {
  kind: 'error' | 'success' | 'offline';
  message: string;
  description?: string;
}

const offlineBanner: Banner = { kind: 'offline', message: 'No internet connection.' };

/** The one banner that shows. A newer one takes its place. */
export const currentBanner = observable<Banner | undefined>(undefined);

/** Also while another banner covers the offline one. */
export const isOffline = observable(false);

let timer: ReturnType<typeof setTimeout> | undefined;

/** The last error that has a time of its own, since the user may have to act on it. */
let importantError: Banner | null = null;

/** Ends an error or a success. The offline banner that it covered comes back. */
export function hideBanner() {
  clearTimeout(timer);
  currentBanner.set(isOffline.get() ? offlineBanner : undefined);
}

function show(banner: Banner, duration: number) {
  clearTimeout(timer);
  timer = setTimeout(hideBanner, duration);
  currentBanner.set(banner);
}

export function showError(message: string, description?: string, duration?: number) {
  const banner: Banner = { kind: 'error', message, description };
  if (duration) importantError = banner;
  show(banner, duration || ERROR_DURATION);
}

export function showSuccess(message: string, description?: string) {
  show({ kind: 'success', message, description }, SUCCESS_DURATION);
}

/** Ends another banner that shows: it was most likely about the connection. */
function setOffline(isNow: boolean) {
  isOffline.set(isNow);
  if (currentBanner.get() !== importantError) hideBanner();
}

export const showNetInfo = () => setOffline(true);
export const hideNetInfo = () => setOffline(false);
