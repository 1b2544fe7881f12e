// Other screens lead to the competitors with `setAnalyticsNavigationOptions(true, true)`. The tab view takes the first
// flag and opens their tab, then the tab takes the second and loads its list anew.
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { setAnalyticsNavigationOptions } from '@/core/actions/analytics';
import { useAppDispatch, useAppSelector } from '@/core/hooks';

/** For the tab view: true once for each visit, when the competitors' tab has to open. */
export function useVisitToCompetitors() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isDue = useAppSelector(state => state.analytics.fromCompetitor) && isFocused;

  useEffect(() => {
    if (isDue) dispatch(setAnalyticsNavigationOptions(false, true));
  }, [dispatch, isDue]);

  return isDue;
}

/**
 * For the competitors' tab. It waits for the tab view, whose action sets `shouldRefresh` again: otherwise the list
 * would load twice.
 */
export function useReloadForVisit(reload: () => unknown) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isDue = useAppSelector(({ analytics }) => analytics.shouldRefresh && !analytics.fromCompetitor) && isFocused;

  useEffect(() => {
    if (!isDue) return;
    dispatch(setAnalyticsNavigationOptions(false, false));
    void reload();
  }, [dispatch, isDue, reload]);
}
