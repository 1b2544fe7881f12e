// Run by `npm run measure` with the folder that holds the app's `web` build.
import type { Page } from '@playwright/test';
import path from 'node:path';

import { startService } from '../../service';
import { workspaceNames, type Where } from '../../service/seed/workspaces';
import { openSignedIn } from '../support/app';
import { phone } from '../support/browser';
import { openDrawer, workspaceTile } from '../support/workspaces';
import { afterPaint, launchBrowser, median, printRow, slowDown, SLOWDOWN } from './support';

const ROUNDS = 5;

/** Every workspace's home has this section. */
const section = `[...document.querySelectorAll('[role=heading]')].find(head => head.textContent === 'Latest Articles')`;

/** Times the painting of a new home with nothing left loading, from the page's start or from its last press. */
const stopwatch = `{
  let start = 0;
  let shown;
  addEventListener('click', ({ timeStamp }) => {
    start = timeStamp;
    window.homeTime = undefined;
  }, true);
  new MutationObserver(() => {
    if (shown?.isConnected || document.querySelector('[role=progressbar]:not([inert] *)')) return;
    shown = ${section};
    if (shown) ${afterPaint('window.homeTime = performance.now() - start')};
  }).observe(document, { childList: true, subtree: true });
}`;

const homeTime = async (page: Page) =>
  (await page.waitForFunction<number>('window.homeTime', null, { polling: 500 })).jsonValue();

async function switchTo(page: Page, where: Where) {
  await openDrawer(page);
  await workspaceTile(page, workspaceNames[where]).click();
  return homeTime(page);
}

async function restart(page: Page) {
  await page.reload();
  return homeTime(page);
}

async function measure([app = '']: string[]) {
  const browser = await launchBrowser();
  const service = await startService({ app: path.join(app, 'web') });
  const page = await browser.newPage(phone);
  await page.addInitScript(stopwatch);
  await openSignedIn(page, service, 'demo');
  await homeTime(page);
  await slowDown(page);
  const [switches, starts]: [number[], number[]] = [[], []];
  // By turns, so that a busy moment of the machine falls on both alike.
  for (let round = 0; round < ROUNDS; round++) {
    await switchTo(page, 'asAdmin');
    switches.push(await switchTo(page, 'main'));
    starts.push(await restart(page));
  }
  await browser.close();
  await service.close();

  console.log(`\nA switch of workspace / a new start in it; processor ${SLOWDOWN} times slower, median of ${ROUNDS}\n`);
  printRow('From the press to the filled home', median(switches), median(starts), 'ms');
  console.log();
}

void measure(process.argv.slice(2));
