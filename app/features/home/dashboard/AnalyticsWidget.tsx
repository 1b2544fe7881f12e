import { StyleSheet, View } from 'react-native';
import { setAnalyticsNavigationOptions } from '@/core/actions/analytics';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { GenericBarChartHeader } from '@/features/analytics';
import { Icon } from '@/foundation/icons';
import { prettifyNumber } from '@/foundation/rules/analyticsValues';
import { sharedStyles, spacing } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { Badge, Card, navigate, Skeleton, Text } from '@/kit';
import { MetricShapes } from './DashboardShapes';
import { COMPARISON, expectsFigures, leadOverCompetitors, metricRows } from './homeFigures';
import { layout } from './layout';

const openAnalytics = () => navigate('StatisticsNavigation', { screen: 'StatisticsScreen' });

/** As wide as most: it decides whether the sentence beside it takes two lines. */
const TYPICAL_LEAD = 10.5;

/** The workspace's figures of the last seven days. */
export function AnalyticsWidget() {
  const charts = useAppSelector(state => state.analytics.homeCharts);
  const awaited = useAppSelector(state => state.analytics.awaitedHomeCharts);
  const areExpected = useAppSelector(expectsFigures);
  const missing = areExpected ? awaited.filter(key => !charts?.current?.[key]) : [];
  const missingRows = missing.filter(key => key !== COMPARISON).length;
  const rows = metricRows(charts);
  const lead = leadOverCompetitors(charts);
  const comparison = (lead !== undefined || missing.includes(COMPARISON)) && (
    <HomeGrowthChart lead={lead ?? TYPICAL_LEAD} isAwaited={lead === undefined} />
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

const standings = {
  ahead: { tone: 'success', ending: AppStrings.ANALYTICS_MORE_THAN_YOUR_COMPETITORS },
  behind: { tone: 'error', ending: AppStrings.ANALYTICS_LESS_THAN_YOUR_COMPETITORS },
  level: { tone: 'warning', ending: AppStrings.ANALYTICS_THAN_YOUR_COMPETITORS },
} as const;

/** While its figure is awaited the card is blank, and as high as with one. */
function HomeGrowthChart({ lead, isAwaited }: { lead: number; isAwaited: boolean }) {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const { tone, ending } = lead === 0 ? standings.level : lead > 0 ? standings.ahead : standings.behind;
  const figure = lead === 0 ? translate(AppStrings.ANALYTICS_NO_DIFFERENT) : `${prettifyNumber(Math.abs(lead))}%`;

  const openCompetitors = () => {
    dispatch(setAnalyticsNavigationOptions(true, true));
    openAnalytics();
  };

  return (
    <Card onPress={isAwaited ? undefined : openCompetitors} style={styles.row}>
      <View aria-hidden={isAwaited} style={[styles.texts, isAwaited && styles.unseen]}>
        <Text variant="caption">{translate(AppStrings.ANALYTICS_YOU_ARE_DOING)}</Text>
        <View style={[styles.row, styles.sentence]}>
          <Badge noTranslation tone={tone} text={figure} />
          <Text variant="h2" style={sharedStyles.fill}>
            {translate(ending)}
          </Text>
        </View>
      </View>
      <Icon name="arrowRight" size={20} color={isAwaited ? 'border' : 'link'} />
    </Card>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1, gap: spacing.xs },
  unseen: { opacity: 0 },
  sentence: { gap: spacing.sm },
});
