import type { Page } from '@playwright/test';

import { drawPicture } from '../../service/pictures';
import { skipPictures, tile } from '../media-library/support';
import { expect, test } from '../support';
import { banner, button, tab } from '../support/locators';
import { addPost, answer, closePost, dialog, noteField, openPost, workspaceOf } from './support';

const load = 'GET /api/v1/posts/:id/comments';
const add = 'PUT /api/v1/posts/:id/comments/add_comment';
const reply = 'PUT /api/v1/posts/:id/comments/:commentId/add_reply';
const remove = 'DELETE /api/v1/posts/:id/comments/:commentId';

const field = (page: Page) => page.getByRole('textbox', { name: /^Leave a (comment|reply) as/ });
const comments = (page: Page) => page.getByTestId(/^comment /).filter({ visible: true });
/** Its name ends in the alternative text, if there is one. */
const attachment = (page: Page) => page.getByRole('button', { name: /^Options: Media 1/ });

async function attachFrom(page: Page, source: string) {
  await button(page, 'Attach media').click();
  await button(page, source).click();
}

test.beforeEach(({ page }) => skipPictures(page));

test('a comment goes out as the chosen account, and a refused one comes back', async ({ page, service, signIn }) => {
  await signIn();
  await openPost(page, addPost(service, { state: 'published', account_type: 'in_page' }));
  await noteField(page).fill('Only for us');
  service.next(load, { status: 500, errors: ['The network is away'] });
  await tab(page, 'Comments').click();
  await expect(page.getByText('The network is away')).toBeVisible();
  await button(page, 'Try again').click();
  await expect(page.getByText('View all 3 comments')).toBeVisible();
  await expect(field(page)).toHaveValue('');

  await page.getByRole('checkbox', { name: /^Maya Lindqvist/ }).click();
  await field(page).pressSequentially('Hi @Jane');
  await page.getByRole('button', { name: 'Jane Doe' }).click();

  const write = service.hold('PUT /api/v1/ai/text', { answer: { text: ' Thanks!' } });
  await button(page, 'AI Assist').click();
  await button(page, 'Comment with AI').click();
  await expect(dialog(page)).toHaveCount(0);
  await field(page).press('End');
  await field(page).pressSequentially('and all.');
  write();
  await expect(field(page)).toHaveValue('Hi Jane Doe and all. Thanks!');
  expect(service.requests('PUT /api/v1/ai/text')).toMatchObject([
    { body: { providers: ['linkedin'], prompt: 'A day on the fjord', mode: 'reply' } },
  ]);

  await button(page, 'Hashtags').click();
  await dialog(page).getByRole('searchbox').fill('fjord');
  await page.keyboard.press('Enter');
  await dialog(page).getByRole('button', { name: '#' }).first().click();
  await page.keyboard.press('Escape');
  await expect(field(page)).toHaveValue(/Thanks! #\w+$/);

  const chooser = page.waitForEvent('filechooser');
  await attachFrom(page, 'Gallery');
  await (
    await chooser
  ).setFiles({ name: 'a.png', mimeType: 'image/png', buffer: drawPicture('landscape', 'a', 400, 400) });
  await expect(attachment(page)).toBeVisible();

  const refuse = service.hold(add, { status: 500 });
  await button(page, 'Send').click();
  await expect(field(page)).toHaveValue('');
  await field(page).fill('PS');
  refuse();
  await expect(banner(page, 'An error occured while attempting to upload your comment.')).toBeVisible();
  await expect(field(page)).toHaveValue(/^Hi Jane Doe .* PS$/);
  await button(page, 'Send').click();
  await expect(comments(page).nth(3)).toContainText(/Maya Lindqvist.*Hi Jane Doe and all/);
  await expect(comments(page).nth(3)).toBeInViewport();
  await expect(page.getByText('Content successfully submitted.')).toBeAttached();
  expect(service.requests(add)[1]?.body).toMatchObject({
    account_id: workspaceOf(service).accounts.find(({ type }) => type === 'in_profile')?.id,
    comment: { text: expect.stringMatching(/^Hi @mention\[Jane Doe]\(/), media: { type: 'photo' } },
  });

  await tab(page, 'Notes').click();
  await expect(noteField(page)).toHaveValue('Only for us');
});

test('a comment that goes out while the others load stands among them', async ({ page, service, signIn }) => {
  await signIn();
  await openPost(page, addPost(service, { state: 'published' }));
  const answer = service.hold(load);
  await tab(page, 'Comments').click();
  await field(page).fill('Only once');
  await button(page, 'Send').click();
  await expect(button(page, 'Send')).toBeDisabled();
  answer();
  await expect(comments(page).last()).toContainText('Only once');
});

test('replies have their screen and their own attachment, and are deleted through an own account', async ({
  page,
  service,
  signIn,
}) => {
  await signIn();
  const post = addPost(service, { state: 'published', account_type: 'twitter' });
  await openPost(page, post);
  await tab(page, 'Comments').click();
  await comments(page).first().getByText('View replies').click();
  await expect(page.getByText('Perfect, thank you!')).toBeVisible();

  await attachFrom(page, 'Giphy');
  await page.getByRole('button', { name: /GIF 1$/ }).click();
  await attachment(page).click();
  await button(page, 'Remove').click();
  await attachFrom(page, 'Media Library');
  await tile(dialog(page), 'fjord.mp4').click();
  await button(page, 'Play video').click();
  await expect(page.locator('video')).toBeVisible();
  await button(page, 'Close').click();
  await attachment(page).click();
  await button(page, 'Remove').click();
  await attachFrom(page, 'Media Library');
  await tile(dialog(page), 'Lofoten 1.png').click();
  await expect(attachment(page)).toBeVisible();
  await button(page, 'Send').click();
  await expect(comments(page)).toHaveCount(4);
  expect(service.requests(reply)).toMatchObject([
    { status: 200, body: { reply: { text: '', media: { type: 'photo' } } } },
  ]);

  // A visitor's reply, the own one, whose answer is lost, then the visitor's comment itself.
  service.next(remove, {}, { lost: true });
  for (const [index, left] of [
    [2, 3],
    [2, 2],
    [0, 2],
  ] as const) {
    await comments(page).nth(index).getByRole('button', { name: 'More actions' }).click();
    await button(page, 'Delete').click();
    await answer(page, 'Delete');
    await expect(comments(page)).toHaveCount(left);
  }
  await expect(page.getByText('View all 2 comments')).toBeVisible();
  await expect(button(page, 'Attach media')).toBeVisible();
  expect(service.requests(remove).map(({ query }) => Number(query.account_id))).toEqual(Array(3).fill(post.account_id));
});

test('Facebook takes no attachment, and without an account or the right there is no editor', async ({
  page,
  service,
  signIn,
}) => {
  const post = addPost(service, { state: 'published', text: 'Longer than a phone\n'.repeat(60) });
  const visit = async (who: 'demo' | 'client') => {
    await signIn(who);
    await openPost(page, post);
    await tab(page, 'Comments').click();
    await expect(comments(page)).toHaveCount(3);
    await expect(comments(page).first()).toBeInViewport();
  };

  await visit('demo');
  await expect(field(page)).toBeVisible();
  await expect(button(page, 'Attach media')).toHaveCount(0);
  await expect(page.getByRole('checkbox', { name: /^Maya L\./ })).toHaveCount(0);

  await visit('client');
  await expect(page.getByRole('textbox')).toHaveCount(0);

  for (const account of workspaceOf(service).accounts) account.locked = true;
  await visit('demo');
  await expect(page.getByRole('textbox')).toHaveCount(0);
  expect(service.requests(load).at(-1)?.query).toEqual({});
});

test('media from the web go out once each, also when pressed twice with an expired token', async ({
  page,
  service,
  signIn,
}) => {
  const useFirst = async () => {
    await dialog(page).getByRole('checkbox').first().click();
    await button(page, 'Use Media').click();
  };
  const picks = {
    Giphy: () => page.getByRole('button', { name: /GIF 1$/ }).click(),
    Unsplash: useFirst,
    'Kavori AI': useFirst,
    'Upload from URL': async () => {
      await dialog(page).getByRole('textbox').fill('https://example.com/harbour.png');
      await button(page, 'Use Media').click();
    },
  };
  await signIn();
  await openPost(page, addPost(service, { state: 'published', account_type: 'twitter' }));
  await tab(page, 'Comments').click();

  for (const [index, [source, pick]] of Object.entries(picks).entries()) {
    await attachFrom(page, source);
    await pick();
    await expect(attachment(page)).toBeVisible();
    service.next(add, { status: 401 });
    await button(page, 'Send').dblclick();
    await expect(comments(page)).toHaveCount(4 + index);
    await expect(comments(page).last().getByRole('button', { name: 'Attachment' })).toBeVisible();
  }
  expect(service.requests(add).map(({ status }) => status)).toEqual(Object.keys(picks).flatMap(() => [401, 200]));
});

test('a comment and a reply whose answers are lost go out once, and one that fails later is kept', async ({
  page,
  service,
  signIn,
}) => {
  await signIn();
  const post = addPost(service, { state: 'published', account_type: 'twitter' });
  await openPost(page, post);
  await tab(page, 'Comments').click();
  service.next(add, { lost: true });
  await field(page).fill('Thank you all');
  await button(page, 'Send').dblclick();
  await expect(comments(page).nth(3)).toContainText('Thank you all');
  await expect(page.getByText('View all 4 comments')).toBeVisible();

  // The same words once more are a new comment.
  const refuse = service.hold(add, { status: 500 });
  const chosen = page.getByRole('checkbox', { name: /^Maya on the road/ });
  await chosen.click();
  await field(page).fill('Thank you all');
  await button(page, 'Send').click();
  await closePost(page);
  refuse();
  await expect(banner(page, 'An error occured while attempting to upload your comment.')).toBeVisible();
  await openPost(page, post);
  await tab(page, 'Comments').click();
  await expect(field(page)).toHaveValue('Thank you all');
  await expect(chosen).toBeChecked();

  await comments(page).first().getByText('View replies').click();
  await expect(page.getByText('Perfect, thank you!')).toBeVisible();
  service.next(reply, { lost: true });
  await field(page).fill('My pleasure');
  await button(page, 'Send').click();
  await expect(comments(page).last()).toContainText('My pleasure');
  expect([service.requests(add).length, service.requests(reply).length]).toEqual([2, 1]);
});
