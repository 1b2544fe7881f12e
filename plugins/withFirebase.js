const { withPlugins } = require('expo/config-plugins');
const files = require('./firebaseFiles');

module.exports = config => {
  if (!files.android && !files.ios) return config;
  config.android = { ...config.android, googleServicesFile: files.android };
  config.ios = { ...config.ios, googleServicesFile: files.ios };
  return withPlugins(config, [
    ['@react-native-firebase/app', { ios: { disableSPM: true } }],
    '@react-native-firebase/messaging',
  ]);
};
