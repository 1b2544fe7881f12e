import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/hooks';
import { prettifyNumber } from '@/foundation/rules/analyticsValues';
import { spacing } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { Button, Card, Text } from '@/kit';
import { AnalyticsChartHeader } from '../charts/AnalyticsChartHeader';
import { FigureLine } from './FigureLine';

/** The best hashtags by their reach, or by their engagement where the network counts no reach. */
export function HashtagAnalysis({ onShowMore }: { onShowMore: () => void }) {
  const { translate } = useTranslation();
  const records = useAppSelector(state => state.analytics.hashtagsData?.records);
  if (!records?.length) return null;
  const metric = records.some(({ reach }) => reach) ? 'reach' : 'engagement';

  return (
    <Card label={translate(AppStrings.ANALYTICS_HASHTAG_ANALYSIS)} style={styles.card}>
      <AnalyticsChartHeader
        title={AppStrings.ANALYTICS_HASHTAG_ANALYSIS}
        description={AppStrings.ANALYTICS_HASHTAG_ANALYSIS_DESCRIPTION}
      >
        <Button small title={AppStrings.PLACEHOLDERS_SHOW_MORE} onPress={onShowMore} />
      </AnalyticsChartHeader>
      <View>
        <View style={styles.titles}>
          <Text variant="badge" color="textMuted">
            {translate(AppStrings.ANALYTICS_HASHTAGS_CAPITAL)}
          </Text>
          <Text variant="badge" color="textMuted">
            {translate(`analytics.${metric}`)}
          </Text>
        </View>
        {records.map((record, index) => (
          <FigureLine key={index} name={record.hashtag} color="link">
            {prettifyNumber(record[metric] || undefined)}
          </FigureLine>
        ))}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { paddingBottom: spacing.sm },
  titles: { flexDirection: 'row', justifyContent: 'space-between', paddingVertical: spacing.sm },
});
