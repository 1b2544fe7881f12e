import { getAccounts } from '@/core/actions/accounts';
import { exchange, launchSignedIn, switchWorkspace } from '@/core/testing';
import type { Account } from '@/foundation/records';
import { analyticsSelectAccount } from './actions/account';
import { getAnalyticsCharts, getChartData } from './actions/charts';
import { getPostInsightsData, getPostInsightsDataForOverview } from './actions/posts';

test('only the newest load fills the charts, and the dashboard’s definitions leave them alone', async () => {
  const app = await launchSignedIn();
  const { dispatch, service, state } = app;
  await exchange(app, dispatch(getAnalyticsCharts({ load: 'old' })), []);
  void dispatch(getChartData({ accountId: 1 }, ['ages'], 'old'));
  const late = await service.next();

  void dispatch(getAnalyticsCharts({ load: 'new' }));
  const definitions = await service.next();
  void dispatch(getAnalyticsCharts({ forHome: true }));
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
