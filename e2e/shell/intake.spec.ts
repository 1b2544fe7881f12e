import type { Page } from '@playwright/test';

import { cast, expect, seededWorkspace, test, workspaceNames } from '../support';
import { enterCredentials } from '../support/auth';
import {
  dispatch,
  expectRoute,
  openAuthSession,
  openLink,
  openRoute,
  openRoutes,
  shareInto,
  tapPush,
} from '../support/bridge';
import { accounts, openComposer, send } from '../support/composer';
import { homeTab } from '../support/locators';
import { somePostId } from '../support/posts';
import { openDrawer, workspaceTile } from '../support/workspaces';

const switchWorkspace = 'PUT /api/v1/users/:id/default_workspace';
const authenticate = 'POST /api/v1/oauth/authenticate';

const text = (data: string) => [{ data, mimeType: 'text/plain' }];

test.describe('push messages', () => {
  test('each type opens its screen, a new one every time', async ({ page, service, signIn }) => {
    await signIn();
    await homeTab(page).waitFor();
    const workspaceId = String(seededWorkspace(service.db, 'main').id);

    const cases = [
      ['story', 'ReminderPostScreen'],
      ['post_reminder', 'ReminderPostScreen'],
      ['post_approval', 'PostDetailsModalScreen'],
      ['post_failed', 'PostDetailsModalScreen'],
      ['something_new', undefined],
      ['reauth', 'WorkspaceDrawer'],
      ['empty_queue', 'NewPostNavigation'],
    ];
    const opened: string[] = [];
    for (const [type, route] of cases) {
      await tapPush(page, { type, postId: somePostId(service), workspaceId });
      if (route) opened.push(route);
      await expect.poll(() => openRoutes(page), type).toEqual(opened);
    }
    expect(service.requests(switchWorkspace)).toEqual([]);
  });

  for (const composer of ['NewPostNavigation', 'NewDraftScreen']) {
    test(`an empty queue leads back to the post that is being written in ${composer}`, async ({
      page,
      service,
      signIn,
    }) => {
      await signIn();
      await homeTab(page).waitFor();
      await openRoute(page, composer);
      const post = page.getByRole('textbox', { name: 'Text', exact: true });
      await post.fill('Written for an hour');
      await tapPush(page, { type: 'post_note', postId: somePostId(service) });
      await expect.poll(() => openRoutes(page)).toEqual([composer, 'PostDetailsModalScreen']);

      await tapPush(page, { type: 'empty_queue' });
      await expect.poll(() => openRoutes(page)).toEqual([composer]);
      await expect(post).toHaveValue('Written for an hour');
    });
  }

  test('one that has started the app waits for the tabs', async ({ page, service, signIn }) => {
    const answer = service.hold('GET /api/v1/workspaces');
    await signIn();
    await tapPush(page, { type: 'post_note', postId: somePostId(service) });
    answer();
    await expectRoute(page, 'PostDetailsModalScreen', { postId: somePostId(service) });
  });

  test('one that has started the app after the session’s end waits for the sign-in', async ({
    page,
    service,
    signIn,
  }) => {
    const refuse = service.hold('GET /api/v1/workspaces', { status: 401 });
    await signIn();
    await tapPush(page, { type: 'post_failed', postId: somePostId(service) });
    service.endSessions();
    refuse();
    await expectRoute(page, 'WelcomeAndToolsScreen');
    await openRoute(page, 'SignInScreen');
    await enterCredentials(page, cast.demo.email);
    await expectRoute(page, 'PostDetailsModalScreen', { postId: somePostId(service) });
  });

  test('news opens its page, but no address of another scheme', async ({ page, context, service, signIn }) => {
    await signIn();
    await homeTab(page).waitFor();
    const opened = context.waitForEvent('page');
    await tapPush(page, { type: 'product_idea', url: 'mailto:a@example.com' });
    await tapPush(page, { type: 'product_update', url: `${service.url}/local` });
    await expect(await opened).toHaveURL(/\/local$/);
    expect(context.pages()).toHaveLength(2);
  });

  test('a reminder of another workspace switches first, and nothing of the old one stays open', async ({
    page,
    service,
    signIn,
  }) => {
    await signIn();
    await homeTab(page).waitFor();
    await openRoute(page, 'PostDetailsScreen', { postId: somePostId(service) });
    await expectRoute(page, 'PostDetailsScreen');

    const workspaceId = String(seededWorkspace(service.db, 'asAdmin').id);
    const postId = somePostId(service, 'asAdmin');
    await tapPush(page, { type: 'post_reminder', postId, workspaceId });
    await expectRoute(page, 'ReminderPostScreen', { postId });
    expect(service.requests('GET /api/v1/accounts').at(-1)?.headers['kavori-workspace-id']).toBe(workspaceId);

    await page.goBack();
    await page.getByRole('tab', { name: 'My posts' }).waitFor();
    await expectRoute(page, 'PostsTab');
  });

  test('a reminder of the workspace that the user is about to leave calls that off', async ({
    page,
    service,
    signIn,
  }) => {
    await signIn();
    await openDrawer(page);
    const release = service.hold(switchWorkspace);
    await workspaceTile(page, workspaceNames.asAdmin).tap();
    const postId = somePostId(service);
    await tapPush(page, { type: 'post_reminder', postId, workspaceId: String(seededWorkspace(service.db, 'main').id) });
    await expectRoute(page, 'ReminderPostScreen', { postId });
    expect(service.requests(switchWorkspace)).toHaveLength(2);
    release();
  });

  test('a refused switch says so, and one without a workspace is only reported', async ({ page, service, signIn }) => {
    await signIn();
    await homeTab(page).waitFor();
    await tapPush(page, { type: 'story', postId: '12', workspaceId: '' });
    await expect
      .poll(() => page.evaluate(() => deviceBridge!.crashReports))
      .toContainEqual(expect.objectContaining({ message: 'Debug push notification' }));

    service.next(switchWorkspace, { status: 403, errors: ['You have left this workspace.'] });
    await tapPush(page, { type: 'story', postId: '12', workspaceId: '999' });
    await expect(page.getByText('You have left this workspace.')).toBeVisible();
    expect(await openRoutes(page)).toEqual([]);
  });

  test('a refreshed token reaches the service', async ({ page, signIn }) => {
    const user = await signIn();
    await homeTab(page).waitFor();
    await page.evaluate(() => deviceBridge!.refreshPushToken('token-2'));
    await expect.poll(() => [...user.pushTokens]).toEqual(['token-2']);
  });
});

test.describe('links', () => {
  async function signInWithNetwork(page: Page, name: string) {
    await page.goto('/');
    await expectRoute(page, 'WelcomeAndToolsScreen');
    const network = await openAuthSession(page, 'login', '/api/v1/oauth/login-url?provider=google');
    await network.getByText(`Continue as ${name}`).click();
  }

  for (const [who, route] of [
    ['demo', 'HomeScreen'],
    ['twoFactor', 'TwoFAScreen'],
    ['unconfirmed', 'EmailConfirmationScreen'],
  ] as const) {
    test(`a social sign-in leads ${who} to ${route}`, async ({ page, service }) => {
      await signInWithNetwork(page, cast[who].name);
      await expectRoute(page, route, who === 'demo' ? undefined : { email: cast[who].email });
      expect(service.requests(authenticate)).toMatchObject([{ body: { provider: 'google', language: 'en_US' } }]);
    });
  }

  test('a login link counts only for a session that the app has opened, and once', async ({ page, service }) => {
    await page.goto('/');
    await expectRoute(page, 'WelcomeAndToolsScreen');
    await openLink(page, 'login?code=foreign&provider=google');
    await openAuthSession(page, 'login', 'about:blank');
    await openLink(page, 'login?code=own&provider=google');
    await openLink(page, 'login?code=again&provider=google');

    await expect(page.getByText('The sign-in has expired.')).toBeVisible();
    expect(service.requests(authenticate)).toMatchObject([{ body: { code: 'own' } }]);
  });

  test('connecting and reauthorizing open their screens', async ({ page, service, signIn }) => {
    service.next('GET /api/v1/accounts/:network', { answer: { accounts: [] } });
    await signIn();
    await homeTab(page).waitFor();
    const network = await openAuthSession(page, 'connect', 'about:blank');
    await openLink(page, 'connect?type=fb_page&code=a%20b#_=_');
    await expectRoute(page, 'AddNewAccountScreen', { type: 'fb_page', code: 'a b' });
    await expect.poll(() => network.isClosed()).toBe(true);
    await page.goBack();
    await expectRoute(page, 'SelectAccountProviderScreen');

    await openAuthSession(page, 'reconnect', 'about:blank', 42);
    await openLink(page, 'reconnect?account_id=42&code=c');
    await expectRoute(page, 'AccountReauthorization', { accountId: '42', code: 'c' });
  });
});

test.describe('shared content', () => {
  test('a text opens the composer and has its link read, but not again after a remount', async ({
    page,
    service,
    signIn,
  }) => {
    await signIn();
    await shareInto(page, { target: 'composer', entries: text('See https://example.com/1 and https://example.org/2') });
    await expect.poll(() => openRoutes(page)).toEqual(['NewPostNavigation']);
    const linkRequests = () => service.requests().filter(({ route }) => route === 'POST /api/v1/posts/links');
    await expect.poll(linkRequests).toHaveLength(1);

    await page.getByRole('textbox', { name: 'Text' }).waitFor();
    await openRoute(page, 'RootNavigation');
    await page.getByRole('button', { name: 'Discard' }).tap();
    await expect.poll(() => openRoutes(page)).toEqual([]);
    await dispatch(page, 'SET_REMOUNT', { value: true });
    await expect.poll(() => service.requests('GET /api/v1/users/me').length).toBe(2);
    await homeTab(page).waitFor();
    await page.waitForLoadState('networkidle');
    expect(await openRoutes(page)).toEqual([]);
  });

  test('a post that is being written goes only with its writer’s consent', async ({ page, signIn }) => {
    await signIn();
    await page.getByRole('button', { name: 'Create post' }).tap();
    const post = page.getByRole('textbox', { name: 'Text', exact: true });
    await post.fill('Written for an hour');

    const share = () => shareInto(page, { target: 'composer', entries: text('A quote') });
    await share();
    await page.getByRole('button', { name: 'Cancel' }).tap();
    await expect(page.getByRole('alertdialog')).toBeHidden();
    await expect(post).toHaveValue('Written for an hour');

    await share();
    await page.getByRole('button', { name: 'Discard' }).tap();
    await expect(post).toHaveValue('A quote');
  });

  test('while a post is being sent, a share waits: a failure keeps the post', async ({ page, service, signIn }) => {
    await signIn();
    await openComposer(page, accounts.facebook);
    const post = page.getByRole('textbox', { name: 'Text', exact: true });
    await post.fill('Written for an hour');
    const answer = service.hold('POST /api/v1/posts/schedule/publish', { status: 500 });
    await send(page, 'Publish');
    await expect(page.getByText('Publishing', { exact: true })).toBeVisible();
    await shareInto(page, { target: 'composer', entries: text('The next one') });
    await expect(page.getByText('Publishing', { exact: true })).toBeVisible();
    expect(await page.getByRole('alertdialog').count()).toBe(0);

    answer();
    await page.getByRole('button', { name: 'Cancel' }).tap();
    await expect(post).toHaveValue('Written for an hour');
  });

  test('the downloader takes the last address, also signed out', async ({ page }) => {
    await page.goto('/');
    await shareInto(page, { target: 'downloader', entries: text('https://example.com/1 or https://example.org/2') });
    await expectRoute(page, 'DownloaderToolScreen', { initialUrl: 'https://example.org/2' });
  });
});
