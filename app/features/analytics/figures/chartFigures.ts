import type { ChartData, ChartDefinition, ChartPoint } from '@/foundation/records';

/** The metric keys that are asked for together, in the order in which their groups first appear. */
export function chartGroups(definitions: readonly ChartDefinition[]): { group: string; ids: string[] }[] {
  const groups = new Map<string, string[]>();
  for (const { id, group_id, swap } of definitions) {
    groups.set(group_id, [...(groups.get(group_id) ?? []), ...(swap ? [swap.id] : []), id]);
  }
  return Array.from(groups, ([group, ids]) => ({ group, ids }));
}

type Growth = NonNullable<ChartData['previous']>[string];

/** The service sends a growth as a number, as a numeric text or inside a record. */
export const growthOf = (growth: Growth | null | undefined) =>
  (typeof growth === 'object' ? growth?.percentage : growth) ?? '0';

/** The days of a metric: none where the service has sent something else. */
export function seriesOf(charts: Partial<ChartData> | undefined, key: string): ChartPoint[] {
  const series = charts?.current?.[key];
  return Array.isArray(series) ? (series as ChartPoint[]) : [];
}

export interface MetricFigures {
  keyTitle: string;
  value: number | undefined;
  /** In per cent against the period before, but for followers a count. */
  formattedGrowth: number | string;
  showPercentage: boolean;
}

/** What `GenericBarChartHeader` shows of a metric. Nothing for one without days. */
export function metricFigures(charts: Partial<ChartData> | undefined, key: string): MetricFigures | undefined {
  const series = seriesOf(charts, key);
  const [first, last] = [series[0], series.at(-1)];
  if (!first || !last) return undefined;
  const isFollowers = key === 'followers';
  return {
    keyTitle: key,
    value: isFollowers ? last.last_value : last.total_value,
    formattedGrowth: isFollowers ? (last.last_value ?? 0) - (first.last_value ?? 0) : growthOf(charts?.previous?.[key]),
    showPercentage: key === 'click_through_rate' || key === 'engagement_rate',
  };
}

/** The explanation of a chart, or of the second side of one. */
export function tooltipOf(definitions: readonly ChartDefinition[] | undefined, key: string) {
  const definition = definitions?.find(({ id, swap }) => id === key || (key !== 'ages' && swap?.id === key));
  return definition?.swap?.id === key ? definition.swap.tooltip : definition?.tooltip;
}

export const demographicKeys = ['ages', 'countries', 'cities'];

const groupOrder = ['growth', 'insights', 'demographics'];

/** The keys that get a metric card: by group, then as they were defined. What no definition names comes last. */
export function metricOrder(keys: readonly string[], groups: ReturnType<typeof chartGroups>): string[] {
  const rankOf = (key: string) => {
    const { group = '', ids = [] } = groups.find(one => one.ids.includes(key)) ?? {};
    const rank = groupOrder.indexOf(group);
    return { key, group: rank < 0 ? groupOrder.length : rank, place: Math.max(0, ids.indexOf(key)) };
  };
  return keys
    .filter(key => !demographicKeys.includes(key))
    .map(rankOf)
    .sort((a, b) => a.group - b.group || a.place - b.place)
    .map(({ key }) => key);
}
