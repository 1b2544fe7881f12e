import { getAccounts } from '@/core/actions/accounts';
import { succeeded, type Result } from '@/core/request';
import { getCompetitorsPostsSelector } from '@/core/selectors';
import { exchange, launchSignedIn, switchWorkspace } from '@/core/testing';
import type { Account } from '@/foundation/records';
import { analyticsSelectAccount } from './actions/account';
import { getAnalyticsCharts, getChartData, getHomeChartData, getHomeCharts } from './actions/charts';
import { getCompetitors, getHomeCompetitors } from './actions/competitors';
import {
  getHomeCompetitorPosts,
  getPostInsightsData,
  getPostInsightsDataForCompetitors,
  getPostInsightsDataForOverview,
} from './actions/posts';

test('only the newest load fills the charts, and the dashboard’s definitions leave them alone', async () => {
  const app = await launchSignedIn();
  const { dispatch, service, state } = app;
  await exchange(app, dispatch(getAnalyticsCharts(undefined, 'old')), []);
  void dispatch(getChartData({ accountId: 1 }, ['ages'], 'old'));
  const late = await service.next();

  void dispatch(getAnalyticsCharts(undefined, 'new'));
  const definitions = await service.next();
  void dispatch(getHomeCharts());
  const home = await service.next();
  await definitions.answer([{ id: 'reach' }]);
  await exchange(app, dispatch(getChartData({}, ['reach'], 'new')), { current: { reach: [] }, previous: { reach: 5 } });
  await exchange(app, dispatch(getChartData({}, ['posts'], 'new')), { current: { posts: [] } });
  await late.answer({ current: { ages: { data: [] } } });
  await home.answer([{ id: 'growth_rate' }]);

  expect(state().analytics.charts).toEqual([{ id: 'reach' }]);
  expect(state().analytics.allCharts).toEqual({ current: { reach: [], posts: [] }, previous: { reach: 5 } });
});

test('pages are joined without doubles, each list by itself, and a first page starts anew', async () => {
  const app = await launchSignedIn();
  const load = (ask: typeof getPostInsightsData, page: number, ids: number[], total: number) =>
    exchange(app, app.dispatch(ask({ page })), { posts: ids.map(id => ({ id })), total });

  await load(getPostInsightsData, 0, [1, 2], 4);
  await load(getPostInsightsDataForOverview, 1, [9], 9);
  await load(getPostInsightsData, 1, [2, 3], 5);
  expect(app.state().analytics.postInsights).toEqual({ posts: [{ id: 1 }, { id: 2 }, { id: 3 }], total: 5 });
  await load(getPostInsightsData, 0, [], 0);
  expect(app.state().analytics.postInsights).toEqual({ posts: [], total: 0 });
});

test('the home and the tab keep their own competitors, posts and loads', async () => {
  const app = await launchSignedIn();
  const { dispatch, service } = app;
  const home = [dispatch(getHomeCompetitors()), dispatch(getHomeCompetitorPosts({}))];
  const tab = [dispatch(getCompetitors(5)), dispatch(getPostInsightsDataForCompetitors({ page: 0, query: 'none' }))];
  const rival = { id: 1, name: 'Rival' };
  for (const answer of [[rival], { posts: [{ id: 7, account_id: 1 }], total: 1 }, [], { posts: [], total: 0 }])
    await (await service.next()).answer(answer);

  expect((await Promise.all([...home, ...tab])).map(result => succeeded<Result>(result))).toEqual([
    true,
    true,
    true,
    true,
  ]);
  expect(getCompetitorsPostsSelector(app.state()).posts).toEqual([{ id: 7, account_id: 1, account: rival }]);
  expect(app.state().analytics).toMatchObject({ allCompetitors: [], competitorPostInsights: { posts: [], total: 0 } });
});

test('the home shows no figure that a newer load lacks, and all that it still waits for', async () => {
  const app = await launchSignedIn();
  const load = (ids: string[], answer: object) => exchange(app, app.dispatch(getHomeChartData({}, ids)), answer);
  const metrics = () => Object.keys(app.state().analytics.homeCharts?.current ?? {});
  await load(['growth_rate', 'followers'], { current: { growth_rate: [], followers: [] }, previous: {} });
  await load(['reach', 'likes'], { current: { reach: [], likes: [] } });

  await exchange(
    app,
    app.dispatch(getHomeCharts()),
    ['followers', 'reach', 'likes'].map(id => ({ id })),
  );
  expect(metrics()).toEqual(['followers', 'reach', 'likes']);
  await load(['reach', 'likes'], { current: { reach: [] } });
  expect(metrics()).toEqual(['followers', 'reach']);
});

test('the home keeps room for the first figures, and none at a reload for one that never comes', async () => {
  const app = await launchSignedIn();
  const load = () => ['followers', 'reach'].forEach(id => void app.dispatch(getHomeChartData({}, [id])));
  const answer = async (current: object) => (await app.service.next()).answer({ current });
  const awaited = () => app.state().analytics.awaitedHomeCharts;
  load();
  // Replaces the first load, whose answers no longer count.
  load();
  for (const _outdated of [1, 2]) await answer({});
  expect(awaited()).toEqual(['followers', 'reach']);
  await answer({ followers: [] });
  expect(awaited()).toEqual(['reach']);
  await answer({});
  load();
  expect(awaited()).toEqual([]);
});

test('one account is analysed at a time, and none that is gone', async () => {
  const app = await launchSignedIn();
  const select = (id: number) => app.dispatch(analyticsSelectAccount({ id } as Account));
  const analysed = () => app.state().analytics.selectedAccounts.map(({ id }) => id);

  select(1);
  select(2);
  await exchange(app, app.dispatch(getAccounts()), [{ id: 2 }]);
  expect(analysed()).toEqual([2]);
  select(2);
  expect(analysed()).toEqual([]);

  select(2);
  await exchange(app, app.dispatch(getAccounts()), [{ id: 1 }]);
  expect(app.state().analytics.selectedAccount).toBeNull();

  select(1);
  await switchWorkspace(app, 2);
  expect(analysed()).toEqual([]);
});
