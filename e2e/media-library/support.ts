import type { Locator, Page, Route } from '@playwright/test';

import type { Service } from '../../service';
import { showMedia } from '../../service/state/show';
import { expect, seededWorkspace } from '../support';
import { button } from '../support/locators';

/** The seeded library, newest first. */
export const libraryOf = ({ db }: Service) =>
  seededWorkspace(db, 'main')
    .media.filter(({ inLibrary, source }) => inLibrary && !source)
    .sort((a, b) => b.created_at.localeCompare(a.created_at))
    .map(row => ({ ...showMedia(row), name: row.name ?? '' }));

/**
 * Tiles change their role with the mode, and their column with each new item: find them by name. A description of the
 * picture may follow the name.
 */
export const tile = (within: Page | Locator, name: string) =>
  within
    .getByRole('tabpanel')
    .getByLabel(name, { exact: true })
    .or(within.getByRole('tabpanel').getByLabel(`${name}, `))
    .filter({ visible: true });

export const sourceTab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });

/** The service draws each picture when it is first asked for, which takes longer than all else in a test. */
export const skipPictures = (page: Page) => page.route('**/pictures/**', route => route.abort());

/** Holds uploads in the browser until the result is called. Held by the service, ten would take all six connections. */
export async function holdUploads(page: Page, end = (route: Route) => route.continue()) {
  let release = () => {};
  const released = new Promise<void>(resolve => (release = resolve));
  await page.route('**/upload', route => released.then(() => end(route)));
  return release;
}

export async function openLibrary(page: Page) {
  await skipPictures(page);
  await sourceTab(page, 'Media').tap();
  await expect(tile(page, 'Lofoten 1.png')).toBeVisible();
}

export async function longPress(control: Locator) {
  await control.hover();
  await control.page().mouse.down();
  await expect(control).toHaveAttribute('aria-checked', 'true');
  await control.page().mouse.up();
}

export async function addFrom(page: Page, source: string) {
  await button(page, 'Add media').tap();
  await button(page, source).tap();
}

/** Turns the wheel over the middle of the window until the goal has been drawn. */
export async function scrollUntil(page: Page, goal: Locator) {
  await page.mouse.move(200, 520);
  await expect(async () => {
    await page.mouse.wheel(0, 400);
    await expect(goal).toBeVisible({ timeout: 150 });
  }).toPass({ intervals: [0] });
}

type Place = readonly [x: number, y: number];

/** The colours of a picture at some of its pixels, as "#RRGGBB". */
export const colorsAt = (page: Page, url: string, places: Place[]) =>
  page.evaluate(
    async asked => {
      const picture = await createImageBitmap(await (await fetch(asked.url)).blob());
      const pen = new OffscreenCanvas(picture.width, picture.height).getContext('2d')!;
      pen.drawImage(picture, 0, 0);
      const hex = (part: number) => part.toString(16).padStart(2, '0').toUpperCase();
      return asked.places.map(
        ([x, y]) => `#${Array.from(pen.getImageData(x, y, 1, 1).data.slice(0, 3), hex).join('')}`,
      );
    },
    { url, places },
  );

/** The colours of what is seen of a control. */
export const colorsOn = async (control: Locator, places: Place[]) =>
  colorsAt(control.page(), `data:image/png;base64,${(await control.screenshot()).toString('base64')}`, places);
