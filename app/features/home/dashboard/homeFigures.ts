import type { RootState } from '@/core/hooks';
import { growthOf, metricFigures, seriesOf } from '@/features/analytics';
import type { ChartData } from '@/foundation/records';

export const COMPARISON = 'growth_rate';

/** Only a workspace with accounts has figures. While the accounts load, a scheduled post proves that it has some. */
export const expectsFigures = ({ accounts, posts }: RootState) =>
  accounts.accounts.length > 0 || Boolean(posts.scheduledPosts?.posts?.length);

/**
 * Followers first, then by key. A metric without days has no row. The keys are the service's own, so a plain sort will
 * do: the sorting rules of a language would take a phone long to load at the start.
 */
export function metricRows(charts: ChartData | undefined) {
  const others = Object.keys(charts?.current ?? {}).filter(key => key !== 'followers' && key !== COMPARISON);
  return ['followers', ...others.sort()].flatMap(key => metricFigures(charts, key) ?? []);
}

/** By how many per cent the workspace has outgrown its competitors. Nothing for one without competitors. */
export function leadOverCompetitors(charts: ChartData | undefined) {
  if (!charts?.current?.[COMPARISON]) return undefined;
  return Number(growthOf(seriesOf(charts, COMPARISON)[0]?.total_value)) || 0;
}
