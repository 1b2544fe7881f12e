const { getSentryExpoConfig } = require('@sentry/react-native/metro');
const { getConfig } = require('expo/config');
const path = require('node:path');
const buildImageEditorPage = require('./scripts/metro/imageEditorPage');

const config = getSentryExpoConfig(__dirname, { includeWebReplay: false });
const settings = getConfig(__dirname).exp.extra ?? {};
const own = file => path.join(__dirname, file);

// Metro bakes the build settings into the files it caches, and doesn't watch them.
config.cacheVersion = JSON.stringify(settings);

const isAddress = /^https:\/\/[^\s/]/;

/** What a phone's release can't do without. The defaults are for the local service, and look right in the app. */
const demands = {
  // Without it, a phone would look for the service on itself.
  BASE_URL: ['an https address', isAddress],
  ...(settings.ENVIRONMENT === 'prod' && {
    WEB_SITE_URL: ['the https address of the public web site, where the terms lie', isAddress],
    RECAPTCHA_SITE_KEY: ['the key of the captcha, without which nobody can sign up', /./],
    TELEGRAM_BOT_HANDLE: ['the bot that users make an administrator of their channel', /^(?!@example_bot$)./],
    REVIEW_CONTACT_EMAIL: ['where users report a missing bonus', /^(?!.*@example\.com$)./],
  }),
};

/** Only Metro knows what is being built. */
function checkSettings({ dev, platform }) {
  if (dev || platform === 'web') return;
  const missing = Object.entries(demands).filter(([name, [, pattern]]) => !pattern.test(settings[name]));
  for (const [name, [meaning]] of missing) {
    console.error(`A release build for a phone needs ${name}, ${meaning}, not "${settings[name]}".`);
  }
  if (missing.length > 0) process.exit(1);
}

// A module runs when it is first used, not when it is imported, so the start pays only for the first screen.
// That holds for named imports: what is imported as a default runs at once.
config.transformer.getTransformOptions = async (_entries, build) => {
  checkSettings(build);
  return { transform: { experimentalImportSupport: true, inlineRequires: true } };
};

config.resolver.assetExts.push('woff2');

/** Empty in production and on phones, where nothing may call them. */
const onlyForBrowserTests = [
  'app/shell/root/appBridge.ts',
  'app/device/createTestBridge.ts',
  'app/kit/gallery/Gallery.tsx',
].map(own);

/** Sentry's feedback form, and a check that Reanimated makes only in development. */
const neverCalledInRelease = /^@sentry-internal\/feedback$|\/validate-worklets-version$/;

const stackInteractions = path.normalize('@react-navigation/stack/lib/module/views/InteractionManager.js');

const storableCheck = path.normalize('@react-navigation/core/lib/module/checkSerializable.js');

const imageEditorPage = buildImageEditorPage();

const resolveAsSentryDoes = config.resolver.resolveRequest;
config.resolver.resolveRequest = (context, request, platform) => {
  if (!context.dev && neverCalledInRelease.test(request)) return { type: 'empty' };
  // Metro takes a bare `import '@sentry/core'` for a require, and would bundle both of its formats.
  const asked = request.startsWith('@sentry') ? { ...context, isESMImport: true } : context;
  if (request === 'image-editor-page') return { type: 'sourceFile', filePath: imageEditorPage };
  const found = resolveAsSentryDoes(asked, request, platform);
  const isTested = platform === 'web' && settings.ENVIRONMENT !== 'prod';
  if (!isTested && onlyForBrowserTests.includes(found.filePath)) return { type: 'empty' };
  if (found.filePath?.endsWith(storableCheck)) {
    return { type: 'sourceFile', filePath: own('scripts/metro/checkSerializable.js') };
  }
  if (platform !== 'web' || context.dev) return found;

  const standIn = { type: 'sourceFile', filePath: own('scripts/metro/interactionManager.js') };
  return found.filePath?.endsWith(stackInteractions) ? standIn : found;
};

module.exports = config;
