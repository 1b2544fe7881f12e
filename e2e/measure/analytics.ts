// Run by `npm run measure` with the folder that holds the app's `web` build.
import type { Page } from '@playwright/test';
import path from 'node:path';

import { startService } from '../../service';
import { bars, card, choosePeriod, openAnalytics, overviewLoaded } from '../analytics/support';
import { openSignedIn } from '../support/app';
import { phone } from '../support/browser';
import { launchBrowser, plainTextFrames, printFrames, scrollFrames, slowDown, SLOWDOWN } from './support';

/**
 * Gives the frame lengths of a scroll through the members of the year's overview. The waits for
 * the first bar of the Reach card and for the overview come before the scroll, so that loading
 * doesn't lengthen the frames.
 */
async function scrollYear(page: Page) {
  await openAnalytics(page);
  await choosePeriod(page, 'This Year');
  await bars(card(page, 'Reach')).first().waitFor();
  await overviewLoaded(page);
  // Comes after the waits, so the page loads at full speed and just the scroll is slowed.
  await slowDown(page);
  return scrollFrames(page, '[role=group][aria-label=Members]');
}

async function measure([app = '']: string[]) {
  const browser = await launchBrowser();
  const service = await startService({ app: path.join(app, 'web') });
  const page = await browser.newPage(phone);
  await openSignedIn(page, service, 'demo');
  const year = await scrollYear(page);
  await page.close();
  await service.close();
  // Runs once the app's page is closed, in the same browser and with the same slowdown, so the two
  // scrolls compare.
  const rows = await plainTextFrames(browser);
  await browser.close();

  console.log(`\nAnalytics / plain text rows; processor ${SLOWDOWN} times slower\n`);
  printFrames('"This Year"', year, rows);
  console.log();
}

void measure(process.argv.slice(2));
