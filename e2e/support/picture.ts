// The README's picture: five screens of the demo, side by side.
import { chromium, type Page } from '@playwright/test';

import { ensureApp, openSignedIn, serveApp } from './app';
import { ensureBrowser, launchOptions, phone } from './browser';
import { accounts, editor, openComposer, pastePictures } from './composer';
import { tab } from './locators';

const FILE = 'docs/screens.jpg';

async function writePost(page: Page) {
  await openComposer(page, accounts.facebook, accounts.instagram);
  await editor(page).fill('First light over the fjord. Three days, one ferry and no hurry. #slowtravel #norway');
  await pastePictures(page, 'fjord.png', 'ridge.png');
  await editor(page).blur();
}

const scenes: { colorScheme: 'light' | 'dark'; open?: (page: Page) => Promise<void> }[] = [
  { colorScheme: 'light' },
  { colorScheme: 'dark', open: page => tab(page, 'Posts').click() },
  { colorScheme: 'light', open: writePost },
  { colorScheme: 'dark', open: page => tab(page, 'Media').click() },
  { colorScheme: 'light', open: page => tab(page, 'Analytics').click() },
];

const sheetOf = (shots: Buffer[]) => `
  <body style="display: flex; gap: 28px; width: max-content; margin: 0; padding: 40px; background: #e8f1f8">
    ${shots.map(shot => `<img src="data:image/png;base64,${shot.toString('base64')}">`).join('')}
    <style>img { width: 300px; border-radius: 22px; box-shadow: 0 8px 28px #14213d30 }</style>`;

async function makePicture() {
  ensureApp();
  ensureBrowser();
  const service = await serveApp();
  const browser = await chromium.launch(launchOptions());

  const shots: Buffer[] = [];
  for (const { colorScheme, open } of scenes) {
    const page = await browser.newPage({ ...phone, colorScheme, deviceScaleFactor: 2 });
    await openSignedIn(page, service, 'demo');
    await open?.(page);
    // Nothing tells when the last picture has loaded and faded in.
    await page.waitForTimeout(5000);
    shots.push(await page.screenshot());
    await page.close();
  }

  const sheet = await browser.newPage({ deviceScaleFactor: 1.25 });
  await sheet.setContent(sheetOf(shots));
  await sheet.locator('body').screenshot({ path: FILE, quality: 82 });
  await browser.close();
  await service.close();
  console.log(FILE);
}

void makePicture();
