import type { Page, Route } from '@playwright/test';

import type { Account } from '@/foundation/records';

import type { Service } from '../../service';
import type { RouteName } from '../../service/routes';
import { showAccount } from '../../service/state/show';
import { notify } from '../../service/state/users';
import { expect, seededUser, seededWorkspace, test } from '../support';
import { dispatch, expectRoute, openRoute, openRoutes } from '../support/bridge';
import { button, drawerButton } from '../support/locators';
import { stopTime } from '../support/time';

const PAGE = 'Northlight Travel';
const INSTAGRAM = 'northlight.travel';
const PINTEREST = 'Northlight Ideas';

const UPDATE = 'PUT /api/v1/workspaces/:workspaceId/accounts/:id/update_profile';
const REMOVE = 'DELETE /api/v1/workspaces/:workspaceId/accounts/:id';
const MOVE = 'PUT /api/v1/workspaces/:targetId/move_social_account/:id';
const AUTO_SYNC = 'PUT /api/v1/accounts/:id/auto_sync';
const LOCATIONS = 'GET /api/v1/locations/:provider';

const refusal = { status: 422, errors: ['Not today'] };
const photo = 'service/static/verified.png';

const main = (service: Service) => seededWorkspace(service.db, 'main');
const stored = (service: Service, name: string) => main(service).accounts.find(account => account.name === name)!;
const bodies = (service: Service, route: RouteName) => service.requests(route).map(({ body }) => body);

const nameField = (page: Page) => page.getByRole('textbox', { name: 'Name' });
/** The one before stays for a moment, beneath it. */
const shownPicture = (page: Page) => button(page, 'Change picture').locator('img').last();
const search = (page: Page) => page.getByRole('searchbox');

/** As the drawer opens them, but from anywhere and with what the service holds now; then on to one of their entries. */
async function openSettings(page: Page, service: Service, name: string, entry?: string): Promise<Account> {
  const account = stored(service, name);
  const owner = main(service).members.find(({ role }) => role === 'owner')!;
  await openRoute(page, 'WorkspaceDrawer');
  await expect.poll(() => openRoutes(page)).toEqual(['WorkspaceDrawer']);
  await dispatch(page, 'SET_CHOSEN_ACCOUNT', { account: showAccount(account, owner) });
  await openRoute(page, 'SocialAccountSettingsNavigation');
  await expect(nameField(page)).toHaveValue(name);
  if (entry) await button(page, entry).click();
  return account;
}

async function pickPicture(page: Page) {
  await button(page, 'Change picture').click();
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Gallery').click();
  await (await chooser).setFiles(photo);
}

async function choose(page: Page, field: RegExp, choice: string) {
  await page.getByRole('button', { name: field }).click();
  await page.getByRole('menuitemradio', { name: choice }).click();
}

/** Saves, and waits for the banner and the way back. */
async function save(page: Page, banner: string) {
  await button(page, 'Save').click();
  await expect(page.getByText(banner)).toBeVisible();
  await expectRoute(page, 'AccountSettingsScreen');
}

test.beforeEach(async ({ page, signIn }) => {
  await page.clock.install();
  await signIn();
  await expectRoute(page, 'HomeScreen');
});

test('each network has its own entries, and reauthorizes from here', async ({ page, service }) => {
  const special = page.getByRole('button', { name: /^(Default location|Posting as|Pinterest Default Board)$/ });
  const group = 'Slow Travellers of Scandinavia, the Baltics and the Far North 🏔️';
  const entries = {
    [PAGE]: ['Default location'],
    [INSTAGRAM]: ['Default location'],
    [PINTEREST]: ['Pinterest Default Board'],
    'Trail Notes': ['Posting as'],
    [group]: [],
  };
  for (const [name, expected] of Object.entries(entries)) {
    await openSettings(page, service, name);
    await expect(special).toHaveText(expected);
  }

  await button(page, 'Reauthorize').click();
  await expect(page.getByText(`Successfully reauthorized ${group}`)).toBeVisible();

  await openRoute(page, 'SocialAccountSettingsScreen');
  await expect(page.getByRole('heading', { name: 'Account Settings' })).toBeVisible();
  await button(page, 'Settings').click();
  await expectRoute(page, 'AccountSettingsScreen');
});

test('a name is saved after the pause, even without a picture; an erased one is not', async ({ page, service }) => {
  const account = await openSettings(page, service, 'Северное сияние · Deals');
  await stopTime(page);

  await nameField(page).fill('Erased');
  await nameField(page).fill('');
  await page.clock.runFor(5000);
  await nameField(page).fill('Dea');
  await page.clock.runFor(1900);
  await nameField(page).fill('Deals');
  await page.clock.runFor(2000);

  await expect.poll(() => account.name).toBe('Deals');
  expect(bodies(service, UPDATE)).toEqual([{ name: 'Deals', picture: 'null' }]);
});

test('a picture that is gone, expired or out of reach does not keep the name from being saved', async ({
  page,
  service,
}) => {
  const account = await openSettings(page, service, 'Northlight Tromsø');
  const hosts: Record<string, (route: Route) => Promise<void>> = {
    Gone: route => route.continue(),
    Expired: route => route.fulfill({ status: 403 }),
    Unreachable: route => route.abort(),
  };
  for (const [name, host] of Object.entries(hosts)) {
    await page.route('**/gone.png', host);
    await nameField(page).fill(name);
    await expect.poll(() => account.name).toBe(name);
  }
  expect(bodies(service, UPDATE)).toEqual(Object.keys(hosts).map(name => ({ name, picture: 'null' })));
});

test('a name typed just before leaving goes to its own account, and leaves the next one alone', async ({
  page,
  service,
}) => {
  const first = await openSettings(page, service, PAGE);
  const release = service.hold(UPDATE);
  await nameField(page).fill('Renamed');
  await openSettings(page, service, PINTEREST);

  await expect.poll(() => first.name).toBe('Renamed');
  await expect(nameField(page)).toBeEditable();
  const reloaded = page.waitForResponse('**/api/v1/accounts');
  release();
  await reloaded;
  await expect(nameField(page)).toHaveValue(PINTEREST);
});

test('a refused picture stays for the next save, and an erased name is not sent with it', async ({ page, service }) => {
  const account = await openSettings(page, service, PAGE);

  const release = service.hold(UPDATE, refusal);
  await nameField(page).fill('');
  await pickPicture(page);
  await expect(nameField(page)).not.toBeEditable();
  await expect(button(page, 'Change picture')).toBeDisabled();
  release();
  await expect(page.getByText('Not today')).toBeVisible();
  await expect(shownPicture(page)).toHaveAttribute('src', /^blob:/);
  expect(bodies(service, UPDATE)).toMatchObject([{ name: PAGE }]);

  await nameField(page).fill('Second try');
  await expect.poll(() => account.name).toBe('Second try');
  await expect(shownPicture(page)).toHaveAttribute('src', account.picture!);
  const [sent, wanted] = await Promise.all([account.picture!, '/verified.png'].map(url => page.request.get(url)));
  expect(await sent!.body()).toEqual(await wanted!.body());
});

test.describe('a name that waits while a picture is picked never brings the old picture back', () => {
  async function typeAndOpenGallery(page: Page) {
    await stopTime(page);
    await nameField(page).fill('Both');
    await button(page, 'Change picture').click();
    await page.clock.runFor(700);
    const chooser = page.waitForEvent('filechooser');
    await button(page, 'Gallery').click();
    await page.clock.runFor(700);
    return chooser;
  }

  test('a quick pick takes the name along', async ({ page, service }) => {
    const account = await openSettings(page, service, PAGE);
    await (await typeAndOpenGallery(page)).setFiles(photo);
    await expect.poll(() => account.name).toBe('Both');

    await page.clock.runFor(3000);
    await page.clock.resume();
    await expect(shownPicture(page)).toHaveAttribute('src', account.picture!);
    await expect(nameField(page)).toBeEditable();
    expect(service.requests(UPDATE)).toHaveLength(1);
  });

  test('a slow pick goes after the name', async ({ page, service }) => {
    await openSettings(page, service, PAGE);
    const release = service.hold(UPDATE);
    const chooser = await typeAndOpenGallery(page);
    await page.clock.resume();
    await expect(button(page, 'Change picture')).toBeDisabled();
    await chooser.setFiles(photo);
    await expect(shownPicture(page)).toHaveAttribute('src', /^blob:/);
    expect(service.requests(UPDATE)).toHaveLength(1);

    release();
    await expect.poll(() => bodies(service, UPDATE)).toMatchObject([{ name: 'Both' }, { name: 'Both' }]);
  });
});

test('deleting the scheduled posts and removing the account both want a tick first', async ({ page, service }) => {
  const { id } = stored(service, PAGE);
  await drawerButton(page).click();
  await button(page, `${PAGE}, Facebook`).click();
  await button(page, 'Account Settings').click();
  const dialog = page.getByRole('dialog');
  const scheduled = () => main(service).posts.filter(post => post.account_id === id && post.state === 'scheduled');
  expect(scheduled()).not.toEqual([]);

  await button(page, 'Delete all scheduled posts').click();
  await expect(button(page, 'Delete')).toBeDisabled();
  await dialog.getByRole('checkbox').click();
  const answer = service.hold('DELETE /api/v1/workspaces/:workspaceId/accounts/:id/delete_scheduled');
  await button(page, 'Delete').click();
  await expect(button(page, 'Cancel')).toBeDisabled();
  answer();
  await expect(page.getByText('Successfully deleted scheduled posts')).toBeVisible();
  expect(scheduled()).toEqual([]);

  const remove = async () => {
    await button(page, 'Remove social account').click();
    await expect(dialog).toContainText('all posts, insights and other settings');
    await expect(button(page, 'Remove')).toBeDisabled();
    await dialog.getByRole('checkbox').click();
    await button(page, 'Remove').click();
    await expect(dialog).toBeHidden();
  };
  service.next(REMOVE, refusal);
  await remove();
  await expect(page.getByText('Not today')).toBeVisible();
  await expectRoute(page, 'AccountSettingsScreen');

  service.next(REMOVE, { lost: true });
  await remove();
  await expect(page.getByText('may have gone through')).toBeVisible();
  await expect.poll(() => openRoutes(page)).toEqual(['WorkspaceDrawer']);
  await expect(button(page, `${INSTAGRAM}, Instagram`)).toBeVisible();
  await expect(button(page, `${PAGE}, Facebook`)).toBeHidden();
  expect(stored(service, PAGE)).toBeUndefined();
});

test('the sync options count as saved only when each of them is', async ({ page, service }) => {
  const account = await openSettings(page, service, PINTEREST, 'Sync');
  await page.getByRole('checkbox', { name: 'Automatically sync posts' }).click();
  await page.getByRole('checkbox', { name: 'Sync saved pins' }).click();

  await page.getByRole('group', { name: 'Sync Info' }).getByRole('button').click();
  await expect(page.getByText('Successfully synced')).toBeVisible();

  service.next(AUTO_SYNC, {}, refusal);
  await button(page, 'Save').click();
  await expect(page.getByText('Not today')).toBeVisible();
  await expectRoute(page, 'SyncScreen');

  await save(page, 'Updated sync settings.');
  expect(account).toMatchObject({ auto_sync_posts: false, sync_media: false, sync_non_admin_posts: true });

  const facebook = await openSettings(page, service, PAGE, 'Sync');
  await expect(page.getByRole('checkbox')).toHaveCount(2);
  await save(page, 'Updated sync settings.');
  expect(bodies(service, AUTO_SYNC).slice(3 + 3)).toEqual([
    { key: 'auto_sync_posts', value: Boolean(facebook.auto_sync_posts) },
    { key: 'sync_media', value: Boolean(facebook.sync_media) },
  ]);
});

test.describe(() => {
  test.use({ now: '2026-03-11T09:00:00Z' });

  test('an import is refused, started and ended; an account that is gone closes its settings', async ({
    page,
    service,
  }) => {
    const IMPORT = 'PUT /api/v1/accounts/:provider/:id/sync_posts';
    const announce = () =>
      notify(service.db, seededUser(service.db, 'demo'), 'posts_sync_ready', { title: 'Synced', description: '' });
    service.db.jobTime = 600_000;
    delete stored(service, PAGE).last_posts_sync;
    const account = await openSettings(page, service, PAGE, 'Sync');
    const section = page.getByRole('group', { name: 'Sync Posts' });
    const popUp = page.getByRole('dialog', { name: 'Sync Posts' });
    await expect(section).toContainText('published outside Kavori');
    await expect(section).not.toContainText('Last synced');

    await section.getByRole('button').click();
    await popUp.getByRole('button', { name: 'Mar 11, 2026' }).click();
    await expect(page.getByLabel('Thursday 12 March')).toBeDisabled();
    await page.getByLabel('Monday 2 March').click();
    await button(page, 'Confirm').click();

    service.next(IMPORT, refusal);
    await popUp.getByRole('button', { name: 'Sync' }).click();
    await expect(page.getByText('Not today')).toBeVisible();
    await popUp.getByRole('button', { name: 'Sync' }).click();
    await expect(button(page, 'Syncing in progress...')).toBeDisabled();
    expect(bodies(service, IMPORT).at(-1)).toEqual({ date: expect.stringMatching(/^2026-03-02T09:.*\.\d{3}Z$/) });

    Object.assign(account, { posts_sync_in_queue: false, last_posts_sync: '2026-03-11T07:00:00Z' });
    announce();
    await expect(section).toContainText('Last synced: 2 hours ago');
    await expect(section.getByRole('button')).toBeEnabled();

    main(service).accounts = main(service).accounts.filter(other => other !== account);
    announce();
    await expect.poll(() => openRoutes(page)).toEqual(['WorkspaceDrawer']);
  });
});

test('settings are copied to the picked accounts, in the order of picking', async ({ page, service }) => {
  await openSettings(page, service, PAGE, 'Duplicate Settings');
  const choices = page.getByRole('menuitem');

  await search(page).fill('T TRAVEL');
  await expect(choices).toHaveText([/Northlight Travel GmbH$/]);
  await choices.click();
  await expect(page.getByText('No results found.')).toBeVisible();
  await search(page).fill('i');
  await choices.filter({ hasText: INSTAGRAM }).click();
  await search(page).fill('ideas');
  await choices.click();
  await page.keyboard.press('Escape');
  await expect(page.getByText('Existing settings for these accounts will be deleted')).toBeVisible();

  await button(page, `Remove ${INSTAGRAM}`).click();
  await search(page).click();
  await expect(choices).toContainText([INSTAGRAM]);
  await page.keyboard.press('Escape');

  await save(page, 'Successfully duplicated social account settings.');
  expect(bodies(service, 'POST /api/v1/workspaces/:workspaceId/accounts/:id/copy_settings')).toEqual([
    { accounts: [stored(service, 'Northlight Travel GmbH').id, stored(service, PINTEREST).id] },
  ]);
});

test('a move ends in the drawer, but never closes the settings of another account', async ({ page, service }) => {
  await openSettings(page, service, PAGE, 'Move Workspaces');
  await expect(button(page, 'Save')).toBeDisabled();
  await page.getByRole('button', { name: /^Select workspace/ }).click();
  await expect(page.getByRole('menu')).not.toContainText('Northlight Travel');
  await page.getByRole('menuitemradio', { name: 'Ryokan Sakura' }).click();
  await button(page, 'Save').click();
  await expect.poll(() => service.requests(MOVE)).toMatchObject([{ status: 403 }]);
  await choose(page, /^Select workspace/, 'Side project');
  await button(page, 'Save').click();
  await expect(page.getByText('Successfully moved workspace.')).toBeVisible();
  await expect.poll(() => openRoutes(page)).toEqual(['WorkspaceDrawer']);
  expect(seededWorkspace(service.db, 'empty').accounts).toMatchObject([{ name: PAGE }]);

  const release = service.hold(MOVE);
  await openSettings(page, service, INSTAGRAM, 'Move Workspaces');
  await choose(page, /^Select workspace/, 'Side project');
  await button(page, 'Save').click();
  await openSettings(page, service, PINTEREST, 'Sync');
  const reloaded = page.waitForResponse('**/api/v1/accounts');
  release();
  await reloaded;
  await expectRoute(page, 'SyncScreen');

  await openSettings(page, service, 'Northlight ✈️', 'Move Workspaces');
  await choose(page, /^Select workspace/, 'Side project');
  service.next(MOVE, { lost: true });
  await button(page, 'Save').click();
  await expect(page.getByText('may have gone through')).toBeVisible();
  await expect.poll(() => openRoutes(page)).toEqual(['WorkspaceDrawer']);
});

test('members are saved only from a loaded list, and after a question', async ({ page, service }) => {
  const [admin, editor, client] = (['admin', 'editor', 'client'] as const).map(who => seededUser(service.db, who));
  const release = service.hold('GET /api/v1/workspaces/:workspaceId/accounts/:id/members', { status: 500 });
  const { id } = await openSettings(page, service, 'northlight.daily', 'Members');
  const access = () => main(service).members.filter(member => member.role !== 'owner' && member.access.has(id));
  await expect(button(page, 'Save')).toBeDisabled();
  release();
  await expect(page.getByText('An error occured when attempting to retreive your members.')).toBeVisible();
  await expect(button(page, 'Save')).toBeDisabled();
  await button(page, 'Try again').click();

  await button(page, `Remove ${admin!.name}`).click();
  await search(page).fill(editor!.name.slice(1, -1).toUpperCase());
  await page.getByRole('menuitem').click();
  await search(page).fill('');
  await page.getByRole('menuitem', { name: client!.name }).click();
  await page.keyboard.press('Escape');

  // Threads has no posting through the owner, and this client doesn't post at all.
  const card = page.getByRole('group', { name: editor!.name });
  await expect(card.getByRole('radio')).toHaveText(['Yes', 'No', /^Member.s API$/]);
  await expect(page.getByRole('group', { name: client!.name }).getByRole('radio')).toHaveText(['Yes', 'No']);
  await card.getByRole('radio', { name: 'Yes' }).click();
  await card.getByRole('radio', { name: 'Yes' }).click();

  await button(page, 'Save').click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Cancel' }).click();
  await expect(page.getByRole('alertdialog')).toBeHidden();
  // The button is free only a moment after the question has gone.
  await expect(button(page, 'Save')).toHaveAttribute('aria-busy', 'false');
  expect(access().map(({ user }) => user)).toEqual([admin]);

  // Somebody else has let another member in.
  const undecided = seededUser(service.db, 'undecided');
  main(service)
    .members.find(({ user }) => user === undecided)!
    .access.set(id, {});
  await button(page, 'Save').click();
  await button(page, 'Confirm').click();
  await expect(page.getByText('Successfully updated members')).toBeVisible();
  expect(access().map(member => [member.user, member.access.get(id)])).toMatchObject([
    [editor, { approval_needed: true, approval_needed_by: ['admin'], post_as_owner: false }],
    [client, { post_approval: false }],
    [undecided, {}],
  ]);
});

test('access that was taken away is not offered again by the form of that member', async ({ page, service }) => {
  const { name } = seededUser(service.db, 'editor');
  await openRoute(page, 'WorkspaceDrawer');
  await page.getByRole('tab', { name: 'Members' }).click();
  await expect(page.getByRole('button', { name })).toBeVisible();

  await openSettings(page, service, INSTAGRAM, 'Members');
  for (const control of [`Remove ${name}`, 'Save', 'Confirm']) await button(page, control).click();
  await expectRoute(page, 'AccountSettingsScreen');
  await page.goBack();

  await page.getByRole('button', { name }).click();
  await page
    .getByRole('dialog')
    .getByRole('button', { name: /Edit|Settings/ })
    .click();
  await expect(page.getByRole('group', { name: PAGE, exact: true })).toBeVisible();
  await expect(page.getByRole('group', { name: INSTAGRAM })).toHaveCount(0);
});

test('the default board is changed and given up', async ({ page, service }) => {
  const [entry, banner] = ['Pinterest Default Board', 'Successfully updated default pinterest board.'];
  const account = await openSettings(page, service, PINTEREST, entry);
  await choose(page, /Mountain huts/, 'Packing lists');
  await save(page, banner);
  await button(page, entry).click();
  await choose(page, /Packing lists/, 'No default board');
  await save(page, banner);
  await button(page, entry).click();
  await save(page, banner);

  const BOARD = 'PUT /api/v1/accounts/pinterest/:id/default_board';
  const packingLists = account.albums![2]!.id;
  expect(bodies(service, BOARD)).toEqual([packingLists, 0, null].map(id => ({ board_id: id })));
});

test('a WordPress site needs an author before it saves', async ({ page, service }) => {
  for (const admin of stored(service, 'Trail Notes').admins!) admin.default = false;
  const account = await openSettings(page, service, 'Trail Notes', 'Posting as');
  await expect(button(page, 'Save')).toBeDisabled();
  await choose(page, /Select here/, 'Jonas Becker');
  await save(page, 'Successfully posting as Jonas Becker.');
  expect(account.admins).toMatchObject([{ default: false }, { default: true }]);
});

test('a default location comes only from the latest search for this account', async ({ page, service }) => {
  const banner = 'Successfully updated your default location.';
  const places = page.getByRole('menuitem');
  const facebook = await openSettings(page, service, PAGE, 'Default location');
  await button(page, 'Remove Berlin, Germany').click();
  await search(page).fill('stock');
  await expect(places).toContainText(['Stockholm']);
  await page.keyboard.press('Escape');
  await save(page, banner);
  expect(facebook.location).toBeNull();

  const instagram = await openSettings(page, service, INSTAGRAM, 'Default location');
  await save(page, banner);
  await button(page, 'Default location').click();
  await search(page).click();
  await expect(places).toBeHidden();
  service.next(LOCATIONS, refusal);
  await search(page).fill('lofoten');
  await expect(page.getByText('Not today')).toBeVisible();
  await expect(page.getByText('Something went wrong. Please try again.')).toBeVisible();

  const release = service.hold(LOCATIONS);
  await search(page).fill('berlin');
  await expect.poll(() => service.requests(LOCATIONS)).toHaveLength(3);
  await search(page).fill('bergen');
  await expect(places).toContainText(['Bergen, Norway']);
  const late = page.waitForResponse('**/locations/instagram?q=berlin');
  release();
  await late;
  await places.click();
  await save(page, banner);
  expect(instagram.location).toEqual({ id: '107603795936410', name: 'Bergen, Norway', verified: true, info: 'City' });
});

test('the grid of accounts filters by network, and deletes only after asking', async ({ page, service }) => {
  await openRoute(page, 'AccountsScreen');
  await page.getByRole('checkbox', { name: 'Instagram' }).click();
  await expect(button(page, PAGE)).toBeHidden();
  await button(page, INSTAGRAM).click();

  await button(page, 'Delete account').click();
  await expect(page.getByRole('alertdialog')).toContainText('all posts, insights, and other settings');
  await button(page, 'Cancel').click();
  await expect(page.getByRole('alertdialog')).toBeHidden();
  expect(service.requests(REMOVE)).toEqual([]);

  await button(page, 'Delete account').click();
  await button(page, 'Delete').click();
  await expect(page.getByRole('checkbox', { name: 'All' })).toBeChecked();
  await expect(button(page, PAGE)).toBeVisible();
  await expect(button(page, INSTAGRAM)).toBeHidden();

  await button(page, 'Add new account').click();
  await expectRoute(page, 'SelectAccountProviderScreen');
});
