// The quick check: types for phones, browser, service and browser tests, the linter, the format. Seconds, not minutes.
import { runTogether, tool } from './lib/run.mjs';

const types = (name, project) => ({
  name: `types (${name})`,
  command: tool('tsc', '-p', project, '--noEmit', '--incremental', '--tsBuildInfoFile', `.cache/types-${name}.json`),
});

const passed = await runTogether([
  types('phones', 'tsconfig.json'),
  types('browser', 'tsconfig.web.json'),
  types('service', 'service'),
  types('e2e', 'e2e'),
  { name: 'linter', command: tool('oxlint', '--type-aware', '--deny-warnings') },
  { name: 'format', command: tool('prettier', '--check', '--cache', '--cache-location', '.cache/format', '.') },
]);
process.exit(passed ? 0 : 1);
