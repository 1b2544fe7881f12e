import { expect, type Page } from '@playwright/test';

import type { AppBridge } from '@/shell/root/appBridge.types';
import type { TestBridge } from '@/device/testBridge.types';

// These go through the same code as the real thing. Call them once the app shows a screen.

export const tapPush = (page: Page, data: Parameters<TestBridge['tapPush']>[0]) =>
  page.evaluate(message => deviceBridge!.tapPush(message), data);

/** `link` is what follows the app's scheme: "login?code=1". */
export const openLink = (page: Page, link: string) =>
  page.evaluate(url => deviceBridge!.openLink(url), `kavori://${link}`);

export const shareInto = (page: Page, content: Parameters<TestBridge['share']>[0]) =>
  page.evaluate(item => deviceBridge!.share(item), content);

export const openRoute = (page: Page, name: string, params?: object) =>
  page.evaluate(route => appBridge!.navigate(route.name, route.params), { name, params });

export const dispatch = (page: Page, type: string, payload?: unknown) =>
  page.evaluate(action => appBridge!.dispatch(action), { type, payload });

/** Gives the window of the authorization page. */
export async function openAuthSession(page: Page, ...session: Parameters<AppBridge['openAuthSession']>) {
  const popup = page.waitForEvent('popup');
  await page.evaluate(values => appBridge!.openAuthSession(...values), session);
  return popup;
}

/** The root stack above its first route. */
export const openRoutes = async (page: Page) => (await page.evaluate(() => appBridge!.openRoutes())).slice(1);

/** Waits until that route is the one in front. Where the screen shows something of its own, look for that instead. */
export const expectRoute = (page: Page, name: string, params?: object) =>
  expect
    .poll(() => page.evaluate(() => globalThis.appBridge?.currentRoute()))
    .toMatchObject(params ? { name, params } : { name });
