/*
 * Tests of the notification settings, for e-mail and for push, each starting on the settings
 * screen of a signed-in user. They hold back or fail answers of the service to see what the
 * switches show meanwhile, and compare the bodies of the changes with what was tapped.
 */
import type { Page } from '@playwright/test';

import { expect, test } from '../support';
import { openRoute } from '../support/bridge';
import { banner, button, homeTab } from '../support/locators';

const load = 'GET /api/v1/settings/notifications/:type';
const change = 'PUT /api/v1/settings/notifications/:type';

const toggle = (page: Page, name: string) => page.getByRole('switch', { name });

test.beforeEach(async ({ page, signIn }) => {
  await signIn();
  await homeTab(page).waitFor();
  await openRoute(page, 'SettingsScreen');
});

test('each setting sends only itself, one after the other, and is still so on the next visit', async ({
  page,
  service,
}) => {
  await button(page, 'Email Notifications').tap();
  // Keeps the first change unanswered until release(), so that the two taps after it must queue.
  const release = service.hold(change);
  // The service may not have heard of them yet.
  const sent: string[] = [];
  page.on('request', request => request.method() === 'PUT' && sent.push(request.url()));
  await toggle(page, 'Announcements').tap();
  await toggle(page, 'Post notes').tap();
  await page.getByRole('radio', { name: 'One report per social account' }).tap();
  // A switch shows what the service has confirmed: Announcements was tapped, but stays off as long
  // as its answer is held.
  await expect(toggle(page, 'Announcements')).not.toBeChecked();
  expect(sent).toHaveLength(1);
  release();
  // This was the last of the three taps, so its new state shows that the queue has run through.
  await expect(page.getByRole('radio', { name: 'One report per social account' })).toBeChecked();

  await page.getByRole('button', { name: 'Monthly' }).tap();
  await page.getByRole('menuitemradio', { name: 'Never' }).tap();
  // Without reports there is nothing left to combine or split, so both radio buttons go.
  await expect(page.getByRole('radio')).toHaveCount(0);
  service.next(change, { status: 500, errors: ['Not now.'] });
  await toggle(page, 'Payouts').tap();
  await expect(banner(page, 'Not now.')).toBeVisible();
  // The order is that of the taps, and each body holds one setting, nested where the service nests
  // it. The refused change is listed too, since it was sent.
  expect(service.requests(change).map(request => request.body)).toEqual([
    { marketing: { announcements: true } },
    { post_note: true },
    { pdf_reports: { combined: false } },
    { pdf_reports: { frequency: 'none' } },
    { ambassador_payout: false },
  ]);

  await button(page, 'Back').tap();
  await button(page, 'Email Notifications').tap();
  // Payouts is still on, because switching it off was refused.
  for (const name of ['Announcements', 'Post notes', 'Payouts']) await expect(toggle(page, name)).toBeChecked();
});

test('the e-mail rows never show the values of the push messages', async ({ page, service }) => {
  await button(page, 'Push Notifications').tap();
  await expect(toggle(page, 'reminder')).toBeChecked();
  await expect(toggle(page, 'reminder')).toBeDisabled();
  // The answer to the push change is held until the e-mail rows are open, where it could overwrite
  // them.
  const release = service.hold(change);
  await toggle(page, 'queue').tap();
  await button(page, 'Back').tap();

  service.next(load, { status: 500, errors: ['Not now.'] });
  await button(page, 'Email Notifications').tap();
  await expect(page.getByText('Not now.')).toBeVisible();
  // After a failed load no switch may appear, neither with a default nor with a value of the push
  // rows.
  await expect(page.getByRole('switch')).toHaveCount(0);
  await button(page, 'Try again').tap();
  await expect(toggle(page, 'Newsletter')).toBeChecked();

  // The wait is set up before release(), or the answer could pass unnoticed; finished() then waits
  // for its whole body.
  const answered = page.waitForResponse('**/notifications/push');
  release();
  await (await answered).finished();
  await expect(toggle(page, 'Newsletter')).toBeChecked();
  await expect(toggle(page, 'Post notes')).not.toBeChecked();
});
