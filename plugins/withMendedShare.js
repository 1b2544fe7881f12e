// react-native-share has two faults on Android that no option gets around, so its sources are mended as the native
// project is made. A new installation of the packages undoes that: run `npx expo prebuild` after one.
const { withDangerousMod } = require('expo/config-plugins');
const { readFileSync, writeFileSync } = require('node:fs');
const path = require('node:path');

const SOURCES = 'node_modules/react-native-share/android/src/main/java/cl/json/social';

const mends = [
  {
    // An intent with a class never reaches a receiver that is registered in code: a completed share read as cancelled.
    file: 'TargetChosenReceiver.java',
    faulty: 'intent.setClass(reactContext.getApplicationContext(), TargetChosenReceiver.class);',
    sound: '// No class: the receiver is found by its action.',
  },
  {
    file: 'FacebookStoriesShare.java',
    faulty: 'new ShareFile(backgroundFileName, "image/jpeg",',
    sound: 'new ShareFile(backgroundFileName, this.hasValidKey("backgroundImage", options) ? "image/jpeg" : "video/*",',
  },
];

module.exports = config =>
  withDangerousMod(config, [
    'android',
    mod => {
      for (const { file, faulty, sound } of mends) {
        const place = path.join(mod.modRequest.projectRoot, SOURCES, file);
        const source = readFileSync(place, 'utf8');
        if (source.includes(sound)) continue;
        if (!source.includes(faulty)) throw new Error(`${file} has changed: adapt plugins/withMendedShare.js.`);
        writeFileSync(place, source.replace(faulty, sound));
      }
      return mod;
    },
  ]);
