import { useAppSelector } from '@/core/hooks';
import type { AgeFigures, PlaceFigure } from '@/foundation/records';
import { AgeChart } from '../charts/AgeChart';
import { BarChartShape, GenericBarChart } from '../charts/GenericBarChart';
import { HorizontalBarChart } from '../charts/HorizontalBarChart';
import { demographicKeys, metricFigures, metricOrder, seriesOf } from '../figures/chartFigures';
import { Grid } from '../figures/Grid';
import { Awaited } from './Awaited';
import type { OverviewState } from './overviewLoader';

const placesOf = (places: unknown) => (Array.isArray(places) ? (places as PlaceFigure[]) : []);

/** The cards that the service's definitions name: the metrics, then the audience. */
export function ChartCards({ groups, onRetry }: Pick<OverviewState, 'groups'> & { onRetry: () => unknown }) {
  const charts = useAppSelector(state => state.analytics.allCharts);
  const definitions = useAppSelector(state => state.analytics.charts);
  const isLoading = useAppSelector(state => state.analytics.getChartDataLoading);
  const current = charts?.current ?? {};

  const awaited = groups.flatMap(({ ids, outcome }) => (outcome ? [] : ids));
  const cells = metricOrder([...new Set([...Object.keys(current), ...awaited])], groups).flatMap(key => {
    const figures = metricFigures(charts, key);
    if (!figures) return awaited.includes(key) ? [<BarChartShape key={key} />] : [];
    const days = isLoading ? [] : seriesOf(charts, key);
    const data = days.map(({ date, value, last_value }) => ({ date, value: key === 'followers' ? last_value : value }));
    const tooltip = definitions?.find(({ id }) => id === key)?.tooltip;
    return [<GenericBarChart key={key} {...figures} data={data} tooltip={tooltip} />];
  });

  // A group of metrics that is still loading already has its shapes in the grid.
  const missing = groups.filter(({ ids, outcome }) =>
    outcome ? outcome !== 'done' : ids.some(id => demographicKeys.includes(id)),
  );
  const ages = current.ages as AgeFigures | undefined;
  const countries = placesOf(current.countries);

  return (
    <>
      {cells.length > 0 && <Grid>{cells}</Grid>}
      {missing.map(({ group, outcome }) => (
        <Awaited key={group} outcome={outcome} onRetry={onRetry} />
      ))}
      {ages && Array.isArray(ages.data) && ages.data.length > 0 && <AgeChart data={ages} />}
      {countries.length > 0 && <HorizontalBarChart countries={countries} cities={placesOf(current.cities)} />}
    </>
  );
}
