import { tool } from './run.mjs';

/**
 * The step that builds the app for one platform: minified for the browser, Hermes bytecode for a phone.
 * Whatever a developer's own settings say, the browser's build talks to the service that serves it. A phone's is never
 * run, but must name a service.
 */
export const bundle = ({ platform, folder, environment = 'dev', cwd, options = [] }) => ({
  name: `${platform} build in ${folder}`,
  command: tool('expo', 'export', '--platform', platform, '--output-dir', folder, ...options),
  cwd,
  env: {
    ENVIRONMENT: environment,
    BASE_URL: platform === 'web' ? '' : 'https://service.example',
    EXPO_NO_DOTENV: '1',
    EXPO_OFFLINE: '1',
  },
});
