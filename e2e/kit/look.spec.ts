import type { Locator } from '@playwright/test';

import { expect, test } from '../support';
import { openRoute } from '../support/bridge';
import { banner, drawerButton, heading, homeTab } from '../support/locators';

async function edgesOf(locator: Locator) {
  const { x, y, width, height } = (await locator.boundingBox())!;
  return { left: x, right: x + width, top: y, bottom: y + height };
}

test.describe('in a wide window', () => {
  test.use({ viewport: { width: 1440, height: 900 }, isMobile: false });

  test('screens, sheets, menus and banners keep to one column, and outlast a resize', async ({
    page,
    signIn,
    context,
  }) => {
    const column = { left: 500, right: 940 };
    await signIn();
    await drawerButton(page).click();
    await expect.poll(() => edgesOf(page.getByRole('main'))).toMatchObject(column);

    await page.getByRole('tab', { name: 'Members' }).click();
    await page.getByRole('button', { name: 'Priya Raman' }).click();
    const sheet = page.getByRole('dialog');
    await expect.poll(() => edgesOf(sheet)).toMatchObject(column);
    await page.setViewportSize({ width: 400, height: 900 });
    await expect.poll(() => edgesOf(sheet)).toMatchObject({ left: 0, right: 400 });
    await page.setViewportSize({ width: 1440, height: 900 });
    await page.keyboard.press('Escape');

    await openRoute(page, 'LanguageScreen');
    const dropdown = page.getByRole('button', { name: 'English' });
    await dropdown.click();
    await expect(page.getByRole('menuitemradio', { name: 'English' })).toBeChecked();
    const menu = await edgesOf(page.getByRole('menu'));
    expect(Math.abs(menu.left - (await edgesOf(dropdown)).left)).toBeLessThan(4);
    await page.mouse.click(100, 450);
    await expect(page.getByRole('menu')).toBeHidden();

    await context.setOffline(true);
    await expect.poll(() => edgesOf(banner(page, 'No internet connection.'))).toMatchObject(column);
  });
});

test('the offline notice makes room for itself above the title, and gives it back', async ({
  page,
  signIn,
  context,
}) => {
  await signIn();
  await expect(homeTab(page)).toBeVisible();
  await openRoute(page, 'AppearanceScreen');
  const title = heading(page, 'Appearance');
  const before = await edgesOf(title);

  await context.setOffline(true);
  const notice = banner(page, 'No internet connection.');
  await expect.poll(async () => (await edgesOf(notice)).top).toBe(0);
  expect((await edgesOf(title)).top).toBeGreaterThanOrEqual((await edgesOf(notice)).bottom);

  await context.setOffline(false);
  await expect.poll(async () => (await edgesOf(title)).top).toBe(before.top);
});

test('a screen has its landmark and first heading, and its decorative pictures are silent', async ({
  page,
  signIn,
}) => {
  await signIn();
  await drawerButton(page).tap();
  const main = page.getByRole('main');
  await expect(main.getByRole('heading', { level: 1 })).toHaveText('Workspaces and accounts');
  await expect(main.locator('img[alt=""]').first()).toBeAttached();
  await expect(main.locator('img:not([alt])')).toHaveCount(0);
});
