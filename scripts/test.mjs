// Everything that must hold before a change lands. The quick steps come first, and the first failure ends the run.
import { bundle } from './lib/bundle.mjs';
import { ensureInstalled } from './lib/install.mjs';
import { run, tool } from './lib/run.mjs';

await ensureInstalled();

const steps = [
  { name: 'types, linter and format', command: [process.execPath, 'scripts/check.mjs'] },
  { name: 'unit tests', command: tool('jest') },
  { ...bundle({ platform: 'android', folder: 'dist/android' }), isQuiet: true },
  { ...bundle({ platform: 'ios', folder: 'dist/ios' }), isQuiet: true },
  { name: 'native projects', command: [process.execPath, 'scripts/native-projects.mjs'], isQuiet: true },
  { ...bundle({ platform: 'web', folder: 'dist/web' }), isQuiet: true },
  { name: 'browser tests', command: tool('playwright', 'test'), env: { APP_DIR: 'dist/web', METRO: '' } },
];

for (const { isQuiet, ...step } of steps) {
  if (isQuiet) console.log(`…  ${step.name}`);
  if (!(await run({ ...step, live: !isQuiet }))) process.exit(1);
}
