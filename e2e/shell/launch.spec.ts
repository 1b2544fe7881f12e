import type { Page, Route } from '@playwright/test';

import { cast, expect, password, seededUser, seededWorkspace, test } from '../support';
import { dispatch, expectRoute, openRoute, openRoutes, tapPush } from '../support/bridge';
import { homeLoaded } from '../support/home';
import { heading, homeTab } from '../support/locators';
import { stopTime } from '../support/time';
import { makeDefault, openDrawer, workspaceTile } from '../support/workspaces';
import { somePostId } from '../support/posts';

const releases = 'GET /api/v1/mobile/releases';
const workspaces = 'GET /api/v1/workspaces';
const profile = 'GET /api/v1/users/me';
const trending = 'GET /api/v1/trending_posts';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const loadFailed = (page: Page) => page.getByRole('heading', { name: 'We couldn’t load your workspaces' });
const forcedScreen = 'MustEnableTwoFAScreen';

const release = (latest: string, minimum: string) => ({
  latest: { ios: '99', android: latest, title: 'Faster calendars', updates: ['Months open at once'] },
  minimum: { ios: '99', android: minimum },
});

/** Notes every route that is in front at any change of the page, however briefly. */
async function watchRoutes(page: Page) {
  await page.addInitScript(() => {
    const seen = new Set<string | undefined>();
    Object.assign(window, { seen });
    new MutationObserver(() => seen.add(globalThis.appBridge?.currentRoute()?.name)).observe(document, {
      childList: true,
      subtree: true,
    });
  });
  const all = () => page.evaluate(() => [...(window as unknown as { seen: Set<string | undefined> }).seen]);
  return async () => (await all()).filter(name => name && !name.endsWith('Navigation'));
}

test.describe('the first screen', () => {
  test('a newcomer signs in and sees the workspace', async ({ page, service }) => {
    await page.goto('/');
    await expectRoute(page, 'WelcomeAndToolsScreen');
    await page.evaluate(() => (deviceBridge!.pushToken = 'token-1'));
    await openRoute(page, 'SignInScreen');
    await page.getByRole('textbox', { name: /e-?mail/i }).fill(cast.demo.email);
    await page.getByLabel('Password', { exact: true }).fill(password);
    await button(page, /^sign in$/i).tap();

    await expect(homeTab(page)).toBeVisible();
    await expect.poll(() => [...seededUser(service.db, 'demo').pushTokens]).toEqual(['token-1']);
    await page.reload();
    await expect(homeTab(page)).toBeVisible();
  });

  for (const [who, route] of [
    ['demo', 'HomeScreen'],
    ['newcomer', 'OnboardingQuestionnaireScreen'],
  ] as const) {
    test(`${who} sees ${route} and nothing before it`, async ({ page, service, signIn }) => {
      const seen = await watchRoutes(page);
      service.next(workspaces, { delay: 400 });
      await signIn(who);
      await expectRoute(page, route);
      expect(await seen()).toEqual([route]);
    });
  }

  test('without a current workspace the chooser comes, also when the profile is the slower answer', async ({
    page,
    service,
    signIn,
  }) => {
    const seen = await watchRoutes(page);
    service.next(profile, { delay: 600 });
    await signIn('undecided');
    await expectRoute(page, 'MainTabNavigation');
    await expect(page.getByRole('tab')).toHaveCount(0);
    expect(await seen()).toEqual([]);
  });

  test('a workspace that was chosen on another device becomes the current one', async ({ page, service, signIn }) => {
    const user = await signIn('undecided');
    await expectRoute(page, 'MainTabNavigation');
    user.workspace = seededWorkspace(service.db, 'main').id;
    await page.reload();
    await expect.poll(() => service.requests('GET /api/v1/accounts')).toMatchObject([{ status: 200 }]);
  });

  test('a user who was removed from the saved workspace goes to the profile’s, else to the chooser', async ({
    page,
    service,
    signIn,
  }) => {
    const user = await signIn();
    await homeLoaded(page);
    const [main, other] = [seededWorkspace(service.db, 'main'), seededWorkspace(service.db, 'asAdmin')];
    main.members.find(member => member.user !== user)!.role = 'owner';
    main.members = main.members.filter(member => member.user !== user);
    const chooser = page.getByRole('heading', { name: 'Select Workspace' });

    await page.reload();
    await expect(chooser).toBeVisible();

    user.workspace = other.id;
    service.next(makeDefault, { status: 500, errors: ['Could not switch'] });
    await page.reload();
    await expect(page.getByText('Could not switch')).toBeVisible();
    await expect(chooser).toBeVisible();

    await page.reload();
    await openDrawer(page);
    await expect(workspaceTile(page, other.name)).toBeChecked();
    await expect(button(page, 'cafe.zoe, Instagram')).toBeVisible();
    expect(service.requests().filter(({ status }) => status === 403)).toEqual([]);
  });

  test('the launch asks before it draws, and leaves nothing of an ended session to the next sign-in', async ({
    page,
    service,
    signIn,
  }) => {
    await signIn('demo', { language: 'de_DE' });
    await expect(button(page, 'Beitrag erstellen')).toBeVisible();
    expect(service.requests(workspaces)).toHaveLength(1);

    // Nothing is drawn until the saved language's table is there, or its time is up.
    await page.clock.install();
    await stopTime(page);
    const table = new Promise<Route>(resolve => void page.route('**/de-*.js', resolve, { times: 1 }));
    service.endSessions();
    await page.reload({ waitUntil: 'commit' });
    await expect.poll(() => page.evaluate(() => localStorage.getItem('insecure:refreshToken'))).toBeNull();
    await (await table).continue();
    await page.clock.resume();

    await expectRoute(page, 'WelcomeAndToolsScreen');
    await openRoute(page, 'SignInScreen');
    await page.getByRole('textbox', { name: /e-?mail/i }).fill(cast.demo.email);
    await page.locator('[type=password]').fill(password);
    const answer = service.hold(workspaces);
    await page.keyboard.press('Enter');
    await expect.poll(() => service.requests(workspaces).length).toBe(3);
    await expect(button(page, 'Erneut versuchen')).toHaveCount(0);
    answer();
    await expect(button(page, 'Beitrag erstellen')).toBeVisible();
  });

  test('the home’s loads leave before its file has come, and only once', async ({ page, service, signIn }) => {
    const file = new Promise<Route>(resolve => void page.route('**/HomeScreen-*.js', resolve, { times: 1 }));
    // The page counts as loaded only with that file.
    const opened = signIn();
    await expect.poll(() => service.requests(trending)).toHaveLength(1);
    await (await file).continue();
    await opened;
    await homeLoaded(page);
    expect(service.requests(trending)).toHaveLength(1);
  });

  test('an expired token is renewed; an ended session leads to the sign-in', async ({ page, service, signIn }) => {
    const seen = await watchRoutes(page);
    await signIn();
    await expect(homeTab(page)).toBeVisible();

    service.expireTokens();
    await page.reload();
    await expect(homeTab(page)).toBeVisible();
    expect(await seen()).toEqual(['HomeScreen']);

    service.endSessions();
    await page.reload();
    await expectRoute(page, 'WelcomeAndToolsScreen');
    expect(await seen()).toEqual(['WelcomeAndToolsScreen']);
  });

  test('a session without a stored token is ended', async ({ page, signIn }) => {
    await signIn();
    await expect(homeTab(page)).toBeVisible();
    await page.evaluate(() => localStorage.removeItem('insecure:authorizationToken'));
    await page.reload();
    await expectRoute(page, 'WelcomeAndToolsScreen');
  });

  test('the profile’s language wins over the device’s, at the next start before the service answers', async ({
    page,
    service,
    signIn,
  }) => {
    await signIn('demo', { language: 'de_DE' });
    await expect(button(page, 'Beitrag erstellen')).toBeVisible();

    service.always(workspaces, { status: 503 });
    service.always(profile, { status: 503 });
    await page.reload();
    await expect(button(page, 'Erneut versuchen')).toBeVisible();
  });
});

test.describe('a service that fails', () => {
  test('one that never answers is waited for only so long, and its late answer still counts', async ({
    page,
    service,
    signIn,
  }) => {
    await page.clock.install();
    const answers = [service.hold(releases), service.hold(workspaces), service.hold(profile)];
    await signIn();
    await expect.poll(() => service.requests(workspaces).length).toBe(1);
    service.always(workspaces, { silent: true });
    await page.clock.runFor(8000);
    await expect(loadFailed(page)).toBeVisible();

    answers.forEach(answer => answer());
    await expect(homeTab(page)).toBeVisible();
  });

  test('the launch tries again by itself', async ({ page, service, signIn }) => {
    service.next(workspaces, { status: 500 });
    await signIn();
    await expect(loadFailed(page)).toBeVisible();
    await expect(homeTab(page)).toBeVisible();
  });

  test('a home that is there already is not loaded again by the next attempt', async ({ page, service, signIn }) => {
    service.next(profile, { status: 500 });
    await signIn();
    await homeLoaded(page);
    await expect.poll(() => service.requests(profile)[1]?.status).toBe(200);
    await button(page, /^Notifications/).click();
    await expect(heading(page, 'Today')).toBeVisible();
    expect(service.requests(trending)).toHaveLength(1);
  });

  test('the user can try again, or sign out', async ({ page, service, signIn }) => {
    service.always(workspaces, { status: 500 });
    await page.clock.install();
    await signIn();
    await expect(loadFailed(page)).toBeVisible();
    await stopTime(page);
    const asked = service.requests(workspaces).length;
    await button(page, 'Try again').tap();
    await expect.poll(() => service.requests(workspaces).length).toBeGreaterThan(asked);

    await page.clock.resume();
    await button(page, 'Logout').tap();
    await expectRoute(page, 'WelcomeAndToolsScreen');
  });
});

test.describe('updates', () => {
  test('a newer release is offered once, and can be put off', async ({ page, service, signIn }) => {
    service.db.release = release('1.10.0', '0.9');
    await signIn();
    await expect(page.getByText("What's new in v1.10.0")).toBeVisible();
    await expect(page.getByRole('listitem')).toHaveText(['Months open at once']);
    await button(page, /not now/i).tap();
    await expect(homeTab(page)).toBeVisible();

    await page.reload();
    await expect(homeTab(page)).toBeVisible();
    await page.waitForLoadState('networkidle');
    expect(await openRoutes(page)).toEqual([]);
  });

  test('below the minimum there is only the update screen, whatever becomes of the session', async ({
    page,
    service,
    signIn,
  }) => {
    const seen = await watchRoutes(page);
    service.db.release = release('2.0.0', '1.1');
    service.next(releases, { delay: 600 });
    await signIn();
    await expect(page.getByRole('heading', { name: 'Faster calendars' })).toBeVisible();
    await expect(page.getByRole('button')).toHaveCount(1);
    expect(await seen()).toEqual([]);

    service.endSessions();
    await page.reload();
    await page.waitForLoadState('networkidle');
    await expect(page.getByRole('heading', { name: 'Faster calendars' })).toBeVisible();
    await page.context().route(/play\.google\.com/, route => route.fulfill({ body: '' }));
    const store = page.context().waitForEvent('page');
    await page.getByRole('button').tap();
    await expect(await store).toHaveURL(/play\.google\.com/);
  });

  test('a demand that comes late closes what is open', async ({ page, service, signIn }) => {
    service.db.release = release('2.0.0', '1.1');
    const answer = service.hold(releases);
    await signIn();
    await button(page, 'Create post').tap();
    await expect.poll(() => openRoutes(page)).toEqual(['NewPostNavigation']);
    answer();
    await expect(page.getByRole('heading', { name: 'Faster calendars' })).toBeVisible();
    expect(await openRoutes(page)).toEqual([]);
  });
});

test.describe('two-factor sign-in that the workspace demands', () => {
  test('blocks the way back and holds push messages until it is done', async ({ page, service, signIn }) => {
    await signIn('forcedTwoFactor');
    await expectRoute(page, forcedScreen, { mustEnable: true });
    await tapPush(page, { type: 'post_note', postId: somePostId(service) });
    await page.goBack();
    await page.waitForLoadState('networkidle');
    expect(await openRoutes(page)).toEqual([forcedScreen]);

    await dispatch(page, 'UPDATE_MUST_ENABLE_TFA', { data: { mustEnable: false } });
    await expect.poll(() => openRoutes(page)).toEqual(['PostDetailsModalScreen']);
  });

  test('opens also while the workspaces are refused for that very reason', async ({ page, service, signIn }) => {
    service.always(workspaces, { status: 403 });
    await signIn('forcedTwoFactor');
    await expectRoute(page, forcedScreen, { mustEnable: true });
  });

  test('stays while it shows the backup codes', async ({ page, signIn }) => {
    await signIn('forcedTwoFactor');
    await expectRoute(page, forcedScreen);
    await openRoute(page, forcedScreen, { mustEnable: true, showsBackupCodes: true });
    await dispatch(page, 'UPDATE_MUST_ENABLE_TFA', { data: { mustEnable: false } });
    await tapPush(page, { type: 'reauth' });
    await page.waitForLoadState('networkidle');
    expect(await openRoutes(page)).toEqual([forcedScreen]);

    await page.goBack();
    await expect.poll(() => openRoutes(page)).toEqual(['WorkspaceDrawer']);
  });

  test('a demand that was dropped between two starts is not shown again', async ({ page, service, signIn }) => {
    const seen = await watchRoutes(page);
    const user = await signIn('forcedTwoFactor');
    await expectRoute(page, forcedScreen);

    seededWorkspace(service.db, 'main').members.find(member => member.user === user)!.require_2fa = false;
    await page.reload();
    await expect(homeTab(page)).toBeVisible();
    expect(await seen()).toEqual(['HomeScreen']);
  });
});
