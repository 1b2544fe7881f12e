import type { Page } from '@playwright/test';

import { expect, test } from '../support';
import { banner, button, field } from '../support/locators';
import { stopTime } from '../support/time';
import { addFrom, libraryOf, openLibrary, scrollUntil, tile } from './support';

const fromUrl = 'POST /api/v1/media/from-url';

/** What the app asks of an outside service. */
function watch(page: Page, path: string) {
  const asked: { query: Record<string, string>; headers: Record<string, string> }[] = [];
  page.on('request', request => {
    const { pathname, searchParams } = new URL(request.url());
    if (pathname.startsWith(path)) asked.push({ query: Object.fromEntries(searchParams), headers: request.headers() });
  });
  return asked;
}

test('a web address: refused, tried again, and its sheet stays while the job runs', async ({
  page,
  service,
  signIn,
}) => {
  await signIn();
  await openLibrary(page);
  await addFrom(page, 'Upload from URL');
  const address = field(page, 'Upload from external URL');
  await expect(button(page, 'Use Media')).toBeDisabled();
  await address.fill(' ');
  await button(page, 'Use Media').tap();
  await expect(banner(page, 'An error occured while attempting to upload from this URL.')).toBeVisible();
  await address.fill('https://example.com/missing.png');
  await button(page, 'Use Media').tap();
  await expect(banner(page, 'No photo, video or GIF was found at this address.')).toBeVisible();

  const release = service.hold(fromUrl);
  await address.fill('https://example.com/harbour.png');
  await address.press('Enter');
  await expect(page.getByText('This may take a while...')).toBeVisible();
  await expect(button(page, 'Close')).toBeDisabled();
  release();
  await expect(tile(page, 'harbour.png')).toBeVisible();
  expect(service.requests(fromUrl).at(-1)?.body).toMatchObject({ type: 'bulk', inLibrary: true, directUpload: false });
});

test('GIFs: an outage, sixty at most, a search, and one for the library', async ({ page, service, signIn }) => {
  const asked = watch(page, '/giphy/');
  service.next('GET /giphy/v1/gifs/trending', { answer: { data: [], meta: { status: 200, response_id: '' } } });
  await signIn();
  await openLibrary(page);
  await addFrom(page, 'Giphy');
  await button(page, 'Try again').tap();
  await scrollUntil(page, page.getByRole('button', { name: /GIF 60$/ }));

  const search = page.getByRole('searchbox', { name: 'Search GIFs' });
  await search.fill('x'.repeat(60));
  await expect(page.getByText('No Gifs found :(')).toBeVisible();
  await search.fill('wow');
  await button(page, 'Wow GIF 5').tap();
  await expect(tile(page, '320x320.gif')).toBeVisible();

  expect(asked.filter(({ query }) => !query.q).map(({ query }) => query.offset)).toEqual(['0', '0', '15', '30', '45']);
  expect(asked[0]?.query).toEqual({ api_key: 'local', rating: 'pg', limit: '15', offset: '0' });
  expect(asked.flatMap(({ headers }) => [headers.authorization, headers['kavori-workspace-id']]).join('')).toBe('');
  const gif = { id: 'external', type: 'gif', validity: { twitter: false, facebook: true } };
  expect(service.requests(fromUrl)).toMatchObject([{ body: { media: [gif] } }]);
});

test('stock photos: a failed page, a search with filters, and the credit', async ({ page, service, signIn }) => {
  const asked = watch(page, '/unsplash/');
  service.next('GET /unsplash/photos', {}, { status: 403 });
  await page.clock.install();
  await signIn();
  await openLibrary(page);
  await addFrom(page, 'Unsplash');
  const sheet = page.getByRole('dialog');
  await sheet.getByRole('checkbox').first().tap();
  await scrollUntil(page, button(page, 'Try again'));
  await button(page, 'Try again').tap();
  await expect.poll(() => asked.map(({ query }) => query.page).slice(0, 3)).toEqual(['1', '2', '2']);

  await stopTime(page);
  await page.getByRole('searchbox').pressSequentially('mist');
  await expect(button(page, 'Use Media')).toBeDisabled();
  await page.clock.runFor(1100);
  expect(asked.filter(({ query }) => query.query)).toEqual([]);
  await page.clock.resume();
  await page.getByLabel('Orientation').tap();
  await page.getByRole('menuitemradio', { name: 'Square' }).tap();
  await page.getByLabel('Color').tap();
  await page.getByRole('menuitemradio', { name: 'Black and white' }).tap();
  await expect(sheet.getByRole('checkbox')).toHaveCount(1);
  expect(asked.at(-1)).toMatchObject({
    query: { query: 'mist', page: '1', per_page: '20', orientation: 'squarish', color: 'black_and_white' },
    headers: { authorization: 'Client-ID local' },
  });
  expect(asked.filter(({ headers }) => headers['kavori-workspace-id'])).toEqual([]);

  await sheet.getByRole('checkbox').tap();
  await button(page, 'Use Media').tap();
  await expect(sheet).toHaveCount(0);
  const [photo] = libraryOf(service);
  expect(photo).toMatchObject({
    width: 1200,
    height: 1200,
    caption: expect.stringMatching(/^Photo by .+ on Unsplash:\n\nhttps:/),
  });
  await expect(tile(page, photo!.name)).toBeVisible();
});

test('AI images: a failed generation, new images, and the samples again at the next opening', async ({
  page,
  service,
  signIn,
}) => {
  await signIn();
  await openLibrary(page);
  await addFrom(page, 'Kavori AI');
  const images = page.getByRole('dialog').getByRole('checkbox');
  await images.first().tap();
  service.next('PUT /api/v1/ai/image', { status: 422, errors: ['No credits left'] });
  await page.getByRole('searchbox').fill('A red kite');
  await button(page, 'Generate').tap();
  await expect(banner(page, 'No credits left')).toBeVisible();
  await button(page, 'Try again').tap();
  await expect(images).toHaveCount(4);
  await expect(button(page, 'Use Media')).toBeDisabled();

  for (const place of [2, 0, 1, 0]) await images.nth(place).tap();
  await button(page, 'Use Media').tap();
  await expect(tile(page, '1024x1024.png')).toHaveCount(2);
  await addFrom(page, 'Kavori AI');
  await expect(images.nth(4)).toBeVisible();
});

test('a panel whose code does not arrive says so, and opens at the next try', async ({ page, signIn }) => {
  await signIn();
  await openLibrary(page);
  await page.route('**/GifSearch*.js', route => route.abort(), { times: 1 });
  await addFrom(page, 'Giphy');
  await button(page, 'Try again').tap();
  await expect(page.getByText('Powered by GIPHY')).toBeVisible();
});
