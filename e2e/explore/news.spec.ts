import { queriesOf } from '../../service/routes/news';
import { expect, seededWorkspace, test } from '../support';
import { openRoute } from '../support/bridge';
import { editor } from '../support/composer';
import { banner, button, field, tab } from '../support/locators';
import { answer, articles, expectAsked, openExplore, panel, press, radio, readThrough } from './support';

const search = 'GET /api/v1/content/search';

test("the news of the user's country page to their end, are filtered, and go to the composer", async ({
  page,
  service,
  signIn,
}) => {
  await signIn();
  await openExplore(page);
  await expect(articles(page).first()).toContainText('Night trains: what changes in Berlin this year');

  const laterPages = () => service.requests(search).flatMap(({ query }) => (query.page === '1' ? [] : query.page));
  await page.getByRole('searchbox').fill('berlin');
  await expect(articles(page)).toHaveText([/Berlin bets on/, /Berlin votes on/]);
  await page.getByRole('searchbox').fill('questions about');
  await expect(panel(page)).toContainText('There are no media to display');
  expect(laterPages()).toEqual([]);
  await press(page, 'Clear search');
  await readThrough(page, articles(page), 24);
  expect(laterPages()).toEqual(['2']);

  await press(page, 'Filters');
  await press(page, 'Country (Germany)');
  await page.getByRole('searchbox', { name: 'Search here' }).fill('ITA');
  await expect(page.getByRole('radio')).toHaveText(['Italy']);
  await radio(page, 'Italy').click();
  await press(page, 'Category (General)');
  await radio(page, 'Science').click();
  const recover = service.always(search, { status: 500, errors: ['The news are away'] });
  await press(page, 'Apply');
  await expect(panel(page)).toContainText(/Italy · Science.*The news are away/);
  await expect(articles(page)).toHaveCount(0);
  recover();
  await press(panel(page), 'Try again');

  const title = 'Northern lights: what changes in Roma this year';
  await press(articles(page).filter({ hasText: title }), 'Share');
  await expect(editor(page)).toHaveValue(/^https:.*example\.com\/it\/northern-lights-what-changes-in-roma-this-year$/);
  await expect(page.getByText(title, { exact: true })).toHaveCount(2);
  expect(service.requests('PUT /api/v1/rss_feeds/mark_used_rss_items')).toEqual([]);
});

test('a search is tried, comes back with its values, is saved and deleted', async ({ page, service, signIn }) => {
  await signIn();
  await openExplore(page, 'Advanced search');
  await expect(button(page, 'Edit Query: Travel trends')).toBeVisible();

  await press(panel(page), 'Add Query');
  await press(page, 'Save');
  await expect(banner(page, "Name can't be blank")).toBeVisible();
  await field(page, 'Query name').fill('Bees');
  await field(page, 'Keywords').fill('bees');
  await press(page, /^Language/);
  await page.getByRole('menuitemradio', { name: 'English' }).click();
  await press(page, /^End date/);
  await press(page, 'Confirm');
  await radio(page, 'Date').click();
  // As on a phone, where the field keeps the focus.
  await field(page, 'Exclude domains').fill(' harbor-post.example.com ');
  await button(page, 'Search').dispatchEvent('click');

  const values = {
    keywords: 'bees',
    language: 'en',
    sort: 'publishedAt',
    exclude_domains: ['harbor-post.example.com'],
    date_to: expect.stringMatching(/\.\d{3}Z$/),
  };
  await expectAsked(service, search, 'keywords', { ...values, isSaved: 'false' });
  await expect(articles(page).first()).toContainText(/wild bees/i);

  await press(page, 'Edit Query: Bees, Unsaved query');
  await press(page, 'Update');
  await expect(button(page, 'Edit Query: Bees')).toBeVisible();
  expect(service.requests('POST /api/v1/content_queries')).toMatchObject([
    { body: { ...values, name: 'Bees', domains: [] } },
  ]);

  // What a colleague has changed since it was selected stays, also if the app has heard of it.
  const stored = () => queriesOf(seededWorkspace(service.db, 'main'), service.db).find(({ name }) => name === 'Bees')!;
  Object.assign(stored(), { keywords: 'honey' });
  await press(page, 'Select Query');
  await expect(radio(page, 'Bees')).toBeChecked();
  await press(page, 'Cancel');
  await press(page, 'Edit Query: Bees');
  await press(page, 'Remove harbor-post.example.com');
  await press(page, 'Update');
  await expect.poll(stored).toMatchObject({ keywords: 'honey', exclude_domains: [] });

  await press(page, 'Select Query');
  await radio(page, 'Berge und Wetter').click();
  await press(page, 'Save');
  await expect(articles(page).first()).toContainText(/Gletscher|Polarlichter/);

  await press(page, 'Select Query');
  for (const name of ['Bees', 'Travel trends', 'Berge und Wetter']) {
    await press(page, `Remove ${name}`);
    await answer(page, 'Delete');
    await expect(radio(page, name)).toHaveCount(0);
  }
  await press(page, 'Cancel');
  await expect(button(page, 'Try another search')).toBeVisible();
  await expect(articles(page)).toHaveCount(0);
});

test('a link opens its tab whatever was chosen by hand, and the filter button follows', async ({
  page,
  service,
  signIn,
}) => {
  await signIn('demo', { workspace: 'empty' });
  await openExplore(page);
  await expect(button(page, 'Filters')).toBeVisible();
  expect(service.requests('GET /api/v1/rss_feeds')).toEqual([]);

  const follow = (position: number) =>
    openRoute(page, 'ExploreNavigation', { screen: 'ExploreScreen', params: { tab: position } });
  await follow(1);
  await expect(panel(page)).toContainText('Try adding an RSS feed');
  await tab(page, 'Trending Posts').click();
  await tab(page, 'Home').click();
  await openExplore(page);
  await expect(button(page, 'Filter Trending Posts')).toBeVisible();
  await tab(page, 'Home').click();
  await follow(1);
  await expect(button(page, 'Filter RSS Feeds')).toBeVisible();
  await follow(0);
  await expect(tab(page, 'News')).toHaveAttribute('aria-selected', 'true');
  await expect(button(page, 'Filters')).toBeVisible();
});
