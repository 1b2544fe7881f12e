import type { Locator, Page } from '@playwright/test';

export const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
export const link = (page: Page, name: string) => page.getByRole('link', { name, exact: true });
export const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });
export const banner = (page: Page, text: string) => page.getByRole('alert').filter({ hasText: text });
export const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
export const tab = (page: Page, name: string) => page.getByRole('tab', { name });
/** Its name begins with that of the workspace. */
export const drawerButton = (page: Page) => page.getByRole('button', { name: /Workspaces and accounts$/ });
export const homeTab = (page: Page) => page.getByRole('tab', { name: 'Home' });

/** An item can be dragged only once the drag library has measured all of them, and placed them itself. */
export const draggable = (item: Locator) =>
  item.locator('xpath=ancestor::*[contains(@style, "position: absolute")]').first().waitFor();
