import type { Locator, Page } from '@playwright/test';

import { expect, test } from '../support';
import { draggable } from '../support/locators';

const named = (page: Page, role: Parameters<Page['getByRole']>[0], name: string) =>
  page.getByRole(role, { name, exact: true });

async function drag(page: Page, from: Locator, by: { x?: number; y?: number }) {
  await from.hover();
  const box = (await from.boundingBox())!;
  const [x, y] = [box.x + box.width / 2, box.y + box.height / 2];
  await page.mouse.down();
  await page.mouse.move(x + (by.x ?? 0), y + (by.y ?? 0), { steps: 25 });
  await page.waitForTimeout(300);
  await page.mouse.up();
}

test.use({ isMobile: false, hasTouch: false });

test.describe('the paged list', () => {
  const post = (page: Page, id: number) => page.getByText(`Post ${id}`, { exact: true });
  const scrollTo = (page: Page, goal: Locator) =>
    expect(async () => {
      await page.mouse.move(200, 600);
      await page.mouse.wheel(0, 400);
      await expect(goal).toBeInViewport({ timeout: 100 });
    }).toPass({ intervals: [0] });

  test.beforeEach(async ({ page }) => {
    await page.goto('/?gallery=Lists');
    await expect(post(page, 1)).toBeVisible();
  });

  test('a page that failed is asked for again, and no record comes twice', async ({ page }) => {
    await named(page, 'checkbox', 'Offline').click();
    await scrollTo(page, named(page, 'button', 'Try again'));
    await named(page, 'checkbox', 'Offline').click();
    await named(page, 'button', 'Try again').click();
    await expect(post(page, 21)).toBeAttached();
    await expect(post(page, 20)).toHaveCount(1);
    await scrollTo(page, post(page, 45));
  });

  test('it scrolls to a row far beyond those that it has measured', async ({ page }) => {
    await named(page, 'checkbox', 'Sections').click();
    await named(page, 'checkbox', 'All at once').click();
    await expect(post(page, 1)).toBeVisible();
    await named(page, 'button', 'To the middle').click();
    await expect(post(page, 2500)).toBeInViewport();
    await expect(post(page, 2499)).not.toBeInViewport();
  });

  test('only an answer makes it empty, and the search field keeps its focus throughout', async ({ page }) => {
    const search = page.getByPlaceholder('Search here');
    await named(page, 'checkbox', 'Offline').click();
    await search.pressSequentially('nothing');
    await expect(page.getByRole('alert').filter({ hasText: 'Something went wrong' })).toBeVisible();
    await expect(search).toBeFocused();
    await expect(post(page, 1)).toBeHidden();
    await expect(page.getByText('No results found.')).toBeHidden();

    await named(page, 'checkbox', 'Offline').click();
    await named(page, 'button', 'Try again').click();
    await expect(page.getByText('No results found.')).toBeVisible();
  });

  test('a size that the browser reports late is not taken for that of a row that is gone', async ({ page }) => {
    // What runs without a wait, such as the measuring of a row, runs two seconds later.
    await page.addInitScript(() => {
      const { setTimeout } = window;
      window.setTimeout = ((run: () => void, wait?: number) => setTimeout(run, wait || 2000)) as typeof setTimeout;
    });
    await page.reload();
    await named(page, 'checkbox', 'Sections').click();
    await expect(post(page, 1)).toBeVisible();
    await named(page, 'checkbox', 'Offline').click();
    await scrollTo(page, post(page, 20));
    await named(page, 'checkbox', 'Sections').click();
    // All rows have been measured by then.
    await page.evaluate(() => new Promise(done => setTimeout(done)));
  });

  test('a reload that fails keeps the records', async ({ page }) => {
    await named(page, 'checkbox', 'Offline').click();
    await named(page, 'button', 'Reload').click();
    await expect(page.getByText('Something went wrong')).toBeVisible();
    await expect(post(page, 1)).toBeVisible();
  });

  test('it draws only what is near, also in a sheet', async ({ page }) => {
    await named(page, 'checkbox', 'All at once').click();
    await named(page, 'checkbox', 'In a sheet').click();
    const sheet = page.getByRole('dialog');
    await scrollTo(page, sheet.getByText('Post 30', { exact: true }));
    expect(await sheet.getByText(/^Post \d+$/).count()).toBeLessThan(30);
  });
});

test.describe('pagers and tabs', () => {
  test.beforeEach(({ page }) => page.goto('/?gallery=Pagers'));

  test('a drag or an arrow turns the page, and a drag presses nothing', async ({ page }) => {
    await drag(page, named(page, 'button', 'Picture 1'), { x: -120 });
    await expect(named(page, 'group', '2 of 5')).toBeVisible();
    await expect(named(page, 'button', 'Picture 2')).toBeInViewport({ ratio: 1 });
    await expect(page.getByText('Pressed')).toBeHidden();
    await named(page, 'button', 'Next').dblclick();
    await expect(named(page, 'button', 'Picture 4')).toBeInViewport({ ratio: 1 });
    await expect(page.getByRole('button', { name: /^Picture/ })).toHaveCount(1);
  });

  test('a pager opens on its page and follows its owner; a tab keeps its state or is refused', async ({ page }) => {
    const tabs = page.getByRole('tab');
    await tabs.nth(1).click();
    await expect(named(page, 'button', 'Picture 3')).toBeInViewport({ ratio: 1 });
    await tabs.nth(2).click();
    await expect(page.getByText('Refused')).toBeVisible();
    await expect(tabs.nth(1)).toHaveAttribute('aria-selected', 'true');

    await tabs.nth(0).press('Enter');
    await expect(named(page, 'group', '1 of 5')).toBeVisible();
    await tabs.nth(1).press('Space');
    await expect(named(page, 'button', 'Picture 3')).toBeInViewport({ ratio: 1 });
    await named(page, 'button', 'To the first').click();
    await expect(named(page, 'button', 'Picture 1')).toBeInViewport({ ratio: 1 });
  });
});

test('the way from one click to the next drags no strip, however late the browser ends the first', async ({ page }) => {
  await page.goto('/?gallery=Lists');
  const drag = (buttons: number) =>
    named(page, 'checkbox', 'Offline').evaluate((chip, pressed) => {
      const tell = (type: string, clientX: number, buttons: number) =>
        chip.dispatchEvent(new MouseEvent(type, { bubbles: true, clientX, buttons }));
      tell('mousedown', 200, 1);
      if (!pressed) tell('mouseup', 200, 0);
      tell('mousemove', 180, pressed);
      if (pressed) tell('mouseup', 180, 0);
      let scroller = chip.parentElement!;
      while (scroller.scrollWidth <= scroller.clientWidth) scroller = scroller.parentElement!;
      return scroller.scrollLeft;
    }, buttons);
  expect([await drag(0), await drag(1)]).toEqual([0, 20]);
});

test('tiles and rows are reordered by mouse and by keyboard, and a tile can still be pressed', async ({ page }) => {
  await page.goto('/?gallery=Reorder');
  await draggable(named(page, 'button', 'Open A'));
  await draggable(named(page, 'slider', 'Move Spring'));
  await drag(page, named(page, 'button', 'Open A'), { x: 110 });
  await expect(page.getByText('B A C D E')).toBeVisible();
  await expect(page.getByText('Opened')).toBeHidden();
  await drag(page, named(page, 'slider', 'Move Spring'), { y: 60 });
  await expect(page.getByText('Summer Spring Autumn Winter')).toBeVisible();

  await named(page, 'slider', 'Move Summer').press('ArrowDown');
  await page.keyboard.press('ArrowDown');
  await named(page, 'slider', 'Move Winter').press('ArrowUp');
  await expect(page.getByText('Spring Autumn Summer Winter')).toBeVisible();
  await named(page, 'button', 'Open C').click();
  await expect(page.getByText('Opened C')).toBeVisible();
});
