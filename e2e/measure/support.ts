// What runs in a page is given as text, because tsx adds helpers to functions, which the page would not know.
import { chromium, type Browser, type Page } from '@playwright/test';

import { ensureBrowser, launchOptions, phone } from '../support/browser';

export const SLOWDOWN = 4;

export function launchBrowser(...flags: string[]) {
  ensureBrowser();
  const options = launchOptions();
  return chromium.launch({ ...options, args: [...options.args, ...flags] });
}

export async function slowDown(page: Page) {
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
}

/** For a script in the page: does this once the next frame is painted, before any other task that waits. */
export const afterPaint = (action: string) =>
  `requestAnimationFrame(() => scheduler.postTask(() => { ${action}; }, { priority: 'user-blocking' }))`;

/** The value that this share of all values doesn't exceed. */
export const percentile = (values: number[], share: number) =>
  values.toSorted((a, b) => a - b)[Math.floor(values.length * share)] ?? NaN;

export const median = (values: number[]) => percentile(values, 0.5);

export function printRow(what: string, value: number, yardstick: number, unit: string) {
  const amount = (n: number) => `${Math.round(n)} ${unit}`.padStart(9);
  console.log(`${what.padEnd(46)}${amount(value)} /${amount(yardstick)} = ${(value / yardstick).toFixed(2)}`);
}

export function printFrames(what: string, frames: number[], yardstick: number[]) {
  printRow(`Scrolling ${what}, median frame`, median(frames), median(yardstick), 'ms');
  printRow(`Scrolling ${what}, 95 of 100 frames within`, percentile(frames, 0.95), percentile(yardstick, 0.95), 'ms');
}

const FRAMES = 300;
/** A brisk scroll: 1,500 points a second at 60 frames. */
const POINTS_PER_FRAME = 25;

/** Scrolls the list that holds such a row, turning at its ends, and gives the length of each frame in milliseconds. */
export const scrollFrames = (page: Page, row: string) =>
  page.evaluate<number[]>(`(async () => {
    let list = document.querySelector(${JSON.stringify(row)});
    while (!/auto|scroll/.test(getComputedStyle(list).overflowY)) list = list.parentElement;
    const frames = [];
    let step = ${POINTS_PER_FRAME};
    let last = await new Promise(requestAnimationFrame);
    while (frames.length < ${FRAMES}) {
      const before = list.scrollTop;
      list.scrollTop += step;
      if (list.scrollTop === before) step = -step;
      const now = await new Promise(requestAnimationFrame);
      frames.push(now - last);
      last = now;
    }
    return frames;
  })()`);

/** The yardstick of all scrolling: 5,000 rows of text in a page without a script. */
export async function plainTextFrames(browser: Browser) {
  const page = await browser.newPage(phone);
  const rows = Array.from({ length: 5000 }, (_, index) => `<p>Row ${index} of a list of plain text</p>`).join('');
  await page.setContent(
    `<meta name="viewport" content="width=device-width"><div style="height: 95vh; overflow-y: auto">${rows}</div>`,
  );
  await slowDown(page);
  const frames = await scrollFrames(page, 'p');
  await page.close();
  return frames;
}
