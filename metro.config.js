const { getSentryExpoConfig } = require('@sentry/react-native/metro');
const { getConfig } = require('expo/config');

const config = getSentryExpoConfig(__dirname);

// Metro bakes the build settings into the files it caches: other settings need another cache.
config.cacheVersion = JSON.stringify(getConfig(__dirname).exp.extra ?? {});

// A module runs when it is first used, not when it is imported, so the start pays only for the first screen.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

config.resolver.assetExts.push('woff2');

module.exports = config;
