import type { Page } from '@playwright/test';

import { expect, test } from '../support';
import { expectRoute } from '../support/bridge';
import { banner, button, field } from '../support/locators';
import { openLibrary, skipPictures, tile } from './support';

const fromUrl = 'POST /api/v1/media/from-url';

async function addToPost(page: Page, source: string) {
  await button(page, 'Media').tap();
  await button(page, source).tap();
}

async function fetchFrom(page: Page, address: string) {
  await addToPost(page, 'Upload from URL');
  await field(page, 'Upload from external URL').fill(address);
  await button(page, 'Use Media').tap();
}

async function discardPost(page: Page) {
  await button(page, 'Close').tap();
  await button(page, 'Discard').tap();
}

test("the sheet offers only what the post takes, and leaves the Media tab's grid whole", async ({ page, signIn }) => {
  await signIn();
  await openLibrary(page);
  await page.getByRole('searchbox').fill('lofoten');
  await expect(tile(page, 'fjord.mp4')).toHaveCount(0);
  await tile(page, 'Lofoten 1.png').tap();
  await button(page, 'Use Image').tap();

  await addToPost(page, 'Media Library');
  const sheet = page.getByRole('dialog', { name: 'Media Library' });
  for (const name of ['Lake Bled 3.png', 'Dolomites 2.png']) await tile(sheet, name).tap();
  await expect(tile(sheet, 'fjord.mp4')).toHaveCount(0);
  await sheet.getByRole('button', { name: 'Media Filters' }).tap();
  const kinds = page.getByRole('group', { name: 'Filter by type' }).getByRole('checkbox');
  await expect(kinds).toHaveText(['Photo']);
  await button(page, 'Save').tap();
  await button(page, 'Use Media').tap();
  await expect(button(page, 'Media 3')).toBeVisible();

  await discardPost(page);
  await expectRoute(page, 'MediaLibraryScreen');
  await expect(tile(page, 'fjord.mp4')).toBeVisible();
  await expect(page.getByRole('searchbox')).toHaveValue('');
});

test("a job that outlasts its sheet reaches its own post and never the next; kinds don't mix", async ({
  page,
  service,
  signIn,
}) => {
  await skipPictures(page);
  await signIn();
  await button(page, 'Create post').tap();
  async function leaveJobRunning() {
    const release = service.hold(fromUrl);
    await fetchFrom(page, 'https://example.com/harbour.png');
    await expect(page.getByText('This may take a while...')).toBeVisible();
    await page.goBack();
    await expect(page.getByRole('dialog')).toHaveCount(0);
    return release;
  }

  (await leaveJobRunning())();
  await expect(button(page, 'Media 1')).toBeVisible();
  await fetchFrom(page, 'https://example.com/clip.mp4');
  await expect(banner(page, 'You cannot mix photos, videos and GIFs')).toBeVisible();
  await button(page, 'Cancel').tap();

  const release = await leaveJobRunning();
  await discardPost(page);
  await button(page, 'Create post').tap();
  const jobEnded = page.waitForResponse('**/job_status/*');
  release();
  await jobEnded;
  await addToPost(page, 'Giphy');
  await page.getByRole('button', { name: /GIF 1$/ }).tap();
  // Beside a photo the GIF would be refused.
  await expect(page.getByText('Powered by GIPHY')).toHaveCount(0);
  await expect(page.getByText('GIF', { exact: true })).toBeVisible();
  await expect(button(page, 'Media 2')).toHaveCount(0);
});
