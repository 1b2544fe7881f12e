// Run by `npm run measure` with the folder that holds the app's `web` build.
import type { Browser, Page } from '@playwright/test';
import path from 'node:path';

import { startService, type Service } from '../../service';
import { seededWorkspace } from '../../service/seed/workspaces';
import { chooseView, openPosts } from '../posts/support';
import { openSignedIn } from '../support/app';
import { phone } from '../support/browser';
import {
  afterPaint,
  launchBrowser,
  median,
  plainTextFrames,
  printFrames,
  printRow,
  scrollFrames,
  slowDown,
  SLOWDOWN,
} from './support';

const ROUNDS = 9;

interface Timing {
  /** From the answer's last byte until the page has its text. */
  reading: number;
  /** From there until the grid that waited for it is painted. */
  showing: number;
}

/** Times each answer for a range of days. The app reads a large one as a blob. */
const stopwatch = `
  performance.setResourceTimingBufferSize(10000);
  const addresses = new WeakMap();
  const afterwards = (type, method, use) => {
    const real = type.prototype[method];
    type.prototype[method] = async function () {
      const result = await real.call(this);
      use(this, result);
      return result;
    };
  };
  afterwards(Response, 'blob', ({ url }, blob) => addresses.set(blob, url));
  afterwards(Response, 'text', ({ url }) => time(url));
  afterwards(Blob, 'text', blob => time(addresses.get(blob)));

  function time(url) {
    if (!/\\/posts\\?.*from=/.test(url)) return;
    const start = performance.now();
    const report = () => {
      const showing = performance.now() - start;
      window.onPainted?.({ reading: start - performance.getEntriesByName(url).at(-1).responseEnd, showing });
    };
    new MutationObserver((_, observer) => {
      if (document.querySelector('[role=progressbar]:not([inert] *)')) return;
      observer.disconnect();
      ${afterPaint('report()')};
    }).observe(document, { childList: true, subtree: true });
  }`;

/** Leaves the workspace only copies of its scheduled posts, spread over the month after next. */
function fillMonth({ db }: Service, count: number) {
  const workspace = seededWorkspace(db, 'main');
  const samples = workspace.posts.filter(({ state }) => state === 'scheduled');
  const today = new Date(db.now());
  const dayAt = (day: number) => Date.UTC(today.getUTCFullYear(), today.getUTCMonth() + 2, day);
  workspace.posts = Array.from({ length: count }, (_, index) => ({
    ...samples[index % samples.length]!,
    id: db.nextId(),
    scheduled_at: new Date(dayAt(2) + (index / count) * (dayAt(28) - dayAt(2))).toISOString(),
  }));
}

async function withPosts<Result>(
  browser: Browser,
  folder: string,
  count: number,
  use: (page: Page) => Promise<Result>,
) {
  const service = await startService({ app: path.join(folder, 'web') });
  fillMonth(service, count);
  const page = await browser.newPage(phone);
  await page.addInitScript(stopwatch);
  await openSignedIn(page, service, 'demo');
  await openPosts(page);
  const result = await use(page);
  await page.close();
  await service.close();
  return result;
}

/** Two months on or back, so that the two grids share no day. The test tool keeps out of the page meanwhile. */
const turnTwice = (page: Page, arrow: 'Next month' | 'Previous month') =>
  page.evaluate<Timing>(`new Promise(painted => {
    window.onPainted = painted;
    const press = () => document.querySelector('[aria-label="${arrow}"]').click();
    press();
    setTimeout(press);
  })`);

async function timeMonths(page: Page) {
  const [full, empty]: [Timing[], Timing[]] = [[], []];
  await slowDown(page);
  // By turns, so that a busy moment of the machine falls on both alike.
  for (let round = 0; round < ROUNDS; round++) {
    full.push(await turnTwice(page, 'Next month'));
    empty.push(await turnTwice(page, 'Previous month'));
  }
  return { full, empty };
}

async function scrollCards(page: Page) {
  const card = '[data-testid^="post "]:not([inert] *)';
  await chooseView(page, 'List View');
  await turnTwice(page, 'Next month');
  await page.locator(card).first().waitFor();
  await slowDown(page);
  return scrollFrames(page, card);
}

async function measure([app = '']: string[]) {
  const browser = await launchBrowser();
  const { full, empty } = await withPosts(browser, app, 2000, timeMonths);
  const cards = await withPosts(browser, app, 5000, scrollCards);
  const rows = await plainTextFrames(browser);
  await browser.close();

  console.log(
    `\nPosts / an empty month, or plain text rows; processor ${SLOWDOWN} times slower, median of ${ROUNDS} months\n`,
  );
  const printMonths = (what: string, timeOf: (timing: Timing) => number) =>
    printRow(what, median(full.map(timeOf)), median(empty.map(timeOf)), 'ms');
  printMonths("Month of 2,000, from the answer's text", ({ showing }) => showing);
  printMonths('Month of 2,000, from its last byte', ({ reading, showing }) => reading + showing);
  printFrames('5,000 cards', cards, rows);
  console.log();
}

void measure(process.argv.slice(2));
