import { View } from 'react-native';
import { setAnalyticsNavigationOptions } from '@/core/actions/analytics';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { GenericBarChartHeader } from '@/features/analytics';
import { Card, navigate, Skeleton } from '@/kit';
import { MetricShapes } from './DashboardShapes';
import { COMPARISON, expectsFigures, leadOverCompetitors, metricRows } from './homeFigures';
import { HomeGrowthChart } from './HomeGrowthChart';
import { layout } from './layout';

const openAnalytics = () => navigate('StatisticsNavigation', { screen: 'StatisticsScreen' });

/** The workspace's figures of the last seven days. */
export function AnalyticsWidget() {
  const dispatch = useAppDispatch();
  const charts = useAppSelector(state => state.analytics.homeCharts);
  const awaited = useAppSelector(state => state.analytics.awaitedHomeCharts);
  const areExpected = useAppSelector(expectsFigures);
  const missing = areExpected ? awaited.filter(key => !charts?.current?.[key]) : [];
  const missingRows = missing.filter(key => key !== COMPARISON).length;
  const rows = metricRows(charts);
  const lead = leadOverCompetitors(charts);
  const openCompetitors = () => {
    dispatch(setAnalyticsNavigationOptions(true, true));
    openAnalytics();
  };
  const comparison = (lead !== undefined || missing.includes(COMPARISON)) && (
    <HomeGrowthChart lead={lead} onPress={openCompetitors} />
  );

  if (missingRows > 0) {
    return (
      <Skeleton style={layout.section}>
        <MetricShapes lines={rows.length + missingRows} />
        {comparison}
      </Skeleton>
    );
  }
  if (rows.length === 0 && !comparison) return null;

  return (
    <View style={layout.section}>
      {rows.length > 0 && (
        <Card onPress={openAnalytics}>
          {rows.map(figures => (
            <GenericBarChartHeader key={figures.keyTitle} {...figures} isHome />
          ))}
        </Card>
      )}
      {comparison}
    </View>
  );
}
