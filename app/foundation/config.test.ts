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

test.each([
  ['dev', '', ['service.test', 'service.test']],
  ['dev', 'key', ['api.giphy.com', 'api.unsplash.com']],
  ['prod', '', ['api.giphy.com', 'api.unsplash.com']],
] as const)('a "%s" build with the keys "%s" asks %j for GIFs and photos', (ENVIRONMENT, key, hosts) => {
  jest.resetModules();
  Object.assign(require('@/device/settings').settings, { ENVIRONMENT, GIPHY_API_KEY: key, UNSPLASH_ACCESS_KEY: key });
  const { giphy, unsplash }: typeof Config = require('./config');
  expect([giphy, unsplash].map(({ url }) => new URL(url).host)).toEqual(hosts);
});
