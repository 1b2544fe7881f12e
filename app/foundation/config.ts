import { serviceOrigin, settings } from '@/device/settings';

const withoutEndSlash = (address: string) => address.replace(/\/+$/, '');

export const environment = settings.ENVIRONMENT;
export const production = environment === 'prod';

export const platformOS = { iOS: 'ios', android: 'android' } as const;

// An address that the build doesn't set lies on the service's own host: the local service plays them all.
export const baseUrl = withoutEndSlash(serviceOrigin);
export const cdnBaseUrl = withoutEndSlash(settings.CDN_URL || baseUrl);
export const webSiteUrl = withoutEndSlash(settings.WEB_SITE_URL || baseUrl);
export const webAppUrl = withoutEndSlash(settings.WEB_APP_URL || baseUrl);
/** Opens in place of a page whose address the build doesn't set. The local service has the app itself at its root. */
const startPage = settings.WEB_SITE_URL ? webSiteUrl : `${baseUrl}/site`;
export const helpUrl = withoutEndSlash(settings.HELP_URL || startPage);
/** A bare host, or one with its own "ws://" or "wss://". */
export const ACTION_CABLE_URL = withoutEndSlash(settings.ACTION_CABLE_URL || baseUrl.replace(/^http/, 'ws'));

export const { USER_AGENT, RECAPTCHA_SITE_KEY } = settings;
export const sentryDSN = settings.SENTRY_DSN;
export const fbAppId = production ? settings.FACEBOOK_APP_ID : settings.FACEBOOK_TEST_APP_ID;

export const deeplinkingOptions = {
  connectSchema: `${settings.DEEP_LINKING}://connect`,
  reauthorizeSchema: `${settings.DEEP_LINKING}://reconnect`,
  loginSchema: `${settings.DEEP_LINKING}://login`,
};

export const links = {
  terms: `${webSiteUrl}/terms`,
  privacy: `${webSiteUrl}/privacy`,
};

export const cdnUrl = (name: string) => `${cdnBaseUrl}/${name}.png`;

export const helpArticles = {
  analyticsMetrics: settings.HELP_ANALYTICS_METRICS_URL || helpUrl,
  connectFacebookGroups: settings.HELP_FACEBOOK_GROUPS_URL || helpUrl,
  connectMastodon: settings.HELP_MASTODON_URL || helpUrl,
  connectTelegram: settings.HELP_TELEGRAM_URL || helpUrl,
  defaultLocation: settings.HELP_DEFAULT_LOCATION_URL || helpUrl,
  facebookReminders: settings.HELP_FACEBOOK_REMINDERS_URL || helpUrl,
  mentions: settings.HELP_MENTIONS_URL || helpUrl,
  permissionLevels: settings.HELP_PERMISSION_LEVELS_URL || helpUrl,
  syncPosts: settings.HELP_SYNC_POSTS_URL || helpUrl,
  threadsReminders: settings.HELP_THREADS_REMINDERS_URL || helpUrl,
  twitterLongPosts: settings.HELP_X_LONG_POSTS_URL || helpUrl,
  twitterReminders: settings.HELP_X_REMINDERS_URL || helpUrl,
  twoFactor: settings.HELP_TWO_FACTOR_URL || helpUrl,
};

export const externalLinks = {
  telegramTutorial: helpArticles.connectTelegram,
  telegramAddBot: settings.TELEGRAM_BOT_URL || helpArticles.connectTelegram,
  /** Where the admin of a Facebook group installs our app in it. */
  installKavori: (groupId: string | number) =>
    `https://www.facebook.com/groups/${encodeURIComponent(groupId)}/apps/store`,
  helpCenter: helpUrl,
  aiAssist: settings.AI_ASSIST_URL || startPage,
  mediaDownloader: `${webSiteUrl}/tools/media-downloader`,
  kavoriBlog: `${webSiteUrl}/blog`,
  productUpdates: settings.PRODUCT_UPDATES_URL || startPage,
  ambassador: `${webSiteUrl}/ambassador`,
  termsOfService: links.terms,
  privacyPolicy: links.privacy,
};

export const storeLinks = {
  ios: settings.APP_STORE_URL || startPage,
  android: `https://play.google.com/store/apps/details?id=${settings.APP_ID}`,
};

/** Pages of other companies. Until the build names them, our own help centre opens. */
export const outsidePages = {
  aiKey: settings.AI_KEY_PAGE_URL || helpUrl,
  tiktokBrandedContent: settings.TIKTOK_BRANDED_CONTENT_URL || helpUrl,
  tiktokMusicUsage: settings.TIKTOK_MUSIC_USAGE_URL || helpUrl,
};

/** Without a key the local service plays the outside one, and takes any key. A production build never asks it. */
const outsideService = (key: string, url: string, standIn: string) =>
  production || key ? { url, key } : { url: `${baseUrl}/${standIn}`, key: 'local' };

export const giphy = outsideService(settings.GIPHY_API_KEY, 'https://api.giphy.com/v1', 'giphy/v1');
export const unsplash = outsideService(settings.UNSPLASH_ACCESS_KEY, 'https://api.unsplash.com', 'unsplash');

export const youtubeUrl = 'https://www.youtube.com';
export const blueskyAppPasswordsUrl = 'https://bsky.app/settings/app-passwords';

export const blueskyExampleHandle = settings.BLUESKY_EXAMPLE_HANDLE;
export const reviewContactEmail = settings.REVIEW_CONTACT_EMAIL;

/** Without a site key the local service plays the captcha. A production build never takes that stand-in. */
export const captchaScriptUrl =
  production || RECAPTCHA_SITE_KEY ? 'https://www.google.com/recaptcha/api.js' : `${baseUrl}/recaptcha/api.js`;
