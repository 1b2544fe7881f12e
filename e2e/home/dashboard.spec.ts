import type { Page } from '@playwright/test';

import { expect, seededWorkspace, test } from '../support';
import { expectRoute } from '../support/bridge';
import { editor, onPage } from '../support/composer';
import { homeLoaded } from '../support/home';
import { button, heading, homeTab, tab } from '../support/locators';
import { comeBack } from '../support/time';

const posts = 'GET /api/v1/posts';
const news = 'GET /api/v1/content/search';
const trending = 'GET /api/v1/trending_posts';

const articles = (page: Page) => page.getByTestId('article');

async function chooseSource(page: Page, name: string) {
  await page.getByRole('button', { name: /^Latest Articles/ }).click();
  await page.getByRole('menuitemradio', { name }).click();
}

async function openSecondPost(page: Page, route: string, params: (id: number) => object) {
  const row = page
    .getByTestId(/^overview /)
    .and(onPage(page))
    .nth(1);
  const id = Number((await row.getAttribute('data-testid'))?.split(' ')[1]);
  await row.click();
  await expectRoute(page, route, params(id));
  await page.goBack();
}

const turn = (page: Page, from: number) =>
  page
    .getByRole('group', { name: new RegExp(`^${from}\\D+3$`) })
    .getByRole('button', { name: 'Next' })
    .click();

test.describe('on a fixed day', () => {
  test.use({ now: '2026-03-11T02:00:00Z' });

  test('it shows shapes until its loads have ended, asks in the profile’s zone, and little at a return', async ({
    page,
    service,
    signIn,
  }) => {
    const release = service.hold(trending);
    await signIn();
    await expect
      .poll(() => service.requests('GET /api/v1/analytics/post_insights'))
      .toMatchObject([{ query: { from: '2026-02-01', to: '2026-02-28', competitors: 'true' } }]);
    await expect(page.getByRole('progressbar')).toBeVisible();
    await expect(heading(page, 'Things to do')).toBeHidden();
    const shapes = page.getByRole('progressbar').locator('> *');
    const places = await shapes.evaluateAll(all => all.map(one => one.getBoundingClientRect().y));
    release();
    await homeLoaded(page);
    const cards = [page.getByRole('button', { name: /^Followers/ }), button(page, 'Upcoming posts')];
    const [figures, upcoming] = await Promise.all(cards.map(async card => (await card.boundingBox())!.y));
    const [, figureShapes, postShapes] = places;
    // Short ideas leave room. The posts' button stands within its card's edge.
    expect(figures, 'the content stands no lower than its shapes').toBeLessThanOrEqual(figureShapes!);
    expect(upcoming! - 1 - figures!).toBe(postShapes! - figureShapes!);
    expect(service.requests('GET /api/v1/analytics/chart_data')[0]?.query).toMatchObject({
      from: '2026-03-04',
      to: '2026-03-10',
    });

    await page.getByRole('button', { name: /^Notifications/ }).click();
    await heading(page, 'Today').waitFor();
    await page.goBack();
    const asked = (state: string) => service.requests(posts).filter(({ query }) => query.state === state);
    await expect.poll(() => asked('scheduled')).toHaveLength(2);
    expect(asked('draft_ideas')).toHaveLength(1);
    expect(service.requests(trending)).toHaveLength(1);

    await button(page, 'Reload').click();
    await expect.poll(() => service.requests(trending)).toHaveLength(2);
  });

  test('after midnight it shows what is to come by then, and the figures up to yesterday', async ({
    page,
    service,
    signIn,
  }) => {
    await signIn();
    await homeLoaded(page);
    const first = page.getByTestId(/^overview /).first();
    const id = (await first.getAttribute('data-testid'))?.split(' ')[1];
    const post = seededWorkspace(service.db, 'main').posts.find(one => String(one.id) === id)!;
    post.state = 'published';
    // By then it is Thursday in the profile's zone. The browser has come from Tuesday to Wednesday.
    for (const hours of [10, 12]) await comeBack(page, hours * 3_600_000);
    await expect(page.getByTestId(`overview ${id}`)).toHaveCount(0);
    await expect
      .poll(() => service.requests('GET /api/v1/analytics/chart_data').at(-1)?.query)
      .toMatchObject({ from: '2026-03-05', to: '2026-03-11' });
  });
});

for (const [workspace, title, late] of [
  ['main', 'Upcoming posts', /^Followers/],
  ['empty', 'Trending posts', undefined],
] as const) {
  test(`"${title}" keeps its place while the figures come (${workspace})`, async ({ page, service, signIn }) => {
    const routes = ['analytics/chart_data', 'analytics/chart_data', 'analytics/post_insights'] as const;
    const releases = routes.map(route => service.hold(`GET /api/v1/${route}`));
    await signIn('demo', { workspace });
    const place = async () => (await heading(page, title).boundingBox())!.y;
    await expect(heading(page, title)).toBeVisible();
    const before = await place();
    await expect.poll(() => service.requests('GET /api/v1/analytics/chart_data')).toHaveLength(2);
    releases.forEach(release => release());
    if (late) await expect(page.getByRole('button', { name: late })).toBeVisible();
    await homeLoaded(page);
    expect(await place()).toBe(before);
  });
}

test('the rows and arrows of the posts lead where they say', async ({ page, service, signIn }) => {
  const releaseAccounts = service.hold('GET /api/v1/accounts');
  await signIn();
  const firstRow = page.getByTestId(/^overview /).first();
  await expect(firstRow).toBeVisible();
  await expect(firstRow.getByRole('img'), "no author in the account's place").toHaveCount(0);
  releaseAccounts();
  await homeLoaded(page);
  await expect(firstRow.getByRole('img', { name: /., [A-Z][a-z]+$/ }), 'an account with its network').toBeVisible();
  await openSecondPost(page, 'PostDetailsModalScreen', id => ({ post: { id } }));
  await button(page, 'Upcoming posts').click();
  await expectRoute(page, 'PostsTab');
  await expect(page.getByText('Things to do').and(onPage(page))).toHaveCount(0);
  await expect
    .poll(() => service.requests(posts).at(-1)?.query)
    .toMatchObject({ state: 'scheduled', from: expect.any(String) });
  await homeTab(page).click();

  const second = (id: number) => ({ index: 1, isHome: true, tempPostInsights: [{}, { id }, {}, {}, {}] });
  await turn(page, 1);
  await openSecondPost(page, 'PostPerformanceScreen', second);
  await button(page, 'Competitor posts').click();
  await expectRoute(page, 'ViewCompetitorsRecentPostsScreen');
  await page.goBack();

  await turn(page, 2);
  await openSecondPost(page, 'TrendingPostPerformanceScreen', second);
  await button(page, 'Trending posts').click();
  await expect(tab(page, 'Trending')).toHaveAttribute('aria-selected', 'true');
});

test('the figures are those of the analytics tab, and the comparison opens its competitors and follows them', async ({
  page,
  service,
  signIn,
}) => {
  await signIn();
  const card = page.getByRole('button', { name: /^Followers/ });
  const [, followers = ''] = /^Followers([\d.]+[KM])/.exec((await card.textContent()) ?? '') ?? [];
  await card.click();
  await expectRoute(page, 'StatisticsScreen');
  const analysed = page.getByRole('group', { name: 'Followers', exact: true });
  await expect(analysed.getByText(followers, { exact: true }).first()).toBeVisible();

  await homeTab(page).click();
  await page.getByRole('button', { name: /^You are doing/ }).click();
  await expect(tab(page, 'Competitors')).toHaveAttribute('aria-selected', 'true');

  const comparisons = () =>
    service
      .requests('GET /api/v1/analytics/chart_data')
      .filter(({ query }) => String(query.chart_ids).includes('growth_rate'));
  expect(comparisons()).toHaveLength(1);
  await button(page, 'Options: Wild Compass').click();
  await button(page, 'Delete').click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Yes' }).click();
  await expect.poll(comparisons).toHaveLength(2);
});

test('things to do act unless they are done, and the last card opens the updates', async ({ page, signIn }) => {
  await signIn();
  await expect(page.getByText('Schedule a post for tomorrow')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Schedule a post for tomorrow' })).toHaveCount(0);
  for (const [name, title] of [
    ['Join the ambassador', 'Ambassador program'],
    ['Check them out', 'Kavori'],
  ] as const) {
    const popup = page.waitForEvent('popup');
    await page.getByRole('button', { name }).click();
    await expect(heading(await popup, title)).toBeVisible();
  }
  await page.getByRole('button', { name: 'Share your affiliate link' }).click();
  await expect(editor(page)).toHaveValue(/^I plan all my posts/);
});

test('the articles are only those of the chosen source', async ({ page, service, signIn }) => {
  await signIn();
  await homeLoaded(page);
  const deletable = articles(page).filter({ has: button(page, 'Delete') });

  service.next('GET /api/v1/rss_feeds/workspace_rss_items', { status: 500, errors: ['Not now'] });
  await chooseSource(page, 'RSS Feeds');
  await expect(page.getByText('Not now')).toBeVisible();
  await expect(articles(page)).toHaveCount(0);

  const release = service.hold(news);
  await chooseSource(page, 'Queries');
  await expect.poll(() => service.requests('GET /api/v1/content_queries')).toHaveLength(1);
  await chooseSource(page, 'RSS Feeds');
  // The first paint holds only those in sight.
  await expect(deletable).toHaveCount(20);
  const titles = await articles(page).allTextContents();
  release();
  await expect.poll(() => service.requests(news).at(-1)?.query.keywords).toBeTruthy();
  await expect(articles(page)).toHaveText(titles);

  await chooseSource(page, 'Queries');
  await expect(articles(page).first()).toBeVisible();
  await expect(deletable).toHaveCount(0);
});

test('an empty workspace says what to do first', async ({ page, signIn }) => {
  await signIn('demo', { workspace: 'empty' });
  await expect(page.getByRole('heading', { name: /^(Add social|No upcoming|Invite team)/ })).toHaveText([
    'Add social account',
    'No upcoming posts to show',
    'Invite team members',
  ]);
  await expect(button(page, 'Add new')).toBeHidden();
  for (const [name, route] of [
    ['Add your first draft idea', 'NewDraftScreen'],
    ['Connect an account', 'SelectAccountProviderScreen'],
    ['Compose a post', 'NewPostScreen'],
    ['Invite a member', 'AddMemberScreen'],
  ] as const) {
    await button(page, name).click();
    await expectRoute(page, route);
    await page.goBack();
  }
  await chooseSource(page, 'RSS Feeds');
  await button(page, 'Add RSS Feed').click();
  await expect(tab(page, 'RSS')).toHaveAttribute('aria-selected', 'true');

  await homeTab(page).click();
  await button(page, 'Draft Ideas').click();
  await button(page, 'Add new').click();
  await expectRoute(page, 'NewDraftScreen');
});

test('what could not be loaded is not shown as missing', async ({ page, service, signIn }) => {
  const refusal = { status: 500, errors: ['Not now'] };
  service.next(posts, refusal, refusal);
  for (const route of [
    'GET /api/v1/accounts',
    'GET /api/v1/analytics/charts',
    'GET /api/v1/competitors',
    trending,
    news,
  ] as const)
    service.next(route, refusal);
  await signIn();

  await expect(button(page, 'Try again')).toHaveCount(2);
  await expect(heading(page, 'Competitor posts')).toBeVisible();
  await expect(page.getByText(/Add social account|Add your first|posts to show/)).toHaveCount(0);
  await button(page, 'Try again').first().click();
  await expect(button(page, 'Add new')).toBeVisible();
  await button(page, 'Try again').click();
  await expect(articles(page).first()).toBeVisible();

  // The figures have no "Try again": they load when the user comes back, to the app or to the home.
  const figures = page.getByRole('button', { name: /^Followers/ });
  await expect(figures).toBeHidden();
  const recover = service.always('GET /api/v1/analytics/chart_data', { status: 500 });
  await comeBack(page);
  await expect.poll(() => service.requests('GET /api/v1/analytics/chart_data').length).toBeGreaterThan(0);
  await tab(page, 'Posts').click();
  recover();
  await homeTab(page).click();
  await expect(figures).toBeVisible();
});
