import type { Page } from '@playwright/test';

import { expect, seededUser, test } from '../support';

const named = (page: Page, role: Parameters<Page['getByRole']>[0], name: string) =>
  page.getByRole(role, { name, exact: true });

test.describe('the date picker', () => {
  // The device is in New York, the profile in Berlin, whose clocks go forward on 29 March.
  test.use({ now: '2026-03-11T09:00:20Z' });

  async function openPicker(page: Page, question: string) {
    await page.waitForFunction(() => localStorage.getItem('local:root')?.includes('Europe/Berlin'));
    await page.goto('/?gallery=Dates');
    await named(page, 'button', question).click();
  }

  test("gives the instant of the profile's wall clock, across a clock change", async ({ page, service, signIn }) => {
    seededUser(service.db, 'demo').settings.is_military = true;
    await signIn();
    await openPicker(page, 'Schedule');
    await expect(named(page, 'textbox', 'Hours')).toHaveValue('10');
    await named(page, 'radio', 'Monday 30 March 2026').click();
    await named(page, 'textbox', 'Hours').fill('21');
    await named(page, 'textbox', 'Minutes').fill('5');
    await named(page, 'button', 'Confirm').click();
    await expect(page.getByText('2026-03-30T19:05:00.000Z')).toBeVisible();
    await expect(page.getByText('Mar 30 2026 21:05')).toBeVisible();
  });

  test('shows the sixth week of a month on a small phone', async ({ page, signIn }) => {
    await page.setViewportSize({ width: 320, height: 568 });
    await signIn();
    await openPicker(page, 'Schedule');
    await expect(named(page, 'radio', 'Tuesday 31 March 2026')).toBeInViewport({ ratio: 1 });
  });

  test('shows the days that can be chosen in a split screen', async ({ page, signIn }) => {
    await page.setViewportSize({ width: 360, height: 400 });
    await signIn();
    await openPicker(page, 'Schedule');
    await expect(named(page, 'radio', 'Wednesday 11 March 2026, Today')).toBeInViewport({ ratio: 1 });
  });

  test('where the bounds cross, the earliest time can be confirmed', async ({ page, signIn }) => {
    await signIn();
    await openPicker(page, 'Crossed bounds');
    await named(page, 'button', 'Confirm').click();
    await expect(page.getByText(/^2026-03-11T10:0\d:00/)).toBeVisible();
  });

  test('takes no time that is past or is none, on the 12-hour clock', async ({ page, service, signIn }) => {
    seededUser(service.db, 'demo').settings.is_military = false;
    await signIn();
    await openPicker(page, 'Schedule');
    await expect(named(page, 'radio', 'Tuesday 10 March 2026')).toBeDisabled();
    await expect(named(page, 'button', 'Previous month')).toBeDisabled();
    await named(page, 'textbox', 'Hours').fill('24');
    await expect(page.getByText('Enter a valid time.')).toBeVisible();
    await named(page, 'textbox', 'Hours').fill('12');
    await named(page, 'textbox', 'Minutes').fill('30');
    await expect(page.getByText(/^Earliest: Mar 11 2026 10:0\d AM$/)).toBeVisible();
    await expect(named(page, 'button', 'Confirm')).toBeDisabled();
    // Today allows no such time, but the next day does.
    for (const [day, hours] of [
      [/^Thursday 12/, '12'],
      [/^Wednesday 11/, '10'],
      [/^Thursday 12/, '12'],
      [/^Wednesday 11/, '10'],
    ] as const) {
      await page.getByRole('radio', { name: day }).click();
      await expect(named(page, 'textbox', 'Hours')).toHaveValue(hours);
    }
    await named(page, 'textbox', 'Hours').fill('12');
    await named(page, 'textbox', 'Minutes').fill('30');
    await named(page, 'radio', 'PM').click();
    await named(page, 'button', 'Confirm').click();
    await expect(page.getByText('2026-03-11T11:30:00.000Z')).toBeVisible();
  });

  test('takes "18" for 6 PM and "00" for midnight on the 12-hour clock', async ({ page, service, signIn }) => {
    seededUser(service.db, 'demo').settings.is_military = false;
    await signIn();
    await openPicker(page, 'Schedule');
    await named(page, 'radio', 'Thursday 12 March 2026').click();
    await named(page, 'textbox', 'Hours').fill('18');
    await expect(named(page, 'radio', 'PM')).toBeChecked();
    await named(page, 'textbox', 'Minutes').fill('30');
    await expect(named(page, 'textbox', 'Hours')).toHaveValue('06');
    await named(page, 'textbox', 'Hours').fill('00');
    await expect(named(page, 'radio', 'AM')).toBeChecked();
    await named(page, 'button', 'Confirm').click();
    await expect(page.getByText('2026-03-11T23:30:00.000Z')).toBeVisible();
  });

  test("speaks the profile's language, and a day in the past keeps the time of day", async ({ page, signIn }) => {
    await signIn('demo', { language: 'it_IT' });
    await openPicker(page, 'A past day');
    await expect(page.getByRole('radio', { name: /12 marzo 2026/i })).toBeDisabled();
    await named(page, 'button', 'Anno precedente').click();
    await named(page, 'button', 'Mese successivo').click();
    await page.getByRole('radio', { name: /^martedì 1 aprile 2025$/i }).click();
    await named(page, 'button', 'Conferma').click();
    await expect(page.getByText(/^2025-04-01T08:0\d:00.000Z$/)).toBeVisible();
  });
});

test('radios, switches and labels work by touch and by keyboard', async ({ page }) => {
  await page.goto('/?gallery=Options');
  await page.getByRole('radio', { name: /^12/ }).press('Space');
  await expect(page.getByRole('radio', { name: /^24/ })).not.toBeChecked();
  await page.getByText('Sync Posts').tap();
  await expect(named(page, 'switch', 'The opposite')).not.toBeChecked();
  await named(page, 'switch', 'The opposite').press('Space');
  await expect(page.getByRole('switch', { name: 'Sync Posts' })).not.toBeChecked();

  await named(page, 'checkbox', 'Evergreen').tap();
  await expect(named(page, 'checkbox', 'Evergreen')).toBeChecked();
  await named(page, 'button', 'Remove Night').tap();
  await expect(page.getByText('Night')).toHaveCount(0);
});

test("a post's mentions and addresses are links, unless its row is the link", async ({ page, context }) => {
  await context.route('https://*.example.com/**', route => route.fulfill({ body: 'Spring' }));
  await page.goto('/?gallery=Options');
  const text = named(page, 'group', 'PostText');
  await expect(text.getByRole('link')).toHaveText([
    'Jane Doe',
    'www.example.com/spring',
    'https://example.com/#prices',
  ]);
  await expect(named(page, 'group', 'PostText in a row').getByRole('link')).toHaveCount(0);

  await named(page, 'link', 'Jane Doe').press('Enter');
  await expect(page.getByText('Jane Doe has the id 123')).toBeVisible();
  const opened = context.waitForEvent('page');
  await named(page, 'link', 'www.example.com/spring').tap();
  await expect(await opened).toHaveURL('https://www.example.com/spring');
});

test('accounts are grouped by network, say what is wrong with them, and are searched in the list', async ({ page }) => {
  await page.goto('/?gallery=Accounts');
  await expect(named(page, 'group', 'Avatar').getByText('СС')).toBeVisible();

  const accounts = named(page, 'group', 'SocialNetworks').getByRole('checkbox');
  await expect(accounts.nth(1)).toHaveAccessibleName(/^Northlight Outlet .*, Facebook, The post has an error$/);
  await expect(accounts.nth(2)).toHaveAccessibleName('@northlight, Twitter, The text is too long');
  await accounts.nth(2).tap();
  await expect(accounts.nth(2)).toHaveAccessibleName('@northlight, Twitter');
  await expect(named(page, 'checkbox', 'Old shop, Pinterest, Locked')).toBeDisabled();

  await named(page, 'button', 'As a list').tap();
  const sheet = page.getByRole('dialog');
  await sheet.getByPlaceholder('Search here').fill('shop');
  await expect(sheet.getByRole('checkbox')).toHaveCount(1);
  await sheet.getByRole('checkbox').tap();
  await expect(sheet.getByRole('checkbox')).toBeChecked();
});
