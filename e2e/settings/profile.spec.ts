/*
 * Tests of the account, e-mail, time zone, integration and bonus screens. Most sign in, open a
 * screen by its route and then compare what the page says with the requests and records of the
 * service. Several make an answer fail, wait or get lost, because the page must then neither claim
 * a success nor hide that a change may have been made. Such an answer has to be arranged before
 * the tap that asks for it.
 */
import type { Page } from '@playwright/test';

import { cast, expect, password, test } from '../support';
import { enterCredentials, generalFailure, loseNext } from '../support/auth';
import { expectRoute, openRoute } from '../support/bridge';
import { banner, button, field, homeTab, tab } from '../support/locators';
import { stopTime } from '../support/time';

/**
 * The home tab shows that the app is up and signed in; only then is the route opened.
 */
async function open(page: Page, route: string) {
  await homeTab(page).waitFor();
  await openRoute(page, route);
}

const radio = (page: Page, name: string) => page.getByRole('radio', { name, exact: true });

test('after a change of password only the new one signs in', async ({ page, service, signIn }) => {
  await signIn();
  await open(page, 'AccountScreen');
  await button(page, 'Password').tap();
  // Asking for the mail does not end the session or leave the screen: the form is filled in right
  // after.
  await button(page, 'Forgot your password?').tap();
  await expect(page.getByText(/You will receive an email/)).toBeVisible();

  await field(page, 'Current password').fill('wrong');
  await field(page, 'New password').fill('a-new-secret');
  // The third field is still empty, and Save waits for all three.
  await expect(button(page, 'Save')).toBeDisabled();
  // The space at the end counts: passwords are compared as typed, not trimmed, so these two
  // differ.
  await field(page, 'Repeat new password').fill('a-new-secret ');
  await button(page, 'Show: Repeat new password').tap();
  // Showing one field turns only that one into plain text, which leaves two of the three masked.
  await expect(page.locator('input[type=password]')).toHaveCount(2);
  await button(page, 'Save').tap();
  await expect(banner(page, 'The new passwords do not match')).toBeVisible();
  // The page finds the mismatch by itself, before anything is sent.
  expect(service.requests('PATCH /api/v1/users/update_user_settings')).toEqual([]);

  await field(page, 'Repeat new password').fill('a-new-secret');
  await button(page, 'Save').tap();
  // The new passwords agree now, so the request goes out and it is the service that objects to
  // "wrong".
  await expect(banner(page, 'Current password is invalid.')).toBeVisible();
  await field(page, 'Current password').fill(password);
  await button(page, 'Save').tap();
  await expectRoute(page, 'AccountScreen');

  await button(page, 'Logout').tap();
  await button(page, 'Social Media Scheduler').tap();
  // Signing in is tried without naming the new password first. That must fail, or the success
  // after it would not show that the old one is void.
  await enterCredentials(page, cast.demo.email);
  await expect(page.getByText('Invalid email or password.')).toBeVisible();
  await enterCredentials(page, cast.demo.email, 'a-new-secret');
  await expect(homeTab(page)).toBeVisible();
});

test('after a change of password without an answer, the user hears that the new one may hold', async ({
  page,
  service,
  signIn,
}) => {
  await signIn();
  await open(page, 'ChangePasswordScreen');
  await field(page, 'Current password').fill(password);
  await field(page, 'New password').fill('a-new-secret');
  await field(page, 'Repeat new password').fill('a-new-secret');
  // The service carries out the change, but its answer never arrives.
  service.next('PATCH /api/v1/users/update_user_settings', { lost: true });
  // The first Save gets no answer. The second is refused, because the first did change the
  // password and the current one typed here is now the old. Both banners must carry the hint, or
  // the user would take the refusal for a typing error.
  for (const reason of ['may have gone through', 'Current password is invalid.']) {
    await button(page, 'Save').tap();
    await expect(banner(page, reason)).toContainText('Your new password may already be valid.');
  }
});

test('the second touch of a double tap on "Save" does not cancel the new address', async ({
  page,
  service,
  signIn,
}) => {
  // The clock must be installed before the app starts, so that its timers run on it and can be
  // stopped later.
  await page.clock.install();
  await signIn();
  await open(page, 'ChangeEmailScreen');
  // The space at the end is dropped before the address is saved, as the last field check shows.
  await field(page, 'Current email').fill('first@example.com ');
  // A trial run waits until the button can be tapped but does not tap it. It is done while time
  // still runs, since the wait might not end once time stands.
  await button(page, 'Save').tap({ trial: true });
  await stopTime(page);
  await button(page, 'Save').tap();
  await button(page, 'Cancel').waitFor();
  // This is the second touch: Cancel has appeared, and no time has passed on the page since Save.
  // `force` skips the usual wait for the button to be ready, which would spoil the double tap.
  await button(page, 'Cancel').tap({ force: true });
  await page.clock.resume();
  // Resend is offered only for an address that waits, so reaching it shows that the change has
  // survived.
  await button(page, 'Resend').tap();
  await expect(page.getByText(/was sent again/)).toBeVisible();
  await expect(field(page, 'New email (unconfirmed)')).toHaveValue('first@example.com');
  expect(service.requests('POST /api/v1/users/cancel_email_change')).toEqual([]);
});

test('a new address waits, is cancelled or resent, and holds once its link was followed', async ({
  page,
  service,
  signIn,
}) => {
  await signIn();
  await open(page, 'ChangeEmailScreen');
  // Locators look the field up anew at each use, so these two stay valid after the page is loaded
  // again below.
  const [current, waiting] = [field(page, 'Current email'), field(page, 'New email (unconfirmed)')];
  await expect(button(page, 'Save')).toBeDisabled();
  await current.fill(cast.admin.email);
  await button(page, 'Save').tap();
  await expect(banner(page, 'Email has already been taken.')).toBeVisible();

  // The next two reads of the profile fail; the waiting address must show all the same.
  service.next('GET /api/v1/users/me', { status: 500 }, { status: 500 });
  await current.fill('first@example.com');
  await button(page, 'Save').tap();
  await expect(page.getByText(/A confirmation email was sent/)).toBeVisible();
  await expect(waiting).toHaveValue('first@example.com');
  // The old address holds until the link is followed, and no other can be typed while one is
  // waiting.
  await expect(current).toHaveValue(cast.demo.email);
  await expect(current).not.toBeEditable();

  // The first cancel ends in the general failure and leaves the button in place, so the user can
  // simply tap again.
  await loseNext(page, '/cancel_email_change');
  await button(page, 'Cancel').tap();
  await expect(banner(page, generalFailure)).toBeVisible();
  await button(page, 'Cancel').tap();
  await expect(waiting).toBeHidden();

  // Without an answer the profile tells that it waits.
  await current.fill('second@example.com');
  service.next('PATCH /api/v1/users/update_user_settings', { lost: true });
  await button(page, 'Save').tap();
  await button(page, 'Resend').tap();
  await expect(page.getByText(/was sent again/)).toBeVisible();
  // Three mails: one for each of the two changes and one for the resend. All went to the address
  // that still holds, none to the new ones.
  expect(service.db.mails.map(mail => mail.to)).toEqual(Array(3).fill(cast.demo.email));

  await page.goto('/local');
  // The earlier mails have links as well; the last one belongs to the second address.
  await page
    .getByRole('link', { name: /confirmation/ })
    .last()
    .tap();
  await expect(page.getByText('second@example.com')).toBeVisible();
  await page.goto('/');
  await open(page, 'ChangeEmailScreen');
  await expect(current).toHaveValue('second@example.com');
  await expect(waiting).toBeHidden();
});

test('saved time settings reach the open calendar at once, and what goes by the zone loads anew', async ({
  page,
  service,
  signIn,
}) => {
  // How often each of the two routes was asked so far, as a pair, so that one comparison covers
  // both.
  const loads = () =>
    (['GET /api/v1/content/search', 'GET /api/v1/analytics/best_times'] as const).map(
      route => service.requests(route).length,
    );
  await signIn();
  await tab(page, 'Analytics').tap();
  await expect.poll(loads).toEqual([1, 1]);
  await tab(page, 'My posts').tap();
  // The first cell in page order tells on which day the week starts. The locator is evaluated
  // again after saving, so it then finds the new first cell.
  const firstWeekday = page.getByRole('button', { name: /^\w+day, / }).first();
  await expect(firstWeekday).toHaveAccessibleName(/^Monday/);

  await openRoute(page, 'ChangeTimezoneScreen');
  await button(page, 'Timezone: Europe/Berlin').tap();
  // The menu must open scrolled to the zone in use, not at its top.
  await expect(page.getByRole('menuitemradio', { name: 'Europe/Berlin' })).toBeInViewport();
  expect(await page.getByRole('menuitemradio').count()).toBeLessThan(250);
  await page.getByRole('menuitemradio', { name: 'Europe/Athens' }).tap();
  await radio(page, '24-hour format').tap();
  await radio(page, 'Sunday').tap();
  await button(page, 'Start the day at: 08:00').tap();
  await page.getByRole('menuitemradio', { name: '00:00 (midnight)' }).tap();

  // The first Save is refused. The second goes out without choosing anything again, so its body
  // shows that the form kept all four choices.
  service.next('PUT /api/v1/settings', { status: 422, answer: { message: 'Not this zone.' } });
  await button(page, 'Save').tap();
  await expect(banner(page, 'Not this zone.')).toBeVisible();
  await button(page, 'Save').tap();
  await expectRoute(page, 'SettingsScreen');
  expect(service.requests('PUT /api/v1/settings').at(-1)?.body).toEqual({
    timezone: 'Europe/Athens',
    is_military: true,
    week_starts_on_monday: false,
    start_day_at: '00:00',
  });
  await button(page, 'Back').tap();
  await expect(firstWeekday).toHaveAccessibleName(/^Sunday/);
  // One more request each: the calendar followed from the saved settings alone, but these two
  // depend on the zone and are asked for again.
  await expect.poll(loads).toEqual([2, 2]);
});

test('time settings that are not known yet are not overwritten', async ({ page, service, signIn }) => {
  const me = 'GET /api/v1/users/me';
  // Lasts until it is replaced below, so no retry can slip through in between.
  service.always(me, { status: 500 });
  await signIn();
  await open(page, 'ChangeTimezoneScreen');
  await radio(page, '24-hour format').tap();
  // Saving sends all four time settings together. With only the clock format chosen, the other
  // three would overwrite values the page has never seen.
  await expect(button(page, 'Save')).toBeDisabled();
  service.always(me, {});
  // The profile arrives without a tap: the page keeps trying by itself.
  await expect(button(page, 'Timezone: Europe/Berlin')).toBeVisible();
  await expect(button(page, 'Save')).toBeEnabled();
});

test('a saved zone and clock reach an open list at once', async ({ page, signIn }) => {
  await signIn();
  await homeTab(page).waitFor();
  await openRoute(page, 'DownloaderToolScreen', { initialUrl: 'https://example.com/photo' });
  // The finished download is what puts a row with a time into the list opened next.
  await button(page, 'Northern lights.png').waitFor();
  await button(page, 'Back').tap();
  await tab(page, 'Recent Downloads').tap();
  const row = page.getByRole('button', { name: /\d kB$/ });
  // The time depends on when the test runs, so it is read from the row, still in the 12-hour
  // format.
  const [, hour, minute, half] = /(\d\d):(\d\d) ([AP])M/.exec(await row.innerText())!;
  // Athens is one hour ahead of Berlin. "02:35 PM" gives 2 + 12 + 1 = 15; "12:10 AM" counts as
  // hour 0 and gives 1; "11:50 PM" gives 24, which the last remainder turns into 0.
  const hourInAthens = ((Number(hour) % 12) + (half === 'P' ? 12 : 0) + 1) % 24;

  await openRoute(page, 'ChangeTimezoneScreen');
  await button(page, 'Timezone: Europe/Berlin').tap();
  await page.getByRole('menuitemradio', { name: 'Europe/Athens' }).tap();
  await radio(page, '24-hour format').tap();
  await button(page, 'Save').tap();
  await expectRoute(page, 'SettingsScreen');
  await button(page, 'Back').tap();
  // The space in front keeps 5 from matching within 15, the zero is optional, and the end rules
  // out a time that still has AM or PM.
  await expect(row).toContainText(new RegExp(` 0?${hourInAthens}:${minute}(?! [AP]M)`));
});

test('a deleted account ends on the sign-in screens, with the service’s message', async ({ page, service, signIn }) => {
  await signIn();
  await open(page, 'AccountScreen');
  await button(page, 'Delete Account').tap();
  const confirm = button(page, 'Confirm deletion');
  await expect(page.getByText('permanently deleted after 7 days')).toBeVisible();
  // Only the ticked checkbox frees the button.
  await expect(confirm).toBeDisabled();
  await page.getByRole('checkbox').tap();
  // A refusal must keep the dialog open with its message, so that the user can go on from there.
  service.next('DELETE /api/v1/users', { status: 422, errors: ['Cancel your plan first.'] });
  await confirm.tap();
  await expect(banner(page, 'Cancel your plan first.')).toBeVisible();

  await button(page, "Tell us why you're leaving").tap();
  await radio(page, 'Missing functionalities').tap();
  // This reason asks for details, so choosing it locks the button again until the field is filled.
  await expect(confirm).toBeDisabled();
  await field(page, 'Please specify').fill('No fax');
  // Holding the answer keeps the deletion under way long enough to see that it can no longer be
  // called off.
  const answer = service.hold('DELETE /api/v1/users');
  await confirm.tap();
  await expect(button(page, 'Cancel')).toBeDisabled();
  answer();
  await expectRoute(page, 'WelcomeAndToolsScreen');
  await expect(page.getByText(/Your account has been deleted/)).toBeVisible();
  await expect(page.getByRole('dialog')).toBeHidden();
  // The first request went out before a reason was chosen, so giving one is optional.
  expect(service.requests('DELETE /api/v1/users').map(request => request.body)).toEqual([
    { password: '', reason: '', details: '' },
    { password: '', reason: 'Missing functionalities', details: 'No fax' },
  ]);
});

test('the AI key is connected, replaced and removed, and is kept nowhere on the device', async ({ page, signIn }) => {
  const logged: string[] = [];
  // Listening begins before the sign-in, so nothing logged from the start of the app on escapes
  // the check.
  page.on('console', message => logged.push(message.text()));
  const user = await signIn();
  await open(page, 'IntegrationsScreen');
  const dialog = page.getByRole('dialog');
  const key = field(page, 'OpenAI API key');
  async function connect(text: string) {
    await key.fill(text);
    await dialog.getByRole('button', { name: 'Connect' }).tap();
  }

  await button(page, 'Connect').tap();
  await expect(key).toHaveAttribute('type', 'password');
  // All three keys contain "s3cret", so a single search below finds any of them, the refused one
  // included.
  await connect('wrong-s3cret');
  await expect(banner(page, 'is invalid')).toBeVisible();
  await connect('sk-first-s3cret');
  await expect(dialog).toBeHidden();
  await button(page, 'Reauthorize').tap();
  // The stored key is not put back into the field when it is to be replaced.
  await expect(key).toHaveValue('');
  await connect('sk-second-s3cret');
  await expect(dialog).toBeHidden();
  expect(user.open_ai_key).toBe('sk-second-s3cret');
  // Runs in the page and turns both storages and the crash reports into one text to search.
  const kept = await page.evaluate(() => JSON.stringify([localStorage, sessionStorage, deviceBridge!.crashReports]));
  expect(kept + logged.join()).not.toContain('s3cret');

  await loseNext(page, '/update_profile');
  await button(page, 'Remove').tap();
  await expect(banner(page, generalFailure)).toBeVisible();
  // After the failure Remove is still offered, and a second tap completes it.
  await button(page, 'Remove').tap();
  await expect(button(page, 'Connect')).toBeVisible();
  expect(user.open_ai_key).toBe('');
});

test('a reward leads to its page, and given feedback turns pending', async ({ page, service, signIn }) => {
  const user = await signIn();
  await open(page, 'BonusScreen');
  // The wait begins before the tap, or the new page could open unnoticed. Awaiting the promise
  // twice yields the same page.
  const outside = page.context().waitForEvent('page');
  await page.getByRole('button', { name: 'Capterra' }).tap();
  await expect(await outside).toHaveURL(`/bonus/capterra?id=${user.id}`);
  await (await outside).close();

  const feedback = page.getByRole('button', { name: 'Give feedback' });
  await feedback.tap();
  await radio(page, '4 of 5 stars').tap();
  // The button is checked before each answer, so even four out of five do not suffice.
  for (const index of [0, 1, 2, 3, 4]) {
    await expect(button(page, 'Submit')).toBeDisabled();
    await page.getByRole('textbox').nth(index).fill(`Answer ${index}`);
  }
  await loseNext(page, '/bonus/feedback');
  await button(page, 'Submit').tap();
  await expect(banner(page, 'Your feedback could not be sent')).toBeVisible();
  // The failed attempt leaves the form filled in: nothing is typed again before this tap.
  await button(page, 'Submit').tap();
  await expect(page.getByText('5% discount pending')).toBeVisible();
  await expect(feedback).toBeHidden();
  // The first and the fifth text show that the answers reach their fields in order. The comment is
  // not among the five, and may stay empty.
  expect(service.requests('PUT /api/v1/settings/bonus/feedback')[0]?.body).toMatchObject({
    stars: 4,
    source: 'Answer 0',
    payment: 'Answer 4',
    comment: '',
  });
});
