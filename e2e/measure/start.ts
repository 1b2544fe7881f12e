// Run by `npm run measure` with two folders, the app's and the frame app's, each with a `web` and an `android` build.
import type { Browser, Page } from '@playwright/test';
import { readFileSync } from 'node:fs';
import path from 'node:path';
import { gzipSync } from 'node:zlib';

import { startService, type Service } from '../../service';
import { openSignedIn } from '../support/app';
import { phone } from '../support/browser';
import { afterPaint, launchBrowser, median, printRow, slowDown, SLOWDOWN } from './support';

const ROUNDS = 7;
/** Of a mobile network, in milliseconds: so that round trips show. */
const LATENCY = 150;

interface Start {
  milliseconds: number;
  /** The scripts that the page had asked for by then. */
  scripts: string[];
}

interface Case {
  name: string;
  folder: string;
  /** A control that shows the screen to be usable. */
  control: string;
  open: (page: Page, service: Service) => Promise<unknown>;
}

/** Runs in the page. It is text because tsx adds helpers to functions, which the page would not know. */
const stopwatch = (control: string) => `
  new MutationObserver((_, observer) => {
    if (!document.querySelector(${JSON.stringify(control)})) return;
    observer.disconnect();
    const scripts = performance.getEntriesByType('resource').map(({ name }) => name).filter(name => name.endsWith('.js'));
    ${afterPaint('window.start = { milliseconds: performance.now(), scripts }')};
  }).observe(document, { childList: true, subtree: true });`;

async function delayAnswers(page: Page) {
  const devTools = await page.context().newCDPSession(page);
  const unlimited = { offline: false, downloadThroughput: -1, uploadThroughput: -1 };
  await devTools.send('Network.emulateNetworkConditions', { ...unlimited, latency: LATENCY });
}

async function timeStart(browser: Browser, { folder, control, open }: Case): Promise<Start> {
  const service = await startService({ app: path.join(folder, 'web') });
  const page = await browser.newPage(phone);
  // A browser's first page pays for starting its process, which is not the app's doing.
  await page.goto(`${service.url}/local`);
  await page.addInitScript(stopwatch(control));
  await slowDown(page);
  await delayAnswers(page);
  await open(page, service);
  const start = await (await page.waitForFunction<Start>('window.start', null, { polling: 500 })).jsonValue();
  await page.close();
  await service.close();
  return start;
}

const sum = (values: number[]) => values.reduce((total, value) => total + value, 0);

const gzippedKilobytes = (folder: string, scripts: string[]) =>
  sum(scripts.map(script => gzipSync(readFileSync(path.join(folder, 'web', new URL(script).pathname))).length)) / 1000;

function bytecodeKilobytes(folder: string) {
  const read = (file: string) => readFileSync(path.join(folder, 'android', file));
  return read(JSON.parse(read('metadata.json').toString()).fileMetadata.android.bundle).length / 1000;
}

async function measure([app = '', frame = '']: string[]) {
  const signedOut = { control: '[role=button]', open: (page: Page, { url }: Service) => page.goto(url) };
  const signedIn = { folder: app, open: (page: Page, service: Service) => openSignedIn(page, service, 'demo') };
  const cases: Case[] = [
    { name: 'frame', folder: frame, ...signedOut },
    { name: 'signed out', folder: app, ...signedOut },
    { name: 'signed in', ...signedIn, control: '[role=tab]' },
    { name: 'filled home', ...signedIn, control: '[data-testid^="overview "]' },
  ];
  const starts = cases.map((): Start[] => []);

  const browser = await launchBrowser();
  // By turns, so that a busy moment of the machine falls on all cases alike.
  for (let round = 0; round < ROUNDS; round++) {
    for (const [index, each] of cases.entries()) starts[index]?.push(await timeStart(browser, each));
  }
  await browser.close();

  const [base, ...results] = cases.map(({ name, folder }, index) => ({
    name,
    time: median(starts[index]?.map(start => start.milliseconds) ?? []),
    size: gzippedKilobytes(folder, starts[index]?.[0]?.scripts ?? []),
  }));
  if (!base) return;
  const conditions = `processor ${SLOWDOWN} times slower, ${LATENCY} ms latency, empty cache, median of ${ROUNDS}`;
  console.log(`\nThe app / the frame app; ${conditions}\n`);
  for (const { name, time } of results) printRow(`First usable screen, ${name}`, time, base.time, 'ms');
  for (const { name, size } of results) printRow(`Scripts loaded by then, ${name}, gzipped`, size, base.size, 'kB');
  printRow('Android bundle, Hermes bytecode', bytecodeKilobytes(app), bytecodeKilobytes(frame), 'kB');
  console.log();
}

void measure(process.argv.slice(2));
