import { test as base, expect } from '@playwright/test';

import type { Service } from '../../service';
import type { Who } from '../../service/seed/users';
import type { UserRow } from '../../service/state/db';
import { shiftDate } from '../../service/testing/shiftDate';
import { openSignedIn, serveApp, type SignInOptions } from './app';

export { expect };
export { cast, password, seededUser } from '../../service/seed/users';
export { seededWorkspace, workspaceNames } from '../../service/seed/workspaces';

interface Fixtures {
  /** `test.use({ now: '2026-03-11T09:00:00Z' })` sets the clocks of the browser, the service and the test itself. */
  now: string | undefined;
  /** How many milliseconds that is from the machine's clock. */
  shift: number;
  /** This test's own service, fresh from the seed. */
  service: Service;
  /** Opens the app signed in. Signed out it opens with `page.goto('/')`. */
  signIn: (who?: Who, options?: SignInOptions) => Promise<UserRow>;
  /** Uncaught errors of the app. Any that is left at the end fails the test. */
  pageErrors: Error[];
}

export const test = base.extend<Fixtures, { workerService: Service }>({
  workerService: [
    async ({}, use) => {
      const service = await serveApp();
      await use(service);
      await service.close();
    },
    { scope: 'worker' },
  ],

  now: [process.env.NOW, { option: true }],

  shift: async ({ now }, use) => {
    const shift = now ? Date.parse(now) - Date.now() : 0;
    const undo = shiftDate(shift);
    await use(shift);
    undo();
  },

  service: async ({ workerService: service, shift: _movesDate }, use, testInfo) => {
    service.reset();
    await use(service);
    if (testInfo.status !== testInfo.expectedStatus) {
      const lines = service.requests().map(({ route, status, query }) => `${status} ${route} ${JSON.stringify(query)}`);
      await testInfo.attach('requests', { body: lines.join('\n') });
    }
    expect(service.crashes, 'faults of the local service').toEqual([]);
  },

  baseURL: ({ service }, use) => use(service.url),

  context: async ({ context, shift }, use) => {
    if (shift) await context.addInitScript(shiftDate, shift);
    await use(context);
  },

  signIn: ({ page, service }, use) => use((who = 'demo', options) => openSignedIn(page, service, who, options)),

  pageErrors: [
    async ({ context }, use) => {
      const errors: Error[] = [];
      context.on('weberror', error => errors.push(error.error()));
      await use(errors);
      expect(errors, 'uncaught errors of the app').toEqual([]);
    },
    { auto: true },
  ],
});
