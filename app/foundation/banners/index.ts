// No React here, so that thunks and rules can raise a banner too. The overlay host draws it, above all that is open.
import { AppStrings, translate } from '@/i18n';
import { observable } from '../utils/observable';

const ERROR_DURATION = 3000;
const SUCCESS_DURATION = 4000;
/** For the news that an answer was lost: whoever has waited a minute for it has looked away by now. */
const LOST_ANSWER_DURATION = 10_000;

export interface Banner {
  kind: 'error' | 'success' | 'offline';
  message: string;
  description?: string;
}

const offlineBanner: Banner = { kind: 'offline', message: 'No internet connection.' };

/** The one banner that shows. A newer one takes its place. */
export const currentBanner = observable<Banner | undefined>(undefined);

/** True also while another banner covers the offline one. */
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
  const tellsLostAnswer = message === translate(AppStrings.APP_MAY_HAVE_GONE_THROUGH);
  const ownDuration = tellsLostAnswer ? LOST_ANSWER_DURATION : duration;
  if (ownDuration) importantError = banner;
  show(banner, ownDuration || ERROR_DURATION);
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
