import type { Page } from '@playwright/test';

import type { Service } from '../../service';
import type { PostRow } from '../../service/state/db';
import { expect, seededWorkspace } from '../support';
import { dispatch } from '../support/bridge';
import { button, tab } from '../support/locators';

/** A Wednesday, 14:35 for the users in Berlin. */
export const now = '2026-03-11T13:35:00Z';

export const loadPosts = 'GET /api/v1/posts';

/** Leaves the workspace only these posts, which are scheduled texts of its first account unless they say otherwise. */
export function seedOnly({ db }: Service, contents: Partial<PostRow>[]) {
  const workspace = seededWorkspace(db, 'main');
  const plain = { account_id: workspace.accounts[0]!.id, author: workspace.owner, details: {}, labels: [], notes: [] };
  workspace.posts = contents.map(content => ({
    id: db.nextId(),
    state: 'scheduled',
    type: 'status',
    ...plain,
    ...content,
  }));
  return [...workspace.posts];
}

/** By the start of its name: "Thursday, 12 March 2026", in the week followed by ", 09:00". */
export const cell = (page: Page, name: string) => page.getByRole('button', { name: new RegExp(`^${name}`) });
const filledCells = (page: Page) => page.getByRole('button', { name: /, \d+ posts?$/ });
export const cards = (page: Page) => page.getByTestId(/^post \d+$/);
export const loading = (page: Page) => page.getByRole('progressbar');

export const expectCells = (page: Page, ...names: string[]) =>
  expect.poll(() => filledCells(page).evaluateAll(all => all.map(one => one.ariaLabel))).toEqual(names);

export async function openPosts(page: Page) {
  await tab(page, 'Posts').click();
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

/** As the actions of a post's details do it. */
export const deletePost = (page: Page, { id }: PostRow) =>
  dispatch(page, 'DELETE_POST', { request: { url: '/api/v1/posts', method: 'delete', params: { post_ids: [id] } } });

export const reschedulePost = (page: Page, { id }: PostRow, scheduled_at: string) =>
  dispatch(page, 'RESCHEDULE_POST', {
    request: { url: `/api/v1/posts/${id}/reschedule`, method: 'put', data: { scheduled_at } },
  });
