import { isBrowser } from './platform';
import { settings } from './settings';

/** For pictures and videos. None in the browser: it sends its own name, and other hosts would refuse the request. */
export const mediaHeaders = (uri: string) =>
  !isBrowser && /^https?:/i.test(uri) ? { 'User-Agent': settings.USER_AGENT } : undefined;
