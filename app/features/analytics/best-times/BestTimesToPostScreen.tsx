import { useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { succeeded } from '@/core/request';
import type { BestTimes } from '@/foundation/records';
import { sharedStyles } from '@/foundation/theme';
import { AppStrings } from '@/i18n';
import { EmptyPlaceholder, FailedState, FormScreen, Indicator, type RouteProps } from '@/kit';
import { usePaging } from '@/kit/list';
import { getBestTimesDataForCompetitor } from '../actions/charts';
import { BestTimeToPost } from './BestTimeToPost';
import { hasBestTimes } from './week';

/** The best times of one competitor. */
export function BestTimesToPostScreen({ route: { params } }: RouteProps<'BestTimesToPostScreen'>) {
  const dispatch = useAppDispatch();
  const accountId = useAppSelector(state => state.analytics.selectedAccount?.id);
  const [times, setTimes] = useState<BestTimes>();

  const { loading, failed, error, reload } = usePaging({
    async load() {
      const result = await dispatch(
        getBestTimesDataForCompetitor({ ...params, accountId }, params.competitor.account_id),
      );
      if (succeeded(result)) setTimes(result.payload.data);
      return result;
    },
  });

  const content = () => {
    if (loading) return <Indicator style={sharedStyles.fill} />;
    if (failed) return <FailedState message={error} onRetry={reload} />;
    if (hasBestTimes(times)) return <BestTimeToPost data={times} />;
    return <EmptyPlaceholder icon="clock" description={AppStrings.ANALYTICS_BEST_TIMES_TO_POST_EMPTY} />;
  };

  return <FormScreen>{content()}</FormScreen>;
}
