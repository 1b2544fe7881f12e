// Run by `npm run measure` with the folder that holds the app's builds.
import type { Browser, Page } from '@playwright/test';
import path from 'node:path';

import { startService, type Service } from '../../service';
import { openSignedIn } from '../support/app';
import { phone } from '../support/browser';
import { dispatch } from '../support/bridge';
import { accounts, customize, editor, openComposer } from '../support/composer';
import { button } from '../support/locators';
import { afterPaint, launchBrowser, median, percentile, printRow, slowDown, SLOWDOWN } from './support';

/**
 * A round types 20 characters into each field, so 4 rounds make 80 key presses a field.
 */
const ROUNDS = 4;
/** Longer than the editor's pause, so that the store hears of every key. */
const BETWEEN_KEYS = 150;

const sentence =
  'and the night train north: huts, ferries and long light at https://example.com/fjords #norway 😍 so do come.';

/** Over 5,000 characters in 8 paragraphs, with 40 mentions. */
const longText = (mention: (name: string, id: number) => string) =>
  Array.from({ length: 40 }, (_, index) => {
    // A line ends after indexes 4, 9 and so on to 39, which puts five mentions in a paragraph. The
    // last piece ends its line too, so the full stop that both callers add stands alone on the
    // line after.
    return `With ${mention(`Nordic Rail ${index}`, index)} ${sentence}${index % 5 === 4 ? '\n' : ' '}`;
  }).join('');

/**
 * A key press sets up a listener for the one input event that follows, which adds the time from
 * the press to the paint. A key that changes no text would leave its listener waiting, and the
 * next input would then count twice.
 */
const stopwatch = `
  window.keyTimes = [];
  addEventListener('keydown', ({ timeStamp }) => {
    addEventListener('input', () => {
      ${afterPaint('keyTimes.push(performance.now() - timeStamp)')};
    }, { once: true, capture: true });
  }, true);`;

/**
 * The stopwatch has to be added before signing in, because an init script runs just in documents
 * that load after it.
 */
async function composerPage(browser: Browser, service: Service, ...selected: string[]) {
  const page = await browser.newPage(phone);
  await page.addInitScript(stopwatch);
  await openSignedIn(page, service, 'demo');
  await openComposer(page, ...selected);
  return page;
}

/** X's page, whose count is the dearest. */
async function realField(browser: Browser, service: Service) {
  // Facebook is not among the four accounts the composer opens with. It is ticked afterwards in
  // the list behind "Accounts: 4", which makes five networks; with another number selected at
  // first, that button would not be found.
  const { twitter, facebook, linkedin, threads, bluesky } = accounts;
  const page = await composerPage(browser, service, twitter, linkedin, threads, bluesky);
  await button(page, 'Accounts: 4').click();
  await page
    .getByRole('checkbox', { name: `${facebook}, Facebook` })
    .last()
    .click();
  await button(page, 'Back').click();
  await dispatch(page, 'NEW_POST_TEXT_CHANGE', { text: `${longText((name, id) => `@mention[${name}](${id})`)}.` });
  await customize(page);
  return editor(page);
}

/** The kit's multi-line field, in which the AI is prompted. */
async function plainField(browser: Browser, service: Service) {
  const page = await composerPage(browser, service);
  await button(page, 'AI Assist').click();
  const field = page.getByRole('dialog').getByRole('textbox');
  await field.fill(`${longText(name => name)}.`);
  return field;
}

const keyTimes = (page: Page) => page.evaluate<number[]>('keyTimes');

async function measure([app = '']: string[]) {
  const browser = await launchBrowser();
  const service = await startService({ app: path.join(app, 'web-with-bridge') });
  // The second page is opened after the first is filled, and both stay open in one browser with
  // one service.
  const [real, plain] = [await realField(browser, service), await plainField(browser, service)];
  for (const field of [real, plain]) {
    await field.focus();
    // Puts the caret behind the long text, so that the typed words are added at its end in both
    // fields.
    await field.evaluate((area: HTMLTextAreaElement) => area.setSelectionRange(area.value.length, area.value.length));
    await slowDown(field.page());
  }
  // By turns, so that a busy moment of the machine falls on both alike.
  for (let round = 0; round < ROUNDS; round++) {
    // Keys go to whatever has the focus in that page. It was set once above, so nothing in between
    // may move it.
    for (const field of [real, plain])
      await field.page().keyboard.type('and some more words ', { delay: BETWEEN_KEYS });
  }
  // The times live in the pages, so they are read before the browser closes.
  const [ours, yardstick] = [await keyTimes(real.page()), await keyTimes(plain.page())];
  await browser.close();
  await service.close();

  console.log(`\n5,000 characters, 40 mentions, five networks / a plain field; processor ${SLOWDOWN} times slower\n`);
  printRow(`Key to paint, median of ${ours.length}`, median(ours), median(yardstick), 'ms');
  // Of 80 sorted times this takes the one at index 72.
  printRow('Key to paint, 9 of 10 within', percentile(ours, 0.9), percentile(yardstick, 0.9), 'ms');
  console.log();
}

void measure(process.argv.slice(2));
