import type { Page } from '@playwright/test';

import { expect, seededWorkspace, test } from '../support';
import { expectRoute, openRoute } from '../support/bridge';
import { accounts, editor, openComposer, send, watchPosts } from '../support/composer';
import { button, field } from '../support/locators';
import { tapInStoppedTime } from '../support/time';
import { dropdown, fieldsOf, front, lastBody, pick, pickDay, pickUnit, writeWithPicture } from './support';

const { facebook, instagram, twitter } = accounts;
const create = 'POST /api/v1/posts/schedule';

async function openSettings(page: Page, post: object | undefined) {
  await front(page, 'Close').click();
  await openRoute(page, 'PostDetailsModalScreen', { post });
  await front(page, 'More actions').click();
  await front(page, 'Settings').click();
}

// A Wednesday. The profile's clocks go forward on the 29th; the browser's have already.
test.use({ now: '2026-03-11T09:00:00Z' });

test('auto-schedule puts the accounts that have a schedule into their slots', async ({ page, service, signIn }) => {
  seededWorkspace(service.db, 'main').posts = [];
  const posts = watchPosts(service);
  await signIn();
  await openComposer(page, facebook, instagram, twitter);
  await writeWithPicture(page, 'Fjords');
  await button(page, 'Labels').click();
  await page.getByRole('dialog').getByRole('textbox').fill('Norway');
  await button(page, 'Confirm').click();
  await button(page, 'Save').click();

  service.next('GET /api/v1/timeslot_labels', { status: 500, errors: ['Not now'] });
  await send(page, 'Auto Schedule');
  await expect(page.getByText('Not now')).toBeVisible();
  await expect(front(page, 'Schedule')).toBeDisabled();
  await button(page, 'Try again').click();
  await expect(page.getByRole('group', { name: /don't have a posting schedule/ })).toContainText(twitter);
  await pick(dropdown(fieldsOf(page, facebook), 'Select label (optional)'), 'Summer campaign');

  const [top, after, before] = [/top of the queue/, /after/, /before/].map(name => page.getByRole('switch', { name }));
  await before!.click();
  await pickDay(button(page, 'Schedule before (inclusive)'), 12);
  await top!.click();
  await expect(before!).toBeHidden();
  await top!.click();
  await expect(before!).not.toBeChecked();
  await after!.click();
  await pickDay(button(page, 'Schedule after (inclusive)'), 30);
  await front(page, 'Schedule').dblclick();

  await expect.poll(posts).toMatchObject([
    { to: facebook, state: 'scheduled', scheduled_at: '2026-03-30T10:00:00.000Z', labels: [{ name: 'Norway' }] },
    { to: instagram, state: 'scheduled', scheduled_at: '2026-03-30T10:00:00.000Z' },
  ]);
  const range = { start_date: expect.stringMatching(/^2026-03-30T10:0\d:00\+02:00$/), end_date: null };
  expect(lastBody(service, create)).toMatchObject({
    bulk: { posts: [{ share_next: false, range, accounts: [{ labels: ['Summer campaign', ''] }, { labels: [''] }] }] },
  });
  await expect(editor(page)).toHaveValue('');
});

test('a recurring post has its rule, in the zone of the profile', async ({ page, service, signIn }) => {
  const posts = watchPosts(service);
  await page.clock.install();
  await signIn();
  await openComposer(page, facebook);
  await editor(page).fill('Every other Sunday');
  await send(page, 'Recurring');

  const zone = page.getByRole('button', { name: /^Europe\/Berlin/ });
  await tapInStoppedTime(zone);
  await expect(page.getByRole('tooltip')).toContainText('according to the timezone');
  await zone.click();
  await page.clock.resume();
  await expectRoute(page, 'ChangeTimezoneScreen');
  await page
    .getByRole('button', { name: /^(Back|Close)$/ })
    .last()
    .click();
  await expectRoute(page, 'RecurringScreen');

  await expect(front(page, 'Schedule')).toBeDisabled();
  for (const day of ['Su', 'Mo']) await page.getByRole('checkbox', { name: day, exact: true }).click();
  await field(page, 'Repeat every').fill('');
  await expect(front(page, 'Schedule')).toBeDisabled();
  await field(page, 'Repeat every').pressSequentially('2x99');
  await expect(field(page, 'Repeat every')).toHaveValue('29');
  await expect(dropdown(page, 'Select time unit')).toHaveText('Weeks');
  await pickDay(dropdown(page, 'Start date'), 30);
  await front(page, 'Schedule').click();

  const details = {
    repeat: 'weekly',
    repeat_rate: 29,
    days_of_week: [6, 0],
    start_date: expect.stringMatching(/^2026-03-30T08:0\d:00\.000Z$/),
    end_date: expect.stringMatching(/^2026-04-10T08:0/),
  };
  await expect.poll(posts).toMatchObject([{ state: 'recurring', details }]);

  // It has run for weeks, each time at 7:15, which has passed today.
  const dates = { start_date: '2026-02-02T06:15:00.000Z', end_date: '2026-05-01T10:00:00+02:00' };
  const saved = { ...posts()[0]!.details, own: 'field', ...dates };
  Object.assign(seededWorkspace(service.db, 'main').posts.at(-1)!.details, saved);
  await openSettings(page, posts()[0]);
  await page.getByRole('checkbox', { name: 'Su', exact: true }).click();
  await pickDay(dropdown(page, 'Start date'), 11);
  await front(page, 'Save').click();
  await expect
    .poll(() => lastBody(service, 'PUT /api/v1/posts/:id/recurring'))
    .toEqual({ recurring: { ...saved, start_date: '2026-03-11T06:15:00.000Z', days_of_week: [0] } });
});

test('nine o’clock stays nine o’clock when the zone of a recurring post is put right', async ({
  page,
  service,
  signIn,
}) => {
  const posts = watchPosts(service);
  await signIn();
  await openComposer(page, facebook);
  await editor(page).fill('Good morning');
  await send(page, 'Recurring');
  await page.getByRole('checkbox', { name: 'Mo', exact: true }).click();
  await dropdown(page, 'Time').click();
  await field(page, 'Hours').fill('9');
  await field(page, 'Minutes').fill('0');
  await button(page, 'Confirm').click();

  await openRoute(page, 'SettingsNavigation', { screen: 'ChangeTimezoneScreen' });
  await pick(dropdown(page, 'Timezone'), 'Europe/Athens');
  await front(page, 'Save').click();
  await expect(dropdown(page, 'Time')).toHaveText('09:00 AM');
  await front(page, 'Schedule').click();
  // The end wasn't picked, so it keeps its instant.
  const details = { start_date: '2026-03-11T07:00:00.000Z', end_date: expect.stringMatching(/^2026-04-10T08:0/) };
  await expect.poll(posts).toMatchObject([{ details }]);
});

test('a recycled post has its rule, and its settings show and change it', async ({ page, service, signIn }) => {
  const posts = watchPosts(service);
  await signIn();
  await openComposer(page, facebook, twitter);
  await editor(page).fill('Evergreen');
  await send(page, 'Recycle');
  await pick(dropdown(page, 'Select label (optional)'), 'Evergreen');
  await field(page, 'Recycle every').fill('3a');
  await pickUnit(page, 'Months');
  await page.getByRole('switch', { name: /^Recycle only/ }).click();
  await page.getByRole('switch', { name: /expire/ }).click();
  await page.getByText('Expire after being posted').click();
  await field(page, 'Expire after being posted').fill('12');
  await front(page, 'Recycle').click();

  const rule = { gap: 3, gap_freq: 'Month', expire_count: 12, label: 'Evergreen' };
  await expect.poll(posts).toMatchObject([{ to: facebook, state: 'recycling', details: { ...rule, solo: true } }]);

  const { solo: _solo, ...kept } = { ...posts()[0]!.details, own: 'field', start_date: '2026-05-01T10:00:00+02:00' };
  Object.assign(seededWorkspace(service.db, 'main').posts.at(-1)!.details, kept);
  await openSettings(page, posts()[0]);
  await expect(dropdown(page, 'Select label (optional)')).toHaveText('Evergreen');
  await page.getByRole('switch', { name: /^Recycle only/ }).click();
  await front(page, 'Save').click();
  await expect.poll(() => lastBody(service, 'PUT /api/v1/posts/:id/recycle')).toEqual({ recycling: kept });
});
