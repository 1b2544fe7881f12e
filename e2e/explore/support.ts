import { expect, type Locator, type Page } from '@playwright/test';

import type { Service } from '../../service';
import type { RouteName } from '../../service/routes';
import { tab } from '../support/locators';
import { rowsDrawn } from '../support/time';

export const panel = (page: Page) => page.getByRole('tabpanel');
export const articles = (page: Page) => panel(page).getByRole('link');
export const radio = (page: Page, name: string) => page.getByRole('radio', { name, exact: true });
export const press = (within: Page | Locator, name: string | RegExp) =>
  within.getByRole('button', { name, exact: true }).click();
export const answer = (page: Page, name: string) => press(page.getByRole('alertdialog'), name);

export async function openExplore(page: Page, inner?: string) {
  await tab(page, 'Explore').click();
  if (inner) await tab(page, inner).click();
}

/** The newest request that has this parameter, which tells the tab's from the dashboard's. */
export const expectAsked = (service: Service, route: RouteName, parameter: string, query: Record<string, unknown>) =>
  expect
    .poll(() => service.requests(route).findLast(request => parameter in request.query)?.query)
    .toMatchObject(query);

async function swipeUp(page: Page) {
  const browser = await page.context().newCDPSession(page);
  for (const y of [600, 500, 400, 300]) {
    const type = y === 600 ? 'touchStart' : 'touchMove';
    await browser.send('Input.dispatchTouchEvent', { type, touchPoints: [{ x: 100, y }] });
  }
  // Without a fling, which would carry cards past unseen.
  await browser.send('Input.dispatchTouchEvent', { type: 'touchCancel', touchPoints: [] });
  await browser.detach();
}

/** Scrolls until the list has shown `count` different cards. They are told apart by their text, or by an attribute. */
export async function readThrough(
  page: Page,
  cards: Locator,
  count: number,
  { attribute = '', byFinger = false } = {},
) {
  const seen = new Set<string | null>();
  await page.mouse.move(100, 450);
  await expect(async () => {
    const drawn = await cards.evaluateAll(
      (all, name) => all.map(card => (name ? card.getAttribute(name) : card.textContent)),
      attribute,
    );
    expect(new Set(drawn).size).toBe(drawn.length);
    for (const card of drawn) seen.add(card);
    await (byFinger ? swipeUp(page) : page.mouse.wheel(0, 300));
    await rowsDrawn(page);
    expect(seen.size).toBe(count);
  }).toPass({ intervals: [50] });
}
