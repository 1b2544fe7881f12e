import { expect, test } from '../support';
import { banner, button, heading, tab } from '../support/locators';
import { analyse, card, choosePeriod, lastQuery, now, openAnalytics, openRow, panel, rows } from './support';

test.use({ now });

const posts = 'GET /api/v1/analytics/post_insights';

test('posts are searched and sorted at the service', async ({ page, service, signIn }) => {
  await signIn();
  await openAnalytics(page, 'Post Insights');
  await expect(page.getByRole('button', { name: /All types\/All members +\(\d+ Posts\)/ })).toBeVisible();
  expect(lastQuery(service, posts)).not.toHaveProperty('query');

  await button(page, 'Sort and filter').click();
  await button(page, 'Sorting (Date | Descending)').click();
  await page.getByRole('radio', { name: 'Likes' }).click();
  await page.getByRole('radio', { name: 'Ascending' }).click();
  await button(page, 'Save').click();
  await expect.poll(() => lastQuery(service, posts)).toMatchObject({ page: '0', sort_by: 'likes', sort_type: 'ASC' });

  await page.getByRole('searchbox').fill('no such words');
  await expect(page.getByText('No post insights.')).toBeVisible();
  service.next(posts, { status: 500, errors: ['Not now'] });
  await button(page, 'Clear search').click();
  await expect(panel(page).getByText('Not now')).toBeVisible();
  await expect(page.getByText('No post insights.')).toBeHidden();
  const retried = page.waitForRequest(/post_insights/);
  await button(page, 'Try again').click();
  await expect(rows(page, 'insight').first()).toBeVisible();
  expect((await retried).url()).toMatch(/&query=$/);
});

test('Next crosses a page border, also after a failure, and the list keeps that page', async ({
  page,
  service,
  signIn,
}) => {
  const post = (id: number) => ({
    id,
    account_id: 1,
    account_type: 'facebook',
    // An article's text is its excerpt.
    type: id === 1 ? 'article' : 'status',
    [id === 1 ? 'excerpt' : 'text']: `Number ${id}`,
    scheduled_at: now,
    analytics: {},
  });
  const pageOf = (first: number, count: number) => ({
    answer: { posts: Array.from({ length: count }, (_, index) => post(first + index)), total: 5 },
  });
  await signIn();
  await openAnalytics(page);
  // The list asks for the second page by itself, since the first is so short.
  service.next(posts, pageOf(1, 2), { status: 500 }, { status: 500 });
  await tab(page, 'Post Insights').click();
  await expect(button(page, 'Try again')).toBeVisible();
  await openRow(rows(page, 'insight').filter({ hasText: 'Number 1' }));
  const shown = (id: number) => page.getByText(`Number ${id}`).filter({ visible: true }).last();

  await expect(button(page, 'Previous')).toBeDisabled();
  await button(page, 'Next').click();
  await button(page, 'Next').click();
  await expect(banner(page, 'went wrong')).toBeVisible();
  await expect(shown(2)).toBeVisible();

  const release = service.hold(posts, pageOf(3, 3));
  await button(page, 'Next').click();
  await expect(button(page, 'Next')).toHaveAttribute('aria-busy', 'true');
  release();
  await expect(shown(3)).toBeVisible();
  await button(page, 'Next').click();
  await button(page, 'Next').click();
  await expect(shown(5)).toBeVisible();
  await expect(button(page, 'Next')).toBeDisabled();
  expect(
    service
      .requests(posts)
      .slice(-3)
      .map(({ query }) => query.page),
  ).toEqual(['1', '1', '1']);

  await button(page, 'Back').click();
  await expect(rows(page, 'insight')).toHaveCount(5);
});

test('a hashtag shows its figures and its best posts, which can be reused', async ({ page, service, signIn }) => {
  await signIn();
  await openAnalytics(page, 'Hashtags');
  await analyse(page, 'Northlight Travel');
  await choosePeriod(page, 'Last 90 Days');
  await page.getByRole('searchbox').fill('northlight');
  await expect(rows(page, 'hashtag')).toHaveCount(1);

  service.next('GET /api/v1/analytics/:accountId/hashtag_performing_posts', { status: 500, errors: ['Not now'] });
  await openRow(rows(page, 'hashtag'));
  await button(page, 'Try again').click();
  await expect(page.getByText('Date: Dec 11, 2025 - Mar 10, 2026')).toBeVisible();
  await expect(card(page, 'Hashtag Score')).toContainText(/\d%$/);

  await openRow(rows(page, 'insight').first());
  await expect(heading(page, 'Post Performance')).toBeVisible();
  await expect(card(page, 'Engagement Rate')).toContainText(/\d%$/);
  await button(page, 'More actions').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Reuse' }).click();
  await expect(page.getByRole('textbox', { name: 'Text', exact: true }).first()).toHaveValue(/#northlight/);
});
