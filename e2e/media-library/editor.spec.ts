import type { Page } from '@playwright/test';

import type { Service } from '../../service';
import { photo, pick, tileOption } from '../composer-media/support';
import { expect, seededWorkspace, test } from '../support';
import { dispatch, expectRoute, openRoutes } from '../support/bridge';
import { banner, button } from '../support/locators';
import { colorsAt, holdUploads, libraryOf } from './support';

const store = 'POST /api/v1/media/upload_data_uri';

type Place = readonly [x: number, y: number];

/** A post with three photos, and the editor on the second: 1080 by 1080. */
async function openEditor(page: Page, service: Service) {
  const media = libraryOf(service).slice(0, 3);
  media[1]!.caption = 'A quiet lake';
  await button(page, 'Create post').tap();
  await dispatch(page, 'NEW_POST_USE_MEDIA', { media, index: null });
  return { media, ...(await edit(page, 2)) };
}

async function edit(page: Page, number: number) {
  await tileOption(page, number, 'Edit Photo');
  const frame = page.frameLocator('iframe[title="Photo Editor"]');
  return { frame, press: (name: string) => frame.getByRole('button', { name, exact: true }).tap() };
}

/** From shares of the shown picture, which has this ratio, to points of the window. */
async function pictureOn(page: Page, ratio: number) {
  const board = (await page.frameLocator('iframe').getByRole('application', { name: 'Photo' }).boundingBox())!;
  const width = Math.min(board.width - 48, (board.height - 48) * ratio);
  return ([x, y]: Place) => ({
    x: board.x + board.width / 2 + (x - 0.5) * width,
    y: board.y + board.height / 2 + ((y - 0.5) * width) / ratio,
  });
}

async function drag(page: Page, by: 'mouse' | 'finger', ratio: number, from: Place, to: Place) {
  const at = await pictureOn(page, ratio);
  const way = [0, 0.25, 0.5, 0.75, 1].map(share =>
    at([from[0] + (to[0] - from[0]) * share, from[1] + (to[1] - from[1]) * share]),
  );
  if (by === 'mouse') {
    await page.mouse.move(at(from).x, at(from).y);
    await page.mouse.down();
    for (const { x, y } of way) await page.mouse.move(x, y);
    return page.mouse.up();
  }
  const browser = await page.context().newCDPSession(page);
  for (const [step, point] of way.entries()) {
    await browser.send('Input.dispatchTouchEvent', { type: step ? 'touchMove' : 'touchStart', touchPoints: [point] });
  }
  await browser.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
}

const newest = ({ db }: Service) => seededWorkspace(db, 'main').media[0]!;

for (const by of ['finger', 'mouse'] as const) {
  test(`by ${by}: the stored picture is what was seen, and takes the old one's place`, async ({
    page,
    service,
    signIn,
  }) => {
    await signIn();
    const { media, frame, press } = await openEditor(page, service);
    await press('Twitter');
    await expect(frame.getByRole('group', { name: 'Crop Aspect Ratios' }).getByRole('button')).toHaveCount(12);
    await drag(page, by, 1, [0.5, 0.5], [0.5, 1]);

    await press('Draw');
    await press('Blue');
    await drag(page, by, 2, [0.1, 0.9], [0.9, 0.9]);
    await press('Undo');
    await press('Magenta');
    await drag(page, by, 2, [0.1, 0.1], [0.9, 0.1]);

    await press('Text');
    await press('Yellow');
    await frame.getByRole('textbox').fill('███');
    await drag(page, by, 2, [0.5, 0.5], [0.25, 0.7]);
    await press('Stickers');
    await press('😍');
    await press('Remove');

    service.next(store, { status: 500, errors: ['Storage is full'] });
    await press('Done');
    await expect(banner(page, 'Storage is full')).toBeVisible();
    await press('Done');
    await expect.poll(() => openRoutes(page)).toEqual(['NewPostNavigation']);

    const stored = newest(service);
    expect(stored).toMatchObject({ width: 1080, height: 540 });
    const untouched = await colorsAt(page, media[1]!.path, [
      [540, 540 + 270],
      [540, 540 + 486],
      [1079, 540],
    ]);
    const seen = await colorsAt(page, stored.path, [
      [540, 54],
      [270, 378],
      [540, 270],
      [540, 486],
      [1079, 0],
    ]);
    expect(seen).toEqual(['#EC0173', '#FCD33C', ...untouched]);

    await expect(page.getByRole('textbox', { name: 'Text', exact: true })).toHaveText('');
    await page.getByRole('button', { name: /^Media 2/ }).tap();
    const inPost = [{ id: media[0]!.id }, { id: stored.id, caption: 'A quiet lake' }, { id: media[2]!.id }];
    await expectRoute(page, 'MediaCollectionScreen', { media: inPost });
  });
}

test('a free crop follows its corner; closed during the upload, the editor changes nothing', async ({
  page,
  service,
  signIn,
}) => {
  await signIn();
  const { media, press } = await openEditor(page, service);
  await press('Custom');
  await drag(page, 'finger', 1, [1, 1], [0.5, 0.75]);
  const release = service.hold(store);
  await press('Done');
  await expect.poll(() => newest(service).name).toBe('Edited photo');
  expect([newest(service).width! / 540, newest(service).height! / 810]).toEqual([
    expect.closeTo(1, 1),
    expect.closeTo(1, 1),
  ]);
  await button(page, 'Close').tap();
  const answer = page.waitForResponse('**/upload_data_uri');
  release();
  await answer;
  await page.getByRole('button', { name: /^Media 2/ }).tap();
  await expectRoute(page, 'MediaCollectionScreen', { media: media.map(({ id }) => ({ id })) });
});

test('a finger moves even the small frame on a long screenshot', async ({ page, service, signIn }) => {
  await signIn();
  const data = await page.evaluate(() => {
    const canvas = Object.assign(document.createElement('canvas'), { width: 600, height: 5000 });
    const pen = canvas.getContext('2d')!;
    pen.fillStyle = 'white';
    pen.fillRect(0, 0, 600, 500);
    return canvas.toDataURL();
  });
  service.next('POST /api/v1/media/url_to_data_uri', { answer: { data } });
  const { press } = await openEditor(page, service);
  await press('Landscape');
  await drag(page, 'finger', 0.12, [0.7, 0.52], [0.7, 0]);
  await press('Done');
  await expect.poll(() => openRoutes(page)).toEqual(['NewPostNavigation']);
  const { path, width, height } = newest(service);
  expect([width, height]).toEqual([600, 450]);
  expect(await colorsAt(page, path, [[300, 440]])).toEqual(['#FFFFFF']);
});

test.describe('with a mouse', () => {
  test.use({ viewport: { width: 910, height: 430 }, isMobile: false, hasTouch: false });

  test('the presets leave room for the photo in a low window', async ({ page, service, signIn }) => {
    await signIn();
    await button(page, 'Create post').click();
    await dispatch(page, 'NEW_POST_USE_MEDIA', { media: libraryOf(service).slice(0, 1), index: null });
    const { frame } = await edit(page, 1);
    const photo = frame.getByRole('application', { name: 'Photo' });
    await expect.poll(async () => (await photo.boundingBox())?.height).toBeGreaterThan(150);
  });
});

test('the keyboard crops, and moves and removes what lies on the photo', async ({ page, service, signIn }) => {
  await signIn();
  const { frame, press } = await openEditor(page, service);
  const board = frame.getByRole('application', { name: 'Photo' });
  for (let step = 0; step < 5; step++) await board.press('Shift+ArrowUp');
  await board.press('ArrowDown');

  await press('Text');
  await press('Yellow');
  await frame.getByRole('textbox').fill('███');
  await press('Stickers');
  await press('😍');
  await board.press('Delete');
  await board.press('Enter');
  await expect(frame.getByRole('button', { name: 'Remove' })).toBeEnabled();
  for (let step = 0; step < 10; step++) await board.press('ArrowUp');
  await press('Done');
  await expect.poll(() => openRoutes(page)).toEqual(['NewPostNavigation']);

  const stored = newest(service);
  expect(stored.width).toBe(1080);
  expect(stored.height).toBeLessThan(1000);
  const middle = stored.height! / 2;
  const [moved, left] = await colorsAt(page, stored.path, [
    [540, Math.round(middle - stored.height! / 5)],
    [540, Math.round(middle)],
  ]);
  expect(moved).toBe('#FCD33C');
  expect(left).not.toBe('#FCD33C');
});

test('a JPEG of 24 million pixels is stored as a JPEG of 16 million', async ({ page, service, signIn }) => {
  test.slow();
  await signIn();
  const data = await page.evaluate(() => {
    const canvas = Object.assign(document.createElement('canvas'), { width: 6000, height: 4000 });
    const pen = canvas.getContext('2d')!;
    pen.fillRect(0, 0, 6000, 4000);
    pen.fillStyle = 'white';
    pen.fillRect(3000, 0, 3000, 4000);
    return canvas.toDataURL('image/jpeg');
  });
  service.next('POST /api/v1/media/url_to_data_uri', { answer: { data } });
  const { press } = await openEditor(page, service);
  await press('Draw');
  await drag(page, 'finger', 1.5, [0.1, 0.5], [0.4, 0.5]);
  await press('Done');
  // So large a picture takes a busy machine a while.
  await expect.poll(() => openRoutes(page), { timeout: 40_000 }).toEqual(['NewPostNavigation']);

  const stored = newest(service);
  expect(stored).toMatchObject({ width: 4898, height: 3265 });
  expect((await page.request.get(stored.path)).headers()['content-type']).toBe('image/jpeg');
  const [onTheLine, left, farCorner] = [
    [1200, 1632],
    [2400, 100],
    [4890, 3260],
  ] as const;
  expect(await colorsAt(page, stored.path, [onTheLine, left, farCorner])).toEqual(['#FFFFFF', '#000000', '#FFFFFF']);
});

for (const [type, storedType, ground, shown] of [
  ['image/webp', 'image/jpeg', '#FFFFFF', 255],
  // A transparent pixel reads as black: a PNG stays transparent. On screen it is grey, so that dark lettering shows.
  ['image/png', 'image/png', '#000000', 128],
] as const) {
  test(`what ${type} leaves open is stored as ${ground}, and never black on screen`, async ({
    page,
    service,
    signIn,
  }) => {
    await signIn();
    const data = await page.evaluate(format => document.createElement('canvas').toDataURL(format), type);
    service.next('POST /api/v1/media/url_to_data_uri', { answer: { data } });
    const { frame, press } = await openEditor(page, service);
    const colorOnScreen = (canvas: HTMLCanvasElement) =>
      canvas.getContext('2d')?.getImageData(canvas.width / 2, canvas.height / 2, 1, 1).data[0];
    await expect.poll(() => frame.locator('canvas').first().evaluate(colorOnScreen)).toBe(shown);
    await press('Done');
    await expect.poll(() => openRoutes(page)).toEqual(['NewPostNavigation']);
    const { path } = newest(service);
    expect((await page.request.get(path)).headers()['content-type']).toBe(storedType);
    expect(await colorsAt(page, path, [[299, 149]])).toEqual([ground]);
  });
}

test('the edit finds its photo after an upload before it has failed', async ({ page, service, signIn }) => {
  await signIn();
  await button(page, 'Create post').tap();
  const refuse = await holdUploads(page, route => route.fulfill({ status: 422, json: { errors: ['Refused'] } }));
  await pick(page, 'Media', photo('first.png'));
  await expect(page.getByText('0%', { exact: true })).toBeVisible();
  const media = libraryOf(service).slice(0, 2);
  await dispatch(page, 'NEW_POST_USE_MEDIA', { media, index: null });

  const { press } = await edit(page, 2);
  await press('Square');
  refuse();
  await expect(page.getByText('0%', { exact: true })).toHaveCount(0);
  await press('Done');
  await button(page, 'Media 1').tap();
  await expectRoute(page, 'MediaCollectionScreen', { media: [{ name: 'Edited photo' }, { id: media[1]!.id }] });
});

for (const [what, fault] of [
  ['is not converted', { status: 500, answer: {} }],
  ['is no picture', { answer: { data: 'data:image/png;base64,AAAA' } }],
] as const) {
  test(`a photo that ${what} leads back to the composer`, async ({ page, service, signIn }) => {
    service.next('POST /api/v1/media/url_to_data_uri', fault);
    await signIn();
    await openEditor(page, service);
    await expect(banner(page, 'Something went wrong')).toBeVisible();
    expect(await openRoutes(page)).toEqual(['NewPostNavigation']);
  });
}
