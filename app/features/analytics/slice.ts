import { freeze, original } from '@reduxjs/toolkit';
import type { DeleteAccountRequest, getAccounts } from '@/core/actions/accounts';
import type { setAnalyticsNavigationOptions } from '@/core/actions/analytics';
import * as types from '@/core/actionTypes';
import { sliceReducer } from '@/core/store/sliceReducer';
import type {
  Account,
  BestTimes,
  ChartData,
  ChartDefinition,
  CompetitorAccount,
  CompetitorsPage,
  HashtagPage,
  Id,
  MemberFigures,
  PostInsightsPage,
} from '@/foundation/records';
import { isSelectedAccount } from '@/foundation/rules/accounts';
import { sameId } from '@/foundation/rules/ids';
import { joinPage } from '@/kit/list/rows';
import type { analyticsSelectAccount } from './actions/account';
import type * as charts from './actions/charts';
import type { getCompetitors, getCompetitorsInsights } from './actions/competitors';
import type { getHashtagData } from './actions/hashtags';
import type { getPostInsightsData } from './actions/posts';
import { chartGroups } from './figures/chartFigures';

interface AnalyticsState {
  /** At most one: the analysed account. */
  selectedAccounts: Account[];
  /** Without one the whole workspace is analysed. */
  selectedAccount?: Account | null;
  /** How often all figures of the workspace have become outdated since the user entered it. */
  renewals: number;
  /** How often a competitor has been added or deleted since then. */
  changedCompetitors: number;
  /** The Competitors tab is to open at the next focus. */
  fromCompetitor: boolean;
  /** The Competitors tab is to reload at its next focus. */
  shouldRefresh: boolean;
  charts?: ChartDefinition[];
  /** The overview's newest load: only its answers reach `allCharts`. */
  chartLoad?: string;
  allCharts?: Partial<ChartData>;
  bestTimes?: BestTimes;
  postInsights?: PostInsightsPage;
  postInsightsOverview?: PostInsightsPage;
  competitorPostInsights?: PostInsightsPage;
  competitors?: CompetitorsPage;
  allCompetitors?: CompetitorAccount[];
  hashtagInsights?: HashtagPage;
  /** For the overview's hashtag card. */
  hashtagsData?: HashtagPage;
  membersData?: MemberFigures[];
  homeCharts?: ChartData;
  /** The charts that are loading for the first time. They come in several answers, and some may have no data at all. */
  awaitedHomeCharts: readonly string[];
  homeCompetitors?: CompetitorAccount[];
  homeCompetitorPosts?: PostInsightsPage;
  getChartsLoading?: boolean;
  getChartDataLoading?: boolean;
  getHomeCompetitorPostsLoading?: boolean;
  getBestTimesDataLoading?: boolean;
  getBestTimesForCompetitorDataLoading?: boolean;
  getPostInsightsDataLoading?: boolean;
  getPostInsightsDataForOverviewLoading?: boolean;
  getPostInsightsDataForCompetitorsLoading?: boolean;
  getCompetitorInsightsLoading?: boolean;
  getCompetitorsLoading?: boolean;
  searchCompetitorsLoading?: boolean;
  addCompetitorLoading?: boolean;
  deleteCompetitorLoading?: boolean;
  getHashtagInsightsDataLoading?: boolean;
  getHashtagsDataLoading?: boolean;
  getHashtagPerformingPostsLoading?: boolean;
  getMembersDataLoading?: boolean;
  syncAnalyticsLoading?: boolean;
  downloadAnalyticsPdfLoading?: boolean;
}

const initialState: AnalyticsState = {
  selectedAccounts: [],
  renewals: 0,
  changedCompetitors: 0,
  fromCompetitor: false,
  shouldRefresh: false,
  awaitedHomeCharts: [],
};

const withCharts = (held: Partial<ChartData> | undefined, answer: ChartData): ChartData =>
  freeze({ current: { ...held?.current, ...answer.current }, previous: { ...held?.previous, ...answer.previous } });

function withoutCharts({ current, previous = {} }: ChartData, isGone: (key: string) => boolean): ChartData {
  const left = <Figures extends object>(figures: Figures) =>
    Object.fromEntries(Object.entries(figures).filter(([key]) => !isGone(key)));
  return { current: left(current), previous: left(previous) };
}

const idOf = ({ id }: { id: Id }) => id;

const postLists = [
  ['postInsights', types.GET_POST_INSIGHTS_DATA],
  ['postInsightsOverview', types.GET_POST_INSIGHTS_DATA_FOR_OVERVIEW],
  ['competitorPostInsights', types.GET_POST_INSIGHTS_DATA_FOR_COMPETITORS],
  ['homeCompetitorPosts', types.GET_HOME_COMPETITOR_POSTS],
] as const;

function analyse(state: Pick<AnalyticsState, 'selectedAccount' | 'selectedAccounts'>, account: Account | null) {
  state.selectedAccount = account;
  state.selectedAccounts = account ? [account] : [];
}

export const analyticsReducer = sliceReducer(initialState, on => {
  on.loading('getChartsLoading', types.GET_ANALYTICS_CHARTS);
  on.loading('getChartDataLoading', types.GET_CHART_DATA);
  on.loading('getHomeCompetitorPostsLoading', types.GET_HOME_COMPETITOR_POSTS);
  on.loading('getBestTimesDataLoading', types.GET_BEST_TIMES_DATA);
  on.loading('getBestTimesForCompetitorDataLoading', types.GET_BEST_TIMES_DATA_FOR_COMPETITOR);
  on.loading('getPostInsightsDataLoading', types.GET_POST_INSIGHTS_DATA);
  on.loading('getPostInsightsDataForOverviewLoading', types.GET_POST_INSIGHTS_DATA_FOR_OVERVIEW);
  on.loading('getPostInsightsDataForCompetitorsLoading', types.GET_POST_INSIGHTS_DATA_FOR_COMPETITORS);
  on.loading('getCompetitorInsightsLoading', types.GET_COMPETITORS_INSIGHTS);
  on.loading('getCompetitorsLoading', types.GET_COMPETITORS);
  on.loading('searchCompetitorsLoading', types.SEARCH_COMPETITORS);
  on.loading('addCompetitorLoading', types.ADD_COMPETITOR);
  on.loading('deleteCompetitorLoading', types.DELETE_COMPETITOR);
  on.loading('getHashtagInsightsDataLoading', types.GET_HASHTAG_INSIGHTS);
  on.loading('getHashtagsDataLoading', types.GET_ANALYTICS_HASHTAG_DATA);
  on.loading('getHashtagPerformingPostsLoading', types.GET_HASHTAG_PERFORMING_POSTS);
  on.loading('getMembersDataLoading', types.GET_ANALYTICS_MEMBERS_DATA);
  on.loading('syncAnalyticsLoading', types.SYNC_ANALYTICS);
  on.loading('downloadAnalyticsPdfLoading', types.DOWNLOAD_ANALYTICS_PDF);

  on.request<typeof charts.getAnalyticsCharts>(types.GET_ANALYTICS_CHARTS, (state, _request, { load }) => {
    state.chartLoad = load;
  });
  on.success<typeof charts.getAnalyticsCharts>(types.GET_ANALYTICS_CHARTS, (state, { data }) => {
    Object.assign(state, { charts: data, allCharts: {} });
  });
  on.success<typeof charts.getChartData>(types.GET_CHART_DATA, (state, { data }, { load }) => {
    if (load === state.chartLoad) state.allCharts = withCharts(original(state)?.allCharts, data);
  });
  // Drops the charts that the service no longer names, such as the comparison once the last competitor is gone.
  on.success<typeof charts.getHomeCharts>(types.GET_HOME_CHARTS, (state, { data }) => {
    const defined = chartGroups(data).flatMap(({ ids }) => ids);
    const held = original(state)?.homeCharts;
    if (held) state.homeCharts = withoutCharts(held, key => !defined.includes(key));
  });
  on.request<typeof charts.getHomeChartData>(types.GET_HOME_CHART_DATA, (state, _request, { chartIds }) => {
    if (!state.homeCharts) state.awaitedHomeCharts = [...new Set([...state.awaitedHomeCharts, ...chartIds])];
  });
  on.end<typeof charts.getHomeChartData>(types.GET_HOME_CHART_DATA, (state, { chartIds }) => {
    state.awaitedHomeCharts = state.awaitedHomeCharts.filter(id => !chartIds.includes(id));
  });
  on.success<typeof charts.getHomeChartData>(types.GET_HOME_CHART_DATA, (state, { data }, { chartIds }) => {
    const held = original(state)?.homeCharts;
    state.homeCharts = withCharts(held && withoutCharts(held, key => chartIds.includes(key)), data);
  });
  on.success<typeof charts.getBestTimesData>(types.GET_BEST_TIMES_DATA, (state, { data }) => {
    state.bestTimes = data;
  });
  on.success<typeof charts.getAnalyticsMembersData>(types.GET_ANALYTICS_MEMBERS_DATA, (state, { data }) => {
    state.membersData = data;
  });

  for (const [list, type] of postLists) {
    on.success<typeof getPostInsightsData>(type, (state, { data }, { page }) => {
      const held = original(state)?.[list]?.posts;
      state[list] = freeze({ ...data, posts: joinPage(held, data.posts, page === 0, idOf) });
    });
  }
  on.success<typeof getHashtagData>(types.GET_HASHTAG_INSIGHTS, (state, { data }) => {
    state.hashtagInsights = data;
  });
  on.success<typeof getHashtagData>(types.GET_ANALYTICS_HASHTAG_DATA, (state, { data }) => {
    state.hashtagsData = data;
  });
  on.success<typeof getCompetitorsInsights>(types.GET_COMPETITORS_INSIGHTS, (state, { data }, { page }) => {
    const held = original(state)?.competitors?.insights;
    state.competitors = { ...data, insights: joinPage(held, data.insights, page === 0, idOf) };
  });
  on.success<typeof getCompetitors>(types.GET_COMPETITORS, (state, { data }) => {
    state.allCompetitors = data;
  });

  on.success<typeof getCompetitors>(types.GET_HOME_COMPETITORS, (state, { data }) => {
    state.homeCompetitors = data;
  });
  on.success([types.ADD_COMPETITOR, types.DELETE_COMPETITOR], state => {
    state.changedCompetitors += 1;
  });

  on.action<typeof analyticsSelectAccount>(types.ANALYTICS_SELECT_ACCOUNT, (state, { account }) =>
    analyse(state, isSelectedAccount(state.selectedAccounts, account.id) ? null : account),
  );
  // An account that is gone has no picture left with which the user could unselect it.
  on.success<typeof getAccounts>(types.GET_ACCOUNTS, (state, { data }) => {
    if (state.selectedAccount && !isSelectedAccount(data, state.selectedAccount.id)) analyse(state, null);
  });
  on.success<() => DeleteAccountRequest>(types.DELETE_ACCOUNT, (state, _answer, { accountId }) => {
    if (sameId(state.selectedAccount?.id, accountId)) analyse(state, null);
  });
  on.success([types.DELETE_ACCOUNT, types.MOVE_WORKSPACE], state => {
    state.renewals += 1;
  });
  on.action(types.RENEW_ANALYTICS, state => {
    state.renewals += 1;
  });
  on.action<typeof setAnalyticsNavigationOptions>(types.SET_ANALYTICS_NAVIGATION_OPTIONS, (state, options) => {
    Object.assign(state, options);
  });
  on.workspaceLeft(() => initialState);
});
