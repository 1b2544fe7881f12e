// What the build settings and our plugins make of a build.
const { spawnSync } = require('node:child_process');
const { cpSync, mkdtempSync, readFileSync, rmSync } = require('node:fs');
const { tmpdir } = require('node:os');
const path = require('node:path');
const withMendedShare = require('../plugins/withMendedShare');

const root = path.join(__dirname, '..');

/** Does what Metro does before it reads the first file. */
function beginBuild(settings, build) {
  const script = `require('./metro.config').transformer.getTransformOptions([], ${JSON.stringify(build)})`;
  const env = { ...process.env, ENVIRONMENT: '', BASE_URL: '', ...settings };
  const { status, stderr } = spawnSync(process.execPath, ['-e', script], { cwd: root, env, encoding: 'utf8' });
  return status === 0 ? 'goes on' : stderr;
}

const release = { dev: false, platform: 'android' };
const lineAbout = setting => expect.stringMatching(new RegExp(`^.*${setting}.*\\n$`));

test.each([
  [{ ENVIRONMENT: 'production', BASE_URL: 'https://a.test' }, release, lineAbout('ENVIRONMENT')],
  [{ ENVIRONMENT: 'prod' }, release, lineAbout('BASE_URL')],
  [{ BASE_URL: 'http://a.test' }, { dev: false, platform: 'ios' }, lineAbout('BASE_URL')],
  [{ ENVIRONMENT: 'prod', BASE_URL: 'https://a.test' }, release, 'goes on'],
  [{ ENVIRONMENT: 'prod' }, { dev: false, platform: 'web' }, 'goes on'],
  [{}, { dev: true, platform: 'android' }, 'goes on'],
])('the settings %j for the build %j', (settings, build, outcome) => {
  expect(beginBuild(settings, build)).toEqual(outcome);
});

test("the mends fit the installed share library's sources, also a second time", async () => {
  const sources = 'node_modules/react-native-share/android/src/main/java/cl/json/social';
  const projectRoot = mkdtempSync(path.join(tmpdir(), 'share-'));
  const read = file => readFileSync(path.join(projectRoot, sources, file), 'utf8');
  try {
    cpSync(path.join(root, sources), path.join(projectRoot, sources), { recursive: true });
    const mend = () => withMendedShare({}).mods.android.dangerous({ modRequest: { projectRoot } });
    await mend();
    await mend();
    expect(read('TargetChosenReceiver.java')).not.toContain('intent.setClass(');
    expect(read('FacebookStoriesShare.java')).toContain('"video/*"');
  } finally {
    rmSync(projectRoot, { recursive: true });
  }
});
