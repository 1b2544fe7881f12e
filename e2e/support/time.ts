import type { Locator, Page } from '@playwright/test';

/** As on a phone that was put away for that long. */
export const comeBack = (page: Page, after = 60_000) =>
  page.evaluate(pause => {
    const earlier = Date.now;
    Date.now = () => earlier() + pause;
    document.dispatchEvent(new Event('visibilitychange'));
  }, after);

/** Await it between two steps of scrolling: on a busy machine, the second one might pass rows that were never drawn. */
export const rowsDrawn = (page: Page) =>
  page.evaluate(() => new Promise(done => requestAnimationFrame(() => requestAnimationFrame(done))));

// These need `page.clock.install()` before the app opens.

/**
 * Stops the app's timers, which `page.clock.runFor` then moves. The clock jumps ahead a minute: on a busy machine, a
 * nearer time might be over before it can stop there.
 */
export const stopTime = async (page: Page) => page.clock.pauseAt((await page.evaluate(() => Date.now())) + 60_000);

/** What a press shows only for some seconds then stays until `page.clock.resume()`, however busy the machine is. */
export async function tapInStoppedTime(control: Locator) {
  await control.waitFor();
  await stopTime(control.page());
  await control.tap();
  await control.page().clock.runFor(500);
}

/** Two touches on one spot, `pause` milliseconds apart for the app however busy the machine is. */
export async function tapTwice(control: Locator, pause: number) {
  const page = control.page();
  await control.tap({ trial: true });
  const { x, y, height } = (await control.boundingBox())!;
  await stopTime(page);
  await page.touchscreen.tap(x + 40, y + height / 2);
  await page.clock.runFor(pause);
  await page.touchscreen.tap(x + 40, y + height / 2);
  await page.clock.runFor(1000);
  await page.clock.resume();
}
