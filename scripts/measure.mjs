// What the start costs, beside an empty Expo app that is built and timed in the same run on the same machine.
import { mkdirSync, writeFileSync } from 'node:fs';
import path from 'node:path';

import { bundle } from './lib/bundle.mjs';
import { ensureInstalled } from './lib/install.mjs';
import { root, run, tool } from './lib/run.mjs';

await ensureInstalled();

// Inside the project, so that it is built from the very same packages.
const empty = path.join(root, 'dist/empty-app');
mkdirSync(empty, { recursive: true });
const emptyApp = {
  'package.json': JSON.stringify({ name: 'empty', main: 'index.js', dependencies: { expo: '*' } }),
  'app.json': JSON.stringify({ expo: { platforms: ['android', 'web'], web: { output: 'single' } } }),
  'babel.config.js': `module.exports = { presets: ['babel-preset-expo'] };`,
  'metro.config.js': `
    const config = require('expo/metro-config').getDefaultConfig(__dirname);
    module.exports = { ...config, watchFolders: [require('node:path').resolve(__dirname, '../../node_modules')] };`,
  'index.js': `
    import { registerRootComponent } from 'expo';
    import { Text } from 'react-native';
    registerRootComponent(() => <Text role="button">Ready</Text>);`,
};
for (const [name, text] of Object.entries(emptyApp)) writeFileSync(path.join(empty, name), text);

const builds = ['web', 'android'].flatMap(platform => [
  bundle({ platform, folder: `dist/measured/${platform}`, environment: 'prod' }),
  bundle({ platform, folder: platform, cwd: empty }),
]);
const comparison = {
  name: 'timing the starts',
  command: tool('tsx', 'e2e/measure/start.ts', 'dist/measured', empty),
  live: true,
};
for (const step of [...builds, comparison]) if (!(await run(step))) process.exit(1);
