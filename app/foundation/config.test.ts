import type * as Config from './config';

test.each([
  ['dev', '', 'http://service.test'],
  ['dev', 'site-key', 'https://www.google.com'],
  ['prod', '', 'https://www.google.com'],
] as const)('a "%s" build with the site key "%s" takes its captcha from %s', (ENVIRONMENT, key, origin) => {
  jest.resetModules();
  Object.assign(require('@/device/settings').settings, { ENVIRONMENT, RECAPTCHA_SITE_KEY: key });
  const config: typeof Config = require('./config');
  expect(new URL(config.captchaScriptUrl).origin).toBe(origin);
});
