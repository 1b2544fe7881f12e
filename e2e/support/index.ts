import { test as base, expect } from '@playwright/test';

import type { Service } from '../../service';
import type { Who } from '../../service/seed/users';
import type { UserRow } from '../../service/state/db';
import { openSignedIn, serveApp, type SignInOptions } from './app';

export { expect };
export { cast, password, seededUser } from '../../service/seed/users';
export { seededWorkspace, workspaceNames } from '../../service/seed/workspaces';

interface Fixtures {
  /** `test.use({ now: '2026-03-11T09:00:00Z' })` sets the clocks of the browser and the service, seed included. */
  now: string | undefined;
  /** This test's own service, fresh from the seed. */
  service: Service;
  /** Opens the app signed in. Signed out it opens with `page.goto('/')`. */
  signIn: (who?: Who, options?: SignInOptions) => Promise<UserRow>;
  /** Uncaught errors of the app. Any that is left at the end fails the test. */
  pageErrors: Error[];
}

/** Runs in the page. Playwright's own clock would also take over the timers, and swallow what they throw. */
function shiftDate(shift: number) {
  const realNow = Date.now;
  Date.now = () => realNow() + shift;
  globalThis.Date = new Proxy(Date, {
    construct: (real, values, target) => Reflect.construct(real, values.length > 0 ? values : [Date.now()], target),
  });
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

  now: [undefined, { option: true }],

  service: async ({ workerService: service, now }, use, testInfo) => {
    service.reset(now ? Date.parse(now) : undefined);
    await use(service);
    if (testInfo.status !== testInfo.expectedStatus) {
      const lines = service.requests().map(({ route, status, query }) => `${status} ${route} ${JSON.stringify(query)}`);
      await testInfo.attach('requests', { body: lines.join('\n') });
    }
    expect(service.crashes, 'faults of the local service').toEqual([]);
  },

  baseURL: ({ service }, use) => use(service.url),

  context: async ({ context, now }, use) => {
    if (now) await context.addInitScript(shiftDate, Date.parse(now) - Date.now());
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
