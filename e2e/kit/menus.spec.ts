import { expect, test } from '../support';
import { stopTime } from '../support/time';

test.beforeEach(({ page }) => page.goto('/?gallery=Menus'));

test('a drop-down works with the keyboard alone', async ({ page }) => {
  const field = page.getByRole('button', { name: /^Fruit/ });
  await field.press('Enter');
  await expect(page.getByRole('menu', { name: 'Fruit' })).toBeFocused();
  for (const key of ['ArrowDown', 'ArrowDown', 'ArrowDown', 'ArrowUp', 'Space']) await page.keyboard.press(key);
  await expect(field).toHaveAccessibleName('Fruit: Banana');
  await expect(field).toBeFocused();

  await page.keyboard.press('Enter');
  await expect(page.getByRole('menuitemradio', { name: 'Banana' })).toBeChecked();
  await page.keyboard.press('Tab');
  await expect(field).toHaveAttribute('aria-expanded', 'false');
  await expect(field).toBeFocused();
});

test('a menu of 450 entries draws only some, and finds any by its beginning', async ({ page }) => {
  const field = page.getByRole('button', { name: /^Place/ });
  const rows = page.getByRole('menuitem');
  await field.tap();
  await expect(rows.first()).toHaveText('Place 1');
  expect(await rows.count()).toBeLessThan(100);

  const search = page.getByRole('menu').getByRole('searchbox');
  await search.fill('449');
  await expect(page.getByText('No results found.')).toBeVisible();
  await search.fill('pLACE 449');
  await rows.tap();
  await expect(field).toHaveAccessibleName('Place: Place 449');

  await field.tap();
  await expect(search).toHaveValue('');
});

test('a menu for several choices stays open until a tap beside it', async ({ page }) => {
  await page.getByRole('button', { name: 'Basket' }).tap();
  for (const name of ['Apple', 'Cherry', 'Banana', 'Apple']) await page.getByRole('menuitemcheckbox', { name }).tap();
  await expect(page.getByRole('menu')).toBeInViewport({ ratio: 1 });
  await page.touchscreen.tap(10, 830);
  await expect(page.getByRole('menu')).toBeHidden();
  await expect(page.getByText('Basket: [Cherry, Banana]')).toBeVisible();
});

test('a search waits for a pause, keeps the latest answer and asks nothing for an empty text', async ({ page }) => {
  await page.clock.install();
  await page.reload();
  const field = page.getByRole('searchbox');
  const rows = page.getByRole('menuitem');
  await field.tap();
  await page.getByRole('menu').waitFor();
  await stopTime(page);

  await page.keyboard.type('M');
  await page.clock.runFor(400);
  await page.keyboard.type('ain');
  // Long enough for the slow answer to "M" to arrive last.
  await page.clock.runFor(2000);
  await expect(rows).toHaveText(['Main Street', 'Main Square']);

  await page.keyboard.type('x');
  await page.getByRole('button', { name: 'Clear search' }).tap();
  await page.clock.runFor(2000);
  await expect(field).toHaveValue('');
  await expect(rows).toHaveCount(0);
  await expect(page.getByText('Asked: [M, Main]')).toBeVisible();
});

test('a search field’s menu stays closed after a choice, though the focus returns to the field', async ({ page }) => {
  const field = page.getByRole('searchbox');
  await field.pressSequentially('Elm');
  await page.getByRole('menuitem', { name: 'Elm Street' }).waitFor();
  await page.keyboard.press('ArrowDown');
  await page.keyboard.press('Enter');
  await expect(field).toHaveValue('Elm Street');
  await expect(field).toBeFocused();
  await expect(page.locator('[role=menu]')).toHaveCount(0);

  await field.tap();
  await expect(page.getByRole('menu')).toBeVisible();
});
