// Generates the Android and the iOS project from a copy of the settings, so that a config plugin that no longer fits
// fails here and not at a release. Nothing is compiled, and the work tree gets no native folder.
import { cpSync, mkdtempSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';

import { root, run, tool } from './lib/run.mjs';

const copy = mkdtempSync(path.join(tmpdir(), 'kavori-native-'));
const settings = ['package.json', 'app.config.ts', 'firebase.json', 'react-native.config.js', 'plugins'];
const readByPlugins = ['app/assets/images/app', 'app/device/shareTargets.json'];

try {
  for (const entry of [...settings, ...readByPlugins]) {
    cpSync(path.join(root, entry), path.join(copy, entry), { recursive: true });
  }
  symlinkSync(path.join(root, 'node_modules'), path.join(copy, 'node_modules'), 'junction');
  const prebuild = (name, ...options) =>
    run({
      name,
      command: tool('expo', 'prebuild', '--no-install', ...options),
      cwd: copy,
      env: { ENVIRONMENT: 'prod', CI: '1', EXPO_NO_DOTENV: '1', EXPO_OFFLINE: '1' },
    });
  const passed = (await prebuild('prebuild')) && (await prebuild('prebuild of what is there already', '--no-clean'));
  process.exitCode = passed ? 0 : 1;
} finally {
  rmSync(copy, { recursive: true, force: true });
}
