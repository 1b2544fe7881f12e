import { existsSync, readFileSync } from 'node:fs';
import path from 'node:path';

import { root, run } from './run.mjs';

const packagesIn = file => JSON.parse(readFileSync(path.join(root, file), 'utf8')).packages;

/** Compares versions, not the files' times: a checkout or a copy changes those without changing a package. */
function isInstalled() {
  const record = 'node_modules/.package-lock.json';
  if (!existsSync(path.join(root, record))) return false;
  const installed = packagesIn(record);
  return Object.entries(packagesIn('package-lock.json')).every(
    ([folder, { version, optional, devOptional }]) =>
      folder === '' || installed[folder]?.version === version || (!installed[folder] && (optional || devOptional)),
  );
}

/** One of npm's commands, shown as it runs. */
export function runNpm(name, ...args) {
  const script = process.env.npm_execpath;
  const npm = script?.endsWith('npm-cli.js') ? [process.execPath, script] : ['npm'];
  return run({ name, command: [...npm, ...args, '--no-audit', '--no-fund'], live: true });
}

/** Makes sure that Node is new enough and the packages are those of the lock file, or ends the process. */
export async function ensureInstalled() {
  // Expo reads the app's settings by a require() of ES modules, which came with Node 20.19 and 22.12.
  if (!process.features.require_module) {
    console.error(`Node 20.19, 22.12 or newer is needed; this is ${process.versions.node}.`);
    process.exit(1);
  }
  if (!isInstalled() && !(await runNpm('installing the packages', 'ci', '--include=dev'))) process.exit(1);
}
