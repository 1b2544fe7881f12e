import { tileOption } from '../composer-media/support';
import { front, openOption } from '../composer-options/support';
import { chooseRow, openPost } from '../post-details/support';
import { cast, expect, seededWorkspace, test } from '../support';
import { enterCredentials } from '../support/auth';
import { dispatch, expectRoute, openRoute, openRoutes, shareInto, tapPush } from '../support/bridge';
import { accounts, editor, openComposer, openForEdit, pastePictures, send } from '../support/composer';
import { homeLoaded } from '../support/home';
import { banner, button, field, heading } from '../support/locators';
import type { Service } from '../../service';
import type { PostRow } from '../../service/state/db';

function scheduledPost({ db }: Service, network: keyof typeof accounts = 'linkedin'): PostRow {
  const { posts, accounts: all } = seededWorkspace(db, 'main');
  const { id } = all.find(({ name }) => name === accounts[network])!;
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

test('the browser asks before it closes the page of a post that is begun', async ({ page, signIn }) => {
  await signIn();
  await openComposer(page);
  await editor(page).fill('Nearly lost');
  const question = page.waitForEvent('dialog');
  await page.close({ runBeforeUnload: true });
  await (await question).dismiss();
  await expect(editor(page)).toHaveValue('Nearly lost');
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

test('what is changed while an edit is being saved stays open, and is saved next', async ({
  page,
  service,
  signIn,
}) => {
  const post = scheduledPost(service, 'youtube');
  await signIn();
  await openPost(page, post);
  await chooseRow(page, 'Edit');
  await field(page, 'Title').fill('Ferries');
  const answer = service.hold('PUT /api/v1/posts/:id');
  await button(page, 'Save').click();
  await field(page, 'Title').fill('Ferries and trains');
  answer();
  await expect(banner(page, 'Post edited successfully!')).toBeVisible();
  expect(post.title).toBe('Ferries');
  await button(page, 'Save').click();
  await expect.poll(() => openRoutes(page)).toEqual(['PostDetailsModalScreen']);
  expect(post.title).toBe('Ferries and trains');
});

test('what the app sets in a saved post is no change, and no language is sent that nobody chose', async ({
  page,
  service,
  signIn,
}) => {
  await signIn();
  await homeLoaded(page);
  const media = seededWorkspace(service.db, 'main').media.filter(({ type }) => type === 'video');
  const film = Object.assign(scheduledPost(service, 'tiktok'), {
    type: 'video',
    media: media.slice(0, 1),
    details: { paid: false, promotional: false, hasDiscloseVideoContent: false },
  });
  await openForEdit(page, service, film.id);
  await expect(page.getByText('Everyone')).toBeVisible();
  await button(page, 'Back').click();
  await expect.poll(() => openRoutes(page)).toEqual([]);

  const toot = scheduledPost(service, 'mastodon');
  await openForEdit(page, service, toot.id);
  await expect(button(page, 'Language: EN')).toBeVisible();
  await button(page, 'Back').click();
  await expect.poll(() => openRoutes(page)).toEqual([]);
  await openForEdit(page, service, toot.id);
  await editor(page).fill('Changed');
  await button(page, 'Save').click();
  await expect.poll(() => toot.text).toBe('Changed');
  expect(toot.details).toEqual({});
});

test('the question about changes goes when they are saved, or when a push message opens another post', async ({
  page,
  service,
  signIn,
}) => {
  const post = scheduledPost(service);
  await signIn();
  await homeLoaded(page);
  await openForEdit(page, service, post.id);
  await editor(page).fill('Changed');
  const question = page.getByText('Discard changes?');
  await button(page, 'Back').click();
  await expect(question).toBeVisible();
  await tapPush(page, { type: 'post_note', postId: String(post.id) });
  await expectRoute(page, 'PostDetailsModalScreen');
  await expect(question).toBeHidden();
  await page.goBack();

  const answer = service.hold('PUT /api/v1/posts/:id');
  await button(page, 'Save').click();
  await button(page, 'Back').click();
  await expect(question).toBeVisible();
  answer();
  await expect(page.getByText('Post edited successfully!')).toBeVisible();
  await expect(question).toBeHidden();
  await expect.poll(() => openRoutes(page)).toEqual([]);
});

test('what was begun before a reminder switched the workspace is saved where it began', async ({
  page,
  service,
  signIn,
}) => {
  const [begun, other] = (['main', 'asAdmin'] as const).map(where => seededWorkspace(service.db, where));
  const switchTo = async (workspace = begun) => {
    const [postId, workspaceId] = [workspace?.posts[0]?.id, workspace?.id].map(String);
    await tapPush(page, { type: 'post_reminder', postId, workspaceId });
    await expectRoute(page, 'ReminderPostScreen');
    await button(page, 'Back').click();
  };
  const savedIn = (route: Parameters<Service['requests']>[0]) =>
    service.requests(route).map(({ headers }) => headers['kavori-workspace-id']);
  const expected = [String(begun?.id)];
  await signIn();
  await homeLoaded(page);
  await openRoute(page, 'CreateQueryScreen');
  await field(page, 'Query name').fill('Bees');
  await field(page, 'Keywords').fill('bees');
  await openRoute(page, 'NewDraftScreen');
  await editor(page).fill('An idea');
  await switchTo(other);
  await button(page, 'Save Draft').click();
  await page.getByRole('button', { name: /^Public/ }).click();
  await expect.poll(() => savedIn('POST /api/v1/posts/schedule')).toEqual(expected);
  await expectRoute(page, 'CreateQueryScreen');
  await button(page, 'Save').click();
  await expect.poll(() => savedIn('POST /api/v1/content_queries')).toEqual(expected);

  await switchTo(begun);
  const post = scheduledPost(service);
  await openForEdit(page, service, post.id);
  await editor(page).fill('Changed');
  await switchTo(other);
  await pastePictures(page, 'a.png');
  await expect(button(page, 'Media 1')).toBeVisible();
  expect(savedIn('POST /upload')).toEqual(expected);
  await tileOption(page, 1, 'Edit Photo');
  await page.frameLocator('iframe').getByRole('button', { name: 'Done' }).click();
  await expect.poll(() => savedIn('POST /api/v1/media/upload_data_uri')).toEqual(expected);

  await openOption(page, 'Follow-Up Comments');
  await front(page, '+ Add follow-up comment').click();
  await front(page, 'Add media').click();
  await button(page, 'Media Library').click();
  await page.getByRole('button', { name: 'Flat white 1.png' }).click();
  await expect(front(page, 'Options: Media 1')).toBeVisible();
  expect(savedIn('POST /api/v1/media/from-url')).toEqual(expected);
  await page.getByRole('dialog').getByRole('button', { name: 'Save' }).click();
  await expect(page.getByRole('dialog')).toBeHidden();
  await front(page, 'Save').click();
  await expect.poll(() => post.comments).toMatchObject([{ media: { type: 'photo' } }]);
  await expect(editor(page)).toHaveValue('Changed');
  await button(page, 'Save').click();
  await expect.poll(() => post.text).toBe('Changed');
});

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
  await button(page, 'Discard').click();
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

test('what a tool has made before the sign-in replaces such a post only with its writer’s consent', async ({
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

  await openRoute(page, 'CharacterCounterToolScreen');
  await page.getByRole('textbox').fill('Counted');
  await button(page, 'Post to your socials').click();
  await enterCredentials(page, cast.demo.email);
  await button(page, 'Cancel').click();
  await expect(editor(page)).toHaveValue('Long thoughts');
});
