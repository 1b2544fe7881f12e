import type { Page } from '@playwright/test';

import { expect, seededUser, test } from '../support';
import { dispatch, expectRoute, openRoute, openRoutes } from '../support/bridge';
import { homeLoaded } from '../support/home';
import { button, drawerButton, heading, tab } from '../support/locators';
import { somePostId } from '../support/posts';

const createButton = (page: Page) => page.getByRole('button', { name: 'Create post' });

const tabNames = (page: Page) =>
  page
    .getByRole('tablist')
    .last()
    .getByRole('tab')
    .evaluateAll(tabs => tabs.map(({ ariaLabel }) => ariaLabel));

test('who may post has five tabs and the create button', async ({ page, signIn }) => {
  await signIn();
  await expect.poll(() => tabNames(page)).toEqual(['Home', 'Explore', 'My posts', 'Media', 'Analytics']);
  await createButton(page).tap();
  await expect.poll(() => openRoutes(page)).toEqual(['NewPostNavigation']);
  await expect(tab(page, 'Home')).toBeHidden();
});

test('who may not post has three tabs and no create button', async ({ page, signIn }) => {
  await signIn('client');
  await expect.poll(() => tabNames(page)).toEqual(['Explore', 'My posts', 'Analytics']);
  await expect(createButton(page)).toHaveCount(0);
});

for (const reducedMotion of ['reduce', 'no-preference'] as const) {
  test(`the keyboard's focus enters a new screen and returns to its opener (motion: ${reducedMotion})`, async ({
    page,
    signIn,
  }) => {
    await page.emulateMedia({ reducedMotion });
    await signIn();
    const focused = page.locator(':focus');
    const menu = drawerButton(page);

    await menu.press('Enter');
    await expect(focused.getByRole('button', { name: 'Account settings', exact: true })).toBeVisible();
    await button(page, 'Account settings').press('Enter');
    await expect(focused.getByRole('button', { name: 'Account', exact: true })).toBeVisible();
    await button(page, 'Account').press('Enter');
    await expect(focused.getByRole('textbox', { name: 'Name' })).toBeVisible();
    await page.keyboard.press('Tab');
    await expect(button(page, 'Change picture')).toBeFocused();

    await button(page, 'Back').press('Enter');
    await expect(button(page, 'Account')).toBeFocused();
    await button(page, 'Back').press('Enter');
    await expect(menu).toBeFocused();
  });
}

test('a route opens by its name from anywhere, and is never open twice', async ({ page, signIn }) => {
  await signIn();
  await expect(tab(page, 'Home')).toBeVisible();

  await openRoute(page, 'NotificationsScreen');
  await openRoute(page, 'ChangeTimezoneScreen');
  await expectRoute(page, 'ChangeTimezoneScreen');
  await page.getByRole('button', { name: 'Back' }).tap();
  await expectRoute(page, 'SettingsScreen');

  await openRoute(page, 'NotificationsScreen');
  await expect.poll(() => openRoutes(page)).toEqual(['NotificationsScreen']);

  await openRoute(page, 'PostsTab');
  await expect(heading(page, 'Calendar')).toBeVisible();
  await expect(tab(page, 'My posts')).toHaveAttribute('aria-selected', 'true');
  expect(await openRoutes(page)).toEqual([]);

  // The same again, now that the tab exists: it must be within reach, not just in sight.
  await tab(page, 'Home').tap();
  await openRoute(page, 'NotificationsScreen');
  await openRoute(page, 'PostsTab');
  await expect(heading(page, 'Calendar')).toBeVisible();
});

test('the browser’s back button retraces the way, and the address never changes', async ({ page, service, signIn }) => {
  await signIn();
  await tab(page, 'Analytics').tap();
  await tab(page, 'Media').tap();
  await openRoute(page, 'TitleResultsScreen', { text: ['secret'] });
  await expectRoute(page, 'TitleResultsScreen');
  await expect(page).toHaveURL(`${service.url}/`);

  for (const route of ['ToolsScreen', 'MediaLibraryScreen', 'StatisticsScreen', 'HomeScreen']) {
    await page.goBack();
    await expectRoute(page, route);
  }
  await page.goBack();
  await expect(page).toHaveURL(/\/local$/);
});

test('a screen whose file does not arrive says so, and can be tried again', async ({ page, signIn }) => {
  await signIn();
  await page.route('**/StatisticsScreen*', route => route.abort(), { times: 1 });
  await tab(page, 'Analytics').tap();
  await expect(heading(page, 'This screen couldn’t be opened')).toBeVisible();

  const file = page.waitForResponse('**/StatisticsScreen*');
  await page.getByRole('button', { name: 'Try again' }).tap();
  expect((await file).ok()).toBe(true);
  await expect(heading(page, 'This screen couldn’t be opened')).toBeHidden();
});

test('a remount loads the profile again and starts the tabs afresh in its language', async ({
  page,
  service,
  signIn,
}) => {
  await signIn();
  await expect(tab(page, 'Home')).toBeVisible();
  await openRoute(page, 'PostDetailsScreen', { postId: somePostId(service) });
  await expectRoute(page, 'PostDetailsScreen');

  seededUser(service.db, 'demo').settings.language = 'it_IT';
  await dispatch(page, 'SET_REMOUNT', { value: true });
  await expect(page.getByRole('button', { name: 'Crea post' })).toBeVisible();
  await expectRoute(page, 'HomeScreen');
});

test('a change of scheme repaints the open routes and leaves them open', async ({ page, signIn }) => {
  await signIn();
  await page.getByRole('button', { name: /^Notifications/ }).tap();
  await page.emulateMedia({ colorScheme: 'dark' });
  await expect(heading(page, 'Notifications')).toHaveCSS('color', 'rgb(248, 248, 248)');
  await dispatch(page, 'UPDATE_THEME_MODE', { themeMode: 'light' });
  await expect(heading(page, 'Notifications')).toHaveCSS('color', 'rgb(33, 33, 33)');
});

test('a sign-out closes every route above the tabs', async ({ page, signIn }) => {
  await signIn();
  await createButton(page).tap();
  await openRoute(page, 'CrispChatScreen');
  await dispatch(page, 'LOG_OUT');
  await expectRoute(page, 'WelcomeAndToolsScreen');
  expect(await openRoutes(page)).toEqual([]);
});

test.describe('with motion', () => {
  test.use({ contextOptions: { reducedMotion: 'no-preference' } });

  test('the tabs that a sign-out slides away ask the service for nothing', async ({ page, service, signIn }) => {
    await signIn();
    for (const name of ['My posts', 'Home']) await tab(page, name).tap();
    await homeLoaded(page);
    await dispatch(page, 'LOG_OUT');
    await expectRoute(page, 'WelcomeAndToolsScreen');
    await expect(page.getByRole('tablist')).toHaveCount(0);
    const nobodys = service
      .requests()
      .filter(({ route, headers }) => !headers.authorization && !/auth|releases/.test(route));
    expect(nobodys.map(({ route }) => route)).toEqual([]);
  });

  test('the drawer comes in from the left, and leaves the tabs usable when it has gone', async ({ page, signIn }) => {
    await signIn();
    const menu = drawerButton(page);
    await menu.waitFor();
    const fromLeft = page.waitForFunction(() => document.querySelector('[style*="translateX(-"]'));
    await menu.tap();
    await fromLeft;
    await expectRoute(page, 'WorkspaceDrawer');

    await page.goBack();
    await tab(page, 'Explore').tap();
    await expectRoute(page, 'ExploreScreen');
  });
});
