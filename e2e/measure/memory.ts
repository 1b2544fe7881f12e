// Run by `npm run measure` with the folder that holds the app's `web` build.
import type { Browser, Page } from '@playwright/test';
import path from 'node:path';

import { startService, type Service } from '../../service';
import { noteField } from '../post-details/support';
import { openSignedIn } from '../support/app';
import { phone } from '../support/browser';
import { editor, onPage, openComposer } from '../support/composer';
import { button, tab } from '../support/locators';
import { launchBrowser, printRow } from './support';

const TIMES = 20;

const loaded = (page: Page) => page.waitForFunction(`!document.querySelector('[role=progressbar]:not([inert] *)')`);

/** Each begins and ends on the home. */
const visits: Record<string, (page: Page) => Promise<void>> = {
  async 'The composer'(page) {
    await openComposer(page);
    await button(page, 'Close').click();
    await editor(page).waitFor({ state: 'detached' });
  },
  async 'A post'(page) {
    await page
      .getByTestId(/^overview /)
      .and(onPage(page))
      .first()
      .click();
    await noteField(page).waitFor();
    await loaded(page);
    await button(page, 'Back').click();
    await noteField(page).waitFor({ state: 'detached' });
  },
  async 'Each tab'(page) {
    for (const name of ['My posts', 'Media', 'Analytics', 'Explore', 'Home']) {
      await tab(page, name).last().click();
      await loaded(page);
    }
  },
};

/** What the page still holds after a collection. */
async function weigh(page: Page) {
  await loaded(page);
  const devTools = await page.context().newCDPSession(page);
  // Elements go only with the collection after the one that took their script objects.
  for (let pass = 0; pass < 2; pass++) await devTools.send('HeapProfiler.collectGarbage');
  const { usedSize } = await devTools.send('Runtime.getHeapUsage');
  const { jsEventListeners, nodes } = await devTools.send('Memory.getDOMCounters');
  await devTools.detach();
  return { heap: usedSize / 1000, listeners: jsEventListeners, nodes };
}

async function repeat(browser: Browser, service: Service, visit: (page: Page) => Promise<void>) {
  const page = await browser.newPage(phone);
  await openSignedIn(page, service, 'demo');
  const weighAfter = async (times: number) => {
    for (let time = 0; time < times; time++) await visit(page);
    return weigh(page);
  };
  return { second: await weighAfter(2), last: await weighAfter(TIMES - 2) };
}

async function measure([app = '']: string[]) {
  // The machine code that the browser makes of hot functions counts as heap: 2 MB in 20 visits, and no leak.
  const browser = await launchBrowser('--js-flags=--jitless');
  const service = await startService({ app: path.join(app, 'web') });
  // Nothing here is timed, so the pages run side by side and are not slowed.
  const results = await Promise.all(
    Object.entries(visits).map(async ([name, visit]) => ({ name, ...(await repeat(browser, service, visit)) })),
  );
  await browser.close();
  await service.close();

  console.log(`\nOpened and closed ${TIMES} times / twice; scripts interpreted, not compiled\n`);
  for (const { name, second, last } of results) {
    printRow(`${name}, heap`, last.heap, second.heap, 'kB');
    printRow(`${name}, listeners`, last.listeners, second.listeners, '');
    printRow(`${name}, nodes`, last.nodes, second.nodes, '');
  }
  console.log();
}

void measure(process.argv.slice(2));
