// Node's own modules only: these helpers also run before anything is installed.
import { spawn } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { fileURLToPath } from 'node:url';

export const root = path.resolve(fileURLToPath(import.meta.url), '../../..');

const packageOfTool = { tsc: 'typescript', playwright: '@playwright/test' };

/** The command line of an installed tool. Node runs its script itself, so no shell is needed on any system. */
export function tool(name, ...args) {
  const folder = path.join(root, 'node_modules', packageOfTool[name] ?? name);
  if (!existsSync(folder)) {
    console.error('The packages are missing: run "npm ci" first.');
    process.exit(1);
  }
  const { bin } = JSON.parse(readFileSync(path.join(folder, 'package.json'), 'utf8'));
  return [process.execPath, path.join(folder, typeof bin === 'string' ? bin : bin[name]), ...args];
}

/** Runs one step and says how it went. Its output shows as it comes when `live`, else only if it fails. */
export async function run({ name, command: [program, ...args], env, cwd = root, live = false }) {
  const began = Date.now();
  if (live) console.log(`…  ${name}`);
  const child = spawn(program, args, { cwd, env: { ...process.env, ...env }, stdio: live ? 'inherit' : 'pipe' });
  let output = '';
  for (const stream of [child.stdout, child.stderr]) stream?.on('data', chunk => (output += chunk));
  const passed = await new Promise(resolve => {
    child.on('error', error => {
      output += error.message;
      resolve(false);
    });
    child.on('close', code => resolve(code === 0));
  });
  console.log(`${passed ? 'ok' : 'FAILED'} ${name} (${((Date.now() - began) / 1000).toFixed(1)} s)`);
  if (!passed && output) console.log(output.trimEnd());
  return passed;
}

export const runTogether = async steps => (await Promise.all(steps.map(run))).every(Boolean);
