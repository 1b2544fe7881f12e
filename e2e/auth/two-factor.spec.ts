import type { Page } from '@playwright/test';

import { expect, password, seededUser, test } from '../support';
import {
  currentCode,
  enterCredentials,
  generalFailure,
  givePushToken,
  loseNext,
  openSignInScreen,
  openTwoFactorSettings,
} from '../support/auth';
import { expectRoute, openRoutes } from '../support/bridge';
import { banner, button, field, homeTab } from '../support/locators';
import { comeBack } from '../support/time';

const signInCall = 'POST /api/v1/auth/mobile/sign_in';
const confirmCall = 'POST /api/v1/users/two_factor_settings';
const invalidCode = 'The code you entered is invalid';

const codeBoxes = (page: Page) => field(page, 'Verification code');
const clipboard = (page: Page) => page.evaluate(() => navigator.clipboard.readText());

test.use({ permissions: ['clipboard-read', 'clipboard-write'] });

test.describe('the second step of a sign-in', () => {
  test('takes the authenticator’s code, and a saved device is not asked again', async ({ page, service }) => {
    const user = seededUser(service.db, 'twoFactor');
    await openSignInScreen(page);
    await enterCredentials(page, user.email);
    await expect(codeBoxes(page)).toBeFocused();
    await page.keyboard.type('12345');
    await page.keyboard.press('Enter');
    await expect(button(page, 'Sign in')).toBeDisabled();
    await page.keyboard.type('x7');
    await page.keyboard.press('Enter');
    await expect(banner(page, invalidCode)).toBeVisible();
    await expect(codeBoxes(page)).toHaveValue('12345x');
    expect(service.requests(signInCall)).toHaveLength(2);

    // Pasted over the wrong one, grouped as authenticator apps show it.
    const code = currentCode(service, user.twoFactor?.secret);
    await page.keyboard.insertText(`${code.slice(0, 3)} ${code.slice(3)}`);
    await page.getByRole('checkbox').tap();
    await loseNext(page, '/sign_in');
    await button(page, 'Sign in').tap();
    await expect(banner(page, generalFailure)).toBeVisible();
    await button(page, 'Sign in').tap();
    await expect(homeTab(page)).toBeVisible();
    await expect.poll(() => [...user.pushTokens]).toEqual(['push-token']);

    service.endSessions();
    await openSignInScreen(page);
    await enterCredentials(page, user.email);
    await expect(homeTab(page)).toBeVisible();
  });

  test('takes a backup code as it was typed, and saves no device for it', async ({ page, service }) => {
    const user = seededUser(service.db, 'twoFactor');
    const [backupCode = ''] = user.twoFactor!.backupCodes;
    await openSignInScreen(page);
    await enterCredentials(page, user.email);
    await page.getByRole('checkbox').tap();
    await page.getByRole('button', { name: 'Use backup code' }).tap();
    const entry = field(page, 'Paste your code here');
    await entry.fill(' no code ');
    await page.getByRole('dialog').getByRole('button', { name: 'Sign in' }).tap();
    await expect(banner(page, invalidCode)).toBeVisible();
    expect(service.requests(signInCall)[1]).toMatchObject({
      body: { password, otp_attempt: ' no code ', remember_device: false },
    });

    await entry.fill(backupCode);
    await entry.press('Enter');
    await expect(homeTab(page)).toBeVisible();
    await expect(page.getByRole('dialog')).toBeHidden();
    await expect.poll(() => [...user.pushTokens]).toEqual(['push-token']);
  });
});

test.describe('turning it on', () => {
  test('when the workspace demands it, the only way on is through all three steps', async ({ page, service }) => {
    const user = seededUser(service.db, 'forcedTwoFactor');
    await openSignInScreen(page);
    await loseNext(page, '/two_factor_settings/new');
    await enterCredentials(page, user.email);
    await expect(page.getByText('You have been asked by the owner')).toBeVisible();
    await expect(button(page, 'Next')).toBeDisabled();
    await expect(button(page, 'Copy code')).toBeHidden();
    await button(page, 'Try again').tap();
    await button(page, 'Copy code').tap();
    await expect(banner(page, 'Code copied to Clipboard!')).toBeVisible();
    const secret = await clipboard(page);
    await expect(page.getByText(secret)).toBeInViewport({ ratio: 1 });

    await button(page, 'Next').tap();
    await codeBoxes(page).fill('abcdef');
    await button(page, 'Next').tap();
    await expect(banner(page, invalidCode)).toBeVisible();
    await button(page, 'Back').tap();
    await button(page, 'Next').tap();
    await expect(codeBoxes(page)).toHaveValue('');
    expect(service.requests('GET /api/v1/users/two_factor_settings/new')).toHaveLength(1);

    await codeBoxes(page).fill(currentCode(service, secret));
    await page.getByRole('checkbox').tap();
    await button(page, 'Next').tap();
    await expect(page.getByText('Two-factor authentication is now enabled')).toBeVisible();
    expect(user.twoFactor?.devices).toHaveLength(1);
    await page.goBack();
    await page.getByRole('button', { name: /^Copy: / }).tap();
    await expect.poll(() => clipboard(page)).toBe(user.twoFactor?.backupCodes.join(' '));

    await button(page, 'Done').tap();
    await expect(homeTab(page)).toBeVisible();
    expect(await openRoutes(page)).toEqual([]);
  });

  test('who does not want to can sign out, without a push token too', async ({ page, service, signIn }) => {
    await signIn('forcedTwoFactor');
    await button(page, 'Logout').tap();
    await expect(button(page, 'Free Tools')).toBeVisible();

    await signIn('forcedTwoFactor');
    await button(page, 'Logout').waitFor();
    await givePushToken(page);
    service.next('DELETE /api/v1/auth/mobile/fcm_token', { status: 422, errors: ['Not now'] });
    await button(page, 'Logout').tap();
    await expect(banner(page, 'Not now')).toBeVisible();
    await button(page, 'Logout').tap();
    await expect(button(page, 'Free Tools')).toBeVisible();
  });

  test('from the settings it shows the codes even if the profile fails to reload', async ({
    page,
    service,
    signIn,
  }) => {
    const user = await signIn();
    await openTwoFactorSettings(page);
    await button(page, 'Next').tap();
    await expect(button(page, 'Logout')).toBeHidden();
    await loseNext(page, '/users/me');
    await codeBoxes(page).fill(currentCode(service, user.offeredSecret));
    await button(page, 'Next').tap();
    await button(page, 'Done').tap();
    await expectRoute(page, 'AccountScreen');
    await openTwoFactorSettings(page);
    await expect(button(page, 'Disable 2FA')).toBeVisible();
    expect(service.requests(confirmCall)).toMatchObject([{ status: 200, body: { remember_device: false } }]);
  });
});

test('if the answer is lost on the way, the settings know that it is on', async ({ page, service, signIn }) => {
  const user = await signIn();
  await openTwoFactorSettings(page);
  await button(page, 'Next').tap();
  service.next(confirmCall, { lost: true });
  await codeBoxes(page).fill(currentCode(service, user.offeredSecret));
  const reload = page.waitForResponse('**/users/me');
  await button(page, 'Next').tap();
  await reload;
  await page.goBack();
  await openTwoFactorSettings(page);
  await expect(button(page, 'Disable 2FA')).toBeVisible();
});

test('if the answer is lost on the way, the next code still brings the backup codes, however long that takes', async ({
  page,
  service,
  signIn,
}) => {
  const user = await signIn('forcedTwoFactor');
  await button(page, 'Next').tap();
  const secret = user.offeredSecret;
  service.next(confirmCall, { lost: true });
  await codeBoxes(page).fill(currentCode(service, secret));
  await button(page, 'Next').tap();
  await expect(banner(page, 'may have gone through')).toBeVisible();
  // The user has been to the authenticator app, and the profile has come anew.
  const reload = page.waitForResponse('**/users/me');
  await comeBack(page);
  await reload;
  await page.waitForLoadState('networkidle');
  await codeBoxes(page).fill(currentCode(service, secret));
  await button(page, 'Next').tap();
  await page.getByRole('button', { name: /^Copy: / }).tap();
  await expect.poll(() => clipboard(page)).toBe(user.twoFactor?.backupCodes.join(' '));
  await button(page, 'Done').tap();
  await expect(homeTab(page)).toBeVisible();
});

test.describe('its settings', () => {
  test('list the saved devices and remove them', async ({ page, service, signIn }) => {
    const devices = seededUser(service.db, 'twoFactor').twoFactor!.devices;
    devices[0]!.created_at = '2026-03-08T14:05:00Z';
    Object.assign(devices[1]!, { created_at: '2026-03-01T09:00:00Z', location: null });
    await loseNext(page, '/saved_devices');
    await signIn('twoFactor');
    await openTwoFactorSettings(page);
    await expect(button(page, 'Try again')).toBeVisible();
    await expect(page.getByText('No saved devices')).toBeHidden();
    await button(page, 'Try again').tap();
    const rows = page.getByRole('listitem');
    await expect(rows).toHaveText([
      'Mobile - iOSMar 08 2026 15:05 near Kyoto, Japan',
      'Firefox - WindowsMar 01 2026 10:00',
    ]);

    async function removeFirst(answer: string) {
      await rows.first().getByRole('button').tap();
      await button(page, answer).tap();
      await expect(page.getByRole('alertdialog')).toBeHidden();
    }
    await removeFirst('Cancel');
    service.next('DELETE /api/v1/saved_devices/:id', { status: 422, errors: ['Not now'] });
    await removeFirst('Remove');
    await expect(banner(page, 'Not now')).toBeVisible();
    await removeFirst('Remove');
    await expect(banner(page, 'Device successfully removed')).toBeVisible();
    await expect(rows).toHaveText([/^Firefox/]);
    service.next('DELETE /api/v1/saved_devices/:id', { lost: true });
    await removeFirst('Remove');
    await expect(banner(page, 'may have gone through')).toBeVisible();
    await expect(page.getByText('No saved devices')).toBeVisible();
  });

  test('renew the backup codes, with no "Cancel" while the old ones become void', async ({ page, service, signIn }) => {
    const user = await signIn('twoFactor');
    await openTwoFactorSettings(page);
    await button(page, 'Generate new backup codes').tap();
    await button(page, 'Generate').tap();
    await expect(button(page, 'Next')).toBeDisabled();
    await codeBoxes(page).fill('abcdef');
    await button(page, 'Next').tap();
    await expect(banner(page, invalidCode)).toBeVisible();

    const answer = service.hold(confirmCall);
    await codeBoxes(page).fill(currentCode(service, user.twoFactor?.secret));
    await button(page, 'Next').tap();
    await expect(button(page, 'Cancel')).toBeDisabled();
    answer();
    await button(page, 'Copy').tap();
    await expect.poll(() => clipboard(page)).toBe(user.twoFactor?.backupCodes.join(' '));
    expect(service.requests(confirmCall)[1]).toMatchObject({ body: { remember_device: null } });

    await button(page, 'Done').tap();
    await button(page, 'Generate new backup codes').tap();
    await expect(button(page, 'Generate')).toBeVisible();
  });

  for (const lost of [false, true]) {
    test(`turn it off${lost ? ', also if the answer is lost on the way' : ''}`, async ({ page, service, signIn }) => {
      const user = await signIn('twoFactor');
      await openTwoFactorSettings(page);
      await button(page, 'Disable 2FA').tap();
      await codeBoxes(page).fill('123');
      await button(page, 'Disable').tap();
      await expect(banner(page, 'The code is not valid.')).toBeVisible();
      if (lost) service.next('DELETE /api/v1/users/two_factor_settings', { lost });
      await codeBoxes(page).fill(currentCode(service, user.twoFactor?.secret));
      await button(page, 'Disable').tap();
      await expectRoute(page, 'AccountScreen');
      expect(user.twoFactor).toBeUndefined();
    });
  }
});
