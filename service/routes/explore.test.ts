import { industries } from '@/features/workspaces/onboarding/questions';
import type { Article, Post, PostLink, RssFeed, TrendingCategory, TrendingPost } from '@/foundation/records';
import { translate } from '@/i18n';

import { seededUser, type Who } from '../seed/users';
import { first, now, withService } from '../testing/client';

const { service, workspace, as } = withService();

const search = async (query: string) =>
  (await as('demo')<{ items: Article[]; total_count: number }>(`GET content/search?page=1&${query}`)).body;

const feedWith = async (action: RssFeed['action']) =>
  first((await as('demo')<RssFeed[]>('GET rss_feeds')).body, feed => feed.action === action);

const articlesOf = async ({ id }: RssFeed) =>
  (await as('demo')<{ rss_items: Article[] }>(`GET rss_feeds/workspace_rss_items?page=0&rss_feed_id=${id}`)).body
    .rss_items;

test('a search obeys keywords, language, domains, dates and order', async () => {
  const all = await search('keywords=trains+Nachtzüge');
  const english = await search('keywords=trains+Nachtzüge&language=en&sort=publishedAt');
  expect(english.total_count).toBeLessThan(all.total_count);
  expect(english.items.filter(({ title }) => !/night trains/i.test(title))).toEqual([]);
  const times = english.items.map(article => article.published_at);
  expect(times).toEqual(times.toSorted().toReversed());
  expect((await search('keywords=trains&language=en&sort=popularity')).items).not.toEqual(english.items);

  const within = await search('language=en&domains[]=harbor-post.example.com');
  const without = await search('language=en&exclude_domains[]=harbor-post.example.com');
  expect(new Set(within.items.map(article => article.provider_display))).toEqual(new Set(['Harbor Post']));
  expect(within.total_count + without.total_count).toBe((await search('language=en')).total_count);

  const oneDay = await search('date_from=2026-03-08T20:00:00.000Z&date_to=2026-03-08T01:00:00.000Z');
  expect(new Set(oneDay.items.map(article => article.published_at.slice(0, 10)))).toEqual(new Set(['2026-03-08']));
});

test("the latest news of a country come in the reader's language", async () => {
  const titleFor = async (language: string) => {
    seededUser(service().db, 'demo').settings.language = language;
    return first((await search('country=DE&category=general')).items).title;
  };
  expect(await titleFor('en_US')).toMatch(/^Night trains: .* Berlin/);
  expect(await titleFor('de_DE')).toMatch(/^Nachtzüge: .* Berlin/);
});

test("an article's link card has its title and picture", async () => {
  const { url, title, images } = first(
    (await search('country=FR&category=science')).items,
    item => item.images?.length === 1,
  );
  expect((await as('demo')<{ link: PostLink }>('POST posts/links', { url })).body.link).toMatchObject({
    title,
    images,
  });
});

test('keywords decide what a new feed stores', async () => {
  const feed = {
    name: 'Rail',
    url: 'https://rail.example.com/rss',
    include_keywords: ['TRAIN'],
    exclude_keywords: ['ferry'],
  };
  const { job_id } = (await as('demo')<{ job_id: string }>('POST rss_feeds', feed)).body;
  const { payload } = (await as('demo')<{ payload: RssFeed[] }>(`GET job_status/${job_id}`)).body;
  const titles = (await articlesOf(first(payload))).map(({ title }) => title);
  expect(titles.length).toBeGreaterThan(0);
  expect(titles.filter(title => !/^Getting to .* by train$/.test(title))).toEqual([]);
});

test.each<[RssFeed['action'], string[]]>([
  ['none', []],
  ['post_now', ['published', 'scheduled']],
  ['auto_schedule', ['scheduled', 'scheduled']],
])('a sync brings an article, of which "%s" makes its posts', async (action, states) => {
  const feed = await feedWith(action);
  const count = workspace().posts.length;
  await as('demo')(`POST rss_feeds/${feed.id}/sync`);

  expect(Date.parse(first(await articlesOf(feed)).published_at)).toBeGreaterThanOrEqual(now);
  const made = workspace().posts.slice(count);
  expect(made.map(post => post.state)).toEqual(states);
  expect(made.map(post => post.account_id)).toEqual(feed.accounts.map(({ id }) => id));
  const listed = (await as('demo')<{ posts: Post[] }>('GET posts')).body.posts.map(({ id }) => id);
  expect(listed).toEqual(expect.arrayContaining(made.map(({ id }) => id)));
});

test('a feed refuses a target that may not be one, unless it has it already', async () => {
  const save = async (who: Who, feed: RssFeed, changes: Partial<RssFeed>) =>
    (await as(who)(`PUT rss_feeds/${feed.id}`, { ...feed, ...changes })).status;
  const [idle, posting, scheduling] = [
    await feedWith('none'),
    await feedWith('post_now'),
    await feedWith('auto_schedule'),
  ];
  const youtube = first(workspace().accounts, ({ provider }) => provider === 'youtube');
  expect(await save('demo', idle, { accounts: [youtube] })).toBe(422);
  expect(await save('editor', scheduling, { action: 'post_now' })).toBe(422);

  first(workspace().accounts).locked = true;
  expect(await save('editor', posting, { name: 'Renamed' })).toBe(200);
  expect(await save('undecided', scheduling, { name: 'With a target unseen' })).toBe(200);
});

test('the trending categories are the industries, which the workspaces hold, and each has its posts', async () => {
  const { body } = await as('demo')<TrendingCategory[]>('GET trending_posts/configurations', undefined, {
    language: 'de_DE',
  });
  const ids = body.map(({ category }) => category.id);
  expect(ids).toEqual(industries.map(key => translate(key)));
  expect(service().db.workspaces.filter(({ industry = '' }) => !ids.includes(industry))).toEqual([]);

  const { category, sub_categories } = first(body, entry => entry.category.name === 'Bildung');
  const query = `category=${category.id}&subcategories[]=${encodeURIComponent(first(sub_categories).id)}&provider=instagram&query=study+habits`;
  const { posts } = (await as('demo')<{ posts: TrendingPost[] }>(`GET trending_posts?page=0&${query}`)).body;
  expect(posts.length).toBeGreaterThan(0);
  for (const post of posts)
    expect(post).toMatchObject({ text: expect.stringContaining('study habits'), details: { provider: 'instagram' } });
});
