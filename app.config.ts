import type { ExpoConfig } from 'expo/config';

/** The build settings; .env.example explains each. Public values only: anyone can read them inside the app. */
export const defaultSettings = {
  ENVIRONMENT: 'dev',
  BUILD_NUMBER: '1',
  BASE_URL: '',
  ACTION_CABLE_URL: '',
  CDN_URL: '',
  WEB_SITE_URL: '',
  WEB_APP_URL: '',
  HELP_URL: '',
  USER_AGENT: 'Kavori',
  DEEP_LINKING: 'kavori',
  RECAPTCHA_SITE_KEY: '',
  SENTRY_DSN: '',
  GIPHY_API_KEY: '',
  UNSPLASH_ACCESS_KEY: '',
  FACEBOOK_APP_ID: '',
  FACEBOOK_TEST_APP_ID: '',
  APP_STORE_URL: '',
  PLAY_STORE_URL: '',
  TELEGRAM_BOT_HANDLE: '@example_bot',
  TELEGRAM_BOT_URL: '',
  BLUESKY_EXAMPLE_HANDLE: 'name.example.social',
  REVIEW_CONTACT_EMAIL: 'reviews@example.com',
  TIKTOK_BRANDED_CONTENT_URL: '',
  TIKTOK_MUSIC_USAGE_URL: '',
  AI_KEY_PAGE_URL: '',
};
export type Settings = typeof defaultSettings;

const { env } = process;
const settings = Object.fromEntries(
  Object.entries(defaultSettings).map(([name, fallback]) => [name, env[name] || fallback]),
) as Settings;

const config: ExpoConfig = {
  name: 'Kavori',
  slug: 'kavori',
  version: '1.0.0',
  extra: settings,
  web: { bundler: 'metro', output: 'single' },
  experiments: { reactCompiler: true },
};

export default config;
