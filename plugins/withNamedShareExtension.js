// An iPhone's share sheet shows the name of the extension, not of the app, and expo-sharing names it after itself.
const { withFinalizedMod } = require('expo/config-plugins');
const { readFileSync, writeFileSync } = require('node:fs');
const path = require('node:path');

const ownName = /(<key>CFBundleDisplayName<\/key>\s*<string>)\$\(PRODUCT_NAME\)(?=<\/string>)/;

module.exports = config =>
  withFinalizedMod(config, [
    'ios',
    mod => {
      const file = path.join(mod.modRequest.platformProjectRoot, 'expo-sharing-extension', 'Info.plist');
      const source = readFileSync(file, 'utf8');
      if (!ownName.test(source))
        throw new Error('The extension has changed: adapt plugins/withNamedShareExtension.js.');
      writeFileSync(
        file,
        source.replace(ownName, (_, start) => start + mod.name),
      );
      return mod;
    },
  ]);
