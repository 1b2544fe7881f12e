import type { Page } from '@playwright/test';
import path from 'node:path';

import { cast, expect, test } from '../support';
import { expectRoute, openRoute, openRoutes } from '../support/bridge';
import { button, drawerButton, heading } from '../support/locators';
import { stopTime } from '../support/time';

const update = 'PUT /api/v1/users/update_profile';
const removeToken = 'DELETE /api/v1/auth/mobile/fcm_token';

const nameField = (page: Page) => page.getByRole('textbox', { name: 'Name', exact: true });

async function openSettings(page: Page) {
  await drawerButton(page).tap();
  await page.getByRole('button', { name: 'Account settings' }).tap();
}

async function openAccount(page: Page) {
  await openSettings(page);
  await button(page, 'Account').tap();
}

async function expectOutsidePage(page: Page, open: () => Promise<void>, url: string) {
  const [outside] = await Promise.all([page.context().waitForEvent('page'), open()]);
  await expect(outside).toHaveURL(url);
  await outside.close();
}

test('every row of the menu and of the account leads to its place', async ({ page, service, signIn }) => {
  const user = await signIn();
  async function visit(titles: Record<string, string>) {
    for (const [row, title] of Object.entries(titles)) {
      await button(page, row).tap();
      await expect(heading(page, title).first()).toBeVisible();
      await button(page, 'Back').tap();
    }
  }

  await page.context().route(/play\.google\.com/, route => route.fulfill({ body: '' }));
  await openSettings(page);
  await expect(page.getByText(/^Kavori Version \d+\.\d+/)).toBeVisible();
  for (const [row, address] of Object.entries({
    Feedback: `${service.url}/feedback/${user.id}`,
    'Rate This App': 'https://play.google.com/store/apps/details?id=com.example.kavori',
    'Help Center': `${service.url}/site`,
    'Read Our Blog': `${service.url}/blog`,
    'Terms of Service': `${service.url}/terms`,
    'Privacy Policy': `${service.url}/privacy`,
  })) {
    await expectOutsidePage(page, () => button(page, row).tap(), address);
  }
  await visit({
    Integrations: 'Integrations',
    'Push Notifications': 'Push Notifications',
    'Email Notifications': 'Email Notifications',
  });

  await button(page, 'Account').tap();
  await visit({
    Email: 'Change Email',
    Password: 'Change Password',
    'Two-Factor Authentication Enable': 'Enable 2FA',
    Time: 'Time Settings',
  });
  await button(page, 'Back').tap();
  await button(page, 'Back').tap();
  await expect.poll(() => openRoutes(page)).toEqual([]);
});

test('the support chat is public until somebody is signed in', async ({ page, service, signIn }) => {
  const frame = page.getByTitle('Kavori Support');
  await page.goto('/');
  await expectRoute(page, 'WelcomeAndToolsScreen');
  await openRoute(page, 'CrispChatScreen');
  await expect(frame).toHaveAttribute('src', `${service.url}/chat/public`);

  const user = await signIn();
  await openSettings(page);
  await button(page, 'Chat with Support').tap();
  await expect(frame).toHaveAttribute('src', `${service.url}/chat/${user.id}`);
  await frame.contentFrame().getByRole('textbox').fill('Where are my drafts?');
  await frame.contentFrame().getByRole('button', { name: 'Send' }).tap();
  await expect(frame.contentFrame().getByRole('log')).toContainText('Where are my drafts?');
});

test('the name saves itself after a pause, unless it was erased', async ({ page, service, signIn }) => {
  await page.clock.install();
  const user = await signIn();
  await openAccount(page);
  await expect(nameField(page)).toHaveValue(cast.demo.name);
  await stopTime(page);

  await nameField(page).fill('M');
  await nameField(page).fill('');
  await page.clock.runFor(3000);
  await nameField(page).fill('Maya');
  await page.clock.runFor(1900);
  await nameField(page).fill('Maya Berg');
  const release = service.hold(update, { status: 422, errors: ['That name is not allowed.'] });
  await page.clock.runFor(2000);
  await page.clock.resume();
  await expect(button(page, 'Change picture')).toBeDisabled();
  release();
  await expect(page.getByText('That name is not allowed.')).toBeVisible();
  await expect(nameField(page)).toHaveValue('Maya Berg');

  await nameField(page).fill('Maya Bergström');
  await button(page, 'Back').tap();
  await page.clock.runFor(2000);
  await expect.poll(() => user.name).toBe('Maya Bergström');
  expect(service.requests(update).map(({ body }) => body)).toEqual([{ name: 'Maya Berg' }, { name: 'Maya Bergström' }]);
});

test('letters typed while the name is being saved stay, and are saved in their turn', async ({
  page,
  service,
  signIn,
}) => {
  await page.clock.install();
  const user = await signIn();
  await openAccount(page);
  const releaseFirst = service.hold(update);
  await nameField(page).fill('Maya');
  await page.clock.runFor(2000);
  await expect.poll(() => user.name).toBe('Maya');

  await page.keyboard.type(' Berg');
  const releaseSecond = service.hold(update);
  await page.clock.runFor(2000);
  releaseFirst();
  await expect.poll(() => user.name).toBe('Maya Berg');
  await expect(nameField(page)).toHaveValue('Maya Berg');

  await page.keyboard.type('ström');
  releaseSecond();
  await expect.poll(() => user.name).toBe('Maya Bergström');
  await expect(nameField(page)).toHaveValue('Maya Bergström');
});

test('a picked picture shows at once, and gives way to the stored one', async ({ page, service, signIn }) => {
  const user = await signIn();
  const before = user.picture;
  const shown = button(page, 'Change picture').locator('img').last();
  async function pick() {
    await button(page, 'Change picture').tap();
    const [chooser] = await Promise.all([page.waitForEvent('filechooser'), button(page, 'Gallery').tap()]);
    await chooser.setFiles(path.join(__dirname, '../../service/static/reddit.png'));
  }

  await openAccount(page);
  const release = service.hold(update, { status: 422, errors: ['The picture is too large.'] });
  await pick();
  await expect(shown).toHaveAttribute('src', /^blob:/);
  release();
  await expect(page.getByText('The picture is too large.')).toBeVisible();
  await expect(shown).toHaveAttribute('src', String(before));

  await pick();
  await expect.poll(() => user.picture).not.toBe(before);
  await expect(shown).toHaveAttribute('src', String(user.picture));
});

test('the referrer is named once, with a confirmation', async ({ page, service, signIn }) => {
  await signIn();
  const username = page.getByRole('textbox', { name: 'Username' });
  const confirmation = page.getByRole('checkbox');
  await openAccount(page);
  await button(page, 'Add Referrer').tap();
  await username.fill('forgotten');
  await expect(button(page, 'Save')).toBeDisabled();
  await button(page, 'Cancel').tap();

  await button(page, 'Add Referrer').tap();
  await expect(username).toHaveValue('');
  await expectOutsidePage(page, () => page.getByRole('link', { name: 'employee' }).tap(), `${service.url}/about`);
  await confirmation.tap();
  await username.fill('   ');
  await expect(button(page, 'Save')).toBeDisabled();
  await username.fill('who?');
  await button(page, 'Save').tap();
  await expect(page.getByText(/names nobody we know/)).toBeVisible();
  await expect(confirmation).toBeChecked();

  // Named, though no answer came.
  service.next('PUT /api/v1/users/update_profile', { lost: true });
  await username.fill('  jonas.b ');
  await button(page, 'Save').tap();
  await expect(page.getByText('jonas.b', { exact: true })).toBeVisible();
  await expect(button(page, 'Add Referrer')).toBeHidden();
  await expect(page.getByRole('dialog')).toBeHidden();
});

test('the appearance stays on the device, the language goes to the service', async ({ page, service, signIn }) => {
  const user = await signIn();
  const titleColor = () => heading(page, 'Appearance').evaluate(title => getComputedStyle(title).color);
  await openAccount(page);
  await button(page, 'Appearance').tap();
  await expect(page.getByRole('radio', { name: 'Device settings' })).toBeChecked();
  const inLight = await titleColor();
  await page.emulateMedia({ colorScheme: 'dark' });
  await expect.poll(titleColor).not.toBe(inLight);
  await page.getByRole('radio', { name: 'Light' }).tap();
  await expect.poll(titleColor).toBe(inLight);

  await button(page, 'Back').tap();
  await button(page, 'Language').tap();
  await page.getByRole('button', { name: /Language.*English/ }).tap();
  await page.getByRole('menuitemradio', { name: 'German' }).tap();
  await expect(heading(page, 'Sprache')).toBeVisible();
  await expect.poll(() => user.settings.language).toBe('de_DE');
  expect(service.requests('PUT /api/v1/settings').map(({ body }) => body)).toEqual([{ language: 'de_DE' }]);

  await page.reload();
  await expectRoute(page, 'HomeScreen');
  await openRoute(page, 'AppearanceScreen');
  await expect(page.getByRole('radio', { name: 'Hell' })).toBeChecked();
});

test('the sign-out waits until the push token is removed', async ({ page, service, signIn }) => {
  const user = await signIn();
  await openAccount(page);
  user.pushTokens.add('token-1');
  await page.evaluate(() => (deviceBridge!.pushToken = 'token-1'));

  const release = service.hold(removeToken, { status: 503, errors: ['Please try later.'] });
  await button(page, 'Logout').tap();
  await expect(button(page, 'Delete Account')).toBeHidden();
  release();
  await expect(page.getByText('Please try later.')).toBeVisible();

  await button(page, 'Logout').tap();
  await expectRoute(page, 'WelcomeAndToolsScreen');
  expect([...user.pushTokens]).toEqual([]);
});

test('without a push token the sign-out is direct, and a name still waiting is not sent', async ({ page, signIn }) => {
  await page.clock.install();
  await signIn();
  await openAccount(page);
  await nameField(page).fill('Too late');
  await button(page, 'Logout').tap();
  await expectRoute(page, 'WelcomeAndToolsScreen');

  const sent: string[] = [];
  page.on('request', request => sent.push(request.url()));
  await page.clock.runFor(2000);
  await page.reload();
  await expectRoute(page, 'WelcomeAndToolsScreen');
  expect(sent.filter(url => url.includes('update_profile'))).toEqual([]);
});

test.describe('with animations', () => {
  test.use({ contextOptions: { reducedMotion: 'no-preference' } });

  test('the second touch of a double tap presses nothing on the screen that moves in', async ({ page, signIn }) => {
    await page.clock.install();
    await signIn();
    await page.getByRole('tab', { name: 'Home' }).waitFor();
    await openRoute(page, 'SettingsNavigation');
    const row = button(page, 'Account');
    await row.tap({ trial: true });

    // However busy the machine is, both touches fall into the same moment.
    await stopTime(page);
    await row.tap();
    const name = nameField(page);
    const { x, y, width, height } = (await name.boundingBox())!;
    await page.touchscreen.tap(x + width / 2, y + height / 2);
    await page.clock.resume();
    await expect(name).not.toBeFocused();

    await name.tap();
    await expect(name).toBeFocused();
  });
});
