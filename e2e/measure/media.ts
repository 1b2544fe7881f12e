// Run by `npm run measure` with the folder that holds the app's `web` build.
import type { Page } from '@playwright/test';
import path from 'node:path';

import { startService, type Service } from '../../service';
import { libraryOf, sourceTab } from '../media-library/support';
import { openSignedIn } from '../support/app';
import { phone } from '../support/browser';
import { launchBrowser, plainTextFrames, printFrames, scrollFrames, slowDown, SLOWDOWN } from './support';

/**
 * The printed label "5,000 tiles" is written out by hand below, so a change here needs one there.
 */
const TILES = 5000;

/** Copies of the seeded media, all in the first answer: the grid holds as many as after 250 pages. */
function fillLibrary(service: Service) {
  // The samples are repeated in turn: with 3 of them, tile 3 copies the first again. Id and name
  // come after the spread, so they replace the sample's own and no two tiles share them.
  const samples = libraryOf(service);
  const media = Array.from({ length: TILES }, (_, index) => ({
    ...samples[index % samples.length]!,
    id: service.db.nextId(),
    name: `Tile ${index}`,
  }));
  service.always('GET /api/v1/media', { answer: { media, total: TILES } });
}

async function scrollTiles(page: Page) {
  // Matches the names that `fillLibrary` gives, except in inert parts of the page. The scroll
  // starts from the first match to find its list.
  const tile = '[aria-label^="Tile "]:not([inert] *)';
  await sourceTab(page, 'Media').click();
  await page.locator(tile).first().waitFor();
  await slowDown(page);
  return scrollFrames(page, tile);
}

async function measure([app = '']: string[]) {
  const browser = await launchBrowser();
  const service = await startService({ app: path.join(app, 'web') });
  // Must come before the app opens, so that its first request for media already gets the large
  // answer.
  fillLibrary(service);
  const page = await browser.newPage(phone);
  await openSignedIn(page, service, 'demo');
  const tiles = await scrollTiles(page);
  await page.close();
  await service.close();
  const rows = await plainTextFrames(browser);
  await browser.close();

  console.log(`\nThe media library / plain text rows; processor ${SLOWDOWN} times slower\n`);
  printFrames('5,000 tiles', tiles, rows);
  console.log();
}

void measure(process.argv.slice(2));
