import type { Page } from '@playwright/test';

import { dispatch } from './bridge';
import { drawerButton } from './locators';

export const makeDefault = 'PUT /api/v1/users/:id/default_workspace';

export const openDrawer = (page: Page) => drawerButton(page).tap();

export const workspaceTile = (page: Page, name: string) => page.getByRole('radio', { name });

/** Has the app load something, as another screen or a notification would. */
export const loadBehindTheScenes = (page: Page, type: string, path: string) =>
  dispatch(page, type, { request: { url: `/api/v1/${path}`, method: 'get' } });

/** From the menu that the question opens. */
export async function choose(page: Page, question: string, answer: string) {
  await page.getByRole('button', { name: question }).tap();
  await page.getByRole('menuitemradio', { name: answer, exact: true }).tap();
}
