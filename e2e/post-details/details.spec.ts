import { addNote } from '../../service/state/posts';
import { expect, seededUser, seededWorkspace, test } from '../support';
import { tapPush, openRoutes } from '../support/bridge';
import { banner, button, homeTab } from '../support/locators';
import { comeBack } from '../support/time';
import { addPost, closePost, dialog, noteField, openPost, seededPost } from './support';

const loadPost = 'GET /api/v1/posts/:id';

test('every kind of post shows what is its own', async ({ page, context, service, signIn }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await signIn();
  const ofKind = (kind: string) => seededPost(service, ({ details }) => details.type === kind);
  const poll = { type: 'poll' as const, question: 'Where to?', options: ['Oslo', 'x'.repeat(26)], duration: 3 };
  const cases = [
    [
      ofKind('offer'),
      ['15% off autumn tours', 'NORTH15', /^Valid \d\d\/\d\d\/\d{4} - /, 'Order Online', 'View Offer'],
      'Comments',
    ],
    [ofKind('event'), ['Northern lights evenings', 'Learn More', 'View Event'], 'Order Online'],
    [ofKind('document'), [/ · 4 pages$/], 'Learn More'],
    [seededPost(service, ({ details }) => details.community), ['Community: Hut to hut hiking'], 'View Post'],
    [
      seededPost(service, ({ account_type }) => account_type === 'tiktok'),
      [/^You will receive a notification/],
      'View Post',
    ],
    [
      addPost(service, { ...poll, account_type: 'twitter' }),
      ['Your options will be truncated.', '3 days'],
      'Where to?',
    ],
    [addPost(service, { ...poll, account_type: 'in_page' }), ['Where to?', 'Oslo'], 'Your options will be truncated.'],
    [addPost(service, { state: 'failed', error: 'Too late', details: undefined }), ['Too late'], 'View Post'],
  ] as const;
  for (const [post, shown, absent] of cases) {
    await openPost(page, post);
    for (const text of shown) await expect(page.getByText(text, { exact: true })).toBeVisible();
    await expect(page.getByText(absent, { exact: true })).toHaveCount(0);
    await closePost(page);
  }

  await openPost(
    page,
    seededPost(service, ({ media }) => media?.[0]?.collaborator_tags),
  );
  await button(page, 'Copy invitation link').click();
  await expect(banner(page, 'Invitation link copied')).toBeVisible();
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe('https://example.com/invitations/fjord-line');
});

test('a photo opens the viewer at its place, and an upright video plays', async ({ page, service, signIn }) => {
  await signIn();
  const album = seededPost(service, ({ details }) => details.type === 'document');
  album.media = album.media?.map((photo, index) => ({ ...photo, caption: index === 1 ? 'Page 2' : '' }));
  await openPost(page, album);
  await expect(page.getByRole('button', { name: /^Photo 1 of \d$/ })).toBeVisible();
  await button(page, 'Page 2').click();
  await expect(page.getByText('ALT: Page 2')).toBeInViewport();
  await page.goBack();
  await closePost(page);

  await openPost(
    page,
    seededPost(service, ({ account_type }) => account_type === 'tiktok'),
  );
  const cover = (await button(page, 'Play video').boundingBox())!;
  expect(cover.width / cover.height).toBeCloseTo(9 / 16, 1);
  await button(page, 'Play video').click();
  await expect
    .poll(() => page.locator('video').evaluate((video: HTMLVideoElement) => video.currentTime))
    .toBeGreaterThan(0);
});

test('by id it waits for the post, and a failure closes only its own screen', async ({ page, service, signIn }) => {
  await signIn();
  await homeTab(page).waitFor();
  const post = addPost(service);
  const refuse = service.hold(loadPost, { status: 500, errors: ['Not now'] });
  await tapPush(page, { type: 'post_note', postId: String(post.id) });
  await expect.poll(() => service.requests('GET /api/v1/notes')[0]?.status).toBe(200);
  await expect(noteField(page).or(button(page, 'More actions'))).toHaveCount(0);

  await tapPush(page, { type: 'post_note', postId: String(addPost(service, { text: 'On top' }).id) });
  await expect(page.getByText('On top')).toBeVisible();
  refuse();
  await expect(banner(page, 'Not now')).toBeVisible();
  expect(await openRoutes(page)).toHaveLength(2);

  await closePost(page);
  await button(page, 'Try again').click();
  post.text = 'Changed elsewhere';
  await button(page, 'Reload').click();
  await expect(page.getByText('Changed elsewhere')).toBeVisible();

  await noteField(page).fill('Half a note');
  service.next(loadPost, { lost: true });
  await button(page, 'Reload').click();
  await expect(banner(page, 'Something went wrong')).toBeVisible();
  await expect(noteField(page)).toHaveValue('Half a note');

  service.next(loadPost, { status: 404, errors: ['It is gone'] });
  await button(page, 'Reload').click();
  await expect(banner(page, 'It is gone')).toBeVisible();
  await expect.poll(() => openRoutes(page)).toEqual([]);
});

test('back in the app, an open post and its notes are as they are by now', async ({ page, service, signIn }) => {
  const post = addPost(service, { text: 'From 30 €' });
  await signIn();
  await openPost(page, post);
  await expect(page.getByText('No notes yet.')).toBeVisible();
  post.text = 'From 20 €';
  addNote(service.db, post, seededUser(service.db, 'admin'), { text: 'Please wait' });
  await comeBack(page);
  await expect(page.getByText('From 20 €')).toBeVisible();
  await expect(page.getByText('Please wait')).toBeVisible();
});

test('the notes of an open post are its own, also when a reminder switches the workspace', async ({
  page,
  service,
  signIn,
}) => {
  const other = seededWorkspace(service.db, 'asAdmin');
  await signIn();
  await openPost(page, addPost(service));
  await tapPush(page, { type: 'post_reminder', postId: String(other.posts[0]?.id), workspaceId: String(other.id) });
  await expect.poll(() => openRoutes(page)).toEqual(['PostDetailsModalScreen', 'ReminderPostScreen']);
  await expect.poll(() => service.requests('GET /api/v1/notes').map(({ status }) => status)).toEqual([200, 200]);

  await page.goBack();
  await noteField(page).fill('The red boat');
  await button(page, 'Send').click();
  await expect(page.getByTestId(/^note /)).toHaveText(/^Maya Lindqvist.*The red boat$/);
});

test('a note written where a push message has opened the same post again is there on return', async ({
  page,
  service,
  signIn,
}) => {
  await signIn();
  const post = addPost(service);
  await openPost(page, post);
  await tapPush(page, { type: 'post_note', postId: String(post.id) });
  await expect.poll(() => openRoutes(page)).toHaveLength(2);
  await noteField(page).last().fill('The red boat');
  await button(page, 'Send').last().click();
  await expect(page.getByText('View all 1 notes')).toBeVisible();
  await page.goBack();
  await expect(page.getByText('The red boat')).toBeVisible();
});

test('the reason of a decline that fails after the post was closed is kept', async ({ page, service, signIn }) => {
  const post = addPost(service, { state: 'scheduled_pending', approval_needed_by: ['admin'], approved_by: [] });
  await signIn();
  await openPost(page, post);
  const reason = dialog(page).getByRole('textbox');
  await button(page, 'Decline').tap();
  await reason.fill('Last year’s boat');
  const refuse = service.hold('PUT /api/v1/posts/:id/decline', { status: 500, errors: ['Not now'] });
  await dialog(page).getByRole('button', { name: 'Decline' }).tap();
  await closePost(page);
  refuse();
  await expect(banner(page, 'Not now')).toBeVisible();
  await openPost(page, post);
  await button(page, 'Decline').tap();
  await expect(reason).toHaveValue('Last year’s boat');
});

test('the reason of a decline that a colleague has forestalled is kept as a note', async ({
  page,
  service,
  signIn,
}) => {
  const post = addPost(service, { state: 'scheduled_pending', approval_needed_by: ['admin'], approved_by: [] });
  await signIn();
  await openPost(page, post);
  await button(page, 'Decline').tap();
  await dialog(page).getByRole('textbox').fill('Last year’s boat');
  Object.assign(post, { state: 'scheduled_approved', approved_by: ['admin'] });
  await dialog(page).getByRole('button', { name: 'Decline' }).tap();
  await expect(banner(page, 'This post does not wait for an approval.')).toBeVisible();
  await expect(noteField(page)).toHaveValue('Last year’s boat');
});

test('a reason that is half-written when a colleague has decided is kept as a note', async ({
  page,
  service,
  signIn,
}) => {
  const post = addPost(service, { state: 'scheduled_pending', approval_needed_by: ['admin'], approved_by: [] });
  await signIn();
  await openPost(page, post);
  await button(page, 'Decline').tap();
  await dialog(page).getByRole('textbox').fill('Last year’s');
  Object.assign(post, { state: 'scheduled_approved', approved_by: ['admin'] });
  await comeBack(page);
  await expect(dialog(page)).toHaveCount(0);
  await expect(noteField(page)).toHaveValue('Last year’s');
});

test('a reason that was refused because a colleague had declined becomes a note, once, also in a post that is open twice', async ({
  page,
  service,
  signIn,
}) => {
  const post = addPost(service, { state: 'scheduled_pending', approval_needed_by: ['admin'], approved_by: [] });
  await signIn();
  await openPost(page, post);
  await button(page, 'Decline').tap();
  await dialog(page).getByRole('textbox').fill('Last year’s boat');
  service.next('PUT /api/v1/posts/:id/decline', { status: 500, errors: ['Not now'] });
  await dialog(page).getByRole('button', { name: 'Decline' }).tap();
  await expect(banner(page, 'Not now')).toBeVisible();

  await tapPush(page, { type: 'post_note', postId: String(post.id) });
  await expect.poll(() => openRoutes(page)).toHaveLength(2);
  await button(page, 'Decline').last().waitFor();
  post.state = 'scheduled_declined';
  await comeBack(page);
  await expect(noteField(page).last()).toHaveValue('Last year’s boat');
  await expect(button(page, 'Decline')).toHaveCount(0);
});

test('a post is approved only as its approver has seen it', async ({ page, service, signIn }) => {
  const post = addPost(service, {
    text: 'From 30 €',
    state: 'scheduled_pending',
    approval_needed_by: ['admin'],
    approved_by: [],
  });
  await signIn();
  await openPost(page, post);
  service.hold(loadPost);
  await button(page, 'Approve').tap();
  await button(page, 'Cancel').tap();
  post.text = 'From 3 €';
  await button(page, 'Approve').tap();
  await expect(banner(page, 'This post was changed meanwhile.')).toBeVisible();
  await expect(page.getByText('From 3 €')).toBeVisible();
  expect(post.approved_by).toEqual([]);
  await button(page, 'Approve').tap();
  await expect(banner(page, 'Post approved')).toBeVisible();
});

test('whoever has just been given the right to approve can do so after a reload', async ({ page, service, signIn }) => {
  const client = seededUser(service.db, 'client');
  const post = addPost(service, { state: 'scheduled_pending', approval_needed_by: ['client'] });
  const { members } = seededWorkspace(service.db, 'main');
  const rights = members.find(({ user }) => user === client)!.access.get(post.account_id!)!;
  rights.post_approval = false;
  await signIn('client');
  await openPost(page, post);
  await expect(button(page, 'Approve')).toHaveCount(0);
  rights.post_approval = true;
  await button(page, 'Reload').click();
  await expect(button(page, 'Approve')).toBeVisible();
});

test('what a colleague has approved meanwhile shows as approved, without an error', async ({
  page,
  service,
  signIn,
}) => {
  const post = addPost(service, { state: 'scheduled_pending', approval_needed_by: ['admin'], approved_by: [] });
  await signIn();
  await openPost(page, post);
  await button(page, 'Approve').waitFor();
  Object.assign(post, { state: 'scheduled_approved', approved_by: ['admin'] });
  await button(page, 'Approve').tap();
  await expect(page.getByRole('main').getByText('Approved', { exact: true })).toBeVisible();
  await expect(button(page, 'Approve')).toHaveCount(0);
  await expect(page.getByRole('alert')).toHaveCount(0);
});
