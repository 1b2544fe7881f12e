import type { Page } from '@playwright/test';

import type { Service } from '../../service';
import { seededWorkspace } from '../../service/seed/workspaces';
import { dispatch, expectRoute, tapPush } from './bridge';
import { drawerButton } from './locators';

export const makeDefault = 'PUT /api/v1/users/:id/default_workspace';

export const openDrawer = (page: Page) => drawerButton(page).tap();

export const workspaceTile = (page: Page, name: string) => page.getByRole('radio', { name });

/** Opens a post of another workspace above whatever is open. */
export async function followReminder(page: Page, service: Service) {
  const { id, posts } = seededWorkspace(service.db, 'asAdmin');
  await tapPush(page, { type: 'post_reminder', postId: String(posts[0]?.id), workspaceId: String(id) });
  await expectRoute(page, 'ReminderPostScreen');
}

/** Has the app load something, as another screen or a notification would. */
export const loadBehindTheScenes = (page: Page, type: string, path: string) =>
  dispatch(page, type, { request: { url: `/api/v1/${path}`, method: 'get' } });

/** From the menu that the question opens. */
export async function choose(page: Page, question: string, answer: string) {
  await page.getByRole('button', { name: question }).tap();
  await page.getByRole('menuitemradio', { name: answer, exact: true }).tap();
}
