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
  show({ kind: 'error', message, description }, duration || ERROR_DURATION);
}

export function showSuccess(message: string, description?: string) {
  show({ kind: 'success', message, description }, SUCCESS_DURATION);
}

export function showNetInfo() {
  isOffline.set(true);
  hideBanner();
}

/** Also ends an error that shows: it was most likely about the missing connection. */
export function hideNetInfo() {
  isOffline.set(false);
  hideBanner();
}
