import { expect, seededWorkspace, test } from '../support';
import { openRoute } from '../support/bridge';
import {
  account,
  accounts,
  customize,
  editor,
  onPage,
  openComposer,
  send,
  turnTo,
  watchPosts,
} from '../support/composer';
import { banner, button, field } from '../support/locators';
import {
  accountNamed,
  dropdown,
  fieldsOf,
  front,
  lastBody,
  openOption,
  pick,
  pickUnit,
  switchTo,
  writeWithPicture,
} from './support';

const { facebook, instagram, twitter, linkedin, bluesky, mastodon } = accounts;

test('signature, watermark, album and place reach their own account, and the next post has the defaults again', async ({
  page,
  service,
  signIn,
}) => {
  const posts = watchPosts(service);
  const [pageAccount, igAccount] = [accountNamed(service, facebook), accountNamed(service, instagram)];
  await signIn();
  await openComposer(page, bluesky, facebook, instagram);
  await writeWithPicture(page, 'Fjords');

  service.next('GET /api/v1/workspaces/:id/signatures', { status: 500, errors: ['Not now'] });
  await openOption(page, 'Signatures');
  await expect(banner(page, 'Not now').first()).toBeVisible();
  await dropdown(fieldsOf(page, instagram), 'Select signature').click();
  await expect(page.getByRole('menu')).toContainText('Something went wrong');
  await page.keyboard.press('Escape');
  await button(page, 'Try again').click();
  await expect(page.getByRole('group', { name: /^This won’t work/ })).toContainText(bluesky);
  await button(page, 'Show signature').click();
  await expect(page.getByText('See you out there')).toBeVisible();
  await pick(dropdown(fieldsOf(page, facebook), 'Select signature'), 'No signature');
  await expect(page.getByText('See you out there')).toBeHidden();
  await pick(dropdown(fieldsOf(page, instagram), 'Select signature'), 'Newsletter');
  await front(page, 'Save').click();

  await openOption(page, 'Media Options');
  await pick(dropdown(page, 'Album'), 'Timeline photos');
  await page.keyboard.press('Escape');
  await openOption(page, 'Media Options');
  await expect(dropdown(page, 'Album')).toHaveText('Summer');
  await pick(dropdown(page, 'Album'), 'Team');
  await pick(dropdown(fieldsOf(page, facebook), 'Select watermark'), 'No watermark');
  await pick(dropdown(fieldsOf(page, bluesky), 'Select watermark'), 'Photo credit');
  await front(page, 'Save').click();

  await customize(page);
  await turnTo(page, 'Facebook');
  await openOption(page, 'Location');
  await page.getByRole('searchbox').fill('Bergen');
  await page.getByRole('menuitem', { name: /^Bergen/ }).click();
  await page.getByRole('checkbox', { name: 'Use a custom location' }).click();
  await fieldsOf(page, facebook).getByRole('button', { name: 'Remove Bergen, Norway' }).click();
  await front(page, 'Save').click();

  await front(page, 'Post Preview').click();
  await expect(page.frameLocator('iframe').getByRole('article', { name: instagram })).toContainText(
    /Fjords\s+More stories every Friday/,
  );
  await page
    .getByRole('button', { name: /^(Back|Close)$/ })
    .last()
    .click();

  await send(page, 'Publish');
  await expect(editor(page)).toHaveValue('');
  await expect(page.getByRole('dialog')).toBeHidden();
  await customize(page);
  await writeWithPicture(page, 'The next one');
  await send(page, 'Publish');

  const options = () =>
    seededWorkspace(service.db, 'main')
      .posts.slice(-6)
      .map(({ signature, watermark, album_id, location }) => ({ signature, watermark, album_id, location }));
  await expect.poll(posts).toHaveLength(6);
  expect(options()).toEqual([
    { watermark: { id: `${accountNamed(service, bluesky).id}-credit` } },
    { album_id: pageAccount.albums?.[1]?.id, location: pageAccount.location },
    { signature: `${igAccount.id}-newsletter`, location: expect.objectContaining({ name: 'Bergen, Norway' }) },
    {},
    {
      signature: pageAccount.signature,
      watermark: pageAccount.watermark,
      album_id: pageAccount.album_id,
      location: pageAccount.location,
    },
    {},
  ]);
});

test('sharing and deleting are kept for each account, and the delay shifts the second', async ({
  page,
  service,
  signIn,
}) => {
  const posts = watchPosts(service);
  const idsOf = (...names: string[]) => names.map(name => accountNamed(service, name).id);
  const option = (name: string) => page.getByRole('menuitemcheckbox', { name });
  await signIn();
  await openComposer(page, facebook, linkedin);
  await editor(page).fill('Fjords');

  await openOption(page, 'Auto share');
  await page.getByRole('searchbox').fill('short');
  await option('Short texts').click();
  await expect(option('Short texts')).toBeChecked();
  await page.keyboard.press('Escape');
  await button(page, `Remove ${bluesky}`).click();
  await page.getByRole('radio', { name: 'Share after a delay' }).click();
  await field(page, 'Share after').fill('0');
  await field(page, 'Share after').press('2');
  await pickUnit(page, 'Hours');
  await editor(page).fill('From the page');
  await switchTo(page, linkedin);
  await expect(editor(page)).toBeHidden();
  await page.getByRole('searchbox').fill('northlight f');
  await option(mastodon).click();
  await expect(editor(page)).not.toBeEditable();
  await page.getByRole('searchbox').fill(twitter);
  await option(twitter).click();
  await page.keyboard.press('Escape');
  await editor(page).fill('From the firm');
  await front(page, 'Save').click();

  await openOption(page, 'Auto delete');
  await page.getByRole('radio', { name: 'Auto delete' }).click();
  await field(page, 'Delete after').fill('3');
  await pickUnit(page, 'Days');
  await page.getByRole('radio', { name: 'Auto hide' }).click();
  await switchTo(page, linkedin);
  await expect(page.getByRole('radio')).toHaveText(['Off', 'Auto delete']);
  await page.getByRole('radio', { name: 'Auto delete' }).click();
  await field(page, 'Delete after').fill('0');
  await switchTo(page, facebook);
  await expect(front(page, 'Save')).toBeDisabled();
  await switchTo(page, linkedin);
  await page.getByRole('radio', { name: 'Off' }).click();
  await front(page, 'Save').click();

  await openOption(page, 'Delay between accounts');
  await expect(page.getByRole('radio', { name: 'Hours' })).toBeDisabled();
  await page.getByRole('slider', { name: 'Select amount' }).press('PageUp');
  await page.getByRole('radio', { name: 'Hours' }).click();
  await front(page, 'Save').click();

  await send(page, 'Schedule');
  await button(page, 'Confirm').click();
  const none = { duration: 0, unit: 'Minute' };
  await expect.poll(posts).toHaveLength(2);
  const [first, second] = posts();
  expect([first?.share, first?.delete, second?.share, second?.delete]).toEqual([
    {
      account_ids: idsOf(accounts.threads, mastodon),
      after: { duration: 12, unit: 'Hour' },
      delay: none,
      text: 'From the page',
    },
    { delay: { duration: 3, unit: 'Day' }, hide: true },
    { account_ids: idsOf(mastodon, twitter), after: none, delay: none, text: 'From the firm' },
    undefined,
  ]);
  expect(Date.parse(second!.scheduled_at!) - Date.parse(first!.scheduled_at!)).toBe(10 * 3_600_000);
});

test('a small phone shows after what time the post will be deleted', async ({ page, signIn }) => {
  await page.setViewportSize({ width: 320, height: 568 });
  await signIn();
  await openComposer(page, facebook);
  await openOption(page, 'Auto delete');
  await page.getByRole('radio', { name: 'Auto delete' }).click();
  await expect(field(page, 'Delete after')).toBeInViewport({ ratio: 1 });
});

test('the options of a saved post show again, and go to the service at once', async ({ page, service, signIn }) => {
  const post = seededWorkspace(service.db, 'main').posts.find(({ share }) => share)!;
  await signIn();
  await button(page, 'Create post').waitFor();
  await openRoute(page, 'PostDetailsModalScreen', { postId: post.id });
  await front(page, 'More actions').click();
  await front(page, 'Edit').click();
  await editor(page).fill('Not saved yet');

  await openOption(page, 'Media Options');
  await expect(dropdown(page, 'Album')).toHaveText('Team');
  await pick(dropdown(page, 'Album'), 'Summer');
  await front(page, 'Save').click();
  await expect(editor(page)).toHaveValue('Not saved yet');

  await openOption(page, 'Auto delete');
  await expect(field(page, 'Hide after')).toHaveValue('3');
  await page.getByRole('radio', { name: 'Off' }).click();
  service.next('PUT /api/v1/callbacks/:id/delete', { status: 500, errors: ['Not now'] });
  await front(page, 'Save').click();
  await expect(banner(page, 'Not now')).toBeVisible();
  await front(page, 'Save').click();

  await openOption(page, 'Auto share');
  await expect(editor(page)).toHaveValue('Our huts are on offer this week.');
  await expect(dropdown(page, 'Select time unit')).toHaveText(['Hours', 'Minutes']);
  for (const name of [twitter, linkedin]) await button(page, `Remove ${name}`).click();
  await front(page, 'Save').click();
  await expect(banner(page, 'Successfully edited AutoShare options')).toBeVisible();

  await openOption(page, 'Follow-Up Comments');
  await expect(account(page, facebook).and(onPage(page))).toBeChecked();
  await front(page, 'Delete').first().click();
  await front(page, 'Save').click();
  await expect(banner(page, 'Follow Up Comments successfully edited!')).toBeVisible();

  await front(page, 'Save').click();
  await expect.poll(() => post.text).toBe('Not saved yet');
  expect(lastBody(service, 'PUT /api/v1/callbacks/:id/delete')).toEqual({ id: post.account_id });
  expect(post).toMatchObject({
    album_id: accountNamed(service, facebook).album_id,
    share: undefined,
    delete: undefined,
    comments: [{ text: 'This is the view from the last hut.' }],
  });
});
