import { defineConfig } from '@playwright/test';
import { availableParallelism } from 'node:os';

import { launchOptions, phone } from './e2e/support/browser';

export default defineConfig({
  testDir: 'e2e',
  globalSetup: './e2e/support/setup.ts',
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  // A loading page keeps more than one core busy, and more than four workers gain nothing.
  workers: Math.max(1, Math.min(4, Math.floor(availableParallelism() / 2))),
  // Only against a hang: the longest walks take over half a minute on a quiet machine.
  timeout: process.env.METRO ? 180_000 : 90_000,
  expect: { timeout: 10_000 },
  reporter: 'list',
  use: {
    ...phone,
    actionTimeout: 15_000,
    contextOptions: { reducedMotion: 'reduce' },
    launchOptions: launchOptions(),
    screenshot: 'only-on-failure',
    trace: 'retain-on-failure',
  },
});
