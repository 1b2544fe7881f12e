// The minified browser build that the tests run against, in dist/web or in APP_DIR.
import { bundle } from './lib/bundle.mjs';
import { run } from './lib/run.mjs';

const passed = await run(bundle({ platform: 'web', folder: process.env.APP_DIR || 'dist/web' }));
process.exit(passed ? 0 : 1);
