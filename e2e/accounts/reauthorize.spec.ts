import type { Page } from '@playwright/test';

import type { Account } from '@/foundation/records';

import type { Service } from '../../service';
import { cards, chooseView, openPosts, seedOnly } from '../posts/support';
import { expect, seededUser, seededWorkspace, test } from '../support';
import { expectRoute, openAuthSession, openLink, openRoute, openRoutes } from '../support/bridge';
import { answer, authorizationOpenedBy, press } from '../support/connection';
import { button, field } from '../support/locators';
import { stopTime } from '../support/time';
import { followReminder } from '../support/workspaces';

const ASK = 'GET /api/v1/accounts/connect/:network';
const FINISH = 'PUT /api/v1/accounts/:network/:id/reauthenticate';

const report = (page: Page) => page.getByRole('dialog', { name: 'Reauthorize' }).getByRole('status');
const drawerRow = (page: Page, { name }: Account) => page.getByRole('button', { name: `${name}, ` });

/** Leaves the workspace only these accounts, all without access, so that the drawer shows them without scrolling. */
function lapse(service: Service, ...names: string[]) {
  const workspace = seededWorkspace(service.db, 'main');
  workspace.accounts = names.map(name => workspace.accounts.find(account => account.name === name)!);
  for (const account of workspace.accounts) account.permissions = { can_access: false };
  return workspace.accounts as [Account, Account, Account];
}

async function openDrawer(page: Page, signIn: () => Promise<unknown>) {
  await signIn();
  await expectRoute(page, 'HomeScreen');
  await openRoute(page, 'WorkspaceDrawer');
}

async function start(page: Page, account: Account, ...further: string[]) {
  await drawerRow(page, account).click();
  await press(page, 'Reauthorize', ...further);
}

async function expectRestored(page: Page, account: Account) {
  await expect(drawerRow(page, account)).not.toHaveAccessibleName(/No access/);
  await expect(page.getByRole('dialog')).toHaveCount(0);
}

async function reauthorize(page: Page, account: Account, ...further: string[]) {
  await answer(await authorizationOpenedBy(page, () => start(page, account, ...further)), 'Allow');
  await expect(report(page)).toHaveText(`Successfully reauthorized\n${account.name}`);
  await expect.poll(() => openRoutes(page)).toEqual(['WorkspaceDrawer']);
  await expectRestored(page, account);
}

const walks = {
  'Facebook, X, LinkedIn and Pinterest': [
    'Northlight Tromsø',
    'Northlight Support',
    'Northlight Travel GmbH',
    'Northlight Ideas',
  ],
  'Google, YouTube, TikTok, Threads and Mastodon': [
    'Northlight Store Berlin-Mitte',
    'Northlight Films',
    'northlight.clips',
    'northlight.daily',
    'Northlight Fediverse',
  ],
};

for (const [networks, names] of Object.entries(walks)) {
  test(`${networks} are reauthorized at their pages`, async ({ page, service, signIn }) => {
    test.slow();
    const accounts = lapse(service, ...names);
    await openDrawer(page, signIn);
    for (const account of accounts) await reauthorize(page, account);
  });
}

test('only who connected an Instagram account chooses its way anew', async ({ page, service, signIn }) => {
  test.slow();
  const [viaFacebook, direct, foreign] = lapse(service, 'northlight.travel', 'maya.outside', 'northlight.archive');
  Object.assign(foreign, { locked: false, added_by: seededUser(service.db, 'admin').id });
  await openDrawer(page, signIn);

  await reauthorize(page, viaFacebook, 'Professional', 'Continue');
  await reauthorize(page, direct, 'Professional (via Facebook)', 'Confirm');
  await reauthorize(page, foreign);
  expect(service.requests(FINISH)).toMatchObject([
    { params: { network: 'instagram' }, body: { type: 'ig_business' } },
    { params: { network: 'facebook' }, body: { type: 'instagram' } },
    { params: { network: 'facebook' }, body: { type: 'ig_business' } },
  ]);
});

test('the posts that have waited for the access no longer say so', async ({ page, service, signIn }) => {
  const [group] = lapse(service, 'Slow Travellers of Scandinavia, the Baltics and the Far North 🏔️');
  const scheduled_at = new Date(service.db.now()).toISOString();
  seedOnly(service, [{ account_id: group.id, state: 'scheduled_reauth', scheduled_at }]);
  await signIn();
  await openPosts(page);
  await chooseView(page, 'List View');
  await expect(cards(page)).toContainText('Reauth');
  await openRoute(page, 'WorkspaceDrawer');
  await start(page, group);
  await expectRestored(page, group);
  await page.goBack();
  await expect(cards(page)).toContainText('Scheduled');
});

test('Telegram and Bluesky are reauthorized in their dialogs', async ({ page, service, signIn }) => {
  const [telegram, bluesky] = lapse(service, 'Северное сияние · Deals', 'northlight.example.com');
  bluesky.username = '@northlight.example.com';
  await openDrawer(page, signIn);

  await start(page, telegram);
  await expect(field(page, 'Telegram Group or Channel')).toHaveValue(telegram.social_id);
  await page.getByRole('switch').click();
  await press(page, 'Confirm');
  await expect(page.getByText(`Successfully reauthorized ${telegram.social_id}`)).toBeVisible();
  await expectRestored(page, telegram);

  await start(page, bluesky);
  await expect(field(page, 'Username')).toHaveValue('northlight.example.com');
  await press(page, 'Reauthorize');
  await expect(page.getByText('Invalid username or app password.')).toBeVisible();
  await page.getByLabel('Bluesky App Password', { exact: true }).fill('abcd-efgh-ijkl-mnop');
  await press(page, 'Reauthorize');
  await expect(page.getByText('Successfully reauthorized Bluesky account!')).toBeVisible();
  await expectRestored(page, bluesky);
});

test('the settings confirm the name of a Threads account, and reauthorize WordPress', async ({
  page,
  service,
  signIn,
}) => {
  const [threads, wordpress] = lapse(service, 'northlight.daily', 'The Northlight Journal');
  threads.threads_reminder = true;
  await openDrawer(page, signIn);

  await drawerRow(page, threads).click();
  await press(page, 'Account Settings');
  await expectRoute(page, 'AccountSettingsScreen');
  await press(page, 'Reauthorize');
  const username = field(page, 'Confirm Threads Username');
  await expect(username).toHaveValue(threads.social_id);
  await username.fill('');
  await expect(button(page, 'Confirm')).toBeDisabled();
  await username.fill('north&light');
  await answer(await authorizationOpenedBy(page, () => press(page, 'Confirm')), 'Allow');
  await expect(report(page)).toContainText('Successfully reauthorized');
  expect(service.requests(ASK)).toMatchObject([{ query: { username: 'north&light' } }]);
  await press(page, 'Cancel', 'Back');

  await drawerRow(page, wordpress).click();
  await press(page, 'Account Settings');
  await expectRoute(page, 'AccountSettingsScreen');
  wordpress.admins = [{ id: 1, name: 'A new author', default: true }];
  await answer(await authorizationOpenedBy(page, () => press(page, 'Reauthorize')), 'Allow');
  await expect(report(page)).toHaveText('Successfully reauthorized\nThe Northlight Journal');
  await press(page, 'Posting as');
  await expect(page.getByRole('button', { name: /^Post as/ })).toContainText('A new author');
});

test('a link counts only for the account that is being reauthorized, and once', async ({ page, service, signIn }) => {
  const [account, other] = lapse(service, 'Northlight Films', 'northlight.clips');
  await openDrawer(page, signIn);
  await drawerRow(page, account).waitFor();
  await openLink(page, `reconnect?account_id=${account.id}&code=unasked`);

  const window = await authorizationOpenedBy(page, () => start(page, account));
  await openLink(page, `reconnect?account_id=${other.id}&code=foreign`);
  const release = service.hold(FINISH);
  await answer(window, 'Refuse');
  await expect(report(page)).toHaveText('Reauthorizing\nNorthlight Films');
  release();
  await expect(report(page)).toHaveText('Failed to reauthorize\nNorthlight Films');
  await expect(page.getByText('Access was not granted.')).toBeVisible();
  await openLink(page, `reconnect?account_id=${account.id}&code=again`);

  await expect.poll(() => openRoutes(page)).toEqual(['WorkspaceDrawer']);
  expect(service.requests(FINISH)).toMatchObject([{ body: { code: '' } }]);
});

test('an account is reauthorized also after a tapped reminder of another workspace', async ({
  page,
  service,
  signIn,
}) => {
  const [account] = lapse(service, 'Northlight Films');
  await openDrawer(page, signIn);
  const window = await authorizationOpenedBy(page, () => start(page, account));
  await followReminder(page, service);
  await answer(window, 'Allow');
  await expect(report(page)).toHaveText('Successfully reauthorized\nNorthlight Films');
});

test('for an account that is gone nothing is sent, and the report closes only itself', async ({
  page,
  service,
  signIn,
}) => {
  await openDrawer(page, signIn);
  await openAuthSession(page, 'reconnect', 'about:blank', 1);
  await page.clock.install();
  await stopTime(page);
  await openLink(page, 'reconnect?account_id=1&code=c');
  await expect(report(page)).toHaveText('Failed to reauthorize');

  await openRoute(page, 'AccountsNavigation');
  await page.clock.resume();
  await expect.poll(() => openRoutes(page)).toEqual(['WorkspaceDrawer', 'AccountsNavigation']);
  expect(service.requests(FINISH)).toEqual([]);
});

test('an answer that never comes does not lock the app', async ({ page, service, signIn }) => {
  const [account] = lapse(service, 'Northlight Films');
  service.hold(FINISH);
  await page.clock.install();
  await openDrawer(page, signIn);
  await answer(await authorizationOpenedBy(page, () => start(page, account)), 'Allow');
  await expect(report(page)).toContainText('Reauthorizing');
  await page.clock.fastForward(60_000);
  await expect(report(page)).toContainText('Failed to reauthorize');
  await expect.poll(() => openRoutes(page)).toEqual(['WorkspaceDrawer']);
});
