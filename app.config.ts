import type { ExpoConfig } from 'expo/config';

const config: ExpoConfig = {
  name: 'Kavori',
  slug: 'kavori',
  version: '1.0.0',
  web: { bundler: 'metro', output: 'single' },
  experiments: { reactCompiler: true },
};

export default config;
