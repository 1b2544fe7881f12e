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
export const helpUrl = withoutEndSlash(settings.HELP_URL || `${webSiteUrl}/help`);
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

const article = (name: string) => `${helpUrl}/articles/${name}`;

export const helpArticles = {
  analyticsMetrics: article('analytics-metrics'),
  connectFacebookGroups: article('connect-facebook-groups'),
  connectMastodon: article('connect-mastodon'),
  defaultLocation: article('default-location'),
  facebookReminders: article('facebook-reminders'),
  mentions: article('tag-and-mention-accounts'),
  permissionLevels: article('permission-levels'),
  syncPosts: article('sync-posts'),
  threadsReminders: article('threads-reminders'),
  twitterLongPosts: article('x-long-posts'),
  twitterReminders: article('x-reminders'),
  twoFactor: article('two-factor-sign-in'),
};

const telegramTutorial = article('connect-telegram');

export const externalLinks = {
  telegramTutorial,
  telegramAddBot: settings.TELEGRAM_BOT_URL || telegramTutorial,
  /** Where the admin of a Facebook group installs our app in it. */
  installKavori: (groupId: string | number) =>
    `https://www.facebook.com/groups/${encodeURIComponent(groupId)}/apps/store`,
  helpCenter: helpUrl,
  aiAssist: `${webSiteUrl}/ai-assist`,
  mediaDownloader: `${webSiteUrl}/tools/media-downloader`,
  kavoriBlog: `${webSiteUrl}/blog`,
  productUpdates: `${webSiteUrl}/product-updates`,
  ambassador: `${webSiteUrl}/ambassador`,
  termsOfService: links.terms,
  privacyPolicy: links.privacy,
};

export const storeLinks = {
  ios: settings.APP_STORE_URL || `${webSiteUrl}/apps/ios`,
  android: settings.PLAY_STORE_URL || `${webSiteUrl}/apps/android`,
};

/** Pages of other companies. Until the build names them, our own article on the topic opens. */
export const outsidePages = {
  aiKey: settings.AI_KEY_PAGE_URL || article('ai-key'),
  tiktokBrandedContent: settings.TIKTOK_BRANDED_CONTENT_URL || article('tiktok-branded-content'),
  tiktokMusicUsage: settings.TIKTOK_MUSIC_USAGE_URL || article('tiktok-music-usage'),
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
