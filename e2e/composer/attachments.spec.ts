import type { Locator, Page } from '@playwright/test';

import { expect, test } from '../support';
import {
  accounts,
  customize,
  editor,
  onPage,
  openComposer,
  pastePictures,
  send,
  turnTo,
  watchPosts,
} from '../support/composer';
import { banner, button, draggable, field } from '../support/locators';

const { facebook, linkedin, bluesky } = accounts;

const tile = (page: Page, number: number) => button(page, `Media ${number}`).and(onPage(page));
const pictureOf = (page: Page, number: number) => tile(page, number).locator('img').getAttribute('src');

async function middleOf(target: Locator) {
  const { x, y, width, height } = (await target.boundingBox())!;
  return { x: x + width / 2, y: y + height * 0.7 };
}

test('a link gets its card, grows into a carousel, and each card is edited alone', async ({
  page,
  service,
  signIn,
}) => {
  const posts = watchPosts(service);
  await signIn();
  await openComposer(page, facebook);
  await page.context().setOffline(true);
  await editor(page).fill('Read https://example.com/nordic-summer ');
  await expect(page.getByText('No internet connection.')).toBeVisible();
  await page.context().setOffline(false);
  await expect(page.getByRole('link', { name: /^Nordic summer/ })).toBeVisible();

  const option = async (card: number, name: string) => {
    await button(page, 'Link options').nth(card).click();
    await button(page, name).click();
  };
  const attach = async (address: string) => {
    await option(0, 'Attach a New Link');
    await field(page, 'Enter the link you would like to attach').fill(address);
    await button(page, 'Save').click();
  };
  await attach('example.com/missing');
  await expect(banner(page, 'This link could not be read.')).toBeVisible();
  await attach('example.com/plain-page');
  await expect(page.getByRole('link', { name: /^Plain page/ })).toBeVisible();
  await option(0, 'Re - Attach the Same Link');
  await option(2, 'Edit title and description');
  await field(page, 'Title').fill('Once more');
  await button(page, 'Save').click();
  await option(1, 'Remove');
  await expect(button(page, 'Link options')).toHaveCount(2);

  await send(page, 'Publish');
  await expect
    .poll(posts)
    .toMatchObject([{ type: 'carousel', sublinks: [{ title: 'Nordic summer' }, { title: 'Once more' }] }]);
});

test('pasted pictures upload while the user types and turns pages', async ({ page, service, signIn }) => {
  const posts = watchPosts(service);
  await signIn();
  await openComposer(page, linkedin, bluesky);
  const upload = service.hold('POST /upload');
  await pastePictures(page, 'a.png', 'b.png');
  await expect(tile(page, 2)).toBeVisible();
  await expect(page.getByText('0%', { exact: true })).toBeVisible();
  await pastePictures(page, 'c.gif');
  await expect(banner(page, 'You cannot mix photos, videos and GIFs')).toBeVisible();

  await editor(page).fill('Two pictures');
  await customize(page);
  await turnTo(page, 'Bluesky');
  await button(page, 'Next').click();
  await expect(banner(page, 'Please wait for your media to finish processing')).toBeVisible();
  upload();
  await expect(tile(page, 1)).toBeVisible();

  await send(page, 'Publish');
  const post = { text: 'Two pictures', media: [{ type: 'photo' }, { type: 'photo' }] };
  await expect.poll(posts).toMatchObject([post, post]);
});

test('tiles are reordered by finger', async ({ page, signIn }) => {
  await signIn();
  await openComposer(page, linkedin);
  await pastePictures(page, 'a.png', 'b.png');
  const second = await pictureOf(page, 2);
  const touch = await page.context().newCDPSession(page);
  const finger = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: { x: number; y: number }[]) =>
    touch.send('Input.dispatchTouchEvent', { type, touchPoints });

  await draggable(tile(page, 1));
  const { x, y } = await middleOf(tile(page, 1));
  const { width } = (await tile(page, 1).boundingBox())!;
  await finger('touchStart', { x, y });
  // It is lifted when it has grown.
  await expect.poll(async () => (await tile(page, 1).boundingBox())?.width).toBeGreaterThan(width);
  for (let step = 1; step <= 12; step++) await finger('touchMove', { x: x + step * 10, y });
  await expect.poll(async () => (await middleOf(tile(page, 2))).x).toBeLessThan(x + 20);
  await finger('touchEnd');
  await expect.poll(() => pictureOf(page, 1)).toBe(second);
});

test.describe('with a mouse', () => {
  test.use({ isMobile: false, hasTouch: false });

  test('tiles are reordered without turning the page', async ({ page, signIn }) => {
    await signIn();
    await openComposer(page, linkedin, bluesky);
    await pastePictures(page, 'a.png', 'b.png');
    await tile(page, 1).waitFor();
    await customize(page);
    const second = await pictureOf(page, 2);

    await draggable(tile(page, 2));
    await tile(page, 2).hover();
    const { x, y } = await middleOf(tile(page, 2));
    await page.mouse.move(x, y);
    await page.mouse.down();
    await page.mouse.move(x - 120, y, { steps: 25 });
    await expect.poll(async () => (await middleOf(tile(page, 1))).x).toBeGreaterThan(x - 20);
    await page.mouse.up();
    await expect.poll(() => pictureOf(page, 1)).toBe(second);
    await expect(page.getByRole('tab', { name: 'Linkedin' })).toHaveAttribute('aria-selected', 'true');
  });
});

test.describe('the preview', () => {
  test.use({ colorScheme: 'dark' });

  test('draws the post of each account, also when the service cannot render it', async ({ page, service, signIn }) => {
    await signIn();
    await openComposer(page, linkedin, bluesky);
    await button(page, 'Post Preview').click();
    await expect(banner(page, "Status updates can't be blank")).toBeVisible();

    await customize(page);
    await editor(page).fill('<b>Read</b> https://example.com/nordic-summer ');
    await button(page, 'Link options').waitFor();
    await turnTo(page, 'Bluesky');
    await editor(page).fill('Grüße 😍');
    await pastePictures(page, 'a.png');
    await tile(page, 1).waitFor();

    const frame = page.frameLocator('iframe');
    for (const faults of [[], [{ status: 500 }]]) {
      service.next('POST /api/v1/posts/schedule/preview', ...faults);
      await button(page, 'Post Preview').click();
      await expect(frame.getByRole('article', { name: linkedin })).toContainText(/<b>Read<\/b>.*Nordic summer/);
      await expect(frame.getByRole('article', { name: bluesky })).toContainText('Grüße 😍');
      await expect(frame.getByRole('article', { name: bluesky }).locator('.media img')).toBeVisible();
      await expect(frame.locator('html')).toHaveClass('dark');
      await expect(page.getByRole('progressbar')).toBeHidden();
      await button(page, 'Back').click();
    }
    await expect(editor(page)).toHaveValue('Grüße 😍');
  });
});
