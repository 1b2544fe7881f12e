const { getAndroidPreset, getIOSPreset } = require('jest-expo/config/getPlatformPreset');

const alias = { '^@/(.*)$': '<rootDir>/app/$1' };
/** `NOW=2028-02-29T22:50Z` says what time it is, as in the browser tests. Fake timers start from there too. */
const { NOW } = process.env;
const atNow = ({ setupFiles = [], ...project }) => ({
  ...project,
  setupFiles: [...setupFiles, '<rootDir>/service/testing/setNow.ts'],
  ...(NOW && { fakeTimers: { now: Date.parse(NOW) } }),
});

const shippedAsModules = 'immer|@reduxjs/toolkit|react-redux|@swmansion|@shopify|@expensify|@quidone';

/** `*.test.tsx`: what only a phone does (its back button, its native libraries), on React Native's own sources. */
const phone = ({ watchPlugins: _unsupportedInProjects, ...preset }) => ({
  ...preset,
  testMatch: ['<rootDir>/{app,service}/**/*.test.tsx'],
  resolver: 'react-native-worklets/jest/resolver.js',
  moduleNameMapper: {
    ...preset.moduleNameMapper,
    ...alias,
    // The presets transform no `.mjs` file.
    '^lucide-react-native/icons/(.*)$': '<rootDir>/node_modules/lucide-react-native/dist/cjs/icons/$1.js',
    '/checkSerializable\\.js$': '<rootDir>/scripts/metro/checkSerializable.js',
    '^stacktrace-js$': '<rootDir>/scripts/jest/stackTrace.js',
  },
  setupFilesAfterEnv: ['react-native-gesture-handler/jestSetup', '<rootDir>/app/device/testing/setupPhone.ts'],
  transformIgnorePatterns: preset.transformIgnorePatterns.map(pattern =>
    pattern.replace('(?!', `(?!${shippedAsModules}|`),
  ),
});

/** `*.test.ts`: rules, slices, requests and the local service, in plain Node. */
const logic = {
  displayName: 'logic',
  testMatch: ['<rootDir>/{app,service}/**/*.test.ts', '<rootDir>/scripts/*.test.js'],
  testEnvironment: 'node',
  // As in the app, an import runs at its first use: a rule may take keys from '@/i18n' without loading its component.
  transform: {
    '\\.tsx?$': ['babel-jest', { plugins: [['@babel/plugin-transform-modules-commonjs', { lazy: true }]] }],
  },
  moduleNameMapper: alias,
  resolver: '<rootDir>/scripts/jest/resolveDeviceTwins.js',
  setupFilesAfterEnv: ['<rootDir>/app/device/testing/setup.ts'],
};

// The scripts name this file behind `--selectProjects`: it ends that list, which would else swallow a path.
module.exports = {
  projects: [logic, phone(getAndroidPreset()), phone(getIOSPreset())].map(atNow),
  globalSetup: '<rootDir>/scripts/jest/patienceWithWorkers.js',
  // Imports run at first use, so a file's first test pays for compiling the app: more than 5 s on a busy machine.
  testTimeout: 30_000,
};
