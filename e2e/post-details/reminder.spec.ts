import type { Page } from '@playwright/test';

import type { Service } from '../../service';
import { expect, seededWorkspace, test } from '../support';
import { expectRoute, tapPush } from '../support/bridge';
import { banner, button, homeTab } from '../support/locators';
import { chooseRow, dialog, openPost, seededPost, workspaceOf } from './support';

const mark = 'PUT /api/v1/posts/:id/published';

const reminderOf = (service: Service, type: string) =>
  seededPost(service, ({ details, account_type }) => details.reminder && account_type === type);

const lastShare = (page: Page) => page.evaluate(() => deviceBridge!.outgoingShares.at(-1));
const clipboard = (page: Page) => page.evaluate(() => navigator.clipboard.readText());
const published = (page: Page) => page.getByText('Published', { exact: true }).filter({ visible: true });

/** The browser's sheet: it takes what it gets, or ends with the named error. */
const playSheet = (page: Page, error?: string) =>
  page.evaluate(name => {
    navigator.share = () => (name ? Promise.reject(new DOMException('', name)) : Promise.resolve());
  }, error);

async function openReminder(page: Page, service: Service, type: string) {
  await homeTab(page).waitFor();
  const postId = String(reminderOf(service, type).id);
  await tapPush(page, { type: 'post_reminder', postId, workspaceId: String(workspaceOf(service).id) });
  await playSheet(page);
}

test.beforeEach(({ context }) => context.grantPermissions(['clipboard-read', 'clipboard-write']));

test('an X post is marked only when the app has taken text and files', async ({ page, service, signIn }) => {
  await signIn();
  await openPost(page, reminderOf(service, 'twitter'));
  await chooseRow(page, 'Post Now');
  const open = button(page, 'Open in Twitter');

  await playSheet(page, 'AbortError');
  await open.click();
  await button(page, 'Continue').click();
  await expect
    .poll(() => lastShare(page))
    .toMatchObject({
      social: 'twitter',
      message: 'Same lake, two mornings. Which one?',
      urls: [expect.any(String), expect.any(String)],
    });
  expect(await clipboard(page)).toBe('Same lake, two mornings. Which one?');

  await playSheet(page, 'NotAllowedError');
  await open.click();
  await expect(banner(page, '')).toHaveCount(0);
  await page.getByRole('checkbox', { name: "Don't show this again" }).click();
  await button(page, 'Continue').click();
  await expect(banner(page, 'Something went wrong')).toBeVisible();
  expect(service.requests(mark)).toEqual([]);

  await playSheet(page);
  await open.click();
  await expect(published(page)).toBeVisible();
  await button(page, 'Back').click();
  await expect(open).toHaveCount(0);
  await expect(published(page)).toBeVisible();
});

test('stories, profiles, threads and videos each take their road', async ({ page, context, service, signIn }) => {
  await signIn();
  await openReminder(page, service, 'ig_business');
  await button(page, 'Open in Instagram').click();
  await expect(published(page)).toBeVisible();
  expect(await lastShare(page)).toMatchObject({ social: 'instagramstories', backgroundImage: expect.any(String) });
  await page.goBack();

  await openReminder(page, service, 'fb_profile');
  await button(page, 'Open in Facebook').click();
  await button(page, 'Continue').click();
  await expect(published(page)).toBeVisible();
  expect(await lastShare(page)).toMatchObject({ social: 'facebook', message: 'Back from a week without signal.' });
  await page.goBack();

  await openReminder(page, service, 'threads');
  await page.getByText('Twice the chocolate.').click();
  await expect(banner(page, 'Thread text copied to Clipboard!')).toBeVisible();
  expect(await clipboard(page)).toBe('Twice the chocolate.');
  await page.getByText('Text will be copied to clipboard').click();
  await dialog(page).getByRole('button', { name: 'Continue' }).click();
  await expect(published(page)).toBeVisible();
  expect(await lastShare(page)).toMatchObject({ social: 'threads', message: '' });
  await page.goBack();

  await context.route(/youtube\.com/, route => route.fulfill({ body: '' }));
  await openReminder(page, service, 'youtube');
  const [saved, opened] = [page.waitForEvent('download'), context.waitForEvent('page')];
  await button(page, 'Open in Youtube').click();
  expect((await saved).suggestedFilename()).toBe('fjord.mp4');
  await expect(await opened).toHaveURL(/youtube\.com/);
  await expect(published(page)).toBeVisible();
});

test('a post that was handed over is marked also when another reminder has switched the workspace', async ({
  page,
  service,
  signIn,
}) => {
  const other = seededWorkspace(service.db, 'asAdmin');
  const postId = String(other.posts[0]?.id);
  await signIn();
  await openReminder(page, service, 'ig_business');
  await page.evaluate(() => {
    navigator.share = () => new Promise(resolve => addEventListener('focus', () => resolve()));
  });
  await button(page, 'Open in Instagram').click();
  await expect.poll(() => lastShare(page)).toBeTruthy();
  await tapPush(page, { type: 'post_reminder', postId, workspaceId: String(other.id) });
  await expectRoute(page, 'ReminderPostScreen', { postId });

  await page.evaluate(() => dispatchEvent(new Event('focus')));
  await expect.poll(() => reminderOf(service, 'ig_business').state).toBe('published');
  await button(page, 'Back').click();
  await expect(published(page)).toBeVisible();
  await expect(button(page, 'Open in Instagram')).toBeEnabled();
});

test('"Post Now" hands over the post from which it was chosen, also above the reminder of another one', async ({
  page,
  service,
  signIn,
}) => {
  await signIn();
  await openReminder(page, service, 'threads');
  await expectRoute(page, 'ReminderPostScreen');
  await tapPush(page, { type: 'post_note', postId: String(reminderOf(service, 'ig_business').id) });
  await chooseRow(page, 'Post Now');
  await button(page, 'Open in Instagram').click();
  await expect(published(page)).toBeVisible();
  expect(reminderOf(service, 'ig_business').state).toBe('published');
  expect(reminderOf(service, 'threads').state).toBe('scheduled');
});

test('an account that is new is loaded first; without it the button is off', async ({ page, service, signIn }) => {
  const workspace = workspaceOf(service);
  const all = workspace.accounts;
  workspace.accounts = all.filter(({ type }) => type !== 'threads');
  await signIn();
  await expect.poll(() => service.requests('GET /api/v1/accounts').at(-1)?.status).toBe(200);
  await homeTab(page).waitFor();
  workspace.accounts = all;

  service.next('GET /api/v1/accounts', { status: 500, errors: ['Not now'] });
  await openReminder(page, service, 'threads');
  await expect(banner(page, 'Not now')).toBeVisible();
  await expect(page.getByRole('button', { name: /^Open in/ })).toBeDisabled();
  await page.goBack();

  await openReminder(page, service, 'threads');
  await expect(button(page, 'Open in Threads')).toBeEnabled();
});
