import type { Page } from '@playwright/test';

import { expect, seededWorkspace, test } from '../support';
import { banner, button, field, heading } from '../support/locators';

const dialog = (page: Page) => page.getByRole('dialog');
const saved = (page: Page) => page.getByRole('group', { name: 'AddLabel' });

test.describe('the labels dialog', () => {
  const edit = 'PUT /api/v1/labels/:id';

  async function type(page: Page, name: string) {
    await field(page, 'Type label').fill(name);
    await button(page, 'Confirm').tap();
  }

  async function pick(page: Page, name: string) {
    await button(page, 'Manage labels').tap();
    await button(page, `Add label: ${name}`).tap();
  }

  test.beforeEach(async ({ page, signIn }) => {
    await signIn();
    await page.goto('/?gallery=Posts');
    await button(page, 'Add label').tap();
  });

  test('takes typed and saved labels up to the limit, and hands them over only on Save', async ({ page, service }) => {
    service.next('GET /api/v1/labels', { status: 500, errors: ['The labels are away.'] });
    await button(page, 'Manage labels').tap();
    await expect(dialog(page)).toContainText('The labels are away.');
    await button(page, 'Try again').tap();
    await button(page, 'Add label: Evergreen').tap();

    await type(page, 'Offers');
    await expect(field(page, 'Type label')).toHaveValue('');
    await expect(button(page, 'Remove Offers')).toHaveCount(0);
    await type(page, 'Autumn');
    await type(page, 'Autumn');
    await expect(field(page, 'Maximum number of labels added')).not.toBeEditable();

    await pick(page, 'Offers');
    await expect(banner(page, 'Maximum number of labels added')).toBeVisible();
    await expect(button(page, 'Add label: Evergreen')).toHaveCount(0);
    await dialog(page).getByRole('button', { name: 'Back' }).tap();
    await button(page, 'Remove Autumn').first().tap();
    // Saved along, though it was never confirmed.
    await field(page, 'Type label').fill('Winter');
    await button(page, 'Save').tap();
    await expect(saved(page)).toHaveText(/Add labelEvergreenAutumnWinter$/);

    await button(page, 'Add label').tap();
    await button(page, 'Remove Evergreen').tap();
    await button(page, 'Cancel').tap();
    await expect(dialog(page)).toBeHidden();
    await expect(saved(page)).toHaveText(/Add labelEvergreenAutumnWinter$/);
  });

  test('shows each new label with its cross, however long the row has become', async ({ page }) => {
    const long = 'Autumn and winter offers for all of our shops in the north and in the south';
    await type(page, long);
    await expect(button(page, `Remove ${long}`)).toBeInViewport();
    await pick(page, 'Summer campaign');
    await expect(button(page, 'Remove Summer campaign')).toBeInViewport();
    await type(page, 'Late arrivals');
    await expect(button(page, 'Remove Late arrivals')).toBeInViewport();
  });

  test('renames, recolours and deletes at the service, and the chosen chips follow', async ({ page, service }) => {
    await pick(page, 'Evergreen');
    await pick(page, 'Offers');
    // One that a colleague, or the user, has just made with a post.
    seededWorkspace(service.db, 'main').labels.push({ id: 1, name: 'Just made', color: '#FCB000' });
    await button(page, 'Manage labels').tap();
    await expect(button(page, 'Add label: Just made')).toBeVisible();

    await button(page, 'Edit: Evergreen').tap();
    await type(page, 'Offers');
    service.next(edit, { status: 422, errors: ['Not now.'] });
    await button(page, 'Edit: Evergreen').tap();
    await type(page, 'Refused');
    await expect(banner(page, 'Not now.')).toBeVisible();
    await button(page, 'Edit: Evergreen').tap();
    await type(page, 'Spring');
    await button(page, 'Edit: Spring').tap();
    await button(page, 'Color').tap();
    await page.getByRole('radio', { name: 'Color 10' }).tap();
    // A colleague is faster.
    seededWorkspace(service.db, 'main').labels.find(({ name }) => name === 'Spring')!.name = 'Easter';
    await button(page, 'Confirm').tap();
    await expect
      .poll(() => service.requests(edit).map(({ body }) => body))
      .toMatchObject([{ name: 'Refused' }, { name: 'Spring' }, { name: 'Easter', color: '#87C7F6' }]);

    await button(page, 'Delete: Summer campaign').tap();
    await button(page, 'Delete').tap();
    await expect(button(page, 'Delete: Summer campaign')).toHaveCount(0);

    await page.getByRole('searchbox').fill('Offers');
    await expect(button(page, 'Edit: Easter')).toBeHidden();
    await button(page, 'Delete: Offers').tap();
    await button(page, 'Delete').tap();
    await expect(dialog(page)).toContainText('No results found');
    await dialog(page).getByRole('button', { name: 'Back' }).tap();
    await expect(heading(page, 'Add label')).toBeVisible();
    await button(page, 'Save').tap();
    await expect(saved(page)).toHaveText(/Add labelEaster$/);
  });
});

test.describe('media', () => {
  test.beforeEach(({ page }) => page.goto('/?gallery=Posts'));

  test("alternative text beyond the network's limit is marked, saved and copied", async ({ page, context }) => {
    await context.grantPermissions(['clipboard-read', 'clipboard-write']);
    const text = field(page, 'Alternative Text');
    const marked = () =>
      page.evaluate(() =>
        [...CSS.highlights.values()].flatMap(ranges => [...ranges].map(run => [run.startOffset, run.endOffset])),
      );
    const long = `${'a'.repeat(29)}😀!`;

    await button(page, 'Alternative Text').tap();
    await text.fill('a'.repeat(10_001));
    await expect(button(page, 'Save')).toBeDisabled();
    await button(page, 'Cancel').tap();
    await button(page, 'Alternative Text').tap();
    await expect(dialog(page)).toContainText('20/30');
    expect(await marked()).toEqual([]);

    await text.fill(long);
    await expect(dialog(page)).toContainText('32/30');
    expect(await marked()).toEqual([[29, 32]]);
    await button(page, 'Save').tap();
    await button(page, `ALT: ${long}`).first().tap();
    await expect(banner(page, 'Alternative Text copied')).toBeVisible();
    expect(await page.evaluate(() => navigator.clipboard.readText())).toBe(long);

    await button(page, 'Reload').tap();
    await expect(button(page, 'ALT: A hill under the sun')).toHaveCount(2);
  });

  test('a photo follows a pinch and springs back, and one finger scrolls past it', async ({ page, context }) => {
    const photo = button(page, 'A hill under the sun').locator('img');
    const box = async () => (await photo.boundingBox())!;
    await photo.tap({ trial: true });
    const { x, y, width } = await box();
    const device = await context.newCDPSession(page);
    const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...lefts: number[]) =>
      device.send('Input.dispatchTouchEvent', {
        type,
        touchPoints: lefts.map((left, id) => ({ id, x: x + left, y: y + 100 })),
      });

    await touch('touchStart', 80, 120);
    await touch('touchMove', 50, 150);
    await expect.poll(async () => Math.round((await box()).width)).toBe(width * 2.5);
    await touch('touchEnd');
    await expect.poll(async () => (await box()).width).toBe(width);
    await expect(dialog(page)).toBeHidden();

    await touch('touchStart', 180);
    for (const left of [150, 100, 50]) await touch('touchMove', left);
    await touch('touchEnd');
    await expect.poll(async () => (await box()).x).toBeLessThan(x);
  });

  test('a video plays by itself, can be closed before it has loaded, and says that it has failed', async ({ page }) => {
    const video = page.locator('video');
    await page.route('**/clips/*', () => {});
    await button(page, 'Video').tap();
    await button(page, 'Close').tap();
    await expect(video).toHaveCount(0);

    await page.unrouteAll();
    await page.route('**/clips/*', route => route.abort());
    await page.reload();
    await button(page, 'Video').tap();
    await expect(page.getByText('Something went wrong. Please try again.')).toBeVisible();

    await page.unrouteAll();
    await page.reload();
    await button(page, 'Video').tap();
    await expect.poll(() => video.evaluate((player: HTMLVideoElement) => player.currentTime)).toBeGreaterThan(0);
    await page.keyboard.press('Escape');
    await expect(video).toHaveCount(0);
  });
});
