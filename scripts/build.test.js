// What the build settings and our plugins make of a build.
const { spawnSync } = require('node:child_process');
const { cpSync, mkdtempSync, readFileSync, rmSync } = require('node:fs');
const { tmpdir } = require('node:os');
const path = require('node:path');
const { runInThisContext } = require('node:vm');
const withMendedLibraries = require('../plugins/withMendedLibraries');
const { getSync } = require('./jest/stackTrace');

const root = path.join(__dirname, '..');

/** Does what Metro does before it reads the first file. */
function beginBuild(settings, build) {
  const script = `require('./metro.config').transformer.getTransformOptions([], ${JSON.stringify(build)})`;
  const env = { ...process.env, ENVIRONMENT: '', BASE_URL: '', ...settings };
  const { status, stderr } = spawnSync(process.execPath, ['-e', script], { cwd: root, env, encoding: 'utf8' });
  return status === 0 ? 'goes on' : stderr;
}

const release = { dev: false, platform: 'android' };
const linesAbout = (...settings) =>
  expect.stringMatching(new RegExp(`^${settings.map(name => `.*\\b${name}\\b.*\\n`).join('')}$`));
const complete = {
  ENVIRONMENT: 'prod',
  BASE_URL: 'https://a.test',
  WEB_SITE_URL: 'https://a.test',
  RECAPTCHA_SITE_KEY: 'key',
  TELEGRAM_BOT_HANDLE: '@bot',
  REVIEW_CONTACT_EMAIL: 'help@a.test',
};

test.each([
  [{ ENVIRONMENT: 'production', BASE_URL: 'https://a.test' }, release, linesAbout('ENVIRONMENT')],
  [{ BASE_URL: 'http://a.test' }, { dev: false, platform: 'ios' }, linesAbout('BASE_URL')],
  [{ ENVIRONMENT: 'prod' }, release, linesAbout(...Object.keys(complete).slice(1))],
  [complete, release, 'goes on'],
  [{ ENVIRONMENT: 'prod' }, { dev: false, platform: 'web' }, 'goes on'],
  [{}, { dev: true, platform: 'android' }, 'goes on'],
])('the settings %j for the build %j', (settings, build, outcome) => {
  expect(beginBuild(settings, build)).toEqual(outcome);
});

test('a copy of the example settings changes nothing', () => {
  const { defaultSettings } = require('../app.config');
  const lines = readFileSync(path.join(root, '.env.example'), 'utf8').matchAll(/^(\w+)=(.+)$/gm);
  expect(defaultSettings).toMatchObject(Object.fromEntries([...lines].map(([, name, value]) => [name, value])));
});

test('a stack trace keeps the parentheses of a folder', () => {
  const callFrom = runInThisContext('call => call()', { filename: '/kavori (1)/app.js' });
  expect(callFrom(getSync)).toContainEqual({ fileName: '/kavori (1)/app.js' });
});

test("the mends fit the installed libraries' sources, also a second time", async () => {
  const share = 'react-native-share/android/src/main/java/cl/json/social';
  const constants = 'expo-constants/android/src/main/java/expo/modules/constants';
  const picker = 'expo-image-picker/android/src/main/java/expo/modules/imagepicker';
  const projectRoot = mkdtempSync(path.join(tmpdir(), 'mends-'));
  const read = file => readFileSync(path.join(projectRoot, 'node_modules', file), 'utf8');
  try {
    for (const folder of [share, constants, picker].map(name => path.join('node_modules', name))) {
      cpSync(path.join(root, folder), path.join(projectRoot, folder), { recursive: true });
    }
    const mend = () => withMendedLibraries({}).mods.android.dangerous({ modRequest: { projectRoot } });
    await mend();
    await mend();
    expect(read(`${share}/TargetChosenReceiver.java`)).not.toContain('intent.setClass(');
    expect(read(`${share}/FacebookStoriesShare.java`)).toContain('"video/*"');
    expect(read(`${constants}/ConstantsModule.kt`).match(/getDefaultUserAgent/g)).toHaveLength(1);
    expect(read(`${picker}/ImagePickerUtils.kt`)).toContain('= runInterruptible(kotlinx.coroutines.Dispatchers.IO) {');
    expect(read(`${picker}/contracts/ImageLibraryContract.kt`)).not.toContain('.take(');
  } finally {
    rmSync(projectRoot, { recursive: true });
  }
});

test.each(['android', 'ios'])(
  "with %s's Firebase file alone, the other platform's project is left as it is",
  platform => {
    jest.isolateModules(() => {
      jest.doMock('../plugins/firebaseFiles', () => ({ [platform]: './firebase/file' }));
      const { mods } = require('../plugins/withFirebase')({
        mods: { android: {}, ios: {} },
        _internal: { projectRoot: root },
      });
      const prepared = Object.keys(mods).filter(name => Object.keys(mods[name]).length > 0);
      expect(prepared).toEqual([platform]);
    });
  },
);
