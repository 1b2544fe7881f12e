import type { Page } from '@playwright/test';

import { addWorkspace } from '../../service/state/users';
import { expect, seededUser, seededWorkspace, test, workspaceNames } from '../support';
import { openRoutes } from '../support/bridge';
import { editor } from '../support/composer';
import { press } from '../support/connection';
import { button, drawerButton, field, heading, tab } from '../support/locators';
import { comeBack } from '../support/time';
import { followReminder, loadBehindTheScenes, makeDefault, openDrawer, workspaceTile } from '../support/workspaces';

const accounts = 'GET /api/v1/accounts';
const members = 'GET /api/v1/workspaces/:workspaceId/members';
const removal = 'DELETE /api/v1/workspaces/:workspaceId/accounts/:id';

const expectOpen = (page: Page, ...routes: string[]) => expect.poll(() => openRoutes(page)).toEqual(routes);

/** The list draws its later rows as it is scrolled. */
async function openSheet(page: Page, name: string) {
  const row = page.getByRole('button', { name });
  await expect(async () => {
    if ((await row.count()) === 0) await page.getByRole('tabpanel').getByRole('button').last().scrollIntoViewIfNeeded();
    expect(await row.count()).toBe(1);
  }).toPass();
  await row.tap();
}

test.describe('switching', () => {
  test.beforeEach(async ({ page, signIn }) => {
    await signIn();
    await openDrawer(page);
    await button(page, 'northlight.travel, Instagram').waitFor();
  });

  test('waits for no reload, and shows nothing of the old workspace however late or badly they end', async ({
    page,
    service,
  }) => {
    // The drawer has asked for them too.
    await expect.poll(() => service.requests(accounts)[1]?.status).toBe(200);
    const lateAnswer = service.hold(accounts);
    await loadBehindTheScenes(page, 'GET_ACCOUNTS', 'accounts');
    await expect.poll(() => service.requests(accounts).length).toBe(3);
    // One for the switch, one for the drawer.
    const refusals = [1, 2].map(() => service.hold(accounts, { status: 500 }));
    service.always(members, { status: 500 });

    await workspaceTile(page, workspaceNames.asAdmin).tap();
    await expectOpen(page);
    await openDrawer(page);
    await expect(workspaceTile(page, workspaceNames.asAdmin)).toBeChecked();
    const panel = page.getByRole('tabpanel');
    await expect(panel.getByRole('progressbar')).toBeVisible();

    lateAnswer();
    await expect.poll(() => service.requests(accounts)[2]?.status).toBe(200);
    for (const refuse of refusals) refuse();
    await expect(button(page, 'Try again')).toBeVisible();
    await expect(panel).not.toContainText(/northlight|no social accounts/i);
    await button(page, 'Try again').tap();
    await expect(panel.getByRole('heading')).toHaveText(['Facebook', 'Instagram', 'Google']);

    await tab(page, 'Members').tap();
    await expect(button(page, 'Try again')).toBeVisible();
    await expect(page.getByRole('tabpanel').getByText('Priya Raman')).toHaveCount(0);
  });

  test('takes one choice at a time, none for the current workspace, and outlasts a refusal', async ({
    page,
    service,
  }) => {
    await workspaceTile(page, workspaceNames.main).tap();
    const refuse = service.hold(makeDefault, { status: 500, errors: ['Could not switch'] });
    await workspaceTile(page, workspaceNames.asAdmin).tap();
    await workspaceTile(page, workspaceNames.empty).tap();
    refuse();
    await expect(page.getByText('Could not switch')).toBeVisible();
    await expect(page.getByRole('progressbar')).toHaveCount(0);
    await expect(workspaceTile(page, workspaceNames.main)).toBeChecked();
    expect(service.requests(makeDefault)).toHaveLength(1);

    await workspaceTile(page, workspaceNames.empty).tap();
    await expectOpen(page);
    await page.reload();
    await openDrawer(page);
    await expect(workspaceTile(page, workspaceNames.empty)).toBeChecked();
    await expect(page.getByText('You have no social accounts. Tap above to add one!')).toBeVisible();
  });

  test("brings the new workspace's rights, also when the profile fails at first", async ({ page, service }) => {
    for (const member of seededWorkspace(service.db, 'asClient').members) member.post_actions = false;
    service.next('GET /api/v1/users/me', { status: 500 });
    await workspaceTile(page, workspaceNames.asClient).tap();
    await expectOpen(page);
    await expect(tab(page, 'Explore')).toBeVisible();
    await expect(tab(page, 'Home')).toHaveCount(0);
  });

  test('what is begun meanwhile is meant for the chosen workspace', async ({ page, service }) => {
    const release = service.hold(makeDefault);
    await workspaceTile(page, workspaceNames.asAdmin).tap();
    await expect(button(page, '+ Add Account')).toBeDisabled();
    await tab(page, 'Members').tap();
    await expect(button(page, '+ Add Member')).toBeDisabled();
    await button(page, 'Close').tap();
    await openDrawer(page);
    await expect(workspaceTile(page, workspaceNames.asAdmin).getByRole('progressbar')).toBeVisible();
    await button(page, 'Close').tap();
    await button(page, 'Add new').tap();
    await editor(page).fill('A party for the roasters');
    release();
    await button(page, 'Save Draft').tap();
    await page.getByRole('button', { name: /^Private/ }).tap();
    await expect(page.getByRole('button', { name: 'A party for the roasters' })).toBeVisible();
    expect(seededWorkspace(service.db, 'asAdmin').posts.at(-1)).toMatchObject({ text: 'A party for the roasters' });
  });

  test('also if a tapped reminder leads to a third one before the switch has ended', async ({ page, service }) => {
    const release = service.hold(makeDefault);
    await workspaceTile(page, workspaceNames.empty).tap();
    await press(page, 'Close', 'Add new');
    await editor(page).fill('A side of fries');
    await followReminder(page, service);
    release();
    await press(page, 'Back', 'Save Draft');
    await page.getByRole('button', { name: /^Private/ }).tap();
    await expect(page.getByText('Draft Idea created successfully')).toBeVisible();
    expect(seededWorkspace(service.db, 'empty').posts).toMatchObject([{ text: 'A side of fries' }]);
  });

  test('a late answer closes no screen that was opened meanwhile', async ({ page, service }) => {
    const release = service.hold(makeDefault);
    await workspaceTile(page, workspaceNames.asAdmin).tap();
    await button(page, 'Free tools').tap();
    release();
    await expect.poll(() => service.requests('GET /api/v1/users/me').length).toBe(2);
    await expectOpen(page, 'WorkspaceDrawer', 'ToolsNavigation');
    await page.goBack();
    await expect(button(page, 'cafe.zoe, Instagram')).toBeVisible();
  });
});

test('so are a member and an account that are added from the home', async ({ page, service, signIn }) => {
  seededUser(service.db, 'demo').workspace = seededWorkspace(service.db, 'empty').id;
  const beginDuringSwitchTo = async (name: string, card: string, title: string) => {
    await openDrawer(page);
    const release = service.hold(makeDefault);
    await workspaceTile(page, name).tap();
    await press(page, 'Close', card);
    await heading(page, title).waitFor();
    release();
  };
  await signIn();

  await beginDuringSwitchTo(workspaceNames.asAdmin, 'Invite a member', 'Add Member');
  await field(page, 'Email').fill('lena@example.com');
  await page.getByRole('radio', { name: 'Editor' }).tap();
  await press(page, 'Invite');
  await expectOpen(page);
  expect(seededWorkspace(service.db, 'asAdmin').members.at(-1)?.user.email).toBe('lena@example.com');

  await openDrawer(page);
  await workspaceTile(page, workspaceNames.empty).tap();
  await expectOpen(page);
  await beginDuringSwitchTo(workspaceNames.asAdmin, 'Connect an account', 'Social Networks');
  await press(page, 'Facebook', 'Group (via reminders)');
  await field(page, 'Group Link').fill('https://www.facebook.com/groups/hikers');
  await press(page, 'Connect');
  await expect(page.getByText('Successfully connected Facebook Group!')).toBeVisible();
  expect(seededWorkspace(service.db, 'asAdmin').accounts.at(-1)).toMatchObject({ name: 'hikers' });
});

test('the current workspace is in sight, however many there are, also on a small phone', async ({
  page,
  service,
  signIn,
}) => {
  await page.setViewportSize({ width: 320, height: 480 });
  const owner = seededUser(service.db, 'demo');
  const clients = Array.from({ length: 30 }, (_, n) => addWorkspace(service.db, { name: `Client ${n}`, owner }));
  owner.workspace = clients[20]!.id;
  await signIn();
  await openDrawer(page);
  await expect(workspaceTile(page, 'Client 20')).toBeInViewport({ ratio: 1 });
});

test('some entries open above the drawer and some in its place; it starts at the accounts each time', async ({
  page,
  signIn,
}) => {
  await signIn();
  await openDrawer(page);
  for (const [entry, route] of [
    ['+ Add Account', 'AccountsNavigation'],
    ['Contact support', 'CrispChatScreen'],
  ] as const) {
    await button(page, entry).tap();
    await expectOpen(page, 'WorkspaceDrawer', route);
    await page.goBack();
  }
  await tab(page, 'Members').tap();
  await button(page, 'Close').tap();
  await openDrawer(page);
  await expect(tab(page, 'Accounts')).toHaveAttribute('aria-selected', 'true');
  await button(page, 'Account settings').tap();
  await expectOpen(page, 'SettingsNavigation');
});

test('whoever comes back finds what they have been given meanwhile, be it only once there is a connection', async ({
  page,
  context,
  service,
  signIn,
}) => {
  const user = await signIn('client');
  await tab(page, 'Analytics').waitFor();
  const workspace = service.db.workspaces.find(({ members }) => members.some(member => member.user === user))!;
  const member = workspace.members.find(other => other.user === user)!;
  Object.assign(member, { role: 'editor', post_actions: true });
  await comeBack(page);
  await expect(tab(page, 'Home')).toBeVisible();

  const asked = service.requests(accounts).length;
  await context.setOffline(true);
  const failure = page.waitForEvent('requestfailed', request => request.url().endsWith('/accounts'));
  await comeBack(page);
  await failure;
  await context.setOffline(false);
  await expect.poll(() => service.requests(accounts).length).toBe(asked + 1);
});

test('a user without a home tab has the bell on every tab, and the drawer on two', async ({ page, signIn }) => {
  await signIn('client');
  for (const name of ['Analytics', 'Posts', 'Explore']) {
    await tab(page, name).tap();
    await expect(page.getByRole('button', { name: /notifications/i })).toBeVisible();
    await expect(drawerButton(page)).toHaveCount(name === 'Analytics' ? 0 : 1);
  }
  await openDrawer(page);
  await expect(button(page, 'Account settings')).toBeVisible();
});

for (const [who, isPending] of [
  ['client', false],
  ['admin', true],
] as const) {
  test(`${isPending ? 'a member who is only invited' : 'a member who may not post'} cannot add accounts`, async ({
    page,
    service,
    signIn,
  }) => {
    const main = seededWorkspace(service.db, 'main');
    const listed = { id: main.id, name: main.name, owner: { id: main.owner.id } };
    const { id } = seededUser(service.db, who);
    service.always('GET /api/v1/workspaces', {
      answer: [{ ...listed, members: [{ id, pending_invitation: isPending }] }],
    });
    await signIn(who, { workspace: 'main' });
    await openDrawer(page);
    await expect(button(page, 'northlight.travel, Instagram')).toBeVisible();
    await expect(button(page, '+ Add Account')).toHaveCount(0);
  });
}

test.describe('an account', () => {
  test.beforeEach(async ({ page, signIn }) => {
    await signIn();
    await openDrawer(page);
  });

  test('is deleted after a question, whatever the reloads before and after do', async ({ page, service }) => {
    const name = 'northlight.travel, Instagram';
    const confirm = () => page.getByRole('alertdialog').getByRole('button', { name: 'Delete' }).tap();
    await openSheet(page, name);
    await expect(heading(page, 'Instagram · northlight.travel')).toBeVisible();
    await button(page, 'Delete').tap();
    await button(page, 'Cancel').tap();
    await button(page, 'Delete').tap();
    service.next(removal, { status: 403, errors: ['Not yours to delete'] });
    await confirm();
    await expect(page.getByText('Not yours to delete')).toBeVisible();

    await openSheet(page, name);
    await button(page, 'Delete').tap();
    const main = seededWorkspace(service.db, 'main');
    const doomed = main.accounts[1]!;
    main.accounts[0]!.name = 'Renamed';
    await loadBehindTheScenes(page, 'GET_ACCOUNTS', 'accounts');
    await page.getByText('Renamed').waitFor({ state: 'attached' });
    const release = service.hold(removal);
    service.next(accounts, { status: 500 });
    await confirm();
    await expect(page.getByRole('progressbar')).toBeVisible();
    release();
    await expect(page.getByRole('progressbar')).toHaveCount(0);
    await expect(button(page, 'Renamed, Facebook')).toBeVisible();
    await expect(button(page, name)).toHaveCount(0);
    expect(main.accounts).not.toContain(doomed);
  });

  test('takes its figures along from the screens beneath', async ({ page }) => {
    const followers = page.getByRole('button', { name: /^Followers/, includeHidden: true });
    const before = (await followers.textContent())!;
    await openSheet(page, 'Northlight Travel, Facebook');
    await button(page, 'Delete').tap();
    await page.getByRole('alertdialog').getByRole('button', { name: 'Delete' }).tap();
    await expect(followers).not.toHaveText(before);
  });

  test('of WordPress has settings but no reauthorization', async ({ page }) => {
    await openSheet(page, 'Trail Notes');
    await expect(button(page, 'Reauthorize')).toBeDisabled();
    await button(page, 'Account Settings').tap();
    await expectOpen(page, 'WorkspaceDrawer', 'SocialAccountSettingsNavigation');
    await expect(page.getByRole('textbox')).toHaveValue('Trail Notes');
  });

  test('is reauthorized by the road of its network', async ({ page, service }) => {
    async function reauthorize(name: string) {
      await openSheet(page, name);
      await button(page, 'Reauthorize').tap();
    }

    await reauthorize('Slow Travellers');
    await expect(page.getByText(/^Successfully reauthorized Slow Travellers/)).toBeVisible();

    const askForPage = 'GET /api/v1/accounts/connect/:network';
    service.next(askForPage, { status: 500, errors: ['No page'] });
    await reauthorize('Northlight Films');
    await expect(page.getByText('No page')).toBeVisible();
    expect(service.requests(askForPage)).toMatchObject([
      { params: { network: 'youtube' }, query: { reauthorize: 'true' } },
    ]);

    await reauthorize('Северное сияние');
    await expect(field(page, 'Telegram Group or Channel')).not.toHaveValue('');
    await button(page, 'Cancel').tap();

    await reauthorize('maya.outside');
    await expect(button(page, 'Professional (via Facebook)')).toBeVisible();
  });
});
