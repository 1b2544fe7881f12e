const { getSentryExpoConfig } = require('@sentry/react-native/metro');
const { getConfig } = require('expo/config');
const path = require('node:path');

const config = getSentryExpoConfig(__dirname, { includeWebReplay: false });
const settings = getConfig(__dirname).exp.extra ?? {};
const own = file => path.join(__dirname, file);

// Metro bakes the build settings into the files it caches, and doesn't watch them.
config.cacheVersion = JSON.stringify(settings);

// A module runs when it is first used, not when it is imported, so the start pays only for the first screen.
// That holds for named imports: what is imported as a default runs at once.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

config.resolver.assetExts.push('woff2');

/** Empty in production and on phones, where nothing may call them. */
const onlyForBrowserTests = [
  'app/shell/root/appBridge.ts',
  'app/device/createTestBridge.ts',
  'app/kit/gallery/Gallery.tsx',
].map(own);

const stackInteractions = path.normalize('@react-navigation/stack/lib/module/views/InteractionManager.js');

const resolveAsSentryDoes = config.resolver.resolveRequest;
config.resolver.resolveRequest = (context, request, platform) => {
  const found = resolveAsSentryDoes(context, request, platform);
  const isTested = platform === 'web' && settings.ENVIRONMENT !== 'prod';
  if (!isTested && onlyForBrowserTests.includes(found.filePath)) return { type: 'empty' };
  if (platform !== 'web' || context.dev) return found;

  const standIn = { type: 'sourceFile', filePath: own('scripts/metro/interactionManager.js') };
  return found.filePath?.endsWith(stackInteractions) ? standIn : found;
};

module.exports = config;
