import type { Page } from '@playwright/test';

import { userByEmail } from '../../service/state/users';
import { cast, expect, password, seededUser, test } from '../support';
import {
  currentCode,
  enterCredentials,
  generalFailure,
  givePushToken,
  loseNext,
  openSignInScreen,
} from '../support/auth';
import { expectRoute, openRoute } from '../support/bridge';
import { banner, button, field, homeTab, link } from '../support/locators';
import { stopTime } from '../support/time';

const signInCall = 'POST /api/v1/auth/mobile/sign_in';
const signUpCall = 'POST /api/v1/auth/mobile/sign_up';
const pushTokenCall = 'PUT /api/v1/auth/mobile/fcm_token';

async function pageOpenedBy(page: Page, press: () => Promise<void>) {
  const [opened] = await Promise.all([page.context().waitForEvent('page'), press()]);
  await opened.waitForLoadState();
  return opened;
}

async function continueAs(page: Page, network: string, name: string) {
  const consent = await pageOpenedBy(page, () => button(page, network).tap());
  await expect(consent.getByRole('heading')).toHaveText(`Sign in with ${network}`);
  await consent.getByText(`Continue as ${name}`).click();
}

test.describe('with e-mail and password', () => {
  test('a device whose storage refuses is no silent end of a press', async ({ page, pageErrors }) => {
    await openSignInScreen(page);
    await page.evaluate(() => {
      Storage.prototype.getItem = () => {
        throw new Error('The storage refuses');
      };
    });
    await enterCredentials(page, cast.demo.email);
    await expect(banner(page, generalFailure)).toBeVisible();
    await expect(button(page, 'Sign in')).toBeEnabled();
    expect(pageErrors.splice(0)).toMatchObject([{ message: 'The storage refuses' }]);
  });

  test('every failure is named and keeps what was typed; the return key leads through', async ({ page, service }) => {
    await openSignInScreen(page);
    await button(page, 'Sign in').tap();
    await field(page, 'Email').fill(cast.demo.email);
    await expect(page.getByText('Please enter a valid email')).toBeVisible();
    expect(service.requests(signInCall)).toEqual([]);

    await button(page, 'Sign in').tap();
    await expect(banner(page, 'Invalid email or password.')).toBeVisible();
    await expect(page.getByText('Please enter a valid email')).toBeHidden();
    expect(service.requests(signInCall)).toMatchObject([{ body: { email: cast.demo.email, password: null } }]);

    await loseNext(page, '/sign_in');
    await field(page, 'Email').press('Enter');
    await page.keyboard.type(password);
    await page.keyboard.press('Enter');
    await expect(banner(page, generalFailure)).toBeVisible();

    const answer = service.hold(signInCall);
    await field(page, 'Password').press('Enter');
    await expect(button(page, 'Sign in')).toHaveAttribute('aria-busy', 'true');
    await field(page, 'Password').press('Enter');
    answer();
    await expect(homeTab(page)).toBeVisible();
    expect(service.requests(signInCall)).toHaveLength(2);
    await expect.poll(() => [...seededUser(service.db, 'demo').pushTokens]).toEqual(['push-token']);
  });

  test('a lost connection is named before the sign-in too', async ({ page, context }) => {
    await openSignInScreen(page);
    await context.setOffline(true);
    await expect(page.getByText('No internet connection.')).toBeVisible();
    await context.setOffline(false);
    await expect(page.getByText('No internet connection.')).toBeHidden();
  });

  test('a password manager finds one form with a user name and a password', async ({ page }) => {
    await openSignInScreen(page);
    await expect(page.locator('form input[autocomplete=username]')).toHaveAccessibleName('Email');
    await expect(page.locator('form input[type=password][autocomplete=current-password]')).toBeVisible();
  });

  test('an unconfirmed address asks for the mailed code', async ({ page, service }) => {
    const user = seededUser(service.db, 'unconfirmed');
    await openSignInScreen(page);
    await enterCredentials(page, user.email);
    const code = field(page, 'Paste your code here');
    await code.fill('nonsense');
    await button(page, 'Verify Account').tap();
    await expect(banner(page, 'The code you pasted is not correct!')).toBeVisible();
    await expect(code).toHaveValue('nonsense');

    await loseNext(page, '/resend');
    await link(page, 'Resend').tap();
    await expect(banner(page, 'There was an error while resending your code!')).toBeVisible();
    await link(page, 'Resend').tap();
    await expect(banner(page, 'A new code was sent to your email')).toBeVisible();

    await code.fill(user.confirmationCode!);
    await loseNext(page, '/verify');
    await code.press('Enter');
    await expect(banner(page, 'may have gone through')).toBeVisible();
    // A new code tells that the address isn't confirmed, so the old one is only wrong.
    await link(page, 'Resend').tap();
    await expect(banner(page, 'A new code was sent to your email')).toBeVisible();
    await code.press('Enter');
    await expect(banner(page, 'The code you pasted is not correct!')).toBeVisible();
    await code.fill(user.confirmationCode!);
    await code.press('Enter');
    await expectRoute(page, 'OnboardingQuestionnaireScreen');
  });

  test('who was confirmed without hearing of it is led to the sign-in', async ({ page, service }) => {
    const user = seededUser(service.db, 'unconfirmed');
    await openSignInScreen(page);
    await enterCredentials(page, `${user.email} `);
    await field(page, 'Paste your code here').fill(user.confirmationCode!);
    service.next('POST /api/v1/auth/mobile/verify', { lost: true });
    await button(page, 'Verify Account').tap();
    await expect(banner(page, 'may have gone through')).toBeVisible();

    const notice = page.getByRole('alertdialog', { name: 'Your email may already be confirmed' });
    await button(page, 'Verify Account').tap();
    await notice.getByRole('button', { name: 'Try again' }).tap();
    await expect(notice).toBeHidden();
    await link(page, 'Resend').tap();
    await notice.getByRole('button', { name: 'Sign in' }).tap();
    await expectRoute(page, 'SignInScreen');
    await button(page, 'Sign in').tap();
    await expectRoute(page, 'OnboardingQuestionnaireScreen');
  });

  test('an answer that comes after the user has left opens nothing', async ({ page, service }) => {
    const answer = service.hold(signInCall);
    await openSignInScreen(page);
    await enterCredentials(page, cast.twoFactor.email);
    await link(page, 'Sign up').tap();
    answer();
    await link(page, 'Sign in').tap();
    await expect(button(page, 'Sign in')).toHaveAttribute('aria-busy', 'false');
    await expectRoute(page, 'SignInScreen');
  });
});

test('the links of the signed-out screens lead where they say', async ({ page }) => {
  await openSignInScreen(page);
  for (const [name, path] of [
    ['Forgot password?', '/users/password/new'],
    ['Terms', '/terms'],
    ['Privacy', '/privacy'],
  ] as const) {
    const opened = await pageOpenedBy(page, () => link(page, name).tap());
    await expect(opened).toHaveURL(path);
    await opened.close();
  }
  await link(page, 'Contact Us').tap();
  await expectRoute(page, 'CrispChatScreen');

  await openRoute(page, 'ForgotPasswordScreen');
  await field(page, 'Email').fill('ada@example');
  await expect(button(page, 'Reset password')).toBeDisabled();
  await field(page, 'Email').fill('ada@example.com');
  await button(page, 'Reset password').tap();
  await button(page, 'Free Tools').tap();
  await expectRoute(page, 'ToolsScreen');
});

test.describe('through a network', () => {
  for (const network of ['Facebook', 'X', 'LinkedIn', 'Google', 'Apple']) {
    test(`${network} signs the user in`, async ({ page, service }) => {
      await openSignInScreen(page);
      await continueAs(page, network, cast.demo.name);
      await expect(homeTab(page)).toBeVisible();
      await expect.poll(() => [...seededUser(service.db, 'demo').pushTokens]).toEqual(['push-token']);
    });
  }

  test('an account without an address is asked for one, then for its code', async ({ page, service }) => {
    await openSignInScreen(page);
    await continueAs(page, 'X', 'Kim Without-Address');
    await expect(button(page, 'Save')).toBeDisabled();
    const address = field(page, 'Enter your email address');
    await address.fill(cast.demo.email);
    await button(page, 'Save').tap();
    await expect(banner(page, 'Email has already been taken.')).toBeVisible();

    await address.fill('kim@example.com');
    await page.getByRole('checkbox').tap();
    await button(page, 'Save').tap();
    await expect(page.getByText('kim@example.com')).toBeVisible();
    expect(service.requests('PUT /api/v1/auth/mobile/email').at(-1)).toMatchObject({
      body: { marketing_consent: false },
    });
    await field(page, 'Paste your code here').fill(userByEmail(service.db, 'kim@example.com')!.confirmationCode!);
    await button(page, 'Verify Account').tap();
    await expectRoute(page, 'OnboardingQuestionnaireScreen');
  });

  test('the second touch of a double tap on "Save" checks no code', async ({ page, service }) => {
    await page.clock.install();
    await openSignInScreen(page);
    await continueAs(page, 'X', 'Kim Without-Address');
    await field(page, 'Enter your email address').fill('kim@example.com ');
    await button(page, 'Save').tap({ trial: true });
    await stopTime(page);
    await button(page, 'Save').tap();
    await button(page, 'Verify Account').waitFor();
    await button(page, 'Verify Account').tap({ force: true });
    await page.clock.resume();
    await button(page, 'Verify Account').tap();
    await expect(banner(page, 'not correct')).toBeVisible();
    expect(service.requests('POST /api/v1/auth/mobile/verify')).toHaveLength(1);
  });

  test('the second factor follows without a password', async ({ page, service }) => {
    await openSignInScreen(page);
    await continueAs(page, 'Google', cast.twoFactor.name);
    await field(page, 'Verification code').fill(
      currentCode(service, seededUser(service.db, 'twoFactor').twoFactor?.secret),
    );
    await button(page, 'Sign in').tap();
    await expect(homeTab(page)).toBeVisible();
    expect(service.requests(signInCall)[0]?.body).not.toHaveProperty('password');
  });
});

test.describe('signing up', () => {
  test('a newcomer gets an account in the language chosen on the welcome screen', async ({ page, service }) => {
    await page.goto('/');
    await button(page, 'Language: English').tap();
    await page.getByRole('menuitemradio', { name: 'German' }).tap();
    await button(page, 'Social-Media-Planer').tap();
    await givePushToken(page);
    await link(page, 'Registrieren').tap();
    await field(page, 'Name').focus();
    for (const text of ['Ada', 'ada@example.com', 'pass.word(1', 'pass.word(1']) {
      await page.keyboard.type(text);
      await page.keyboard.press('Enter');
    }
    await expect(page.getByText('ada@example.com')).toBeVisible();
    expect(service.requests('PUT /api/v1/settings')).toEqual([]);
    expect(service.requests(pushTokenCall)).toEqual([]);
    expect(service.requests(signUpCall).map(({ body }) => body)).toEqual([
      {
        name: 'Ada',
        email: 'ada@example.com',
        password: 'pass.word(1',
        timezone: 'America/New_York',
        marketing_consent: true,
        language: 'de_DE',
        recaptcha: 'stand-in-captcha',
      },
    ]);

    const user = userByEmail(service.db, 'ada@example.com')!;
    await page.getByRole('textbox').fill(user.confirmationCode!);
    await button(page, 'Konto bestätigen').tap();
    await expectRoute(page, 'OnboardingQuestionnaireScreen');
    await expect.poll(() => [...user.pushTokens]).toEqual(['push-token']);
  });

  test('a challenge that is closed, also by the back button, sends and shows nothing', async ({ page, service }) => {
    // As the real one does it: a frame that is hidden again, and no callback.
    const body = `window.grecaptcha = { render() {}, execute() {
      document.body.insertAdjacentHTML('beforeend', '<iframe title="Challenge" src="about:blank#bframe"></iframe>');
    } }; start();`;
    await page.route('**/recaptcha/api.js?*', route => route.fulfill({ contentType: 'text/javascript', body }));
    const challenge = page.frameLocator('iframe').getByTitle('Challenge');
    const closeChallenge = async () => {
      await page.clock.runFor(1000);
      await challenge.evaluate(frame => (frame.style.visibility = 'hidden'));
    };

    await page.clock.install();
    await openSignInScreen(page);
    await link(page, 'Sign up').tap();
    await field(page, 'Name').fill('Ada');
    for (const close of [closeChallenge, () => page.goBack()]) {
      await button(page, 'Sign up').tap();
      await expect(challenge).toBeVisible();
      await close();
      await expect(button(page, 'Sign up')).toHaveAttribute('aria-busy', 'false');
      await expect(field(page, 'Name')).toHaveValue('Ada');
    }
    await expect(page.getByRole('alert')).toBeHidden();
    expect(service.requests(signUpCall)).toEqual([]);
  });

  test('a mistyped password, a failed captcha and a refusal all keep the form', async ({ page, service }) => {
    await openSignInScreen(page);
    await link(page, 'Sign up').tap();
    await button(page, 'Sign up').tap();
    await expect(banner(page, 'Name')).toBeVisible();

    await field(page, 'Name').fill('Elif');
    await field(page, 'Email').fill(cast.unconfirmed.email);
    await field(page, 'Password').fill('first-try');
    await field(page, 'Confirm password').fill('first-try');
    await field(page, 'Password').fill('second-try');
    await button(page, 'Sign up').tap();
    await expect(page.getByText('Passwords do not match')).toBeVisible();

    await field(page, 'Password').fill('first-try');
    await loseNext(page, '/recaptcha/api.js?*');
    await button(page, 'Sign up').tap();
    await expect(banner(page, generalFailure)).toBeVisible();
    await expect(page.getByText('Passwords do not match')).toBeHidden();
    expect(service.requests(signUpCall)).toMatchObject([{ body: { name: null, email: null, password: null } }]);

    // The address is known but unconfirmed, which counts as a success.
    await page.getByRole('checkbox').tap();
    await button(page, 'Sign up').tap();
    await expect(button(page, 'Verify Account')).toBeVisible();
    expect(service.requests(signUpCall)[1]).toMatchObject({ status: 423, body: { marketing_consent: false } });
  });
});
