import type { Page } from '@playwright/test';

import { cast, expect, seededUser, test } from '../support';
import { enterCredentials } from '../support/auth';
import { expectRoute, openRoute, shareInto } from '../support/bridge';
import { banner, button, field, homeTab, tab } from '../support/locators';

const find = 'POST /tools/media';
const fromUrl = 'POST /api/v1/media/from-url';

const rows = (page: Page) => page.getByRole('button', { name: /\d kB$/ });

async function openSignedOut(page: Page) {
  await page.goto('/');
  await button(page, 'Free Tools').tap();
  await page.getByRole('button', { name: 'Downloader' }).tap();
}

async function download(page: Page, text: string) {
  await page.getByRole('textbox').fill(text);
  await button(page, 'Download').tap();
}

const share = (page: Page, word: string) =>
  shareInto(page, { target: 'downloader', entries: [{ mimeType: 'text/plain', data: `https://example.com/${word}` }] });

test('a post’s media are fetched in turn, saved, and listed under the recent downloads', async ({ page, service }) => {
  const saved: string[] = [];
  page.on('download', file => saved.push(file.suggestedFilename()));
  await openSignedOut(page);
  await tab(page, 'Recent Downloads').tap();
  await expect(page.getByText('No downloads yet')).toBeVisible();
  await tab(page, 'Download Media').tap();

  let sendVideo!: () => void;
  const video = new Promise<void>(resolve => (sendVideo = resolve));
  await page.route('**/fjord.mp4', route => video.then(() => route.continue()));
  await download(page, ' https://example.com/album\n');
  await expect(page.getByRole('dialog')).toContainText(/Saving media.*2\/3/s);
  sendVideo();
  await expect(button(page, 'Through the fjord.mp4')).toBeVisible();
  await expect.poll(() => saved).toEqual(['Harbour at dawn.png', 'Through the fjord.mp4', 'Above the clouds.png']);
  expect(service.requests(find)[0]?.body).toEqual({ url: 'https://example.com/album', macOS: false });

  await button(page, 'Back').tap();
  await tab(page, 'Recent Downloads').tap();
  await expect(rows(page)).toHaveText([/Above the clouds/, /Through the fjord/, /Harbour at dawn/]);
  await expect(rows(page).locator('video')).toHaveJSProperty('videoWidth', 640);
});

test('however a run fails, the pop-up closes and the reason shows', async ({ page, service }) => {
  await openSignedOut(page);
  await download(page, 'https://example.com/a https://example.org/b');
  await expect(banner(page, 'Please enter one valid URL')).toBeVisible();
  expect(service.requests(find)).toEqual([]);

  service.next(find, { status: 500 });
  for (const [word, text] of Object.entries({
    photo: 'The media could not be downloaded',
    private: 'This post is private',
    empty: 'The media could not be downloaded',
    gone: 'The URL you provided could not be reached',
  })) {
    await download(page, `https://example.com/${word}`);
    await expect(banner(page, text)).toBeVisible();
    await expect(page.getByRole('dialog')).toBeHidden();
  }
  await page.getByRole('link', { name: 'Contact' }).tap();
  await expectRoute(page, 'CrispChatScreen');
});

test('a shared address starts by itself, once, and waits for a run that is under way', async ({
  page,
  service,
  signIn,
}) => {
  await signIn();
  await homeTab(page).waitFor();
  const release = service.hold(find);
  await share(page, 'album');
  await expect.poll(() => service.requests(find).length).toBe(1);
  await share(page, 'photo');
  await expectRoute(page, 'DownloaderToolScreen', { initialUrl: 'https://example.com/photo' });
  expect(service.requests(find)).toHaveLength(1);
  release();
  // Each run waits some seconds for its job.
  await expect.poll(() => service.requests(find).length).toBe(2);
  await expect(button(page, 'Northern lights.png')).toBeVisible();

  await button(page, 'Back').tap();
  await tab(page, 'Recent Downloads').tap();
  await expect(rows(page)).toHaveCount(4);
  expect(service.requests(find)).toHaveLength(2);

  await share(page, 'photo');
  service.next(fromUrl, { status: 500, errors: ['Not now.'] });
  await button(page, 'Post to your socials').tap();
  await expect(banner(page, 'Not now.')).toBeVisible();
  await button(page, 'Post to your socials').tap();
  await expect(page.getByRole('button', { name: 'Media 1' }).first()).toBeVisible();
});

test('downloaded media outlast the sign-in and the onboarding, and reach the composer once', async ({
  page,
  service,
}) => {
  seededUser(service.db, 'newcomer').persona = { role: 'Other', source: 'Google', goal: 'Other' };
  await openSignedOut(page);
  await download(page, 'https://example.com/album');
  await button(page, 'Post to your socials').tap();
  await enterCredentials(page, cast.newcomer.email);

  await field(page, 'Workspace name').fill('Bakery');
  await page.getByRole('button', { name: 'Select your industry' }).tap();
  await page.getByRole('menuitemradio', { name: 'Agency', exact: true }).tap();
  await button(page, 'Next').tap();
  await button(page, 'Next').tap();
  await button(page, 'Save').tap();
  await button(page, 'Bakery').tap();

  await expect(page.getByRole('button', { name: 'Media 3' }).first()).toBeAttached();
  await page.goBack();
  await button(page, 'Discard').tap();
  await expectRoute(page, 'HomeScreen');
  await openRoute(page, 'NewPostNavigation');
  await expectRoute(page, 'NewPostScreen');
  expect(service.requests(fromUrl)).toHaveLength(1);
});
