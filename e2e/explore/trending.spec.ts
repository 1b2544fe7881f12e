import type { Page } from '@playwright/test';

import type { Service } from '../../service';
import { trendingOf } from '../../service/state/explore/trending';
import { expect, test } from '../support';
import { expectRoute } from '../support/bridge';
import { editor, onPage } from '../support/composer';
import { homeLoaded } from '../support/home';
import { banner, button } from '../support/locators';
import { answer, expectAsked, openExplore, panel, press, radio, readThrough } from './support';

const trending = 'GET /api/v1/trending_posts';
const travel = 'Travel/Hospitality/Leisure';

const cards = (page: Page) => panel(page).getByTestId(/^trending /);
const card = (page: Page, post: { id: unknown } | undefined) => panel(page).getByTestId(`trending ${String(post?.id)}`);

const topPosts = ({ db }: Service) =>
  trendingOf(db)
    .filter(({ category }) => category === travel)
    .sort((a, b) => a.top - b.top)
    .map(({ post }) => post);

async function fromMenu(page: Page, row: string) {
  await press(page, 'More actions');
  await page.getByRole('dialog').getByText(row, { exact: true }).click();
}

test("it starts in the workspace's industry, and every choice reaches the service", async ({
  page,
  service,
  signIn,
}) => {
  const recover = service.always('GET /api/v1/trending_posts/configurations', {
    status: 500,
    errors: ['No categories'],
  });
  await signIn();
  await openExplore(page, 'Trending Posts');
  await expect(panel(page)).toContainText('No categories');
  await press(page, 'Filter Trending Posts');
  await press(page, 'Reset Filters');
  await expect(button(page, 'Apply')).toBeDisabled();
  recover();
  await press(page, 'Try again');
  await expect(radio(page, travel)).toBeVisible();
  await press(page, 'Back');
  await expectAsked(service, trending, 'category', { category: travel, sort_by: 'top', provider: 'all', page: '0' });

  await press(page, 'Filter Trending Posts');
  await expect(radio(page, travel)).toBeInViewport();
  await radio(page, 'Education').click();
  for (const name of ['Brands', 'Creators', 'News', 'Tips and guides'])
    await page.getByRole('checkbox', { name }).click();
  await expect(radio(page, 'Education')).not.toBeChecked();
  await expect(button(page, 'Apply')).toBeDisabled();
  await page.getByRole('checkbox', { name: 'News' }).click();
  await press(page, 'Apply');

  await press(page, 'Top Posts');
  await page.getByRole('menuitemradio', { name: 'Latest' }).click();
  await press(page, 'All Platforms');
  await page.getByRole('menuitemradio', { name: 'Instagram' }).click();
  await page.getByRole('searchbox').fill('no such thing');
  await expect(panel(page)).toContainText('Syncing in progress...');
  await expectAsked(service, trending, 'category', {
    category: 'Education',
    subcategories: ['Education: News'],
    sort_by: 'latest',
    provider: 'instagram',
    query: 'no such thing',
  });
});

test('a post steps across a page border, takes a comment, is reported and reused', async ({
  page,
  service,
  signIn,
}) => {
  await signIn();
  await openExplore(page, 'Trending Posts');
  const posts = topPosts(service);
  await card(page, posts[0]).click();

  await page.getByRole('textbox', { name: /^Leave a comment as Northlight/ }).fill('All aboard');
  await press(page, 'Send');
  await expect(page.getByTestId(/^comment /).last()).toContainText('All aboard');

  for (let step = 0; step < 20; step++) await press(page, 'Next');
  const beyond = posts[20]!;
  await fromMenu(page, 'Report Inappropriate Content');
  await page.getByRole('textbox', { name: 'Please describe' }).fill('Spam');
  await press(page, 'Report');
  await expect(banner(page, 'Content successfully submitted.')).toBeVisible();
  expect(service.requests('POST /api/v1/posts/:id/report')).toMatchObject([
    { params: { id: String(beyond.id) }, body: { text: 'Spam' } },
  ]);

  await fromMenu(page, 'Reuse');
  await expect(editor(page)).toHaveValue(beyond.text!);
});

test('a blocked author is gone at once and after a restart, and the list still ends', async ({
  page,
  service,
  signIn,
}) => {
  // So that the post's screen takes its time to close.
  await page.emulateMedia({ reducedMotion: 'no-preference' });
  await signIn();
  await openExplore(page, 'Trending Posts');
  const posts = topPosts(service);
  await card(page, posts[0]).click();
  await fromMenu(page, 'Block User');
  await answer(page, 'Block');
  await expect(card(page, posts[1])).toBeVisible();
  await expect(card(page, posts[0])).toHaveCount(0);
  // The closing screen has not turned to the next post.
  expect(service.requests('GET /api/v1/posts/:id/comments')).toHaveLength(1);

  await page.reload();
  await openExplore(page, 'Trending Posts');
  await expect(card(page, posts[1])).toBeVisible();
  await expect(card(page, posts[0])).toHaveCount(0);
  const left = posts.filter(({ details }) => details?.account?.id !== posts[0]?.details?.account?.id);
  await readThrough(page, cards(page), left.length, { attribute: 'data-testid', byFinger: true });
  const pages = service.requests(trending).flatMap(({ query }) => (query.page === '0' ? [] : query.page));
  expect(pages).toEqual(['1', '2']);
});

test('a post that is blocked from home is gone from its card there', async ({ page, signIn }) => {
  await signIn();
  await homeLoaded(page);
  for (const from of [1, 2]) await press(page.getByRole('group', { name: new RegExp(`^${from}\\D+3$`) }), 'Next');
  await expect(button(page, 'Trending posts').and(onPage(page))).toBeVisible();
  const first = page
    .getByTestId(/^overview /)
    .and(onPage(page))
    .first();
  const blocked = page.getByTestId((await first.getAttribute('data-testid'))!);
  await blocked.click();
  await fromMenu(page, 'Block User');
  await answer(page, 'Block');
  await expectRoute(page, 'HomeScreen');
  await expect(blocked).toHaveCount(0);
  await expect(page.getByTestId(/^overview /).and(onPage(page))).toHaveCount(5);
});
