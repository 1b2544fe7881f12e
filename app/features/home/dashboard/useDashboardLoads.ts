import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { getScheduledPosts } from '@/core/actions/posts';
import { getThingsToDo } from '@/core/actions/workspaces';
import { useAppDispatch, useAppSelector, type AppThunk } from '@/core/hooks';
import { succeeded } from '@/core/request';
import {
  chartGroups,
  getAnalyticsCharts,
  getCompetitors,
  getHomeChartData,
  getPostInsightsDataForCompetitors,
} from '@/features/analytics';
import { getHomeTrendingPosts } from '@/features/explore';
import type { HomeWidget } from '@/foundation/records';
import { calculateDate } from '@/foundation/rules/analyticsValues';
import { timeFrames } from '@/foundation/tables/analyticsFilters';
import { useTime, type Time } from '@/foundation/time';
import { getDrafts } from '../actions';
import { sources, type Articles } from './news/sources';

/** Lets the answers that nobody waits for catch up, so that the sections mostly appear together. */
const GRACE_TIME = 100;

const loadCharts =
  (time: Time): AppThunk<Promise<void>> =>
  async dispatch => {
    const result = await dispatch(getAnalyticsCharts({ forHome: true }));
    if (!succeeded(result)) return;
    const period = calculateDate(time, timeFrames.lastSevenDays);
    for (const { ids } of chartGroups(result.payload.data)) void dispatch(getHomeChartData(period, ids));
  };

const loadCompetitors =
  (time: Time): AppThunk<Promise<void>> =>
  async dispatch => {
    // Dropped, it belongs to a workspace or a session that is over.
    if (!(await dispatch(getCompetitors()))) return;
    void dispatch(getPostInsightsDataForCompetitors({ page: 0, ...calculateDate(time, timeFrames.lastMonth) }));
  };

/** Settles however its loads end. None of them shows a failure. */
const getData =
  (time: Time): AppThunk<Promise<unknown>> =>
  dispatch => {
    void dispatch(getDrafts());
    return Promise.allSettled([
      dispatch(loadCharts(time)),
      dispatch(loadCompetitors(time)),
      dispatch(getHomeTrendingPosts()),
    ]);
  };

/** All is loaded once and with each pull; what changes with every new post, also at each return. */
export function useDashboardLoads() {
  const dispatch = useAppDispatch();
  const time = useTime();
  const isFocused = useIsFocused();
  const [isLoading, setIsLoading] = useState(true);
  const [thingsToDo, setThingsToDo] = useState<HomeWidget[]>([]);

  const getDataOnFocus = () =>
    Promise.all([
      dispatch(getScheduledPosts()),
      dispatch(getThingsToDo()).then(result => {
        if (succeeded(result)) setThingsToDo(result.payload.data.widgets ?? []);
      }),
    ]);

  // Their section is drawn after the others have loaded, and would else begin to load only then.
  const firstArticles = useRef<Promise<Articles>>(undefined);
  const takeFirstArticles = () => {
    const articles = firstArticles.current;
    firstArticles.current = undefined;
    return articles;
  };

  const loadFirst = useEffectEvent(() => {
    firstArticles.current = dispatch(sources[0].load);
    return dispatch(getData(time));
  });
  useEffect(() => {
    void loadFirst().then(() => setTimeout(() => setIsLoading(false), GRACE_TIME));
  }, []);

  const lostAccounts = useAppSelector(state => state.analytics.lostAccounts);
  const [lostBefore] = useState(lostAccounts);
  const loadFigures = useEffectEvent(() => dispatch(loadCharts(time)));
  useEffect(() => {
    if (lostAccounts > lostBefore) void loadFigures();
  }, [lostAccounts, lostBefore]);

  const loadOnFocus = useEffectEvent(getDataOnFocus);
  useEffect(() => {
    if (isFocused) void loadOnFocus();
  }, [isFocused]);

  const reload = () => Promise.all([dispatch(getData(time)), getDataOnFocus()]);
  return { isLoading, thingsToDo, takeFirstArticles, reload };
}
