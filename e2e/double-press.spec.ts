import type { Locator, Page } from '@playwright/test';

import { expect, test } from './support';
import { expectRoute, openRoutes } from './support/bridge';
import { button } from './support/connection';
import { openDrawer } from './support/workspaces';

// Only what slides away can be hit a second time.
test.use({ contextOptions: { reducedMotion: 'no-preference' }, viewport: { width: 360, height: 740 } });

async function pressTwice(page: Page, control: Locator) {
  await control.hover();
  const { y, x, height } = (await control.boundingBox())!;
  await page.mouse.dblclick(x + 40, y + height / 2);
}

test('a second press reaches neither what lies beneath a sheet nor the screen beneath', async ({ page, signIn }) => {
  await signIn();
  await openDrawer(page);
  await button(page, 'northlight.travel, Instagram').click();
  await pressTwice(page, button(page, 'Account Settings'));
  await expectRoute(page, 'AccountSettingsScreen');
  expect(await openRoutes(page)).toEqual(['WorkspaceDrawer', 'SocialAccountSettingsNavigation']);

  await button(page, 'Sync').click();
  await pressTwice(page, button(page, 'Cancel'));
  await expect(button(page, 'Cancel')).toHaveCount(0);
  await expectRoute(page, 'AccountSettingsScreen');
});
