import type { Locator, Page } from '@playwright/test';

import { cards, chooseView, now, openPosts } from '../posts/support';
import { expect, test } from '../support';
import { expectRoute, openRoute, openRoutes, tapPush } from '../support/bridge';
import { editor, openComposer } from '../support/composer';
import { banner, button, field, homeTab } from '../support/locators';
import {
  addPost,
  answer,
  chooseRow,
  closePost,
  dialog,
  noteField,
  openPost,
  postClosed,
  seededPost,
  workspaceOf,
} from './support';

test.use({ now });

const badge = (within: Page | Locator, text: string) =>
  within.getByText(text, { exact: true }).filter({ visible: true });

test('date, labels, state and deletion reach the service, the details and the list', async ({
  page,
  service,
  signIn,
}) => {
  workspaceOf(service).posts = [];
  const post = addPost(service, { scheduled_at: '2026-03-12T08:30:00Z', location: { name: 'Oslo' } });
  await signIn();
  await openPosts(page);
  await chooseView(page, 'List View');
  await cards(page).click();

  await chooseRow(page, 'Reschedule');
  await dialog(page)
    .getByLabel(/30 March 2026/)
    .click();
  await button(page, 'Confirm').click();
  await expect(banner(page, 'The date was changed successfully')).toBeVisible();
  await expect(badge(page, 'Mar 30 2026 09:30 AM')).toBeVisible();
  expect(service.requests('PUT /api/v1/posts/:id/reschedule')[0]?.body).toEqual({
    scheduled_at: '2026-03-30T09:30:00+02:00',
  });

  await chooseRow(page, 'Edit Label');
  await field(page, 'Type label').fill('Autumn');
  await button(page, 'Confirm').click();
  await button(page, 'Save').click();
  await expect(banner(page, 'Labels edited successfully!')).toBeVisible();
  await expect(badge(page.getByRole('main'), 'Autumn')).toBeVisible();
  expect(post).toMatchObject({ labels: [{ name: 'Autumn' }], location: { name: 'Oslo' } });

  for (const [row, state] of [
    ['Switch to Draft', 'Draft'],
    ['Schedule Draft', 'Scheduled'],
  ] as const) {
    await chooseRow(page, row);
    await answer(page, 'Yes');
    await postClosed(page);
    await expect(badge(cards(page), state)).toBeVisible();
    await cards(page).click();
  }

  await noteField(page).fill('Half a note');
  service.next('DELETE /api/v1/posts', { answer: { deleted_ids: [] } });
  await chooseRow(page, 'Delete');
  await answer(page, 'Delete');
  await expect(banner(page, "You're not allowed to delete this post")).toBeVisible();
  await expect(noteField(page)).toHaveValue('Half a note');
  await chooseRow(page, 'Delete');
  await answer(page, 'Delete');
  await expect.poll(() => openRoutes(page)).toEqual([]);
  await expect(cards(page)).toHaveCount(0);
});

test('what a colleague has changed since the list was loaded is shown, edited and never taken back', async ({
  page,
  service,
  signIn,
}) => {
  workspaceOf(service).posts = [];
  const post = addPost(service, { text: 'From 30 €' });
  await signIn();
  await openPosts(page);
  await chooseView(page, 'List View');
  await cards(page).getByText('From 30 €').waitFor();
  post.text = 'From 20 €';
  await cards(page).click();
  await expect(badge(page.getByRole('main'), 'From 20 €')).toBeVisible();

  post.text = 'From 10 €';
  await chooseRow(page, 'Edit Label');
  await field(page, 'Type label').fill('Autumn');
  await button(page, 'Save').click();
  await expect(banner(page, 'Labels edited successfully!')).toBeVisible();
  expect(post).toMatchObject({ text: 'From 10 €', labels: [{ name: 'Autumn' }] });

  service.next('GET /api/v1/posts/:id', { status: 500, errors: ['Not now'] });
  await chooseRow(page, 'Edit');
  await expect(banner(page, 'Not now')).toBeVisible();
  post.text = 'From 5 €';
  await chooseRow(page, 'Edit');
  await expect(editor(page)).toHaveValue('From 5 €');
});

test('a post that has gone out since it was opened is deleted on its network too', async ({
  page,
  service,
  signIn,
}) => {
  const post = addPost(service);
  await signIn();
  await openPost(page, post);
  Object.assign(post, { state: 'published', post_link: `${service.url}/network/facebook/1` });
  service.next('GET /api/v1/posts/:id', { status: 500, errors: ['Not now'] });
  await chooseRow(page, 'Delete');
  await answer(page, 'Delete');
  await expect(banner(page, 'Not now')).toBeVisible();
  await chooseRow(page, 'Delete');
  await answer(page, 'Delete');
  await expect(page.getByText('This will delete the post from Facebook.')).toBeVisible();
  await answer(page, 'Delete');
  await postClosed(page);
  expect(post.state).toBe('published_deleted');
});

test('a post that has gone out on a network without edits can neither be opened for one nor saved', async ({
  page,
  service,
  signIn,
}) => {
  const post = addPost(service, { account_type: 'ig_business' });
  const refusal = 'Instagram does not support editing this post via the API.';
  const goOut = () => Object.assign(post, { state: 'published', post_link: `${service.url}/network/instagram/1` });
  await signIn();
  await openPost(page, post);
  await chooseRow(page, 'Edit');
  await editor(page).fill('Too late');
  goOut();
  await button(page, 'Save').click();
  await expect(banner(page, refusal)).toBeVisible();
  await expect(editor(page)).toHaveValue('Too late');
  expect(post.text).toBe('A day on the fjord');
  await button(page, 'Back').click();
  await answer(page, 'Discard');

  post.state = 'scheduled';
  await openPost(page, post);
  goOut();
  await chooseRow(page, 'Edit');
  await expect(page.getByRole('alertdialog')).toContainText(refusal);
});

test('what a row of the menu waits for can be called off, and nothing comes of it', async ({
  page,
  service,
  signIn,
}) => {
  const post = addPost(service, { type: 'photo', media: workspaceOf(service).media.slice(0, 1) });
  await signIn();
  await openPost(page, post);
  for (const [row, load, path, callOff] of [
    ['Edit', 'GET /api/v1/posts/:id', `/posts/${post.id}`, () => page.keyboard.press('Escape')],
    ['Reuse', 'GET /api/v1/media', '/media', () => page.goBack()],
  ] as const) {
    const release = service.hold(load);
    await chooseRow(page, row);
    await expect(dialog(page)).toContainText(/^(Loading|Validating media)/);
    await callOff();
    await expect(dialog(page)).toHaveCount(0);
    const answered = page.waitForResponse(response => new URL(response.url()).pathname.endsWith(path));
    release();
    await answered;
  }
  service.hold('GET /api/v1/posts/:id');
  await chooseRow(page, 'Edit');
  await button(page, 'Cancel').tap();
  await expect(page.getByRole('alert')).toHaveCount(0);
  expect(await openRoutes(page)).toEqual(['PostDetailsModalScreen']);
  await chooseRow(page, 'Edit');
  await expect(editor(page)).toBeVisible();
});

test('"Post Now" ends in the true picture and a closed pop-up, however its job ends', async ({
  page,
  service,
  signIn,
}) => {
  await page.clock.install();
  await signIn();
  const post = addPost(service);
  const account = workspaceOf(service).accounts.find(({ id }) => id === post.account_id)!;
  const publish = async (outcome: string) => {
    await chooseRow(page, 'Post Now');
    await answer(page, 'Yes');
    await expect(async () => {
      await page.clock.runFor(1000);
      await expect(dialog(page)).toContainText(outcome, { timeout: 200 });
    }).toPass({ intervals: [0] });
    await page.clock.runFor(3000);
    await expect(dialog(page)).toHaveCount(0);
  };

  await openPost(page, post);
  service.next('POST /api/v1/posts/:id/publish_now', { answer: { job_id: 'broken' } });
  service.next('GET /api/v1/job_status/:id', { answer: { status: 'failed', data: { errors: ['The job broke'] } } });
  await publish('Failed to publish');
  await expect(banner(page, 'The job broke')).toBeVisible();
  await expect(badge(page, 'Scheduled')).toBeVisible();

  service.next('POST /api/v1/posts/:id/publish_now', { silent: true });
  service.next('GET /api/v1/posts/:id', { silent: true }, { silent: true });
  await chooseRow(page, 'Post Now');
  await answer(page, 'Yes');
  await expect(async () => {
    await page.clock.runFor(1000);
    await expect(banner(page, 'may have gone through')).toBeVisible({ timeout: 200 });
  }).toPass({ intervals: [0] });
  expect(await page.getByText('Failed to publish').count()).toBe(0);
  await expect(dialog(page)).toHaveCount(0);

  account.locked = true;
  await publish('Failed to publish');
  await postClosed(page);

  account.locked = false;
  await openPost(page, post);
  await publish('Your post was successfully published.');
  await postClosed(page);
  expect(post.state).toBe('published');
});

test('a published post is marked and deleted, where its network allows it', async ({ page, service, signIn }) => {
  await signIn();
  await openPost(page, addPost(service, { state: 'published', account_type: 'ig_business' }));
  for (const [row, refusal] of [
    ['Edit', 'editing this post'],
    ['Delete', 'deleting this published post'],
  ] as const) {
    await chooseRow(page, row);
    await expect(page.getByRole('alertdialog')).toContainText(`Instagram does not support ${refusal}`);
    await answer(page, 'OK');
  }
  await closePost(page);

  const post = addPost(service, { state: 'published', post_link: undefined });
  await openPost(page, post);
  await chooseRow(page, 'Mark as Posted');
  await answer(page, 'Yes');
  await expect(badge(page, 'Published')).toBeVisible();
  await chooseRow(page, 'Delete');
  await expect(page.getByRole('alertdialog')).toContainText('This will delete the post from Facebook.');
  await answer(page, 'Delete');
  await postClosed(page);
  expect(post.state).toBe('published_deleted');
});

test('recycling is paused and resumed, and its settings and a recurrence are saved', async ({
  page,
  service,
  signIn,
}) => {
  await signIn();
  const recycling = seededPost(service, ({ state }) => state === 'recycling');
  await openPost(page, recycling);
  for (const [row, state] of [
    ['Pause', 'Paused'],
    ['Resume', 'Recycling'],
  ] as const) {
    await chooseRow(page, row);
    await expect(badge(page, state)).toBeVisible();
  }
  // What others change while the settings are open must survive their saving.
  await chooseRow(page, 'Settings');
  const start = page.getByRole('switch', { name: 'Start Date' });
  await expect(start).toBeChecked();
  Object.assign(recycling.details, { gap: 7, label: 'Offers' });
  await start.click();
  await button(page, 'Save').click();
  await expect(banner(page, 'Successfully updated settings')).toBeVisible();
  expect(recycling.details).toMatchObject({ gap: 7, label: 'Offers', start_date: undefined });
  await closePost(page);

  const recurring = seededPost(service, ({ state }) => state === 'recurring');
  await openPost(page, recurring);
  await chooseRow(page, 'Settings');
  await button(page, 'Save').waitFor();
  recurring.details.repeat_rate = 7;
  await button(page, 'Save').click();
  await expect
    .poll(() => service.requests('PUT /api/v1/posts/:id/recurring'))
    .toMatchObject([{ status: 200, body: { recurring: { repeat: 'monthly', repeat_rate: 7 } } }]);
});

test('above a post being written, Edit asks first and then takes the place of that composer', async ({
  page,
  service,
  signIn,
}) => {
  await signIn();
  const post = addPost(service);
  await openComposer(page);
  await editor(page).fill('Not sent yet');
  await tapPush(page, { type: 'post_note', postId: String(post.id) });
  await chooseRow(page, 'Reuse');
  await answer(page, 'Cancel');
  await closePost(page);
  await expect(editor(page)).toHaveValue('Not sent yet');

  await tapPush(page, { type: 'post_note', postId: String(post.id) });
  await chooseRow(page, 'Edit');
  await answer(page, 'Discard');
  await expect(editor(page)).toHaveValue('A day on the fjord');
  expect(await openRoutes(page)).toEqual(['PostDetailsModalScreen', 'NewPostNavigation']);
  await editor(page).fill('A night on the fjord');
  await button(page, 'Save').click();
  await expect(editor(page)).toHaveCount(0);
  await expect(page.getByText('A night on the fjord')).toBeVisible();

  await chooseRow(page, 'Preview Post');
  await expectRoute(page, 'PostPreviewScreen', { editMode: true });
});

test("an editor may view, share and reuse a colleague's post", async ({ page, context, service, signIn }) => {
  await signIn('editor');
  const post = addPost(service, { state: 'published', type: 'photo', media: workspaceOf(service).media.slice(0, 1) });
  post.post_link = 'https://example.com/posts/1';
  await context.route(post.post_link, route => route.fulfill({ body: '' }));
  await openPost(page, post);
  await button(page, 'More actions').click();
  await expect(dialog(page).getByRole('button').filter({ hasText: /\w/ })).toHaveText(['Reuse', 'Share', 'View Post']);
  const opened = context.waitForEvent('page');
  await dialog(page).getByRole('button', { name: 'View Post' }).click();
  await expect(await opened).toHaveURL(post.post_link);

  await page.bringToFront();
  await chooseRow(page, 'Share');
  await expect(editor(page)).toHaveValue(post.post_link);
  await button(page, 'Close').click();
  await answer(page, 'Discard');

  const refuse = service.hold('GET /api/v1/media', { status: 500, errors: ['Not now'] });
  await chooseRow(page, 'Reuse');
  await expect(dialog(page)).toContainText('Validating media...');
  refuse();
  await expect(banner(page, 'Not now')).toBeVisible();
  await chooseRow(page, 'Reuse');
  await expect(editor(page)).toHaveValue('A day on the fjord');
  await expect(button(page, 'Options: Media 1')).toBeVisible();
});

test("a colleague's analysed post is reported, and blocked by its id", async ({ page, service, signIn }) => {
  const report = 'POST /api/v1/posts/:id/report';
  await page.clock.install();
  await signIn();
  await homeTab(page).waitFor();
  const post = { id: 7, account_type: 'fb_page', type: 'photo', text: 'Rude', analytics: {} };
  await openRoute(page, 'PostPerformanceScreen', { tempPostInsights: [post], index: 0, isHome: true, isHashtag: true });

  await chooseRow(page, 'Report Inappropriate Content');
  await expect(button(page, 'Report')).toBeDisabled();
  await dialog(page).getByRole('textbox').fill('Insulting');
  service.next(report, { status: 500, errors: ['Not now'] });
  await button(page, 'Report').click();
  await expect(banner(page, 'Not now')).toBeVisible();
  await button(page, 'Report').click();
  await expect(banner(page, 'Content successfully submitted.')).toBeVisible();
  expect(service.requests(report)[1]).toMatchObject({ status: 200, body: { text: 'Insulting' } });

  await page.clock.runFor(4000);
  await chooseRow(page, 'Block User');
  await answer(page, 'Block');
  await expect.poll(() => openRoutes(page)).toEqual([]);
  await expect.poll(() => page.evaluate(() => localStorage.getItem('local:root'))).toContain('"blockedPosts":[7]');
});

test('a label that a colleague has added stays, also if the post still loads when the dialog opens', async ({
  page,
  service,
  signIn,
}) => {
  workspaceOf(service).posts = [];
  const post = addPost(service);
  await signIn();
  await openPosts(page);
  await chooseView(page, 'List View');
  await cards(page).waitFor();
  post.labels = workspaceOf(service).labels.filter(({ name }) => name === 'Evergreen');
  const release = service.hold('GET /api/v1/posts/:id');
  await cards(page).click();
  await chooseRow(page, 'Edit Label');
  await field(page, 'Type label').fill('Autumn');
  release();
  await expect(badge(page.getByRole('main', { includeHidden: true }), 'Evergreen')).toBeVisible();
  await button(page, 'Save').click();
  await expect(banner(page, 'Labels edited successfully!')).toBeVisible();
  expect(post.labels.map(({ name }) => name).sort()).toEqual(['Autumn', 'Evergreen']);
});

test('a draft gets its date, follows a label that was renamed before Cancel, and is used', async ({
  page,
  service,
  signIn,
}) => {
  const labels = workspaceOf(service).labels.filter(({ name }) => name === 'Evergreen');
  await signIn();
  await openPost(page, addPost(service, { state: 'draft', scheduled_at: undefined, labels }));
  await chooseRow(page, 'Add Date');
  await button(page, 'Confirm').click();
  await expect(banner(page, 'The date was changed successfully')).toBeVisible();

  await chooseRow(page, 'Edit Label');
  await button(page, 'Manage labels').click();
  await button(page, 'Edit: Evergreen').click();
  await field(page, 'Type label').fill('Spring');
  await button(page, 'Confirm').click();
  await button(page, 'Edit: Spring').waitFor();
  await dialog(page).getByRole('button', { name: 'Back' }).click();
  await button(page, 'Cancel').click();
  await expect(dialog(page)).toHaveCount(0);
  await expect(badge(page.getByRole('main'), 'Spring')).toBeVisible();

  await button(page, 'More actions').click();
  await expect(button(page, 'Edit Date')).toBeVisible();
  await button(page, 'Use').click();
  await expect(editor(page)).toHaveValue('A day on the fjord');
});
