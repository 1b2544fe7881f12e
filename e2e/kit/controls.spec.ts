import { expect, test } from '../support';
import { tapInStoppedTime } from '../support/time';

test('a button takes no second press until its work has ended, and keeps the focus', async ({ page }) => {
  await page.goto('/?gallery=Buttons');
  const button = page.getByRole('button', { name: 'Start' });
  await button.focus();
  await button.evaluate((element: HTMLElement) => [element.click(), element.click()]);
  await expect(button).toHaveAttribute('aria-busy', 'true');
  await expect(button).toHaveAttribute('aria-busy', 'false');
  await expect(page.getByText('Started: 1')).toBeVisible();
  await page.keyboard.press('Enter');
  await expect(page.getByText('Started: 2')).toBeVisible();
});

test('a check box toggles once for a tap and once for Space', async ({ page }) => {
  await page.goto('/?gallery=Buttons');
  const box = page.getByRole('checkbox', { name: /^You can only post/ });
  await box.tap({ position: { x: 10, y: 22 } });
  await expect(box).toBeChecked();
  await page.getByRole('checkbox', { name: 'Disabled', exact: true }).press('Space');
  await expect(box).toBeChecked();
  await box.press('Space');
  await expect(box).not.toBeChecked();
});

test('a required field tells its error, counts while it has the focus and holds its limit', async ({ page }) => {
  await page.goto('/?gallery=Fields');
  const field = page.getByRole('textbox', { name: 'Name', exact: true });
  await expect(field).toHaveAttribute('aria-invalid', 'false');
  await field.fill(' '.repeat(49));
  await expect(field).toHaveAccessibleDescription('This field is required');

  await field.pressSequentially('ab');
  await expect(field).toHaveValue(`${' '.repeat(49)}a`);
  await expect(field).toHaveAttribute('aria-invalid', 'false');
  await expect(page.getByText('50/50')).toBeVisible();
  await field.blur();
  await expect(page.getByText('50/50')).toBeHidden();
});

test('a field that is validated on submit changes its verdict only then', async ({ page }) => {
  await page.goto('/?gallery=Fields');
  const field = page.getByRole('textbox', { name: 'Email' });
  const error = page.getByText('Please enter a valid email');
  await field.fill('ada@');
  await expect(error).toBeHidden();
  await field.press('Enter');
  await expect(field).not.toBeFocused();
  await field.fill('ada@example.com');
  await expect(error).toBeVisible();
  await field.press('Enter');
  await expect(error).toBeHidden();
});

test('an info icon shows its tooltip for a while, and opens its link on a second press', async ({ page, context }) => {
  await page.clock.install();
  await page.goto('/?gallery=Notices');
  const info = page.getByRole('button', { name: /^1\.2K/ });
  const tooltip = page.getByRole('tooltip');
  await tapInStoppedTime(info);
  await expect(tooltip).toHaveText('Number of times the posts were seen');
  await expect(tooltip).toBeInViewport({ ratio: 1 });
  expect(context.pages()).toHaveLength(1);

  const opened = context.waitForEvent('page');
  await info.tap();
  await expect(await opened).toHaveURL(/\/site/);
  await page.clock.resume();
  await expect(tooltip).toBeHidden();
});

test('the scheme follows the device until the user chooses one', async ({ page }) => {
  await page.goto('/?gallery=Notices');
  const heading = page.getByRole('heading', { name: 'Notices' });
  const [onLight, onDark] = ['rgb(26, 22, 66)', 'rgb(248, 248, 248)'];
  await expect(heading).toHaveCSS('color', onLight);
  await page.emulateMedia({ colorScheme: 'dark' });
  await expect(heading).toHaveCSS('color', onDark);
  await page.getByRole('button', { name: 'Switch the scheme' }).tap();
  await expect(heading).toHaveCSS('color', onLight);
});
