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

const loadCharts = (): AppThunk<Promise<Result>> => async dispatch => {
  const result = await dispatch(getHomeCharts());
  if (!succeeded(result)) return result;
  const period = dispatch(daysOf(timeFrames.lastSevenDays));
  for (const { ids } of chartGroups(result.payload.data)) void dispatch(getHomeChartData(period, ids));
  return result;
};

const loadCompetitors = (): AppThunk<Promise<Result>> => async dispatch => {
  const result = await dispatch(getHomeCompetitors());
  // Without a result the call was dropped: its workspace or session is over.
  if (result) void dispatch(getHomeCompetitorPosts(dispatch(daysOf(timeFrames.lastMonth))));
  return result;
};

/** Settles however the loads end. None of them shows a failure: this only tells whether there was one. */
const haveFailed = async (loads: Promise<Result>[]) =>
  (await Promise.allSettled(loads)).some(end => end.status === 'rejected' || failed(end.value));

/** All that changes with the accounts and the competitors. */
export const loadFigures = (): AppThunk<Promise<boolean>> => dispatch =>
  haveFailed([dispatch(loadCharts()), dispatch(loadCompetitors())]);

export const loadSections = (): AppThunk<Promise<boolean>> => async dispatch => {
  void dispatch(getDrafts());
  const ends = await Promise.all([dispatch(loadFigures()), haveFailed([dispatch(getHomeTrendingPosts())])]);
  return ends.includes(true);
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
