import { getScheduledPosts } from '@/core/actions/posts';
import { getThingsToDo } from '@/core/actions/workspaces';
import type { AppDispatch, AppThunk } from '@/core/hooks';
import { failed, succeeded, type Result } from '@/core/request';
import { getCurrentWorkspace } from '@/core/selectors';
import {
  chartGroups,
  getHomeChartData,
  getHomeCharts,
  getHomeCompetitorPosts,
  getHomeCompetitors,
} from '@/features/analytics';
import { getHomeTrendingPosts } from '@/features/explore';
import type { Workspace } from '@/foundation/records';
import { calculateDate } from '@/foundation/rules/analyticsValues';
import { timeFrames } from '@/foundation/tables/analyticsFilters';
import { tabs, tabsForPlan } from '@/foundation/tables/tabs';
import { makeTime } from '@/foundation/time';
import { getDrafts } from '../actions';
import { sources } from './news/sources';

/** In the profile's zone. */
const daysOf =
  (timeFrame: string): AppThunk<ReturnType<typeof calculateDate>> =>
  (_dispatch, getState) => {
    const timeZone = getState().users.userProfile?.settings?.timezone;
    return calculateDate(makeTime({ timeZone, language: 'en' }), timeFrame);
  };

/** The calls of a load that has ended. Those that follow from its first answers may still be under way. */
export type Calls = Promise<unknown>[];

const loadCharts = (): AppThunk<Promise<Calls>> => async dispatch => {
  const charts = dispatch(getHomeCharts());
  const result = await charts;
  if (!succeeded(result)) return [charts];
  const period = dispatch(daysOf(timeFrames.lastSevenDays));
  return chartGroups(result.payload.data).map(({ ids }) => dispatch(getHomeChartData(period, ids)));
};

const loadCompetitors = (): AppThunk<Promise<Calls>> => async dispatch => {
  const competitors = dispatch(getHomeCompetitors());
  // Without a result the call was dropped: its workspace or session is over.
  if (!(await competitors)) return [];
  return [competitors, dispatch(getHomeCompetitorPosts(dispatch(daysOf(timeFrames.lastMonth))))];
};

/** Settles however the loads end. */
const callsOf = async (loads: Promise<Calls>[]) =>
  (await Promise.all(loads.map(load => load.catch(() => [load])))).flat();

/** Nothing on the home shows that a call has failed: this only tells whether one has. */
export const haveFailed = async (calls: Calls) =>
  (await Promise.allSettled(calls)).some(end => end.status === 'rejected' || failed(end.value as Result));

/** All that changes with the accounts and the competitors. */
export const loadFigures = (): AppThunk<Promise<Calls>> => dispatch =>
  callsOf([dispatch(loadCharts()), dispatch(loadCompetitors())]);

export const loadSections = (): AppThunk<Promise<Calls>> => dispatch => {
  void dispatch(getDrafts());
  const trending = dispatch(getHomeTrendingPosts());
  return callsOf([dispatch(loadFigures()), trending.then(() => [trending])]);
};

/** What changes with every new post. */
export const loadRecent = (dispatch: AppDispatch) => ({
  posts: dispatch(getScheduledPosts()),
  thingsToDo: dispatch(getThingsToDo()),
});

/** Loaded with the others: the articles' section is drawn after them, and would otherwise begin to load only then. */
export const loadFirstArticles = sources[0].load;

const loadHome = (dispatch: AppDispatch) => ({
  sections: dispatch(loadSections()),
  recent: dispatch(loadRecent),
  articles: dispatch(loadFirstArticles),
});

export type HomeLoads = ReturnType<typeof loadHome>;

let ahead: { loads: HomeLoads; workspace: Workspace } | undefined;

/** For a home that is about to be shown: the answers travel while the tabs are drawn. */
export const loadHomeAhead = (): AppThunk => (dispatch, getState) => {
  const workspace = getCurrentWorkspace(getState());
  const hasHome = tabsForPlan(getState().users.userProfile).includes(tabs.home);
  ahead = workspace && hasHome ? { loads: dispatch(loadHome), workspace } : undefined;
};

/** Gives those loads once, and only in the session and workspace that began them: any other has a record of its own. */
export const takeHomeAhead = (): AppThunk<Partial<HomeLoads>> => (_dispatch, getState) => {
  const taken = ahead;
  ahead = undefined;
  return taken && taken.workspace === getCurrentWorkspace(getState()) ? taken.loads : {};
};
