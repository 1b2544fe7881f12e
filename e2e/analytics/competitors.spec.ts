import type { Page } from '@playwright/test';

import { competitorRows } from '../../service/state/analytics/competitors';
import { notify } from '../../service/state/users';
import { expect, seededWorkspace, test } from '../support';
import { banner, button, heading, tab } from '../support/locators';
import { analyse, card, facebookPage, now, openAnalytics, openRow, panel, rows } from './support';

test.use({ now });

const answer = (page: Page, name: string) => page.getByRole('alertdialog').getByRole('button', { name }).click();

const openPages = (page: Page) => page.getByRole('button', { name: /^Choose a competitor/ }).click();
const searchPages = (page: Page, name: string) => page.getByRole('menu').getByRole('searchbox').fill(name);

async function choosePage(page: Page, name: string) {
  await page.getByRole('menuitem', { name }).click();
  await button(page, 'Confirm').click();
}

test('a competitor is added, waits for its sync, gets figures and best times, and is deleted', async ({
  page,
  service,
  signIn,
}) => {
  const user = await signIn();
  await openAnalytics(page, 'Competitors');
  await page.getByRole('searchbox').fill('Island');
  await expect(page.getByText('No competitors.')).toBeVisible();

  await button(page, 'Add Competitor').click();
  await button(page, 'Facebook').click();
  await page.getByRole('button', { name: /^Select account/ }).click();
  await page.getByRole('menuitem', { name: 'Northlight Travel' }).click();
  await expect(button(page, 'Confirm')).toBeDisabled();
  const search = 'GET /api/v1/competitors/:accountId/new';
  service.next(search, { status: 500, errors: ['Not now'] });
  await openPages(page);
  await searchPages(page, 'Isl');
  await expect(page.getByText('Something went wrong. Please try again.')).toBeVisible();
  const answerLate = service.hold(search);
  await searchPages(page, 'Island');
  await expect.poll(() => service.requests(search)).toHaveLength(2);
  await searchPages(page, 'Wild');
  await expect(page.getByRole('menuitem', { name: 'Wild Compass' })).toBeVisible();
  const late = page.waitForResponse(/q=Island/);
  answerLate();
  await (await late).finished();
  await choosePage(page, 'Wild Compass');
  await expect(banner(page, 'Wild Compass is already one of your competitors.')).toBeVisible();
  service.db.jobTime = 3_600_000;
  await openPages(page);
  await searchPages(page, 'Island');
  await choosePage(page, 'Island Hoppers');
  await expect(page.getByText('Competitor successfully added')).toBeVisible();
  await button(page, 'Back').click();
  const added = rows(page, 'competitor');
  await expect(added).toContainText('Sync in progress...');

  // The hour of the sync is over.
  const workspace = seededWorkspace(service.db, 'main');
  competitorRows(workspace, service.db).at(-1)!.competitor_sync_in_queue = false;
  const news = { title: 'Ready', description: 'See Island Hoppers', workspace_id: workspace.id, from_competitor: true };
  notify(service.db, user, 'insights_ready', news);
  await tab(page, 'Overview').click();
  await page.getByRole('button', { name: /^Notifications/ }).click();
  await page
    .getByTestId(/^notification /)
    .filter({ hasText: news.description })
    .click();
  await expect(added).toBeVisible();
  await expect(added).toContainText('followers');

  await added.getByRole('button', { name: /Island Hoppers/ }).click();
  await button(page, 'View Best Times').click();
  await expect(heading(page, 'Best times to post')).toBeVisible();
  await button(page, 'Back').click();

  service.next('DELETE /api/v1/competitors/remove/:id', { status: 500, errors: ['Not now'] });
  await added.getByRole('button', { name: /Island Hoppers/ }).click();
  await button(page, 'Delete').click();
  await answer(page, 'Yes');
  await expect(banner(page, 'Not now')).toBeVisible();
  await button(page, 'Delete').click();
  await answer(page, 'Yes');
  await expect(page.getByText('No competitors.')).toBeVisible();

  service.next('GET /api/v1/competitors/:accountId/analytics', { status: 500, errors: ['Try later'] });
  await analyse(page, 'Northlight Travel');
  await expect(panel(page).getByText('Try later')).toBeVisible();
  await expect(page.getByText('No competitors.')).toBeHidden();
});

test('a deletion that ends late reloads the list as it is by then', async ({ page, service, signIn }) => {
  await signIn();
  await openAnalytics(page, 'Competitors');
  const deletion = 'DELETE /api/v1/competitors/remove/:id';
  const release = service.hold(deletion);
  await button(page, 'Options: Wild Compass').click();
  await button(page, 'Delete').click();
  await answer(page, 'Yes');
  await expect.poll(() => service.requests(deletion)).toHaveLength(1);
  await button(page, 'Close').click();
  await analyse(page, 'Northlight Travel');

  release();
  await expect
    .poll(() => service.requests('GET /api/v1/competitors/:accountId/analytics').map(({ query }) => query.page))
    .toEqual(['0', '0']);
  expect(service.requests('GET /api/v1/competitors/analytics')).toHaveLength(1);
});

test('each competitor’s post has its own name and comments, and can be reused', async ({ page, service, signIn }) => {
  await signIn();
  await openAnalytics(page, 'Competitors');
  await analyse(page, 'Northlight Travel');
  await openRow(rows(page, 'competitor').filter({ hasText: 'Fjord & Fell Tours' }));
  await expect(card(page, 'Posts count')).toBeVisible();
  await expect(
    rows(page, 'insight')
      .first()
      .getByRole('img', { name: /^Fjord & Fell Tours/ }),
  ).toBeAttached();
  await button(page, 'Back').click();

  await button(page, 'View Recent Posts').click();
  await expect(page.getByText('Date: Mar 04, 2026 - Mar 10, 2026')).toBeVisible();
  const [first, second] = [rows(page, 'insight').nth(0), rows(page, 'insight').nth(1)];
  const nextName = (await second.getByRole('img', { name: /Facebook$/ }).getAttribute('aria-label'))!.split(',')[0]!;
  await expect(first.getByRole('img', { name: nextName })).toHaveCount(0);
  await openRow(first);

  const mine = page.getByTestId(/^comment /).filter({ hasText: 'Well done' });
  await page.getByRole('textbox', { name: /^Leave a comment as Northlight Travel/ }).pressSequentially('Well done');
  await button(page, 'Send').click();
  await expect(mine).toBeVisible();
  await button(page, 'Next').click();
  await expect(page.getByText(nextName, { exact: true }).last()).toBeVisible();
  await expect(mine).toHaveCount(0);

  await button(page, 'Previous').click();
  await mine.getByRole('button', { name: 'More actions' }).click();
  await button(page, 'Delete').click();
  await answer(page, 'Delete');
  await expect(mine).toHaveCount(0);
  expect(service.requests('DELETE /api/v1/posts/:id/comments/:commentId')).toMatchObject([
    { status: 200, query: { account_id: String(facebookPage(service).id) } },
  ]);

  await button(page, 'More actions').first().click();
  await expect(button(page, 'Block User')).toBeVisible();
  await button(page, 'Reuse').click();
  await expect(page.getByRole('textbox', { name: 'Text', exact: true }).first()).not.toHaveValue('');
});
