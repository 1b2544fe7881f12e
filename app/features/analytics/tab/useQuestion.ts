import { useAppSelector } from '@/core/hooks';
import { calculateDate } from '@/foundation/rules/analyticsValues';
import type { AnalyticsFilters, TimeFrame } from '@/foundation/tables/analyticsFilters';
import { useNow, useTime } from '@/foundation/time';
import type { Question } from '../actions/question';
import { selectedOf } from '../filters/choices';
import type { Period } from '../routes';

/** What each of the four tabs is given. */
export interface TabProps {
  filters: AnalyticsFilters;
  customTimeframe?: Period;
  onFilterPress: () => void;
  onTimeRangeChange: (name: TimeFrame) => void;
}

/** What a tab asks the service about. */
export function useQuestion({ filters, customTimeframe }: TabProps) {
  const time = useTime();
  const now = useNow();
  const account = useAppSelector(state => state.analytics.selectedAccount) ?? undefined;
  const timeZone = useAppSelector(state => state.users.userProfile?.settings?.timezone);
  const renewals = useAppSelector(state => state.analytics.renewals);
  const timeFrame = selectedOf(filters.timeRange)?.name;
  const memberId = selectedOf(filters.members)?.state;
  // A time frame moves on with the day.
  const days = customTimeframe ?? time.dayKey(now);

  /** Worked out when it is needed: the app may have been open since yesterday. */
  const period = (): Period => {
    const { startDate = '', endDate = '' } = calculateDate(time, timeFrame, customTimeframe);
    return { startDate, endDate };
  };

  return {
    account,
    /** Differs for each question, and changes when the same question would get another answer. */
    key: JSON.stringify([account?.id, timeFrame, days, memberId, timeZone, renewals]),
    period,
    ask: (): Question => ({ accountId: account?.id, memberId, ...period() }),
  };
}
