import { expect, type Page } from '@playwright/test';

import { heading } from './locators';

/** Until then, the dashboard's requests for posts, figures and news could meet a fault planned for another screen. */
export async function homeLoaded(page: Page) {
  await expect(heading(page, 'Latest Articles')).toBeVisible();
  await expect(page.getByRole('progressbar')).toHaveCount(0);
}
