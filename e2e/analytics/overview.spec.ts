import type { Locator } from '@playwright/test';

import { expect, seededWorkspace, test } from '../support';
import { expectRoute, openRoute } from '../support/bridge';
import { accounts, choose, editor } from '../support/composer';
import { homeLoaded } from '../support/home';
import { banner, button, heading, tab } from '../support/locators';
import { comeBack, stopTime } from '../support/time';
import { analyse, bars, card, choosePeriod, facebookPage, lastQuery, now, openAnalytics, panel } from './support';

test.use({ now });

const accountCharts = 'GET /api/v1/analytics/:accountId/chart_data';

test('every chart tells its figures, and an hour leads to the composer', async ({ page, service, signIn }) => {
  await signIn();
  await openAnalytics(page);

  await expect(card(page, 'Click Through Rate')).toContainText('Click Through Rate');
  const bar = bars(card(page, 'Reach')).first();
  await expect(bar).toHaveAccessibleName(/^[\d.]+K on Mar 04, 2026$/);
  await bar.press('Enter');
  await expect(card(page, 'Reach').getByRole('tooltip')).toHaveText((await bar.getAttribute('aria-label'))!);
  await card(page, 'Engagement Rate')
    .getByRole('button', { name: /^The share/ })
    .click();
  await expect(page.getByRole('tooltip').filter({ hasText: '÷' })).not.toContainText('<br');

  const men = page.getByRole('button', { name: /^25-34, Men: \d+$/ });
  await men.click();
  await expect(
    page.getByRole('tooltip', { name: (await men.getAttribute('aria-label'))!.split(': ')[1], exact: true }),
  ).toBeVisible();
  await button(page, 'Switch view').click();
  await expect(heading(page, 'Top cities')).toBeVisible();
  await page.getByRole('button', { name: /% located in Berlin$/ }).click();
  await expect(page.getByRole('tooltip', { name: /located in Berlin$/ })).toBeVisible();

  await card(page, 'Post Insights').getByRole('button', { name: 'Next' }).click();
  await expect(card(page, 'Post Insights').getByRole('group', { name: '2 of 5' })).toBeVisible();

  await page.getByRole('button', { name: /^Wednesday around 06:00 PM/ }).click();
  await page.getByRole('button', { name: /^Create Post: Wednesday/ }).click();
  await choose(page, accounts.facebook);
  await editor(page).fill('Good evening');
  await button(page, 'Next').click();
  await page
    .getByRole('dialog')
    .getByRole('button', { name: /^Schedule$/ })
    .click();
  await button(page, 'Confirm').click();
  await expect
    .poll(() => JSON.stringify(service.requests('POST /api/v1/posts/schedule')[0]?.body))
    .toMatch(/2026-03-18T(18:00:00\+01|17:00)/);
  expect(lastQuery(service, 'GET /api/v1/analytics/best_times')).toEqual({ from: '2026-03-04', to: '2026-03-10' });
});

test("the next morning, the last days end with the day that was today's", async ({ page, service, signIn }) => {
  await signIn();
  await openAnalytics(page);
  await comeBack(page, 24 * 3_600_000);
  await expect
    .poll(() => lastQuery(service, 'GET /api/v1/analytics/best_times'))
    .toEqual({ from: '2026-03-05', to: '2026-03-11' });
});

test('the notification that a sync has ended leads to the new figures', async ({ page, service, signIn }) => {
  await signIn();
  await openAnalytics(page);
  await button(page, 'Sync Insights').click();
  await button(page, 'Sync').click();
  await expect(page.getByText('You will receive a notification once the syncing is complete')).toBeVisible();
  const workspace = seededWorkspace(service.db, 'main');
  workspace.posts = workspace.posts.filter(({ state }) => state !== 'published');
  await page.getByRole('button', { name: /^Notifications/ }).click();
  await page
    .getByTestId(/^notification /)
    .filter({ hasText: 'have been synced' })
    .click();
  await expect(card(page, 'Reach')).toContainText(/^Reach0/);
});

test('late and failed answers leave no figure of the account before', async ({ page, service, signIn }) => {
  await signIn();
  await openAnalytics(page);

  const late = [0, 1, 2].map(() => service.hold(accountCharts));
  await analyse(page, 'Northlight Travel');
  await expect.poll(() => service.requests(accountCharts)).toHaveLength(3);
  await expect(bars(page)).toHaveCount(0);

  service.next('GET /api/v1/analytics/:accountId/best_times', { status: 500, errors: ['No times today'] });
  await button(page, 'Filter Accounts').click();
  await page.getByRole('searchbox').fill('Store');
  await analyse(page, 'Northlight Store Berlin-Mitte');
  await button(page, 'Back').click();
  await expect(card(page, 'Directions')).toBeVisible();
  late.forEach(release => release());
  await expect(page.getByText('No times today')).toBeVisible();
  await expect(heading(page, 'Best times to post')).toHaveCount(0);
  await expect.poll(() => service.requests(accountCharts).every(({ status }) => status)).toBe(true);
  await expect(heading(page, 'Demographics').or(card(page, 'Followers')).or(card(page, 'Members'))).toHaveCount(0);

  // A failed reload keeps what is still true, and a failed change of period nothing.
  const mend = service.always('GET /api/v1/analytics/charts/:type', { status: 500, errors: ['Not now'] });
  await button(page, 'Reload').click();
  await expect(banner(page, 'Not now')).toBeVisible();
  await expect(card(page, 'Directions')).toBeVisible();
  await choosePeriod(page, 'Last Month');
  await expect(panel(page).getByText('Not now')).toBeVisible();
  await expect(bars(page)).toHaveCount(0);
  mend();
  await button(page, 'Try again').click();
  await expect(bars(card(page, 'Directions')).last()).toHaveAccessibleName(/Feb 28, 2026$/);

  await analyse(page, 'Maya L.');
  await expect(heading(page, 'No data to show!')).toBeVisible();
});

test('a long period opens on its last days, draws only the bars in sight, and reaches its first', async ({
  page,
  signIn,
}) => {
  await signIn();
  await openAnalytics(page);
  await choosePeriod(page, 'Last 90 Days');
  const reach = card(page, 'Reach');
  const day = (date: string) => reach.getByRole('button', { name: ` on ${date}` });
  await expect(day('Mar 10, 2026')).toBeInViewport();
  expect(await bars(reach).count()).toBeLessThan(20);

  await day('Mar 10, 2026').hover();
  await page.mouse.wheel(-3000, 0);
  await expect(day('Dec 11, 2025')).toBeInViewport();
  await day('Dec 11, 2025').click();
  await expect(reach.getByRole('tooltip')).toContainText('Dec 11, 2025');
});

/** The elements that React has drawn again since the last call, outside the card that holds this one. */
const redrawnElsewhere = (control: Locator) =>
  control.evaluate(element => {
    const page = window as { drawnWith?: Map<Element, unknown> };
    const overview = element.closest('[role=tabpanel]')!;
    let ownCard = element;
    while (getComputedStyle(ownCard).boxShadow === 'none') ownCard = ownCard.parentElement!;
    // React notes on each element the properties that it was last drawn with, also where nothing visible changed.
    const note = Object.keys(overview).find(key => key.startsWith('__reactProps'))!;
    const before = page.drawnWith;
    page.drawnWith = new Map([...overview.querySelectorAll('*')].map(one => [one, Reflect.get(one, note)]));
    return [...page.drawnWith]
      .filter(([one, props]) => !ownCard.contains(one) && props !== before?.get(one))
      .map(([one]) => one.ariaLabel ?? one.textContent);
  });

test('a tap on a bar or an hour redraws no other card', async ({ page, signIn }) => {
  await page.clock.install({ time: now });
  await signIn();
  await homeLoaded(page);
  await openAnalytics(page);
  const day = bars(card(page, 'Reach')).first();
  const hour = page.getByRole('button', { name: /^Friday around 06:00 PM/ });
  expect(await redrawnElsewhere(day)).toContain('Members');

  // At first the age bars grow, and the pagers measure themselves.
  await stopTime(page);
  const redrawnMeanwhile = async () => {
    await day.tap({ trial: true });
    await page.clock.runFor(1000);
    return redrawnElsewhere(day);
  };
  await expect.poll(redrawnMeanwhile).toEqual([]);

  for (const control of [day, hour]) {
    await control.tap();
    await page.clock.runFor(1000);
    await expect(page.getByRole('tooltip').or(page.getByRole('button', { name: /^Create Post: / }))).toBeVisible();
    await control.blur();
    await page.clock.runFor(5000);
    expect(await redrawnElsewhere(control)).toEqual([]);
  }
});

test('a custom range and a member are applied in one step, and the range ends with the app', async ({
  page,
  service,
  signIn,
}) => {
  await signIn();
  await openAnalytics(page);
  const members = 'GET /api/v1/analytics/members';

  const applyStart = async (day: string) => {
    await page.getByRole('button', { name: /^Start date/ }).click();
    await page.getByRole('dialog').getByText(day, { exact: true }).click();
    await page.getByRole('dialog').getByRole('button', { name: 'Confirm' }).click();
    await button(page, 'Apply').click();
  };

  await button(page, 'Analytics Filters').click();
  await expect(page.getByRole('button', { name: /^Select Post Type/ })).toHaveCount(0);
  await page.getByRole('button', { name: /^Select Members/ }).click();
  await page.getByRole('radio', { name: 'Jonas Becker' }).click();
  await page.getByRole('button', { name: /^Select Time Range/ }).click();
  await page.getByRole('radio', { name: 'Custom Range' }).click();
  await applyStart('2');

  await expect(page.getByText('Mar 02, 2026 - Mar 11, 2026')).toBeVisible();
  await expect(card(page, 'Members').getByText('1 of 1')).toBeVisible();
  expect(service.requests(members).slice(1)).toMatchObject([{ query: { from: '2026-03-02', to: '2026-03-11' } }]);

  await button(page, 'Analytics Filters').click();
  await page.getByRole('button', { name: /^Select Time Range/ }).click();
  await applyStart('5');
  await expect.poll(() => lastQuery(service, members)).toMatchObject({ from: '2026-03-05', to: '2026-03-11' });

  await expect.poll(() => page.evaluate(() => localStorage.getItem('local:root'))).toMatch(/custom_range[^}]*true/);
  await page.reload();
  await openAnalytics(page);
  await expect(page.getByRole('button', { name: /Last 7 Days.*Jonas Becker/ })).toBeVisible();
});

test('an only account is analysed by itself, also without the members; sync and export say how they went', async ({
  page,
  service,
  signIn,
}) => {
  seededWorkspace(service.db, 'main').accounts.length = 1;
  service.always('GET /api/v1/workspaces/:workspaceId/members', { status: 500 });
  await signIn();
  await openAnalytics(page);
  await expect(card(page, 'Talking about')).toBeVisible();

  service.next('PUT /api/v1/analytics/sync', { status: 422, errors: ['A sync is running'] });
  await button(page, 'Sync Insights').click();
  await button(page, 'Sync').click();
  await expect(banner(page, 'A sync is running')).toBeVisible();
  await button(page, 'Sync').click();
  await expect(page.getByText('You will receive a notification once the syncing is complete')).toBeVisible();

  await button(page, 'Show More').click();
  await expect(tab(page, 'Hashtags')).toHaveAttribute('aria-selected', 'true');
  await button(page, 'Export report').click();
  await page.getByRole('menuitem', { name: 'CSV' }).click();
  await expect(page.getByText('once the CSV report is complete')).toBeVisible();
  expect(service.requests('PUT /api/v1/analytics/export')[0]?.body).toEqual({
    account_id: facebookPage(service).id,
    type: 'fb_page',
    from: '2026-03-04',
    to: '2026-03-10',
    tab: 'hashtag-analysis',
    format: 'csv',
    sort_by: 'scheduled_at',
    sort_type: 'DESC',
  });
});

test('a workspace without accounts is told to connect one, where figures and accounts would stand', async ({
  page,
  signIn,
}) => {
  await signIn('demo', { workspace: 'empty' });
  await tab(page, 'Analytics').click();
  const advice = 'Connect your first social account to start scheduling and publishing.';
  await expect(panel(page).getByText(advice)).toBeVisible();
  await button(page, 'Filter Accounts').click();
  await expect(page.getByRole('searchbox')).toBeVisible();
  await expect(page.getByText(advice).last()).toBeInViewport();
  await button(page, 'Connect an account').last().click();
  await expectRoute(page, 'SelectAccountProviderScreen');

  await openRoute(page, 'NewPostNavigation');
  await button(page, 'Connect an account').last().click();
  await expectRoute(page, 'SelectAccountProviderScreen');
});
