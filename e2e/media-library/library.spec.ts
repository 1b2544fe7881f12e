import type { Locator } from '@playwright/test';
import { writeFileSync } from 'node:fs';

import { drawPicture } from '../../service/pictures';
import { photo, pick } from '../composer-media/support';
import { expect, seededWorkspace, test } from '../support';
import { expectRoute, tapPush } from '../support/bridge';
import { banner, button, drawerButton, field, homeTab } from '../support/locators';
import {
  addFrom,
  holdUploads,
  libraryOf,
  longPress,
  openLibrary,
  scrollUntil,
  skipPictures,
  sourceTab,
  tile,
} from './support';

const list = 'GET /api/v1/media';

test('a failed first page offers a retry, and the grid pages to its end', async ({ page, service, signIn }) => {
  service.next(list, { status: 500, errors: ['Not now'] });
  await skipPictures(page);
  await signIn();
  await sourceTab(page, 'Media').tap();
  await expect(banner(page, 'Not now')).toBeVisible();
  await button(page, 'Try again').tap();

  const { name, caption } = libraryOf(service).find(item => item.caption)!;
  await expect(tile(page, name)).toHaveAccessibleName(`${name}, ${caption}`);
  const upright = (await tile(page, 'summit.mp4').boundingBox())!;
  expect(upright.width / upright.height).toBeCloseTo(9 / 16, 1);
  await scrollUntil(page, tile(page, libraryOf(service).at(-1)!.name));
  expect(service.requests(list).map(({ query }) => query.page)).toEqual(['0', '0', '1', '2']);

  await sourceTab(page, 'Vista').tap();
  await expect(page.getByText('There are no media to display')).toBeVisible();
});

test('pictures that a lost connection has cost come with the next one', async ({ page, context, signIn }) => {
  const widthIn = (holder: Locator) =>
    holder
      .locator('img')
      .first()
      .evaluate((picture: HTMLImageElement) => (picture.complete ? picture.naturalWidth : undefined));
  await skipPictures(page);
  await signIn();
  await sourceTab(page, 'Media').tap();
  await expect.poll(() => widthIn(tile(page, 'Lofoten 1.png'))).toBe(0);

  await context.setOffline(true);
  await expect(banner(page, 'No internet connection.')).toBeVisible();
  await page.unroute('**/pictures/**');
  await context.setOffline(false);
  await expect.poll(() => widthIn(tile(page, 'Lofoten 1.png'))).toBeGreaterThan(0);
  await homeTab(page).tap();
  await expect.poll(() => widthIn(drawerButton(page))).toBeGreaterThan(0);
});

test('the grid comes together with the label chips above it', async ({ page, service, signIn }) => {
  service.next('GET /api/v1/labels/medium', { delay: 400 });
  await signIn();
  await sourceTab(page, 'Media').tap();
  const first = tile(page, libraryOf(service)[0]!.name);
  await expect(first).toBeVisible();
  const before = await first.boundingBox();
  await expect(page.getByRole('checkbox', { name: 'Summer campaign' })).toBeVisible();
  expect(await first.boundingBox()).toEqual(before);
});

test('search, filters and labels narrow every tab, and a late answer changes nothing', async ({
  page,
  service,
  signIn,
}) => {
  await signIn();
  await openLibrary(page);
  await sourceTab(page, 'Canva').tap();
  await expect(tile(page, 'Postcard from Dolomites.png')).toBeVisible();

  const search = page.getByRole('searchbox', { name: 'Search media' });
  const late = [service.hold(list), service.hold(list)];
  await search.fill('dolomites');
  await button(page, 'Add media').tap();
  await expect(banner(page, 'Cannot upload media while searching or filtering')).toBeVisible();
  await expect.poll(() => service.requests(list).filter(({ query }) => query.search).length).toBe(2);
  await search.fill('lofoten');
  await expect(tile(page, 'Postcard from Lofoten.png')).toBeVisible();
  late.forEach(release => release());
  await sourceTab(page, 'My media').tap();
  await expect(tile(page, 'Scouting Lofoten.png')).toBeVisible();
  await expect(page.getByLabel(/Dolomites/)).toHaveCount(0);
  await button(page, 'Clear search').tap();

  const box = (name: string) => page.getByRole('checkbox', { name, exact: true });
  await button(page, 'Media Filters').tap();
  for (const kind of ['Photo', 'Video', 'GIF']) await box(kind).tap();
  await button(page, 'Save').tap();
  await expect(banner(page, 'Please choose at least one type filter')).toBeVisible();
  await box('Video').tap();
  await button(page, 'Save').tap();
  await expect(page.getByRole('tabpanel').getByRole('link')).toHaveCount(4);
  await button(page, 'Media Filters').tap();
  await button(page, 'Reset Filters').tap();
  await button(page, 'Save').tap();

  const label = seededWorkspace(service.db, 'main').labels[0]!;
  const labelled = libraryOf(service).filter(({ labels }) => labels?.some(({ id }) => id === label.id));
  await box(label.name).tap();
  await expect(page.getByRole('tabpanel').getByRole('link')).toHaveCount(labelled.length);
  await expect(tile(page, labelled[0]!.name)).toBeVisible();
});

test('ten files become items, through a reload, another tab and a lost connection', async ({
  page,
  context,
  signIn,
}) => {
  await signIn();
  await openLibrary(page);
  const names = Array.from({ length: 10 }, (_, index) => `Picked ${index}.png`);
  const release = await holdUploads(page);
  const dialog = page.waitForEvent('filechooser');
  await addFrom(page, 'Gallery');
  await (
    await dialog
  ).setFiles(names.map(name => ({ name, mimeType: 'image/png', buffer: drawPicture('landscape', name, 90, 60) })));
  const waiting = page.getByRole('progressbar', { name: '0%' });
  await expect(waiting).toHaveCount(10);

  await button(page, 'Reload').tap();
  await expect(button(page, 'Reload')).toHaveAttribute('aria-busy', 'false');
  await expect(waiting).toHaveCount(10);
  await sourceTab(page, 'Favorites').tap();
  await context.setOffline(true);
  release();
  await expect(page.getByText('No internet connection.')).toBeVisible();
  await context.setOffline(false);
  await sourceTab(page, 'My media').tap();
  for (const name of names) await expect(tile(page, name)).toHaveCount(1);
  await expect(page.getByRole('tabpanel').getByRole('progressbar', { name: /%|Processing/ })).toHaveCount(0);
});

test('the gallery takes a photo of a type that the browser may not know', async ({ page, signIn }, testInfo) => {
  const file = testInfo.outputPath('IMG_0815.HEIC');
  writeFileSync(file, drawPicture('landscape', 'new', 90, 60));
  await signIn();
  await openLibrary(page);
  const dialog = page.waitForEvent('filechooser');
  await addFrom(page, 'Gallery');
  await (await dialog).setFiles(file);
  await expect(tile(page, 'IMG_0815.HEIC')).toBeVisible();
});

test('an upload shows while the first page is on its way or has failed', async ({ page, service, signIn }) => {
  const fail = service.hold(list, { status: 500, errors: ['Not now'] });
  const release = await holdUploads(page);
  await skipPictures(page);
  await signIn();
  await sourceTab(page, 'Media').tap();
  await pick(page, 'Add media', photo('Early.png'));
  const waiting = page.getByRole('progressbar', { name: '0%' });
  await expect(waiting).toBeVisible();

  fail();
  await expect(button(page, 'Try again')).toBeVisible();
  await expect(waiting).toBeVisible();
  release();
  await button(page, 'Try again').tap();
  await expect(tile(page, 'Early.png')).toBeVisible();
  await expect(tile(page, 'Lofoten 1.png')).toBeVisible();
});

test('a selection is marked, deleted and used, and every loaded tab follows', async ({ page, service, signIn }) => {
  const [first, favorite, third, fourth] = libraryOf(service).map(({ name }) => name) as [
    string,
    string,
    string,
    string,
  ];
  await signIn();
  await openLibrary(page);
  await sourceTab(page, 'Favorites').tap();
  await expect(tile(page, favorite)).toBeVisible();
  await sourceTab(page, 'My media').tap();

  await longPress(tile(page, first));
  await expect(page.getByText('1 selected')).toBeVisible();
  await page.goBack();
  await expect(button(page, 'Add media')).toBeVisible();

  await longPress(tile(page, first));
  await button(page, 'Add to favorites').tap();
  await expect(button(page, 'Add media')).toBeVisible();
  await longPress(tile(page, favorite));
  await button(page, 'Delete').tap();
  await button(page, 'Delete media?').tap();
  await expect(tile(page, favorite)).toHaveCount(0);
  await sourceTab(page, 'Favorites').tap();
  await expect(tile(page, first)).toBeVisible();
  await expect(tile(page, favorite)).toHaveCount(0);

  service.next('DELETE /api/v1/media', { answer: { deleted_ids: [] } });
  await longPress(tile(page, first));
  await button(page, 'Delete').tap();
  await button(page, 'Delete media?').tap();
  await expect(banner(page, 'Something went wrong')).toBeVisible();

  await sourceTab(page, 'My media').tap();
  await longPress(tile(page, fourth));
  for (const name of ['fjord.mp4', first, third]) await tile(page, name).tap();
  await button(page, 'Use Media').tap();
  await expect(banner(page, 'You cannot mix photos, videos and GIFs')).toBeVisible();
  await tile(page, 'fjord.mp4').tap();
  await button(page, 'Use Media').tap();
  await button(page, 'Media 1').tap();
  await expectRoute(page, 'MediaCollectionScreen', { media: [fourth, first, third].map(name => ({ name })) });
});

test('the details keep what was saved, and the star follows each press', async ({ page, service, signIn }) => {
  await signIn();
  await openLibrary(page);
  await tile(page, 'Lofoten 1.png').tap();
  await button(page, 'Add to favorites').tap();
  await button(page, 'Remove from favorites').tap();
  await expect(button(page, 'Add to favorites')).toBeVisible();
  const marks = service.requests('PUT /api/v1/media/favorite');
  expect(marks).toMatchObject([{ body: { favorite: true } }, { body: { favorite: false } }]);

  await field(page, 'Name').fill('  Cover ');
  await field(page, 'Caption').fill('A fjord at dawn');
  await button(page, 'Add label').tap();
  const dialog = page.getByRole('dialog');
  await dialog.getByRole('textbox').fill('Covers');
  await dialog.getByRole('button', { name: 'Confirm' }).tap();
  await dialog.getByRole('button', { name: 'Save' }).tap();
  await expect(dialog).toHaveCount(0);
  service.next('PUT /api/v1/media/:id', { status: 500, errors: [] });
  await button(page, 'Save').tap();
  await expect(banner(page, 'There was an error while trying to save your changes')).toBeVisible();
  await field(page, 'Name').fill('Lofoten 1.png');
  // A colleague has renamed it and taken its labels away.
  const item = seededWorkspace(service.db, 'main').media.find(({ name }) => name === 'Lofoten 1.png')!;
  Object.assign(item, { name: 'Cover', labels: [] });
  await button(page, 'Save').tap();
  await expect(page.getByRole('checkbox', { name: 'Covers' })).toBeAttached();

  await tile(page, 'Cover').tap();
  await expect(field(page, 'Caption')).toHaveValue('A fjord at dawn');
  await expect(page.getByRole('button', { name: /^Remove / })).toHaveAccessibleName('Remove Covers');
  await button(page, 'Cancel').tap();

  await tile(page, 'fjord.mp4').tap();
  await button(page, 'fjord.mp4').tap();
  await expect(page.locator('video')).toBeVisible();
  await button(page, 'Close').tap();
  await button(page, 'Use Video').tap();
  await expect(button(page, 'Media 1')).toBeVisible();
});

test('what is typed while the details are being saved stays open, and is saved next', async ({
  page,
  service,
  signIn,
}) => {
  const item = seededWorkspace(service.db, 'main').media.find(({ name }) => name === 'Lofoten 1.png')!;
  await signIn();
  await openLibrary(page);
  await tile(page, 'Lofoten 1.png').tap();
  await field(page, 'Caption').fill('The first evening');
  const answer = service.hold('PUT /api/v1/media/:id');
  await button(page, 'Save').tap();
  await field(page, 'Caption').fill('The first evening on the islands');
  answer();
  await expect(banner(page, 'Media updated successfully')).toBeVisible();
  await button(page, 'Save').tap();
  await expect(field(page, 'Caption')).toHaveCount(0);
  expect(item.caption).toBe('The first evening on the islands');
});

test('the details are saved also after a tapped reminder of another workspace', async ({ page, service, signIn }) => {
  const item = seededWorkspace(service.db, 'main').media.find(({ name }) => name === 'Lofoten 1.png')!;
  const other = seededWorkspace(service.db, 'asAdmin');
  await signIn();
  await openLibrary(page);
  await tile(page, 'Lofoten 1.png').tap();
  await field(page, 'Caption').fill('A fjord at dawn');
  await tapPush(page, { type: 'post_reminder', postId: String(other.posts[0]?.id), workspaceId: String(other.id) });
  await expectRoute(page, 'ReminderPostScreen');
  await button(page, 'Back').tap();
  await button(page, 'Add to favorites').tap();
  await expect(button(page, 'Remove from favorites')).toBeVisible();
  await button(page, 'Save').tap();
  await expect.poll(() => item).toMatchObject({ caption: 'A fjord at dawn', favorite: true });
});
