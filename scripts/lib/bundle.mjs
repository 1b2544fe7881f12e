import { tool } from './run.mjs';

/** Nothing here runs a phone's bundle, but a release can't be built without these settings. */
const forPhones = {
  BASE_URL: 'https://service.example',
  WEB_SITE_URL: 'https://service.example',
  RECAPTCHA_SITE_KEY: 'key',
  TELEGRAM_BOT_HANDLE: '@bot',
  REVIEW_CONTACT_EMAIL: 'help@service.example',
};

/**
 * The step that builds the app for one platform: minified for the browser, Hermes bytecode for a phone.
 * Whatever a developer's own settings say, the browser's build talks to the service that serves it.
 */
export const bundle = ({ platform, folder, environment = 'dev', cwd, options = [] }) => ({
  name: `${platform} build in ${folder}`,
  command: tool('expo', 'export', '--platform', platform, '--output-dir', folder, ...options),
  cwd,
  env: {
    ENVIRONMENT: environment,
    ...(platform === 'web' ? { BASE_URL: '' } : forPhones),
    EXPO_NO_DOTENV: '1',
    EXPO_OFFLINE: '1',
  },
});
