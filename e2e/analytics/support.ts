import type { Locator, Page } from '@playwright/test';

import type { Service } from '../../service';
import { expect, seededWorkspace } from '../support';
import { tab } from '../support/locators';

/** A Wednesday. */
export const now = '2026-03-11T09:00:00Z';

export const card = (page: Page, name: string) => page.getByRole('group', { name, exact: true });
export const bars = (within: Page | Locator) => within.getByRole('button', { name: / on \w+ \d\d, \d{4}$/ });
export const panel = (page: Page) => page.getByRole('tabpanel');
export const rows = (page: Page, kind: 'insight' | 'hashtag' | 'competitor') =>
  page.getByTestId(new RegExp(`^${kind} `)).filter({ visible: true });

/** Beside the figures at its foot, which take a press for themselves. */
export const openRow = (row: Locator) => row.click({ position: { x: 160, y: 24 } });

export const facebookPage = ({ db }: Service) => seededWorkspace(db, 'main').accounts[0]!;

export const analyse = (page: Page, name: string) =>
  page.getByRole('checkbox', { name: new RegExp(`^${name},`) }).click();

export async function overviewLoaded(page: Page) {
  await expect(card(page, 'Members')).toBeAttached();
  await expect(page.getByRole('progressbar')).toHaveCount(0);
}

/** With the whole overview loaded, so that planned faults meet the test's own requests. */
export async function openAnalytics(page: Page, inner?: string) {
  await tab(page, 'Analytics').click();
  await overviewLoaded(page);
  if (inner) await tab(page, inner).click();
}

export async function choosePeriod(page: Page, name: string) {
  await page.getByRole('button', { name: /All members/ }).click();
  await page.getByRole('menuitemradio', { name }).click();
}

export const lastQuery = (service: Service, route: Parameters<Service['requests']>[0]) =>
  service.requests(route).at(-1)?.query;
