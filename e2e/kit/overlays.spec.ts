import type { Locator, Page } from '@playwright/test';

import { expect, test } from '../support';
import { tapInStoppedTime } from '../support/time';

const button = (scope: Page | Locator, name: string) => scope.getByRole('button', { name, exact: true });
const dialog = (page: Page, name: string) => page.getByRole('dialog', { name });

/** Also what is shut off beneath a layer, or still closing. */
const drawnLayers = (page: Page) => page.locator('[role$=dialog]');

async function pressWithKeyboard(control: Locator) {
  await control.focus();
  await control.page().keyboard.press('Enter');
}

test.beforeEach(({ page }) => page.goto('/?gallery=Overlays'));

test('the focus goes into a layer, stays there and comes back, layer by layer', async ({ page }) => {
  await pressWithKeyboard(button(page, 'Sheet'));
  await expect(dialog(page, 'Actions')).toBeFocused();
  await page.keyboard.press('Shift+Tab');
  await expect(button(page, 'Fail')).toBeFocused();
  await page.keyboard.press('Tab');
  await expect(button(page, 'Close')).toBeFocused();
  await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');

  const popUp = dialog(page, 'Rename');
  await expect(popUp).toBeFocused();
  await expect(page.getByRole('dialog')).toHaveCount(1);
  for (let step = 0; step < 6; step++) {
    await page.keyboard.press('Tab');
    await expect(popUp.locator(':focus')).toHaveCount(1);
  }

  await pressWithKeyboard(button(popUp, 'Cancel'));
  await expect(button(page, 'Pop-up above')).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(button(page, 'Sheet')).toBeFocused();
});

test('what follows a sheet begins when it has closed, and hands the focus back to the first opener', async ({
  page,
}) => {
  await pressWithKeyboard(button(page, 'Sheet'));
  await pressWithKeyboard(button(page, 'Pop-up when closed'));
  await dialog(page, 'Rename').waitFor();
  expect(await drawnLayers(page).count()).toBe(1);

  await pressWithKeyboard(button(page, 'Cancel'));
  await expect(button(page, 'Sheet')).toBeFocused();
});

const waysBack = {
  Escape: (page: Page) => page.keyboard.press('Escape'),
  'the back button': (page: Page) => page.evaluate(() => history.back()),
};

for (const [way, goBack] of Object.entries(waysBack)) {
  test(`${way} closes a sheet always, an alert as its Cancel, a menu alone, a pop-up never`, async ({ page }) => {
    await button(page, 'Busy sheet').tap();
    await dialog(page, 'Busy').waitFor();
    await goBack(page);
    await expect(drawnLayers(page)).toHaveCount(0);

    await button(page, 'Confirm').tap();
    await page.getByRole('alertdialog', { name: 'Delete this?' }).waitFor();
    await goBack(page);
    await expect(page.getByText('Answer: false')).toBeVisible();

    await button(page, 'Pop-up').tap();
    await page.getByRole('button', { name: /^Fruit/ }).tap();
    await page.getByRole('menu').waitFor();
    await goBack(page);
    await expect(page.locator('[role=menu]')).toHaveCount(0);
    await goBack(page);
    await page.touchscreen.tap(10, 10);
    await button(page, 'Save').tap();
    await expect(page.getByRole('alert')).toHaveText('Not saved');
  });
}

test('a tap above a sheet and a swipe close it, unless it is busy', async ({ page }) => {
  const swipeDown = async (name: string) => {
    const sheet = dialog(page, name);
    // Waits until the sheet stands still.
    await sheet.hover({ position: { x: 60, y: 12 } });
    await page.mouse.down();
    await page.mouse.move(60, 840, { steps: 8 });
    await page.mouse.up();
  };

  await button(page, 'Sheet').tap();
  await swipeDown('Actions');
  await expect(drawnLayers(page)).toHaveCount(0);

  await button(page, 'Long sheet').tap();
  await button(page, 'Row 40').tap();
  await expect(button(page, 'Save')).toBeInViewport();
  await page.touchscreen.tap(100, 10);
  await expect(drawnLayers(page)).toHaveCount(0);

  await button(page, 'Busy sheet').tap();
  await swipeDown('Busy');
  await page.touchscreen.tap(100, 10);
  await dialog(page, 'Busy').hover();
  await expect(dialog(page, 'Busy')).toBeInViewport({ ratio: 0.99 });
});

test('a banner lies above the top layer and outlasts it', async ({ page }) => {
  await page.clock.install();
  await page.reload();
  await button(page, 'Sheet').tap();
  await tapInStoppedTime(button(page, 'Fail'));
  const banner = page.getByRole('alert');
  // Fails if anything covers it.
  await banner.hover();
  await page.keyboard.press('Escape');
  await page.clock.runFor(1000);
  await expect(drawnLayers(page)).toHaveCount(0);
  await expect(banner).toHaveText('It failed');
  await page.clock.resume();
  await expect(banner).toBeHidden();
});

test('a sheet gives way to a route opened from it, and is there again on return', async ({ page }) => {
  await button(page, 'Sheet').tap();
  await button(page, 'Another route').tap();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await button(page, 'Back').tap();
  await expect(dialog(page, 'Actions')).toBeVisible();
});

test('the store can close every sheet, more than once', async ({ page }) => {
  for (let round = 0; round < 2; round++) {
    await button(page, 'Sheet').tap();
    await button(page, 'Hide all').tap();
    await expect(drawnLayers(page)).toHaveCount(0);
  }
});

test('alerts and option lists give their answer', async ({ page }) => {
  for (const [opener, choice, answer] of [
    ['Confirm', 'Delete', 'true'],
    ['Alert', 'OK', '0'],
    ['Options', 'Gallery', '"Gallery"'],
    ['Options', 'Cancel', 'none'],
  ] as const) {
    await button(page, opener).tap();
    await button(page, choice).tap();
    await expect(page.getByText(`Answer: ${answer}`)).toBeVisible();
  }
});

test('a pop-up starts afresh, and a field whose text lives outside it keeps its caret', async ({ page }) => {
  await button(page, 'Pop-up').tap();
  const field = page.getByRole('textbox', { name: 'Name' });
  await field.pressSequentially('ad');
  await field.press('ArrowLeft');
  await page.keyboard.type('bc');
  await expect(field).toHaveValue('abcd');

  await page.getByRole('button', { name: /^Fruit/ }).tap();
  await page.getByText('Banana').tap();
  await expect(button(page, 'Fruit: Banana')).toBeVisible();
  await pressWithKeyboard(button(page, 'Cancel'));
  // At once, while the last opening still closes.
  await page.keyboard.press('Enter');
  await expect(button(page, 'Fruit: Please select')).toBeVisible();
});
