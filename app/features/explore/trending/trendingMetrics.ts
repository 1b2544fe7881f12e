import { isAboveAverage, metricTitle, type ShownMetric } from '@/features/analytics';
import type { TrendingPost } from '@/foundation/records';

const rates = ['engagement_rate', 'click_through_rate', 'reach_rate'];

/** Unlike one of the user's own posts, it also shows the metrics that have no value or no explanation. */
export const trendingMetrics = ({ analytics, details }: TrendingPost): ShownMetric[] =>
  Object.entries(analytics ?? {}).flatMap(([key, metric]) => {
    if (!metric) return [];
    const isRate = rates.includes(key);
    return {
      ...metric,
      title: metricTitle(key),
      isRate,
      isAboveAverage: isRate && isAboveAverage(details?.provider, key, metric.value),
    };
  });
