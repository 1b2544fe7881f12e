import type { Page } from '@playwright/test';

import { button } from './locators';

export async function press(page: Page, ...names: string[]) {
  for (const name of names) await button(page, name).click();
}

/** Does what opens a network's authorization page, and gives that page's window. */
export async function authorizationOpenedBy(page: Page, step: () => Promise<unknown>) {
  const [window] = await Promise.all([page.waitForEvent('popup'), step()]);
  return window;
}

export async function answer(window: Page, choice: 'Allow' | 'Refuse') {
  await window.waitForURL('**/authorize/*');
  // The app closes the window in the middle of the press, which may then fail. What counts is that the window closes.
  await Promise.all([
    window.waitForEvent('close'),
    button(window, choice)
      .click()
      .catch(() => {}),
  ]);
}
