import type { Locator, Page } from '@playwright/test';

import { expect, test } from './support';
import { expectRoute, openRoute, openRoutes } from './support/bridge';
import { button } from './support/connection';
import { openDrawer } from './support/workspaces';

// Faults that only show while screens and sheets move. All other tests run with reduced motion.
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

test('a list that appears with its screen fills the width', async ({ page, signIn }) => {
  await signIn();
  await expectRoute(page, 'HomeScreen');
  await openRoute(page, 'AccountsNavigation');
  await button(page, 'Facebook').hover();
  await openRoute(page, 'AccountsScreen');

  const rightEdge = async (name: string) => {
    await button(page, name).hover();
    const { x, width } = (await button(page, name).boundingBox())!;
    return x + width;
  };
  expect(await rightEdge('northlight.travel')).toBeCloseTo(await rightEdge('Add new account'), 0);
});
