import { expect, test } from '../support';
import { openRoute, openRoutes } from '../support/bridge';
import { onPage } from '../support/composer';
import { button } from '../support/locators';
import { libraryOf } from './support';

test('the viewer opens at the tapped item, turns by buttons and by swipe, and zooms without turning', async ({
  page,
  service,
  signIn,
}) => {
  await signIn();
  await button(page, 'Create post').waitFor();
  await openRoute(page, 'MediaCollectionScreen', { media: libraryOf(service).slice(0, 3), initialMediaIndex: 1 });
  await expect(page.getByText('2 of 3')).toBeVisible();
  await button(page, 'Next').tap();
  await expect(page.getByText('3 of 3')).toBeVisible();
  await expect(page.getByText('ALT: Mountains above a still lake')).toBeInViewport({ ratio: 1 });
  await expect(button(page, 'Next')).toHaveCount(0);

  await page.mouse.move(90, 400);
  await page.mouse.down();
  await page.mouse.move(340, 400, { steps: 8 });
  await page.mouse.up();
  await expect(page.getByText('2 of 3')).toBeVisible();
  await button(page, 'Previous').tap();
  await expect(page.getByText('1 of 3').and(onPage(page))).toBeVisible();
  await expect(button(page, 'Previous')).toHaveCount(0);

  // Last: the browser spends a tap that follows a quick gesture on stopping it.
  const picture = page.getByRole('img', { name: 'Photo' }).first();
  await expect(picture).toBeInViewport({ ratio: 1 });
  const { width } = (await picture.boundingBox())!;
  const browser = await page.context().newCDPSession(page);
  for (const pull of [0, 30, 60, 100, 150, 210]) {
    const touchPoints = [
      { id: 0, x: 290, y: 400 },
      { id: 1, x: 240 - pull, y: 400 },
    ];
    await browser.send('Input.dispatchTouchEvent', { type: pull ? 'touchMove' : 'touchStart', touchPoints });
  }
  await expect.poll(async () => (await picture.boundingBox())!.width).toBeGreaterThan(width * 1.5);
  await browser.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  await expect.poll(async () => (await picture.boundingBox())!.width).toBeCloseTo(width, 0);
  await expect(page.getByText('1 of 3').and(onPage(page))).toBeVisible();
  await button(page, 'Close').click();
  await expect.poll(() => openRoutes(page)).toEqual([]);
});
