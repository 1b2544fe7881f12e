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

test('a page whose address the build does not know gives way to the start page above it', () => {
  const site = { WEB_SITE_URL: 'https://kavori.test' };
  const pagesWith = (settings: object) => {
    jest.resetModules();
    Object.assign(require('@/device/settings').settings, settings);
    const { helpArticles, externalLinks }: typeof Config = require('./config');
    return [helpArticles.mentions, externalLinks.productUpdates];
  };
  expect(pagesWith(site)).toEqual(['https://kavori.test', 'https://kavori.test']);
  expect(pagesWith({ ...site, HELP_URL: 'https://help.test' })).toEqual(['https://help.test', 'https://kavori.test']);
  const named = { HELP_MENTIONS_URL: 'https://help.test/7', PRODUCT_UPDATES_URL: 'https://kavori.test/new' };
  expect(pagesWith(named)).toEqual(Object.values(named));
});
