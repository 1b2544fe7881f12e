import type { Page } from '@playwright/test';

import { addPost, openPost } from '../post-details/support';
import { expect, test } from '../support';
import { button } from '../support/locators';
import { colorsOn, libraryOf, sourceTab, tile } from './support';

/** Makes every picture a disc of this colour. */
const drawDiscs = (page: Page, ink: string, ground = 'none') =>
  page.route('**/pictures/**', route =>
    route.fulfill({
      contentType: 'image/svg+xml',
      body: `<svg xmlns="http://www.w3.org/2000/svg" width="400" height="300" style="background: ${ground}">
        <circle cx="200" cy="150" r="100" fill="${ink}"/></svg>`,
    }),
  );

const GROUND = '#757575';

for (const colorScheme of ['light', 'dark'] as const) {
  test.describe(colorScheme, () => {
    test.use({ colorScheme });

    for (const [ink, color] of [
      ['white', '#FFFFFF'],
      ['black', '#000000'],
    ] as const) {
      test(`a ${ink} logo on nothing can be seen in a tile, and where it is fitted into one`, async ({
        page,
        service,
        signIn,
      }) => {
        const media = libraryOf(service).slice(0, 1);
        const story = addPost(service, {
          account_type: 'ig_business',
          type: 'photo',
          details: { type: 'story' },
          media,
        });
        await drawDiscs(page, ink);
        await signIn();
        await sourceTab(page, 'Media').tap();
        const inLibrary = () =>
          colorsOn(tile(page, 'Lofoten 1.png'), [
            [8, 40],
            [55, 40],
          ]);
        await expect.poll(inLibrary).toEqual([GROUND, color]);

        await openPost(page, story);
        const fitted = () =>
          colorsOn(button(page, 'Photo'), [
            [100, 20],
            [10, 178],
            [100, 178],
          ]);
        await expect.poll(fitted).toEqual(['#000000', GROUND, color]);
      });
    }
  });
}

test('nothing shines through the corners of a photo', async ({ page, service, signIn }) => {
  const post = addPost(service, { type: 'photo', media: libraryOf(service).slice(0, 1) });
  await drawDiscs(page, 'white', 'red');
  await signIn();
  await openPost(page, post);
  const corner = Array.from({ length: 256 }, (_, index) => [index % 16, Math.floor(index / 16)] as const);
  const reds = async () =>
    (await colorsOn(button(page, 'Photo'), corner)).map(color => Number.parseInt(color.slice(1, 3), 16));
  await expect.poll(async () => (await reds()).at(-1)).toBe(255);
  // Both the photo and what surrounds it are full of red, and the ground is not.
  expect(Math.min(...(await reds()))).toBeGreaterThan(240);
});
