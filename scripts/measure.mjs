// The benchmark: each figure beside a yardstick from the same run. `npm run measure -- posts` runs only that step.
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';

import { bundle } from './lib/bundle.mjs';
import { ensureInstalled } from './lib/install.mjs';
import { root, run, tool } from './lib/run.mjs';

await ensureInstalled();

// The yardstick for the start: an app of only store and navigators, inside the project to use the same packages.
const frame = path.join(root, 'dist/frame-app');
mkdirSync(frame, { recursive: true });
const frameApp = {
  'package.json': JSON.stringify({ name: 'frame', main: 'index.jsx', dependencies: { expo: '*' } }),
  'app.json': JSON.stringify({ expo: { platforms: ['android', 'web'], web: { output: 'single' } } }),
  'babel.config.js': `module.exports = { presets: ['babel-preset-expo'] };`,
  'metro.config.js': `
    const config = require('../../metro.config');
    const server = { ...config.server, unstable_serverRoot: __dirname };
    module.exports = { ...config, server, projectRoot: __dirname, watchFolders: [config.projectRoot] };`,
  'index.jsx': readFileSync(path.join(root, 'scripts/frameApp.jsx')),
};
for (const [name, text] of Object.entries(frameApp)) writeFileSync(path.join(frame, name), text);

const app = 'dist/measured';
// With source maps the debug data leaves the bytecode, as in the build that ships.
const build = (platform, place) =>
  bundle({ platform, options: platform === 'android' ? ['--source-maps'] : [], environment: 'prod', ...place });
const appBuild = platform => build(platform, { folder: `${app}/${platform}` });
const frameBuild = platform => build(platform, { folder: platform, cwd: frame });

/** Each names a file in e2e/measure, with the builds that it needs besides the app's browser build. */
const measurements = {
  start: [frameBuild('web'), appBuild('android'), frameBuild('android')],
  workspace: [],
  // Only the tests' build has the bridge that puts 40 mentions into the post.
  composer: [bundle({ platform: 'web', folder: `${app}/web-with-bridge` })],
  media: [],
  memory: [],
  posts: [],
  analytics: [],
};

const names = process.argv.length > 2 ? process.argv.slice(2) : Object.keys(measurements);
if (!names.every(name => Object.hasOwn(measurements, name))) {
  console.error(`The measurements are: ${Object.keys(measurements).join(', ')}.`);
  process.exit(1);
}

const steps = names.flatMap(name => [
  ...measurements[name],
  { name: `measuring: ${name}`, command: tool('tsx', `e2e/measure/${name}.ts`, app, frame), live: true },
]);
for (const step of [appBuild('web'), ...steps]) if (!(await run(step))) process.exit(1);
