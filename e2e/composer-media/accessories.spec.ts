import type { Page } from '@playwright/test';

import { expect, test } from '../support';
import { accounts, customize, editor, openComposer, turnTo } from '../support/composer';
import { banner, button, field } from '../support/locators';
import { box, dialog, kind, reopen, save, sendAs } from './support';

const { facebook, secondPage, twitter, linkedin, mastodon } = accounts;

const searchField = (page: Page) => page.getByRole('menu').getByPlaceholder('Search here');
const grip = (page: Page, number: number) => page.getByRole('slider', { name: `Move Option ${number}` });

async function fillOptions(page: Page, ...texts: string[]) {
  for (const [index, text] of texts.entries()) await field(page, `Option ${index + 1}`).fill(text);
}

test('a Facebook text gets a background and a sponsor', async ({ page, service, signIn }) => {
  await signIn();
  await openComposer(page, facebook, secondPage);
  await editor(page).fill('Big news');
  await button(page, 'Background').click();
  await page.getByRole('radio', { name: 'Background 2', exact: true }).click();
  await save(page);
  await expect(button(page, 'Media')).toBeDisabled();
  await kind(page, 'Reel').click();
  await expect(kind(page, 'Post')).toHaveAttribute('aria-selected', 'true');

  await button(page, 'Tag brand').click();
  await expect(dialog(page).getByRole('img', { name: new RegExp(`^${secondPage}`) })).toBeVisible();
  await page.getByRole('button', { name: /^Tag your business partner/ }).click();
  await searchField(page).fill('nor');
  await page.getByRole('menuitem', { name: 'Nordic Rail' }).waitFor();
  service.next('GET /api/v1/mentions/:network', { status: 422, errors: ['Too fast', 'Try later'] });
  await searchField(page).fill('nord');
  await expect(banner(page, 'Too fast Try later')).toBeVisible();
  await expect(page.getByRole('menuitem')).toHaveCount(0);
  await searchField(page).fill('polar');
  await page.getByRole('menuitem', { name: 'Polar Gear' }).waitFor();
  await searchField(page).clear();
  await page.getByRole('menuitem', { name: 'Polar Gear' }).click();
  await page.getByRole('switch', { name: 'Allow business to boost this post' }).click();
  await save(page);
  await expect(button(page, 'Tag brand')).toHaveAttribute('aria-pressed', 'true');

  const [post] = await sendAs(page, service, 'Publish');
  expect(post?.details).toMatchObject({
    text_format_preset_id: '365653833956649',
    sponsor: { id: expect.any(String), username: 'polargear', boost: false },
  });
  await reopen(page, service, post);
  await expect(button(page, 'Tag brand')).toBeDisabled();
  await button(page, 'Background').click();
  await expect(page.getByRole('radio', { name: 'Background 2', exact: true })).toBeChecked();
  await expect(page.getByRole('radio', { name: 'No background' })).toBeHidden();
});

test('a language and a community outlast the turning of pages', async ({ page, service, signIn }) => {
  await signIn();
  await openComposer(page, mastodon, twitter);
  await editor(page).fill('Hallo');
  await customize(page);
  await button(page, 'Language: EN').click();
  await searchField(page).fill('ger');
  await page.getByRole('menuitemradio', { name: 'German (Deutsch)' }).click();

  await turnTo(page, 'Twitter');
  await button(page, 'Community').click();
  await button(page, 'Community: Add a community...').click();
  await searchField(page).fill('slow');
  await page.getByRole('menuitem', { name: 'Slow Travel' }).click();
  await save(page);
  await turnTo(page, 'Mastodon');
  await expect(button(page, 'Language: DE')).toBeVisible();

  const posts = await sendAs(page, service, 'Publish');
  expect(posts.map(({ details }) => details)).toMatchObject([
    { language: 'de' },
    { community: { name: 'Slow Travel', member_count: 48_200, share_with_followers: true } },
  ]);
  await reopen(page, service, posts[0]);
  await expect(button(page, 'Language: DE')).toBeVisible();
});

test('one poll for two networks becomes one for each', async ({ page, service, signIn }) => {
  await signIn();
  await openComposer(page, linkedin, twitter);
  await editor(page).fill('Where to?');
  await button(page, 'Poll').click();
  await fillOptions(page, 'Oslo ', 'Bergen');
  await expect(button(page, 'Save')).toBeDisabled();
  await field(page, 'Question').fill('Which city?');
  await button(page, 'Add option').click();
  await field(page, 'Option 3').fill('Tromsø');

  const touch = await page.context().newCDPSession(page);
  const finger = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: { x: number; y: number }[]) =>
    touch.send('Input.dispatchTouchEvent', { type, touchPoints });
  await grip(page, 1).hover();
  const sheet = await dialog(page).boundingBox();
  const { x, y, width } = (await grip(page, 1).boundingBox())!;
  await finger('touchStart', { x: x + 20, y: y + 20 });
  await expect.poll(async () => (await grip(page, 1).boundingBox())?.width).toBeGreaterThan(width);
  for (let step = 1; step <= 13; step++) await finger('touchMove', { x: x + 20, y: y + 20 + step * 5 });
  await expect.poll(async () => (await grip(page, 2).boundingBox())?.y).toBeLessThan(y + 10);
  expect(await dialog(page).boundingBox()).toEqual(sheet);
  await finger('touchEnd');
  await expect(field(page, 'Option 1')).toHaveValue('Bergen');
  await save(page);
  await expect(button(page, 'Media')).toBeDisabled();

  await button(page, 'Poll').click();
  await box(page, 'Customize polls for each social account').click();
  await dialog(page).getByRole('tab', { name: 'Twitter' }).click();
  await button(page, 'Remove Option 3').click();
  await button(page, 'Poll Duration: 1 day').click();
  await page.getByRole('menuitemradio', { name: '5 days' }).click();
  await save(page);

  const posts = await sendAs(page, service, 'Publish');
  expect(posts).toMatchObject([
    { type: 'poll', question: 'Which city?', options: ['Bergen', 'Oslo', 'Tromsø'], duration: '1' },
    { type: 'poll', options: ['Bergen', 'Oslo'], duration: '5' },
  ]);
  await reopen(page, service, posts[1]);
  await button(page, 'Poll').click();
  await expect(button(page, 'Poll Duration: 5 days')).toBeDisabled();
  await expect(field(page, 'Option 1')).not.toBeEditable();
  await expect(dialog(page).getByRole('button', { name: 'Save' })).toBeHidden();
});

test.describe('with a mouse', () => {
  test.use({ isMobile: false, hasTouch: false });

  test('options are dragged without the sheet, and the poll is removed again', async ({ page, signIn }) => {
    await signIn();
    await openComposer(page, mastodon);
    await button(page, 'Poll').click();
    await fillOptions(page, 'Yes', 'N!');
    await page.keyboard.press('ArrowLeft');
    await page.keyboard.type('ever');
    await grip(page, 1).hover();
    const sheet = await dialog(page).boundingBox();
    const { x, y } = (await grip(page, 1).boundingBox())!;
    await page.mouse.down();
    await page.mouse.move(x + 20, y + 90, { steps: 25 });
    await expect.poll(async () => (await grip(page, 2).boundingBox())?.y).toBeLessThan(y + 10);
    expect(await dialog(page).boundingBox()).toEqual(sheet);
    await page.mouse.up();
    await expect(field(page, 'Option 1')).toHaveValue('Never!');
    await save(page);

    await button(page, 'Poll').click();
    await button(page, 'Remove Poll').click();
    await expect(button(page, 'Poll')).toHaveAttribute('aria-pressed', 'false');
  });
});
