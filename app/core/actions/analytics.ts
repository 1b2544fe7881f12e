import { RENEW_ANALYTICS, SET_ANALYTICS_NAVIGATION_OPTIONS } from '../actionTypes';
import { localAction } from '../store/localAction';

/** What the analytics tab does at its next focus: show the competitors, and load them again. */
export const setAnalyticsNavigationOptions = (fromCompetitor: boolean, shouldRefresh: boolean) =>
  localAction(SET_ANALYTICS_NAVIGATION_OPTIONS, { fromCompetitor, shouldRefresh });

/** The service has gathered new figures: those that the analytics screens have loaded are out of date. */
export const renewAnalytics = () => localAction(RENEW_ANALYTICS);
