import { Screen } from '@/kit';
import { AnalyticsSocialNetworkFilter } from './AnalyticsSocialNetworkFilter';
import { AnalyticsTabSwiper } from './AnalyticsTabSwiper';

export function StatisticsScreen() {
  return (
    <Screen edges={[]}>
      <AnalyticsSocialNetworkFilter />
      <AnalyticsTabSwiper />
    </Screen>
  );
}
