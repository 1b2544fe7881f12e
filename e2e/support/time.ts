import type { Locator, Page } from '@playwright/test';

/** As on a phone that was put away for so long. */
export const comeBack = (page: Page, after = 60_000) =>
  page.evaluate(pause => {
    const earlier = Date.now;
    Date.now = () => earlier() + pause;
    document.dispatchEvent(new Event('visibilitychange'));
  }, after);

// These need `page.clock.install()` before the app opens.

/** Stops the app's timers, which `page.clock.runFor` then moves. It jumps a minute: a busy machine overtakes less. */
export const stopTime = async (page: Page) => page.clock.pauseAt((await page.evaluate(() => Date.now())) + 60_000);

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
