import { getScheduledPosts } from '@/core/actions/posts';
import { getThingsToDo } from '@/core/actions/workspaces';
import type { AppDispatch, AppThunk, RootState } from '@/core/hooks';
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
import { observable } from '@/foundation/utils/observable';
import { getDrafts } from '../actions';

/** A call has failed. Its section then takes no room, so nothing on screen offers to load it again. */
export const isIncomplete = observable(false);

async function noted<Given extends Result>(call: Promise<Given>) {
  const result = await call;
  if (failed(result)) isIncomplete.set(true);
  return result;
}

/** The days of a time frame, in the profile's zone. */
function daysOf(timeFrame: string, { users }: RootState) {
  const timeZone = users.userProfile?.settings?.timezone;
  return calculateDate(makeTime({ timeZone, language: 'en' }), timeFrame);
}

const loadCharts: AppThunk<Promise<void>> = async (dispatch, getState) => {
  const charts = await noted(dispatch(getHomeCharts()));
  if (!succeeded(charts)) return;
  const period = daysOf(timeFrames.lastSevenDays, getState());
  for (const { ids } of chartGroups(charts.payload.data)) void noted(dispatch(getHomeChartData(period, ids)));
};

const loadCompetitors: AppThunk<Promise<void>> = async (dispatch, getState) => {
  // Without a result the call was dropped: its workspace or session is over.
  if (!(await noted(dispatch(getHomeCompetitors())))) return;
  void noted(dispatch(getHomeCompetitorPosts(daysOf(timeFrames.lastMonth, getState()))));
};

/** Loads all that depends on the accounts and the competitors. Settles before the figures themselves have come. */
export const loadFigures: AppThunk<Promise<unknown>> = dispatch =>
  Promise.allSettled([dispatch(loadCharts), dispatch(loadCompetitors)]);

export const loadSections: AppThunk<Promise<unknown>> = dispatch => {
  isIncomplete.set(false);
  void dispatch(getDrafts());
  return Promise.allSettled([dispatch(loadFigures), noted(dispatch(getHomeTrendingPosts()))]);
};

/** What changes with every new post. */
export const loadRecent = (dispatch: AppDispatch) => ({
  posts: noted(dispatch(getScheduledPosts())),
  thingsToDo: dispatch(getThingsToDo()),
});

interface Ahead {
  /** The workspace that the loads are for. Its record is a new one in each session, so no later session takes them. */
  workspace?: Workspace;
  sections?: Promise<unknown>;
  recent?: ReturnType<typeof loadRecent>;
}

/** The loads that have begun before the home was drawn. */
let ahead: Ahead = {};

/** For a home that is about to be shown: the answers travel while the tabs are drawn. */
export const loadHomeAhead = (): AppThunk => (dispatch, getState) => {
  const workspace = getCurrentWorkspace(getState());
  if (!workspace || !tabsForPlan(getState().users.userProfile).includes(tabs.home)) return;
  ahead = { workspace, sections: dispatch(loadSections), recent: dispatch(loadRecent) };
};

/** Gives what was asked for ahead, once, and only in the session and workspace that asked for it. */
export const takeAhead =
  <Name extends keyof Ahead>(name: Name): AppThunk<Ahead[Name]> =>
  (_dispatch, getState) => {
    if (ahead.workspace !== getCurrentWorkspace(getState())) return undefined;
    const load = ahead[name];
    delete ahead[name];
    return load;
  };
