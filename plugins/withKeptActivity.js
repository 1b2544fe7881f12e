// After a configuration change that the manifest doesn't name, Android replaces the activity. That would discard what
// is on the screen, even an open post, and the libraries' pickers never find the new activity.
const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

const changes = [
  'colorMode',
  'density',
  'fontScale',
  'fontWeightAdjustment',
  'layoutDirection',
  'locale',
  'navigation',
  'touchscreen',
];

module.exports = config =>
  withAndroidManifest(config, mod => {
    const { $: attributes } = AndroidConfig.Manifest.getMainActivityOrThrow(mod.modResults);
    const known = attributes['android:configChanges'].split('|');
    attributes['android:configChanges'] = [...new Set([...known, ...changes])].join('|');
    return mod;
  });
