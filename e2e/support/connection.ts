import type { Page } from '@playwright/test';

export const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
export const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });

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
  // The app closes the window in the middle of the press, which can fail the press. That it closes is the proof.
  await Promise.all([
    window.waitForEvent('close'),
    button(window, choice)
      .click()
      .catch(() => {}),
  ]);
}
