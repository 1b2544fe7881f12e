// What the start costs, beside an app of only store and navigators that is built and timed in the same run on the same machine.
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';

import { bundle } from './lib/bundle.mjs';
import { ensureInstalled } from './lib/install.mjs';
import { root, run, tool } from './lib/run.mjs';

await ensureInstalled();

// Inside the project, so that it is built from the very same packages.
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

// With source maps the debug data leaves the bytecode, as in the build that ships.
const builds = Object.entries({ web: [], android: ['--source-maps'] }).flatMap(([platform, options]) => [
  bundle({ platform, options, environment: 'prod', folder: `dist/measured/${platform}` }),
  bundle({ platform, options, environment: 'prod', folder: platform, cwd: frame }),
]);
const comparison = {
  name: 'timing the starts',
  command: tool('tsx', 'e2e/measure/start.ts', 'dist/measured', frame),
  live: true,
};
for (const step of [...builds, comparison]) if (!(await run(step))) process.exit(1);
