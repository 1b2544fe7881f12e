import { expect, password, seededUser, test } from '../support';
import { currentCode, enterCredentials, loseNext, openSignInScreen, openTwoFactorSettings } from '../support/auth';
import { banner, button, field, homeTab } from '../support/locators';

test('no password, code, token or key reaches an address, the storage, the log or a crash report', async ({
  page,
  service,
}) => {
  const user = seededUser(service.db, 'twoFactor');
  const secrets = [password, 'wrong-password', 'wrong-backup-code', 'push-token', ...user.twoFactor!.backupCodes];
  const noteTokens = () =>
    secrets.push(
      ...service.db.sessions.flatMap(({ accessToken, refreshToken }) => [
        accessToken.replace('Bearer ', ''),
        refreshToken,
      ]),
    );

  // Every write counts, not only what is left at the end: a sign-out wipes the storage.
  const seen: string[] = [];
  page.on('request', request => seen.push(request.url()));
  page.on('framenavigated', frame => seen.push(frame.url()));
  page.on('console', message => seen.push(message.text()));
  await page.addInitScript(() => {
    const { setItem } = Storage.prototype;
    Storage.prototype.setItem = function (key, value) {
      // That prefix marks the browser's stand-in for the secure store.
      if (!key.startsWith('insecure:')) console.info(`stored ${key}: ${value}`);
      setItem.call(this, key, value);
    };
  });

  await openSignInScreen(page);
  await enterCredentials(page, user.email, 'wrong-password');
  await expect(banner(page, 'Invalid email or password')).toBeVisible();
  await loseNext(page, '/sign_in');
  await enterCredentials(page, user.email);
  await expect(banner(page, 'Something went wrong')).toBeVisible();
  await enterCredentials(page, user.email);
  await page.getByRole('button', { name: 'Use backup code' }).tap();
  await field(page, 'Paste your code here').fill('wrong-backup-code');
  await page.keyboard.press('Enter');
  await expect(banner(page, 'The code you entered is invalid')).toBeVisible();
  seen.push(await page.evaluate(() => JSON.stringify([location.href, history.state])));
  await field(page, 'Paste your code here').fill(user.twoFactor!.backupCodes[0]!);
  await page.keyboard.press('Enter');
  await expect(homeTab(page)).toBeVisible();
  noteTokens();

  // A refused token is what gets reported, so the calls with a code meet one.
  async function confirmOnExpiredToken(secret: string, confirmation: string) {
    const code = currentCode(service, secret);
    secrets.push(secret, code);
    await field(page, 'Verification code').fill(code);
    service.expireTokens();
    await button(page, confirmation).tap();
  }
  await openTwoFactorSettings(page);
  await button(page, 'Disable 2FA').tap();
  await confirmOnExpiredToken(user.twoFactor!.secret, 'Disable');
  await expect(button(page, 'Disable 2FA')).toBeHidden();
  await expect(page.getByRole('dialog')).toBeHidden();
  noteTokens();

  await openTwoFactorSettings(page);
  await button(page, 'Next').tap();
  await confirmOnExpiredToken(user.offeredSecret!, 'Next');
  await button(page, 'Done').waitFor();
  secrets.push(...user.twoFactor!.backupCodes);
  noteTokens();

  await button(page, 'Done').tap();
  await button(page, 'Logout').tap();
  await expect(button(page, 'Free Tools')).toBeVisible();

  // An error's text and stack are no enumerable fields.
  const reports = await page.evaluate(() =>
    JSON.stringify(deviceBridge!.crashReports, (_key, value: unknown) =>
      value instanceof Error ? value.stack : value,
    ),
  );
  // Without longer numbers, such as ids: now and then one of them holds the code of the moment.
  const everything = [...seen, reports].join('\n').replace(/\b\d{7,}\b/g, '');
  expect(reports).toContain('DISABLE_TWO_FACTOR_AUTH failed: 401');
  expect(everything).toMatch(/stored local:root.*twofactor@example\.com/);
  expect(secrets.filter(secret => everything.includes(secret))).toEqual([]);
  expect(await page.evaluate(() => Object.keys(localStorage).filter(key => /token/i.test(key)))).toEqual([]);
});
