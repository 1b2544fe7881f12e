const { withPlugins } = require('expo/config-plugins');
const files = require('./firebaseFiles');

module.exports = config => {
  if (!files.android && !files.ios) return config;
  const earlier = { android: { ...config.mods?.android }, ios: { ...config.mods?.ios } };
  config.android = { ...config.android, googleServicesFile: files.android };
  config.ios = { ...config.ios, googleServicesFile: files.ios };
  const withBoth = withPlugins(config, [
    ['@react-native-firebase/app', { ios: { disableSPM: true } }],
    '@react-native-firebase/messaging',
  ]);
  // The library's plugins prepare both platforms, and fail for one that has no file.
  for (const platform of ['android', 'ios']) if (!files[platform]) withBoth.mods[platform] = earlier[platform];
  return withBoth;
};
