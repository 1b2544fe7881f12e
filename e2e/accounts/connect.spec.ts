import type { Page } from '@playwright/test';

import type { Service } from '../../service';
import type { Fault } from '../../service/http/faults';
import { beginAuthorization } from '../../service/state/connections';
import { expect, seededWorkspace, test } from '../support';
import { expectRoute, openLink, openRoute, openRoutes, tapPush } from '../support/bridge';
import { answer, authorizationOpenedBy, press } from '../support/connection';
import { banner, button, field } from '../support/locators';
import { followReminder, makeDefault } from '../support/workspaces';

const row = (page: Page, name: string) => page.getByRole('listitem').filter({ hasText: name });
const connectButton = (page: Page, name: string) => button(page, `+ Connect: ${name}`);
const lastAccount = (service: Service) => seededWorkspace(service.db, 'main').accounts.at(-1);

const allow = async (page: Page, ...names: string[]) =>
  answer(await authorizationOpenedBy(page, () => press(page, ...names)), 'Allow');

test.beforeEach(async ({ page, signIn }) => {
  await signIn();
  await expectRoute(page, 'HomeScreen');
  await openRoute(page, 'AccountsNavigation');
});

test.describe('through an authorization page', () => {
  const walks: Record<string, { taps: string[]; name: string; type: string; owner?: string }[]> = {
    Facebook: [
      { taps: ['Facebook', 'Profile (via reminders)'], name: 'Maya at Work', type: 'fb_profile' },
      { taps: ['Facebook', 'Page'], name: 'Fjord Cabins', type: 'fb_page' },
      { taps: ['Facebook', 'Location'], name: 'Northlight Bergen', type: 'fb_location', owner: 'Northlight Travel' },
    ],
    'Instagram and LinkedIn': [
      { taps: ['Instagram', 'Professional (via Facebook)', 'Confirm'], name: 'fjord.cabins', type: 'ig_business' },
      { taps: ['Instagram', 'Professional', 'Continue'], name: 'maya.climbs', type: 'instagram' },
      { taps: ['Linkedin', 'Profile'], name: 'Maya Lindqvist-Berg', type: 'in_profile' },
      { taps: ['Linkedin', 'Page'], name: 'Fjord Cabins AS', type: 'in_page' },
    ],
    'the networks with one kind of account': [
      { taps: ['Twitter'], name: 'Northlight Deals', type: 'twitter' },
      { taps: ['Pinterest'], name: 'Cabin Interiors', type: 'pin_business' },
      { taps: ['Youtube'], name: 'Northlight Shorts', type: 'youtube' },
      { taps: ['Tiktok'], name: 'fjord.clips', type: 'tiktok' },
      { taps: ['Google'], name: 'Northlight Store Hamburg', type: 'google', owner: 'maya@example.com' },
      { taps: ['Threads'], name: 'fjord.notes', type: 'threads' },
    ],
  };

  for (const [title, kinds] of Object.entries(walks)) {
    test(`connects ${title}`, async ({ page, service }) => {
      test.slow();
      for (const { taps, name, type, owner } of kinds) {
        await allow(page, ...taps);
        await expect(page.getByRole('listitem').first()).toContainText('Connected');
        await connectButton(page, name).click();
        if (owner) await page.getByRole('menuitem', { name: owner }).click();
        await expect(row(page, name)).toContainText('Connected');
        expect(lastAccount(service)).toMatchObject({ name, type });
        await page.goBack();
        await expect(row(page, name)).toHaveCount(0);
      }
    });
  }

  test('nothing follows a refusal, a closed window or a dismissed choice', async ({ page, service }) => {
    await answer(await authorizationOpenedBy(page, () => press(page, 'Twitter')), 'Refuse');
    await (await authorizationOpenedBy(page, () => press(page, 'Tiktok'))).close();
    await press(page, 'Linkedin', 'Cancel', 'Instagram', 'Professional');
    await page.getByRole('dialog', { name: 'Instagram without Facebook vs. with' }).getByText('Cancel').click();
    await expect(page.getByRole('dialog')).toHaveCount(0);
    expect(service.requests('GET /api/v1/accounts/connect/:network')).toHaveLength(2);

    service.next('GET /api/v1/accounts/connect/:network', { status: 422, errors: ['Not today'] }, { answer: {} });
    await press(page, 'Google');
    await expect(page.getByText('Not today')).toBeVisible();
    await press(page, 'Google');
    await expect(page.getByRole('alertdialog', { name: 'Invalid url' })).toBeVisible();
    await press(page, 'OK');

    await page.evaluate(() => void (window.open = () => null));
    await press(page, 'Google');
    await expect(page.getByText('The page couldn’t be opened.')).toBeVisible();
    await expectRoute(page, 'SelectAccountProviderScreen');
    expect(service.requests('GET /api/v1/accounts/:network')).toEqual([]);
  });

  test('no page opens once the grid is left, or its dialog cancelled', async ({ page, service }) => {
    const pageCalls = ['GET /api/v1/accounts/connect/:network', 'GET /api/v1/accounts/mastodon/application'] as const;
    const answers = pageCalls.map(route => service.hold(route));
    await press(page, 'Mastodon');
    await field(page, 'Enter the Mastodon server').fill('trail.example');
    await page.getByRole('switch').click();
    await press(page, 'Add', 'Cancel');
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await press(page, 'Twitter');
    await expect(button(page, 'Twitter')).toHaveAttribute('aria-busy', 'true');
    await page.goBack();
    await expectRoute(page, 'HomeScreen');
    const opened = page.waitForEvent('popup', { timeout: 1500 }).catch(() => undefined);
    for (const answer of answers) answer();
    expect(await opened).toBeUndefined();
  });

  test('a failed offer says so and returns to the grid; an empty one stays', async ({ page, service }) => {
    const failures: [Fault, string][] = [
      [{ status: 422, errors: ['The grant was revoked'] }, 'The grant was revoked'],
      [{ answer: { errors: ['No channel found'] } }, 'No channel found'],
      [{ status: 502, errors: [] }, 'We couldn’t load the accounts.'],
    ];
    for (const [fault, text] of failures) {
      service.next('GET /api/v1/accounts/:network', fault);
      await allow(page, 'Google');
      await expect(page.getByText(text)).toBeVisible();
      await expectRoute(page, 'SelectAccountProviderScreen');
    }

    service.next('GET /api/v1/accounts/:network', { answer: { accounts: [] } });
    await allow(page, 'Google');
    await expect(page.getByText('No eligible social accounts to add')).toBeVisible();
    await press(page, 'Done');
    await expect.poll(() => openRoutes(page)).toEqual([]);
  });

  test('each row is busy until its own account is there, and a refused one can be tried again', async ({
    page,
    service,
  }) => {
    await allow(page, 'Linkedin', 'Page');
    const add = 'POST /api/v1/accounts/:network';
    const refuseFirst = service.hold(add, { status: 422, errors: ['Limit reached'] });
    await connectButton(page, 'Fjord Cabins AS').click();
    await expect.poll(() => service.requests(add)).toHaveLength(1);
    await connectButton(page, 'Northlight Careers').click();
    await expect(row(page, 'Northlight Careers')).toContainText('Connected');
    await expect(row(page, 'Fjord Cabins AS').getByRole('progressbar')).toBeVisible();

    refuseFirst();
    await expect(page.getByText('Limit reached')).toBeVisible();
    // Also before the reload has told, and where it fails.
    const failReload = service.hold('GET /api/v1/accounts', { status: 500 });
    await connectButton(page, 'Fjord Cabins AS').click();
    await expect(row(page, 'Fjord Cabins AS')).toContainText('Connected');
    failReload();
    await expect.poll(() => service.requests('GET /api/v1/accounts').at(-1)?.status).toBe(500);
    await expect(row(page, 'Fjord Cabins AS')).toContainText('Connected');
  });

  test('a group is posted to by one of its own admins, once the app is installed', async ({ page, service }) => {
    // The grid connects groups by their link, so only the service can turn an authorization into this kind.
    const window = await authorizationOpenedBy(page, () => press(page, 'Facebook', 'Page'));
    await window.goto(beginAuthorization(service.db, { kind: 'fb_group' }));
    await answer(window, 'Allow');

    await expect(page.getByRole('link', { name: 'Install Kavori: Aurora Watchers' })).toBeVisible();
    await expect(connectButton(page, 'Aurora Watchers')).toHaveCount(0);
    await connectButton(page, 'Van Life North').click();
    await expect(page.getByRole('menuitem')).toHaveText([/Maya Lindqvist/]);
    await page.keyboard.press('Escape');

    await connectButton(page, 'Hut to Hut').click();
    await page.getByRole('menuitem', { name: 'Northlight Travel' }).click();
    await expect(row(page, 'Hut to Hut')).toContainText('Connected');
    expect(lastAccount(service)?.admins).toMatchObject([
      { name: 'Maya Lindqvist', default: false },
      { name: 'Northlight Travel', default: true },
    ]);
  });

  test('of the links that the app has not asked for, only that of WordPress counts', async ({
    page,
    context,
    service,
  }) => {
    await openLink(page, 'connect?type=twitter&code=foreign');
    const site = await context.newPage();
    await site.goto('/local');
    await site.getByRole('link', { name: 'Connect a site' }).click();
    await press(site, 'Allow');
    await expect(site.getByText('Go on in the tab of the app.')).toBeVisible();
    await site.close();

    await connectButton(page, 'Cabin Diaries').click();
    await expect(row(page, 'Cabin Diaries')).toContainText('Connected');
    expect(lastAccount(service)).toMatchObject({ provider: 'wordpress_oauth' });
    expect(service.requests('GET /api/v1/accounts/:network')).toHaveLength(1);
  });
});

test.describe('through a dialog', () => {
  test('Telegram needs the confirmation, keeps a refused name and starts afresh', async ({ page, service }) => {
    const name = field(page, 'Telegram Group or Channel');
    await press(page, 'Telegram');
    await name.fill('@private_club');
    await expect(button(page, 'Confirm')).toBeDisabled();
    await page.getByRole('switch').click();
    await press(page, 'Confirm');
    await expect(page.getByText('The bot is not an admin')).toBeVisible();
    await expect(name).toHaveValue('@private_club');

    await press(page, 'Cancel', 'Telegram');
    await expect(name).toHaveValue('');
    await expect(page.getByRole('switch')).not.toBeChecked();
    await name.fill('t.me/northlight_deals');
    await page.getByRole('switch').click();
    await press(page, 'Confirm');
    await expect(page.getByText('Successfully added t.me/northlight_deals')).toBeVisible();
    await expect(page.getByRole('dialog')).toHaveCount(0);
    expect(lastAccount(service)).toMatchObject({ provider: 'telegram', name: 'northlight_deals' });

    await press(page, 'Telegram');
    await name.fill('t.me/lost_and_found');
    await page.getByRole('switch').click();
    service.next('POST /api/v1/accounts/telegram', { lost: true });
    await press(page, 'Confirm');
    await expect(page.getByText('may have gone through')).toBeVisible();
    await press(page, 'Cancel');
    await openRoute(page, 'WorkspaceDrawer');
    await expect(button(page, 'lost_and_found, Telegram')).toBeVisible();
  });

  test('Mastodon asks for the server and goes on at its page', async ({ page, service }) => {
    const server = field(page, 'Enter the Mastodon server');
    await press(page, 'Mastodon');
    await page.getByRole('switch').click();
    await expect(button(page, 'Add')).toBeDisabled();
    await server.fill('no server');
    await press(page, 'Add');
    await expect(page.getByText('No Mastodon server answers')).toBeVisible();

    await server.fill('https://trail.example ');
    await allow(page, 'Add');
    expect(service.requests('GET /api/v1/accounts/mastodon/application').at(-1)?.query).toEqual({
      server_domain: 'https://trail.example ',
      follow: 'true',
    });
    await connectButton(page, 'Maya on the Trail').click();
    await expect(row(page, 'Maya on the Trail')).toContainText('Connected');
    expect(lastAccount(service)).toMatchObject({ server: 'trail.example' });
  });

  test('Bluesky sends one request at a time, and a Facebook group needs only its link', async ({ page, service }) => {
    await press(page, 'Bluesky', 'Add');
    await expect(page.getByText("Username can't be blank.")).toBeVisible();
    await field(page, 'Username').fill('maya.example.com');
    const password = page.getByLabel('Bluesky App Password', { exact: true });
    await expect(password).toHaveAttribute('type', 'password');
    await password.fill('abcd-efgh-ijkl-mnop');
    const release = service.hold('POST /api/v1/accounts/bluesky');
    await button(page, 'Add').dblclick();
    release();
    await expect(page.getByText('Successfully connected Bluesky account!')).toBeVisible();
    expect(service.requests('POST /api/v1/accounts/bluesky').slice(1)).toMatchObject([
      { body: { account: { username: 'maya.example.com', provider: 'bluesky', follow: 'true' } } },
    ]);

    await press(page, 'Facebook', 'Group (via reminders)');
    await expect(button(page, 'Connect')).toBeDisabled();
    await field(page, 'Group Link').fill('my group');
    await press(page, 'Connect');
    await expect(page.getByText('This is not the link of a Facebook group.')).toBeVisible();
    await field(page, 'Group Link').fill('https://www.facebook.com/groups/hikers');
    await press(page, 'Connect');
    await expect(page.getByText('Successfully connected Facebook Group!')).toBeVisible();
    expect(lastAccount(service)).toMatchObject({ type: 'fb_group', name: 'hikers' });
  });
});

test.describe('by hand', () => {
  test('a Threads account takes over what an Instagram account has', async ({ page, service }) => {
    await openRoute(page, 'ConnectThreadsScreen');
    await field(page, 'Username').fill('typed');
    await page.getByRole('link', { name: 'Import from Instagram' }).click();
    await expect(button(page, 'Confirm')).toBeDisabled();
    await press(page, 'Select Instagram Account');
    await page.getByRole('menuitem', { name: 'maya.outside' }).click();
    await press(page, 'Confirm');
    await expect(field(page, 'Name')).toHaveValue('maya.outside');
    // That account has no user name.
    await expect(button(page, 'Connect')).toBeDisabled();

    await field(page, 'Username').fill('not a name');
    await press(page, 'Connect');
    await expect(page.getByText('Social id is invalid.')).toBeVisible();
    await field(page, 'Username').fill('maya.threads');
    await press(page, 'Connect');
    await expect(page.getByText('Successfully connected maya.outside Threads account!')).toBeVisible();
    await expect.poll(() => openRoutes(page)).toEqual([]);
    expect(lastAccount(service)).toMatchObject({
      social_id: 'maya.threads',
      picture: expect.stringContaining('/person/'),
    });
  });

  test('a self-hosted WordPress site needs all three fields', async ({ page, service }) => {
    await openRoute(page, 'WordPressConnectorScreen');
    const password = page.getByLabel('Password', { exact: true });
    await field(page, 'WordPress site URL').fill('https://huts.example');
    await field(page, 'Username or email').fill('maya');
    await password.fill('  ');
    await expect(page.getByText('This field is required')).toBeVisible();
    await expect(button(page, 'Add')).toBeDisabled();

    await password.fill('wrong');
    await press(page, 'Add');
    await expect(page.getByText('The site has refused')).toBeVisible();
    await password.fill('the right one');
    await press(page, 'Add');
    await expectRoute(page, 'SelectAccountProviderScreen');
    expect(lastAccount(service)).toMatchObject({ provider: 'wordpress_basic', name: 'huts.example' });
  });
});

test.describe('after a tapped reminder of another workspace', () => {
  test('the grid, its dialogs and the forms connect where they were opened', async ({ page, service }) => {
    await openRoute(page, 'WordPressConnectorScreen');
    await field(page, 'WordPress site URL').fill('https://huts.example');
    await field(page, 'Username or email').fill('maya');
    await page.getByLabel('Password', { exact: true }).fill('the right one');
    await followReminder(page, service);
    await press(page, 'Back', 'Add');
    await expectRoute(page, 'SelectAccountProviderScreen');
    expect(lastAccount(service)).toMatchObject({ name: 'huts.example' });

    await press(page, 'Facebook', 'Group (via reminders)');
    await field(page, 'Group Link').fill('https://www.facebook.com/groups/hikers');
    await press(page, 'Connect');
    await expect(page.getByText('Successfully connected Facebook Group!')).toBeVisible();
    expect(lastAccount(service)).toMatchObject({ name: 'hikers' });
  });

  test('an authorization is finished where it was begun, and its offer stays there', async ({ page, service }) => {
    const window = await authorizationOpenedBy(page, () => press(page, 'Linkedin', 'Page'));
    await followReminder(page, service);
    await answer(window, 'Allow');
    await expect(row(page, 'Northlight Travel GmbH')).toContainText('Connected');

    await followReminder(page, service);
    await press(page, 'Back');
    await expect(row(page, 'Northlight Travel GmbH')).toContainText('Connected');
    await connectButton(page, 'Fjord Cabins AS').click();
    await expect(row(page, 'Fjord Cabins AS')).toContainText('Connected');
    expect(lastAccount(service)).toMatchObject({ name: 'Fjord Cabins AS' });
  });

  test('an offer that comes during the switch stays where it was asked for', async ({ page, service }) => {
    const window = await authorizationOpenedBy(page, () => press(page, 'Linkedin', 'Page'));
    const release = service.hold(makeDefault);
    const { id, posts } = seededWorkspace(service.db, 'asAdmin');
    await tapPush(page, { type: 'post_reminder', postId: String(posts[0]?.id), workspaceId: String(id) });
    await answer(window, 'Allow');
    await connectButton(page, 'Fjord Cabins AS').click();
    await expect(row(page, 'Fjord Cabins AS')).toContainText('Connected');
    expect(lastAccount(service)).toMatchObject({ name: 'Fjord Cabins AS' });
    release();
  });

  test('an authorization that ends beside an open post leaves both where they are', async ({ page, service }) => {
    const window = await authorizationOpenedBy(page, () => press(page, 'Linkedin', 'Page'));
    await followReminder(page, service);
    await openRoute(page, 'NewPostNavigation');
    await answer(window, 'Allow');
    await expect(banner(page, 'We couldn’t load the accounts')).toBeVisible();
    expect((await openRoutes(page)).at(-1)).toBe('NewPostNavigation');
  });

  test('the drawer adds an account to its own workspace, whatever is open beneath it', async ({ page, service }) => {
    await followReminder(page, service);
    await tapPush(page, { type: 'reauth' });
    await press(page, '+ Add Account', 'Facebook', 'Group (via reminders)');
    await field(page, 'Group Link').fill('https://www.facebook.com/groups/hikers');
    await press(page, 'Connect');
    await expect(page.getByText('Successfully connected Facebook Group!')).toBeVisible();
    expect(seededWorkspace(service.db, 'asAdmin').accounts.at(-1)).toMatchObject({ name: 'hikers' });
  });
});
