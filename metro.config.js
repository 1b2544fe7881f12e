const { getSentryExpoConfig } = require('@sentry/react-native/metro');
const { getConfig } = require('expo/config');
const { readFileSync } = require('node:fs');
const path = require('node:path');

const { resolveNamedImport } = require('./scripts/metro/pastIndexFiles');
const { splitScripts } = require('./scripts/metro/splitScripts');

const config = getSentryExpoConfig(__dirname, { includeWebReplay: false });
const settings = getConfig(__dirname).exp.extra ?? {};
const own = file => path.join(__dirname, file);

// Metro bakes the build settings and the work of our Babel plugin into the files it caches, and watches neither.
config.cacheVersion = JSON.stringify(settings) + readFileSync(own('scripts/metro/nameImports.js'), 'utf8');

// A module runs when it is first used, not when it is imported, so the start pays only for the first screen.
// That holds for named imports: what is imported as a default runs at once.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

config.resolver.assetExts.push('woff2');

/** Empty in production and on phones, where nothing may call them. */
const onlyForBrowserTests = [
  'app/core/root/appBridge.ts',
  'app/device/createTestBridge.ts',
  'app/foundation/kit/gallery/Gallery.tsx',
].map(own);

/** Files of libraries, by the end of their paths, and what takes their place in the browser's build. */
const standIns = Object.entries({
  'expo/internal/async-require-module.js': 'scripts/metro/importLazily.js',
  '@react-navigation/stack/lib/module/views/InteractionManager.js': 'scripts/metro/interactionManager.js',
});

const resolveAsSentryDoes = config.resolver.resolveRequest;
config.resolver.resolveRequest = (context, request, platform) => {
  const found = resolveNamedImport(resolveAsSentryDoes, context, request, platform);
  const isTested = platform === 'web' && settings.ENVIRONMENT !== 'prod';
  if (!isTested && onlyForBrowserTests.includes(found.filePath)) return { type: 'empty' };
  if (platform !== 'web' || context.dev) return found;

  const [, standIn] = standIns.find(([end]) => found.filePath?.endsWith(path.normalize(end))) ?? [];
  return standIn ? { type: 'sourceFile', filePath: own(standIn) } : found;
};

config.serializer.customSerializer = splitScripts(config.serializer.customSerializer);

module.exports = config;
