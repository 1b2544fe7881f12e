// The minified browser build that the tests run against, in dist/web or in APP_DIR.
import { run, tool } from './lib/run.mjs';

const passed = await run({
  name: 'web build',
  command: tool('expo', 'export', '--platform', 'web', '--output-dir', process.env.APP_DIR || 'dist/web'),
  // Whatever a developer's own settings say, this build talks to the service that serves it.
  env: { ENVIRONMENT: 'dev', BASE_URL: '', EXPO_NO_DOTENV: '1', EXPO_OFFLINE: '1' },
});
process.exit(passed ? 0 : 1);
