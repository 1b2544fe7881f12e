import { useState } from 'react';
import { setAnalyticsFilters } from '@/core/actions/filters';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { type AnalyticsFilters, type TimeFrame, timeFrames } from '@/foundation/tables/analyticsFilters';
import { isCustomRange, withTimeRange } from '../filters/choices';
import { analyticsInitialFilters } from '../filters/initialFilters';
import type { Period } from '../routes';

/** The filters in force, which are stored, and the days of a custom range, which last only as long as the tab. */
export function useAnalyticsFilters() {
  const dispatch = useAppDispatch();
  const stored = useAppSelector(state => state.filters.analyticsFilters);
  const members = useAppSelector(state => state.members.members);
  const [customTimeframe, setCustomTimeframe] = useState<Period>();

  // Before the members are loaded, a chosen one would count as gone.
  const given = stored && !members ? stored : analyticsInitialFilters(members, stored);
  const hasLostItsDays = isCustomRange(given) && !customTimeframe;
  const filters = hasLostItsDays ? withTimeRange(given, timeFrames.lastSevenDays) : given;

  const apply = (chosen: AnalyticsFilters, startDate?: string, endDate?: string) => {
    setCustomTimeframe(startDate && endDate ? { startDate, endDate } : undefined);
    dispatch(setAnalyticsFilters(chosen));
  };

  return {
    filters,
    customTimeframe: isCustomRange(filters) ? customTimeframe : undefined,
    onFilterSelected: apply,
    onTimeRangeChange: (name: TimeFrame) => apply(withTimeRange(filters, name)),
  };
}
