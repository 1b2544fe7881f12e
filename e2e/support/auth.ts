import type { Page } from '@playwright/test';

import type { Service } from '../../service';
import { password } from '../../service/seed/users';
import { oneTimeCode } from '../../service/state/totp';
import { openRoute } from './bridge';
import { button, field } from './locators';

export const generalFailure = 'Something went wrong. Please try again.';

/** The push service has a token for this device. */
export const givePushToken = (page: Page) => page.evaluate(() => (deviceBridge!.pushToken = 'push-token'));

export async function openSignInScreen(page: Page) {
  await page.goto('/');
  await button(page, 'Social Media Scheduler').tap();
  await givePushToken(page);
}

export async function enterCredentials(page: Page, email: string, typedPassword = password) {
  await field(page, 'Email').fill(email);
  await field(page, 'Password').fill(typedPassword);
  await button(page, 'Sign in').tap();
}

/** The account screen's row, which leads to turning it on, or to its settings once it is on. */
export async function openTwoFactorSettings(page: Page) {
  await page.getByRole('tab', { name: 'Home', includeHidden: true }).waitFor({ state: 'attached' });
  await openRoute(page, 'AccountScreen');
  await page.getByRole('button', { name: 'Two-Factor Authentication' }).tap();
}

/** What an authenticator app would show now. */
export const currentCode = ({ db }: Service, secret: string | undefined) => oneTimeCode(secret ?? '', db.now());

/** The next call of this path gets no answer. */
export const loseNext = (page: Page, path: string) => page.route(`**${path}`, route => route.abort(), { times: 1 });
