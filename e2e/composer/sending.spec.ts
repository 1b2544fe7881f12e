import { chooseRow, openPost } from '../post-details/support';
import { expect, seededWorkspace, test } from '../support';
import { dispatch, expectRoute, openRoute, tapPush } from '../support/bridge';
import {
  account,
  accounts,
  choose,
  customize,
  editor,
  openComposer,
  send,
  turnTo,
  watchPosts,
} from '../support/composer';
import { homeLoaded } from '../support/home';
import { banner, button } from '../support/locators';
import { somePostId } from '../support/posts';

const { facebook, linkedin, bluesky } = accounts;
const publish = 'POST /api/v1/posts/schedule/publish';

test('a customized post goes out with the last keys of each page, leaves the composer empty, and can be reused', async ({
  page,
  service,
  signIn,
}) => {
  const posts = watchPosts(service);
  await signIn();
  await openComposer(page, facebook, linkedin);
  await editor(page).fill('Fjords');
  await customize(page);
  await editor(page).fill('Fjords for friends');
  await turnTo(page, 'Linkedin');
  await expect(editor(page)).toHaveValue('Fjords');

  await button(page, 'Labels').click();
  await page.getByRole('dialog').getByRole('textbox').fill('Norway');
  await button(page, 'Confirm').click();
  await button(page, 'Save').click();
  await expect(button(page, 'Remove Norway').last()).toBeVisible();

  await editor(page).fill('Fjords for business');
  await choose(page, linkedin);
  await expect(editor(page)).toHaveValue('Fjords for friends');
  await choose(page, linkedin);
  await expect(editor(page)).toHaveValue('Fjords for business');

  const answer = service.hold(publish);
  await send(page, 'Publish');
  await expect(page.getByText('Publishing', { exact: true })).toBeVisible();
  answer();
  await expect(page.getByText('Your post was successfully published.')).toBeVisible();
  expect(posts()).toMatchObject([
    { to: facebook, state: 'published', text: 'Fjords for friends', labels: [{ name: 'Norway' }] },
    { to: linkedin, state: 'published', text: 'Fjords for business', labels: [{ name: 'Norway' }] },
  ]);

  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(editor(page)).toHaveValue('');
  await expect(account(page, linkedin)).toBeChecked();
  await button(page, 'Close').click();
  await expect(editor(page)).toBeHidden();

  await openPost(page, posts()[0]!);
  await chooseRow(page, 'Reuse');
  await expect(editor(page)).toHaveValue('Fjords for friends');
  await choose(page, bluesky);
  await send(page, 'Publish');
  await expect.poll(() => posts()[2]).toMatchObject({ to: bluesky, text: 'Fjords for friends' });
});

test('after a refusal the post stays, and after a partial failure only the missing post is made', async ({
  page,
  service,
  signIn,
}) => {
  const posts = watchPosts(service);
  await signIn();
  await openComposer(page, facebook, bluesky);
  await editor(page).fill('Long. '.repeat(60));

  service.next(publish, { status: 500, errors: ['Not now'] });
  await send(page, 'Publish');
  await expect(banner(page, 'Not now')).toBeVisible();
  await expect(page.getByText('Failed to publish').first()).toBeVisible();
  expect(posts()).toEqual([]);

  await send(page, 'Publish');
  await expect(page.getByText(`${bluesky}: The text is longer than 300 characters.`)).toBeVisible();
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(button(page, 'Accounts: 1')).toBeVisible();

  await editor(page).fill('Short');
  await send(page, 'Publish');
  await expect(page.getByText('Success!')).toBeVisible();
  expect(posts().map(({ to }) => to)).toEqual([facebook, bluesky]);
  await expect(page.getByText('The text is longer')).toBeHidden();
});

test('an account that a colleague has disconnected is named and leaves the post, which then goes to the others', async ({
  page,
  service,
  signIn,
}) => {
  const posts = watchPosts(service);
  const workspace = seededWorkspace(service.db, 'main');
  const disconnect = (name: string) =>
    (workspace.accounts = workspace.accounts.filter(connected => connected.name !== name));
  await signIn();
  await openComposer(page, facebook, linkedin, bluesky);
  await editor(page).fill('Fjords');
  await customize(page);
  await editor(page).fill('Fjords for friends');

  disconnect(linkedin);
  await send(page, 'Auto Schedule');
  await expect(page.getByText(`${linkedin}: Account not found.`)).toBeVisible();
  await button(page, 'Try again').click();
  await expect(button(page, 'Schedule')).toBeEnabled();
  await button(page, 'Back').click();

  disconnect(facebook);
  await send(page, 'Publish');
  await expect(banner(page, `${facebook}: Account not found.`)).toBeVisible();
  await expect(account(page, facebook)).toHaveCount(0);
  await expect(account(page, bluesky)).toBeChecked();
  await expect(page.getByRole('dialog')).toBeHidden();
  await send(page, 'Publish');
  await expect.poll(posts).toMatchObject([{ to: bluesky, text: 'Fjords' }]);

  await editor(page).fill('Alone');
  disconnect(bluesky);
  await send(page, 'Publish');
  await expect(banner(page, `${bluesky}: Account not found.`)).toBeVisible();
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(editor(page)).toHaveValue('Alone');
});

test('a post whose answer is lost goes out once; only while nobody can tell, the user is warned', async ({
  page,
  service,
  signIn,
}) => {
  const posts = watchPosts(service);
  const look = 'GET /api/v1/posts';
  await signIn();
  await homeLoaded(page);
  await openComposer(page, facebook, linkedin);
  await editor(page).fill('Once');
  service.next(publish, { lost: true });
  await send(page, 'Publish');
  await expect(page.getByText('Your post was successfully published.')).toBeVisible();
  await expect(editor(page)).toHaveValue('');
  expect(posts()).toHaveLength(2);

  await editor(page).fill('Twice');
  service.next(publish, { lost: true });
  service.next(look, {}, { silent: true }, { silent: true });
  await send(page, 'Publish');
  await expect(banner(page, 'this may have gone through')).toBeVisible();
  expect(await page.getByText('Failed to publish').count()).toBe(0);
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(editor(page)).toHaveValue('Twice');
  await send(page, 'Publish');
  await expect(page.getByText('Your post was successfully published.')).toBeVisible();
  await expect(editor(page)).toHaveValue('');
  expect([posts().length, service.requests(publish).length]).toEqual([4, 2]);
});

test('a post that somebody has to approve first is not called published, unless it is out elsewhere', async ({
  page,
  service,
  signIn,
}) => {
  const { accounts: all, members } = seededWorkspace(service.db, 'main');
  const author = await signIn('editor');
  await openComposer(page, facebook);
  await editor(page).fill('No water in Mill Lane');
  await send(page, 'Publish');
  await expect(banner(page, 'Pending Approval')).toBeVisible();
  await expect(page.getByText('Your Post was successfully scheduled.')).toBeVisible();
  await expect(page.getByRole('dialog')).toBeHidden();

  const { id } = all.find(({ name }) => name === linkedin)!;
  members.find(({ user }) => user === author)!.access.get(id)!.approval_needed = false;
  await choose(page, linkedin);
  await editor(page).fill('The water is back');
  await send(page, 'Publish');
  await expect(page.getByText('Your post was successfully published.')).toBeVisible();
  await expect(banner(page, 'Pending Approval')).toBeVisible();
});

test('the card says nothing of an account whose post may still have gone out; the banner does', async ({
  page,
  service,
  signIn,
}) => {
  await page.clock.install();
  const posts = watchPosts(service);
  // The other account's post waits for an approval, which the banner must not say instead.
  await signIn('editor');
  await openComposer(page, facebook, linkedin);
  await editor(page).fill('Half');
  const answer = service.hold(publish, { lost: true });
  await send(page, 'Publish');
  await expect.poll(posts).toHaveLength(2);
  seededWorkspace(service.db, 'main').posts.pop();
  answer();
  await expect(async () => {
    await page.clock.runFor(3000);
    await expect(banner(page, 'this may have gone through')).toBeVisible({ timeout: 200 });
  }).toPass({ intervals: [0] });
  expect(await page.getByText('Failed to publish').count()).toBe(0);
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(button(page, 'Accounts: 1')).toBeVisible();
});

test.describe('with a date', () => {
  test.use({ now: '2026-03-11T09:00:00Z' });

  test('it is that of the profile, a member waits for approval, and the calendar offers less', async ({
    page,
    service,
    signIn,
  }) => {
    const posts = watchPosts(service);
    await signIn('editor');
    await openComposer(page, facebook);
    await editor(page).fill('On Friday');
    await send(page, 'Schedule');
    await page.getByRole('dialog').getByText('13', { exact: true }).click();
    await button(page, 'Confirm').dblclick();
    await expect(page.getByText('Your Post was successfully scheduled.')).toBeVisible();
    expect(posts()).toMatchObject([{ state: 'scheduled_pending' }]);
    expect(JSON.stringify(service.requests('POST /api/v1/posts/schedule').map(({ body }) => body))).toMatch(
      /"scheduled_at":"2026-03-13T10:0\d:00\+01:00"/,
    );

    await dispatch(page, 'NEW_POST_CREATE_FROM_CALENDAR');
    await editor(page).fill('Also on Friday');
    await button(page, 'Next').click();
    await expect(button(page, 'Draft')).toBeVisible();
    await expect(button(page, 'Publish')).toBeHidden();
    await button(page, 'Draft').click();
    await button(page, 'Yes').click();
    await button(page, 'Confirm').click();
    await expect.poll(() => posts()[1]).toMatchObject({ state: 'draft', scheduled_at: posts()[0]?.scheduled_at });
  });
});

test('drafts: never blank, an idea without accounts, and Escape saves nothing', async ({ page, service, signIn }) => {
  const posts = watchPosts(service);
  await signIn();
  await openComposer(page);
  await send(page, 'Draft');
  await expect(banner(page, "Drafts can't be blank")).toBeVisible();
  await editor(page).fill('An idea');
  await send(page, 'Publish');
  await expect(banner(page, '• Please select an account')).toBeVisible();
  await send(page, 'Draft');
  await page.getByRole('button', { name: /^Private/ }).click();
  await expect(page.getByText('Success!')).toBeVisible();
  await expect(editor(page)).toHaveValue('');

  await choose(page, facebook);
  await editor(page).fill('A draft');
  await send(page, 'Draft');
  await expect(page.getByText('Set a date')).toBeVisible();
  await page.keyboard.press('Escape');
  await send(page, 'Draft');
  await button(page, 'No').click();
  await expect.poll(posts).toMatchObject([
    { state: 'draft_private', text: 'An idea', to: undefined },
    { state: 'draft', text: 'A draft', to: facebook },
  ]);
});

test('a switch of workspace in the middle of sending closes the progress card', async ({ page, service, signIn }) => {
  await signIn();
  await openComposer(page, facebook);
  await editor(page).fill('Hello');
  const answer = service.hold(publish);
  await send(page, 'Publish');
  await expect(page.getByText('Publishing', { exact: true })).toBeVisible();

  await tapPush(page, {
    type: 'story',
    postId: somePostId(service, 'asAdmin'),
    workspaceId: String(seededWorkspace(service.db, 'asAdmin').id),
  });
  await expectRoute(page, 'ReminderPostScreen');
  await openRoute(page, 'NewPostNavigation');
  answer();
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(account(page, 'Café Zoë')).toBeVisible();
  await expect(button(page, 'Accounts')).toBeVisible();
});
