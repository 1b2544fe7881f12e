/*
 * Checks the analytics and competitor routes mostly against each other: the same figure is asked
 * for in several ways and the answers have to agree, so few numbers of the sample data appear
 * here. The helpers read as the demo user: allPosts gathers the pages of a list, and daysOf takes
 * the points of one chart. Some tests also change the service's state, by a request or directly on
 * a user's record.
 */
import type {
  AgeFigures,
  ChartData,
  ChartDefinition,
  ChartPoint,
  CompetitorsPage,
  FoundPage,
  HashtagPage,
  MemberFigures,
  PlaceFigure,
  PostInsight,
  PostInsightsPage,
} from '@/foundation/records';

import { sumOf } from '../state/analytics/postFigures';
import { first, withService } from '../testing/client';

const { as, send, user, workspace, service } = withService();
const get = async <Answer>(path: string) => (await as('demo')<Answer>(`GET ${path}`)).body;
const accountOf = (type: string) => first(workspace().accounts, account => account.type === type);

const week = 'from=2026-03-04&to=2026-03-10';
/**
 * Eighteen days of February and ten of March make 28, the number of points that the likes chart
 * has to have. It ends on the same day as the week above.
 */
const month = 'from=2026-02-11&to=2026-03-10';

/**
 * Reads from page 0 until as many posts have arrived as the answer's total names; a total of 0
 * ends it after the first page. The pages have to add up to total for the loop to end.
 */
async function allPosts(area: string, query: string) {
  const posts: PostInsight[] = [];
  for (let page = 0; ; page++) {
    const answer = await get<PostInsightsPage>(`${area}/post_insights?${query}&page=${page}`);
    posts.push(...answer.posts);
    if (posts.length >= answer.total) return posts;
  }
}

/**
 * A metric that a post lacks counts as 0, so posts with different metrics can be summed together.
 */
const valueOf = (metric: string) => (post: PostInsight) => post.analytics[metric]?.value ?? 0;
const chart = (area: string, query: string, id: string) =>
  get<ChartData>(`${area}/chart_data?${query}&chart_ids[]=${id}`);
/**
 * The cast picks the shape of a chart by days; other charts, such as ages and countries, have
 * another one. The last point carries total_value for the whole period.
 */
const daysOf = async (area: string, query: string, id: string) =>
  (await chart(area, query, id)).current[id] as ChartPoint[];

test.each([
  ['the workspace', false, false],
  ['an account', true, false],
  ['a member', false, true],
])('cards, bars, posts, members and hashtags of %s add up to the same', async (_name, byAccount, byMember) => {
  const { id } = accountOf('fb_page');
  const area = byAccount ? `analytics/${id}` : 'analytics';
  // The rows without a member send an empty member_id, which has to mean everybody.
  const query = `${month}&member_id=${byMember ? user('admin').id : ''}`;
  const posts = await allPosts(area, query);
  const likes = await daysOf(area, query, 'likes');

  // A post that turned up on two pages would make the set smaller than the list.
  expect(new Set(posts.map(post => post.id)).size).toBe(posts.length);
  expect(likes).toHaveLength(28);
  // Keeps the equalities below from holding merely because both sides are 0.
  expect(likes.at(-1)?.total_value).toBeGreaterThan(0);
  expect(likes.at(-1)?.total_value).toBe(sumOf(likes, ({ value }) => value));
  expect(likes.at(-1)?.total_value).toBe(sumOf(posts, valueOf('likes')));

  // This route has no form with the account in the path, so the account goes into the query.
  const members = await get<MemberFigures[]>(`analytics/members?${query}${byAccount ? `&account_id=${id}` : ''}`);
  expect(sumOf(members, member => member.posts)).toBe(posts.length);
  expect(sumOf(members, member => member.reach)).toBe(sumOf(posts, valueOf('reach')));

  const hashtag = first((await get<HashtagPage>(`${area}/hashtag_insights?${query}&page=0`)).records);
  // Splitting at white space finds whole words only, so #sun does not count in a post with
  // #sunset, and a post that repeats the hashtag counts once.
  const tagged = posts.filter(({ text }) => text?.split(/\s/).includes(hashtag.hashtag));
  expect(hashtag).toMatchObject({ posts: tagged.length, likes: sumOf(tagged, valueOf('likes')) });
});

test('growth compares with the period before, and every run gives the same figures', async () => {
  const total = async (period: string) => (await daysOf('analytics', period, 'reach')).at(-1)?.total_value ?? NaN;
  // The second period is also seven days long and ends on 3 March, the day before the week begins.
  const [now, before] = [await total(week), await total('from=2026-02-25&to=2026-03-03')];
  const answer = await chart('analytics', week, 'reach');
  // With 110 now and 100 before, (110 / 100 - 1) * 100 gives 10. The precision of 0 digits leaves
  // room for a rounded percentage.
  expect(answer.previous).toEqual({ reach: { percentage: expect.closeTo((now / before - 1) * 100, 0) } });

  // Starts over at the service's present time, so a difference afterwards could not come from a
  // moved clock.
  service().reset(service().db.now());
  expect(await chart('analytics', week, 'reach')).toEqual(answer);
});

test('the shares of the audience make 100', async () => {
  const { women = 0, men = 0, unspecified = 0 } = (await chart('analytics', week, 'ages')).current.ages as AgeFigures;
  const countries = (await chart('analytics', week, 'countries')).current.countries as PlaceFigure[];
  expect(women + men + unspecified).toBeCloseTo(100);
  // The values are text, of which parseInt reads the leading digits. They have to make exactly
  // 100, so rounding may neither lose nor add a percent.
  expect(sumOf(countries, ({ value }) => parseInt(value))).toBe(100);
});

test('each kind of account has its own cards, and home compares only where there are competitors', async () => {
  const ids = async (path: string, where?: 'asAdmin') =>
    (await as('demo', where)<ChartDefinition[]>(`GET analytics/charts${path}`)).body.map(({ id }) => id);
  expect(await ids('/google')).toContain('directions');
  expect(await ids('/youtube')).not.toContain('reach');
  expect(await ids('?type=home')).toContain('growth_rate');
  // The same user asks from another workspace, one that is expected to have no competitors, so the
  // card that compares is absent.
  expect(await ids('?type=home', 'asAdmin')).not.toContain('growth_rate');
});

test('the lists are searched, sorted and longer than a page', async () => {
  const posts = await allPosts('analytics', `${month}&query=LOFOTEN&postType=photo&sort_by=likes&sort_type=ASC`);
  const likes = posts.map(valueOf('likes'));
  // A list of one post would count as sorted in any order.
  expect(likes.length).toBeGreaterThan(1);
  // Sorts a copy, because sort works in place and would otherwise change the very list under test.
  expect(likes).toEqual([...likes].sort((a, b) => a - b));
  // The search was sent in capitals and the texts contain 'Lofoten', so this also shows that case
  // does not matter.
  expect(posts.filter(({ text, type }) => !text?.includes('Lofoten') || type !== 'photo')).toEqual([]);

  // Pages count from 0, so page 1 is the second one and has entries only if the list is longer
  // than a page.
  expect((await get<HashtagPage>(`analytics/hashtag_insights?${week}&page=1`)).records).not.toEqual([]);
  expect((await get<CompetitorsPage>(`competitors/analytics?${week}&page=1`)).insights).not.toEqual([]);
});

test('best times go by the weekday names of the user’s language', async () => {
  user('demo').settings.language = 'it_IT';
  const times = await get<Record<string, number[]>>(`analytics/best_times?${week}`);
  expect(times['Lunedì']).toHaveLength(24);
});

test('a member learns nothing of accounts that were not given to them', async () => {
  const client = as('client');
  // Relies on the sample data giving the client the first three accounts, with the YouTube account
  // below not among them.
  const given = workspace()
    .accounts.slice(0, 3)
    .map(({ id }) => id);
  const { posts } = (await client<PostInsightsPage>(`GET analytics/post_insights?${week}&page=0`)).body;
  expect(posts.filter(post => !given.includes(post.account_id))).toEqual([]);
  // Expects 404, so the client is not told that the account exists.
  expect((await client(`GET analytics/${accountOf('youtube').id}/best_times?${week}`)).status).toBe(404);
});

test('a competitor is added once, up to ten, announced, and compared with the own page', async () => {
  const { id } = accountOf('fb_page');
  const add = (page: FoundPage) => as('demo')(`POST competitors/${id}`, { account: { ...page, social_id: page.id } });
  const found = await get<FoundPage[]>(`competitors/${id}/new?q=island`);

  expect((await add(first(found))).status).toBe(200);
  expect(user('demo').notifications[0]).toMatchObject({ reason: 'insights_ready', details: { from_competitor: true } });
  // There are ten competitors by now, so this message also shows that the duplicate is noticed
  // before the limit.
  expect((await add(first(found))).body.errors).toEqual(['Island Hoppers is already one of your competitors.']);
  // The sample data starts with nine competitors and the first addition made ten, so a different
  // page now meets the limit.
  expect((await add(first(found.slice(1)))).body.errors).toEqual(['An account can have up to 10 competitors.']);

  const { insights } = await get<CompetitorsPage>(`competitors/${id}/analytics?${month}&page=0&sort_type=ASC`);
  // The first entry has to be the own page; the last is taken as the competitor to compare and
  // then to remove.
  const [own, added] = [first(insights), first(insights.slice(-1))];
  expect(own.account.my_account).toBe(true);
  expect(own.followers).toBe((await daysOf(`analytics/${id}`, month, 'followers')).at(-1)?.last_value);
  // Asks across the workspace, so competitor_id alone narrows the posts to those of this
  // competitor.
  const posts = await allPosts('analytics', `${month}&competitors=true&competitor_id=${added.account_id}`);
  expect(added).toMatchObject({ posts_count: posts.length, engagement: sumOf(posts, valueOf('engagement')) });

  await as('demo')(`DELETE competitors/remove/${added.account_id}`);
  // Ten less the removed one, which is the number from before the addition.
  expect(await get(`competitors/${id}`)).toHaveLength(9);
});

test.each(['pdf', 'csv'])('the notification of a %s export leads to the tab’s figures', async format => {
  await as('demo')('PUT analytics/export', { from: '2026-03-04', to: '2026-03-10', tab: 'overview', format });
  const reach = (await daysOf('analytics', week, 'reach')).at(-1)?.total_value;
  const { body } = await send<string>(`GET /notifications/${first(user('demo').notifications).id}`);
  // Both formats lead to a table in HTML, whose total has to equal that of the chart for the same
  // seven days.
  expect(body).toContain(`<td>reach</td><td>${reach}</td>`);
});
