/*
 * Helpers for the tests of the posts: they put posts straight into the service's database, find
 * cells and cards on the page, switch views and filters, and drag. Seed before openPosts, which
 * returns once the screen stands and its loading has ended.
 */
import type { Page } from '@playwright/test';

import type { Service } from '../../service';
import type { PostRow } from '../../service/state/db';
import { expect, seededWorkspace } from '../support';
import { button, tab } from '../support/locators';

/** A Wednesday, 14:35 for the users in Berlin. */
export const now = '2026-03-11T13:35:00Z';

export const loadPosts = 'GET /api/v1/posts';

/** Leaves the workspace only these posts, which are scheduled texts of its first account unless they say otherwise. */
export function seedOnly({ db }: Service, contents: Partial<PostRow>[]) {
  const workspace = seededWorkspace(db, 'main');
  const plain = { account_id: workspace.accounts[0]!.id, author: workspace.owner, details: {}, labels: [], notes: [] };
  // `content` is spread last, so it wins over each default, the id included. Posts that bring no
  // details, labels or notes of their own share those of `plain`: give a post its own instead of
  // changing them in place.
  workspace.posts = contents.map(content => ({
    id: db.nextId(),
    state: 'scheduled',
    type: 'status',
    ...plain,
    ...content,
  }));
  // A new array, but with the same rows: it keeps its members when the workspace's list changes,
  // while a change to a row shows in both.
  return [...workspace.posts];
}

/** By the start of its name: "Thursday, 12 March 2026", in the week followed by ", 09:00". */
export const cell = (page: Page, name: string) => page.getByRole('button', { name: new RegExp(`^${name}`) });
/**
 * The number must end the name, so a cell ending in ", Create Post" is not counted.
 */
const filledCells = (page: Page) => page.getByRole('button', { name: /, \d+ posts?$/ });
export const cards = (page: Page) => page.getByTestId(/^post \d+$/);
export const loading = (page: Page) => page.getByRole('progressbar');

/**
 * Compares the full names of all filled cells in page order; called without names, it waits until
 * there are none.
 */
export const expectCells = (page: Page, ...names: string[]) =>
  expect.poll(() => filledCells(page).evaluateAll(all => all.map(one => one.ariaLabel))).toEqual(names);

export async function openPosts(page: Page) {
  await tab(page, 'My posts').click();
  // The search box comes first, because before the screen is there no progress bar would be found
  // either.
  await expect(page.getByRole('searchbox')).toBeVisible();
  await expect(loading(page)).toHaveCount(0);
}

export async function chooseView(page: Page, name: 'Monthly' | 'Weekly' | 'List View') {
  await button(page, 'Calendar view').click();
  await page.getByRole('radio', { name }).click();
  await expect(page.getByRole('dialog')).toBeHidden();
}

export async function chooseState(page: Page, name: string) {
  await page.getByRole('button', { name: 'All types /' }).click();
  await page.getByRole('menu').getByText(name, { exact: true }).click();
}

type Point = { x: number; y: number };

export async function drag(page: Page, by: 'mouse' | 'finger', from: Point, to: Point) {
  const steps = 8;
  if (by === 'mouse') {
    await page.mouse.move(from.x, from.y);
    await page.mouse.down();
    await page.mouse.move(to.x, to.y, { steps });
    return page.mouse.up();
  }
  // Playwright's touchscreen only taps, so a moving finger needs the DevTools protocol, which ties
  // this branch to Chromium.
  const screen = await page.context().newCDPSession(page);
  // Nine events for eight steps: from x = 100 to x = 180 they fall on 100, 110 and so on up to
  // 180, so both ends are met exactly.
  for (let step = 0; step <= steps; step++) {
    const along = (axis: keyof Point) => from[axis] + ((to[axis] - from[axis]) * step) / steps;
    const touchPoints = [{ x: along('x'), y: along('y') }];
    await screen.send('Input.dispatchTouchEvent', { type: step === 0 ? 'touchStart' : 'touchMove', touchPoints });
  }
  // The protocol wants an empty list of points when the finger is lifted.
  await screen.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  await screen.detach();
}
