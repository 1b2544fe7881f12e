// Faults in the libraries' Android code that no option avoids, so `npx expo prebuild` mends their sources. Installing
// the packages undoes that: run it again afterwards.
const { withDangerousMod } = require('expo/config-plugins');
const { readFileSync, writeFileSync } = require('node:fs');
const path = require('node:path');

const share = 'node_modules/react-native-share/android/src/main/java/cl/json/social';
const constants = 'node_modules/expo-constants/android/src/main/java/expo/modules/constants';
const picker = 'node_modules/expo-image-picker/android/src/main/java/expo/modules/imagepicker';

const mends = [
  {
    // An intent with a class never reaches a receiver that is registered in code: a completed share read as cancelled.
    file: `${share}/TargetChosenReceiver.java`,
    faulty: 'intent.setClass(reactContext.getApplicationContext(), TargetChosenReceiver.class);',
    sound: '// No class: the receiver is found by its action.',
  },
  {
    file: `${share}/FacebookStoriesShare.java`,
    faulty: 'new ShareFile(backgroundFileName, "image/jpeg",',
    sound: 'new ShareFile(backgroundFileName, this.hasValidKey("backgroundImage", options) ? "image/jpeg" : "video/*",',
  },
  {
    // The user agent was that of Android's HTTP client, not the web view's, and the service took it for a desktop.
    file: `${constants}/ConstantsModule.kt`,
    faulty: 'return@AsyncFunction System.getProperty("http.agent")',
    sound: `return@AsyncFunction runCatching { android.webkit.WebSettings.getDefaultUserAgent(appContext.reactContext!!) }
        // A phone can be without a web view.
        .getOrElse { System.getProperty("http.agent") }`,
  },
  {
    // The picker copied files on the one thread that starts all requests: until a large video was copied, none left the
    // app. The library normally comes ready built, so package.json has it built from this source.
    file: `${picker}/ImagePickerUtils.kt`,
    faulty: `  targetFile: File,
  contentResolver: ContentResolver
) = runInterruptible {
  val targetUri = Uri.fromFile(targetFile)

  // source`,
    sound: `  targetFile: File,
  contentResolver: ContentResolver
) = runInterruptible(kotlinx.coroutines.Dispatchers.IO) {
  val targetUri = Uri.fromFile(targetFile)

  // source`,
  },
  {
    // Older pickers let the user choose any number. The library dropped what was too much, and the app couldn't say so.
    file: `${picker}/contracts/ImageLibraryContract.kt`,
    faulty: 'it.take(input.options.selectionLimit)',
    sound: 'it // Whole: the app cuts it, and tells the user.',
  },
];

module.exports = config =>
  withDangerousMod(config, [
    'android',
    mod => {
      for (const { file, faulty, sound } of mends) {
        const place = path.join(mod.modRequest.projectRoot, file);
        const source = readFileSync(place, 'utf8');
        if (source.includes(sound)) continue;
        if (!source.includes(faulty)) throw new Error(`${file} has changed: adapt plugins/withMendedLibraries.js.`);
        writeFileSync(place, source.replace(faulty, sound));
      }
      return mod;
    },
  ]);
