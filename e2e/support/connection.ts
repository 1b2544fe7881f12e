import type { Page } from '@playwright/test';

/** Does what opens a network's authorization page, and gives that page's window. */
export async function authorizationOpenedBy(page: Page, step: () => Promise<unknown>) {
  const [window] = await Promise.all([page.waitForEvent('popup'), step()]);
  return window;
}

export async function answer(window: Page, choice: 'Allow' | 'Refuse') {
  const button = window.getByRole('button', { name: choice });
  await window.waitForLoadState();
  await button.waitFor();
  // The app closes the window in the middle of the press, which Playwright would report as the press's failure.
  await Promise.all([
    window.waitForEvent('close'),
    button.evaluate(element => void setTimeout(() => (element as HTMLElement).click())),
  ]);
}
