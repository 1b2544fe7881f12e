import { chooseRow, closePost, openPost } from '../post-details/support';
import { cast, expect, seededWorkspace, test } from '../support';
import { enterCredentials } from '../support/auth';
import { dispatch, expectRoute, openRoute, openRoutes, shareInto } from '../support/bridge';
import { accounts, editor, openComposer, openForEdit, pastePictures, send } from '../support/composer';
import { homeLoaded } from '../support/home';
import { banner, button, heading } from '../support/locators';
import type { Service } from '../../service';

function scheduledPost({ db }: Service) {
  const { posts, accounts: all } = seededWorkspace(db, 'main');
  const { id } = all.find(({ name }) => name === accounts.linkedin)!;
  const post = posts.find(({ state, account_id }) => state === 'scheduled' && account_id === id)!;
  return Object.assign(post, { type: 'status', text: 'As it was', media: undefined, link: undefined, details: {} });
}

test('a new post asks before its content is lost, and is gone afterwards', async ({ page, signIn }) => {
  await signIn();
  await openComposer(page, accounts.facebook);
  await editor(page).fill('Nearly lost');
  await button(page, 'Close').click();
  await expect(page.getByText('Discard post?')).toBeVisible();
  await button(page, 'Cancel').click();
  await expect(editor(page)).toHaveValue('Nearly lost');

  // A question that is still closing would take the press.
  await expect(page.getByText('Discard post?')).toBeHidden();
  await page.evaluate(() => history.back());
  await button(page, 'Discard').click();
  await openComposer(page);
  await expect(editor(page)).toHaveValue('');
  await expect(button(page, 'Accounts')).toBeVisible();
});

test('an edit asks only about changes, waits for its uploads, and closes when it is saved', async ({
  page,
  service,
  signIn,
}) => {
  const post = scheduledPost(service);
  await signIn();
  await openPost(page, post);
  await chooseRow(page, 'Edit');
  await expect(heading(page, 'Edit Post')).toBeVisible();
  await expect(page.getByRole('checkbox')).toHaveCount(1);
  await editor(page).fill('Changed');
  await page.evaluate(() => history.back());
  await expect(page.getByText('Discard changes?')).toBeVisible();
  await button(page, 'Cancel').click();
  await editor(page).fill('As it was');
  await button(page, 'Back').click();
  await expect(heading(page, 'Edit Post')).toBeHidden();

  await chooseRow(page, 'Edit');
  const upload = service.hold('POST /upload');
  await pastePictures(page, 'a.png');
  await expect(page.getByText('0%', { exact: true })).toBeVisible();
  await button(page, 'Save').click();
  await expect(banner(page, 'Please wait for your media to finish processing')).toBeVisible();
  upload();
  await expect(button(page, 'Media 1')).toBeVisible();

  service.next('PUT /api/v1/posts/:id', { status: 422, errors: ['Not now'] });
  await button(page, 'Save').click();
  await expect(banner(page, 'Not now')).toBeVisible();
  await editor(page).fill('Changed');
  const answer = service.hold('PUT /api/v1/posts/:id');
  await button(page, 'Save').click();
  // What was typed now would go with the composer.
  await expect(editor(page)).not.toBeEditable();
  answer();
  await expect(page.getByText('Post edited successfully!')).toBeVisible();
  await expect.poll(() => openRoutes(page)).toEqual(['PostDetailsModalScreen']);
  await expect(page.getByText('Changed', { exact: true }).last()).toBeVisible();
  expect(post).toMatchObject({ text: 'Changed', type: 'photo', state: 'scheduled' });
});

for (const [row, route] of [
  ['Edit', 'NewPostNavigation'],
  ['Preview Post', 'PostPreviewScreen'],
] as const) {
  test(`"${row}", left before its code has come, leaves nothing for the next post`, async ({
    page,
    service,
    signIn,
  }) => {
    let deliver = () => {};
    const code = new Promise<void>(resolve => (deliver = resolve));
    await page.route(`**/${route}-*.js`, request => code.then(() => request.continue()));
    await signIn();
    await openPost(page, scheduledPost(service));
    await chooseRow(page, row);
    await expectRoute(page, route);
    await page.evaluate(() => history.back());
    await closePost(page);
    deliver();

    await openComposer(page);
    await expect(heading(page, 'New Post')).toBeVisible();
    await expect(editor(page)).toHaveValue('');
  });
}

test('a share during an edit starts a new post, and so do the tools', async ({ page, service, signIn }) => {
  await signIn();
  await openPost(page, scheduledPost(service));
  await chooseRow(page, 'Edit');
  await expect(heading(page, 'Edit Post')).toBeVisible();
  await editor(page).fill('Changed');
  await shareInto(page, { target: 'composer', entries: [{ data: 'Refused', mimeType: 'text/plain' }] });
  await button(page, 'Cancel').click();
  await editor(page).fill('As it was');
  await shareInto(page, { target: 'composer', entries: [{ data: 'From elsewhere', mimeType: 'text/plain' }] });
  await expect(heading(page, 'New Post')).toBeVisible();
  await expect(editor(page)).toHaveValue('From elsewhere');

  await dispatch(page, 'SHOULD_POST_TEXT_TO_SOCIALS', { textToBePostedToSocials: 'From a tool' });
  await expect(editor(page)).toHaveValue('From a tool');

  const [photo] = seededWorkspace(service.db, 'main').media.filter(({ type }) => type === 'photo');
  const answer = service.hold('POST /api/v1/media/from-url');
  await dispatch(page, 'SHOULD_POST_MEDIA_TO_SOCIALS', { mediaToBePostedToSocials: [{ originalMedia: photo }] });
  await expect(page.getByText('Uploading media')).toBeVisible();
  answer();
  await expect(page.getByText('Uploading media')).toBeHidden();
  await expect(button(page, 'Media 1')).toBeVisible();
});

test('a post outlasts a session that the service has ended, for its author alone', async ({
  page,
  service,
  signIn,
}) => {
  await signIn();
  await homeLoaded(page);
  await openComposer(page, accounts.facebook);
  await editor(page).fill('Long thoughts');
  service.endSessions();
  await send(page, 'Publish');
  await expect(banner(page, 'Your session has ended.')).toBeVisible();

  await openRoute(page, 'SignInScreen');
  await enterCredentials(page, cast.admin.email);
  await homeLoaded(page);
  expect(await openRoutes(page)).toEqual([]);
  await dispatch(page, 'LOG_OUT');

  await openRoute(page, 'SignInScreen');
  await enterCredentials(page, cast.demo.email);
  await expect(editor(page)).toHaveValue('Long thoughts');
  await expect(button(page, 'Accounts: 1')).toBeVisible();
});

test('so does the edit of a saved post, which is still saved over it', async ({ page, service, signIn }) => {
  const post = scheduledPost(service);
  await signIn();
  await homeLoaded(page);
  await openForEdit(page, service, post.id);
  await editor(page).fill('As it is to be');
  service.endSessions();
  await button(page, 'Save').click();
  await expect(banner(page, 'Your session has ended.')).toBeVisible();

  await openRoute(page, 'SignInScreen');
  await enterCredentials(page, cast.demo.email);
  await expect(editor(page)).toHaveValue('As it is to be');
  await button(page, 'Save').click();
  await expect.poll(() => post.text).toBe('As it is to be');
});
