import { StyleSheet, View } from 'react-native';
import { Icon } from '@/foundation/icons';
import { prettifyNumber } from '@/foundation/rules/analyticsValues';
import { sharedStyles, spacing } from '@/foundation/theme';
import { AppStrings, translateName, useTranslation } from '@/i18n';
import { Card, Spoken, Text } from '@/kit';
import { Grid } from './Grid';
import { MetricInfo } from './MetricInfo';
import type { ShownMetric } from './metrics';

interface Props {
  metrics: readonly ShownMetric[];
  /** The figures are of several posts. */
  plural?: boolean;
}

/** The figures of a post, a hashtag or a competitor, each on a card. */
export function MetricCards({ metrics, plural }: Props) {
  const { translate } = useTranslation();
  if (metrics.length === 0) return null;

  return (
    <Grid>
      {metrics.map(({ title, value, isRate, isAboveAverage, tooltip }, index) => {
        const figure = prettifyNumber(value);
        const name = translateName(translate, title);
        return (
          <Card key={index} label={name} style={styles.card}>
            <View style={[styles.line, styles.head]}>
              <Text variant="caption" style={sharedStyles.fill}>
                {name}
              </Text>
              {tooltip && <MetricInfo tooltip={tooltip} plural={plural} />}
            </View>
            <View style={styles.line}>
              <Text variant="h1">{isRate && figure !== '-' ? `${figure}%` : figure}</Text>
              {isAboveAverage && (
                <Spoken text={translate(AppStrings.ANALYTICS_ABOVE_AVERAGE)}>
                  <Icon name="trendingUp" color="successText" strokeWidth={2.4} />
                </Spoken>
              )}
            </View>
          </Card>
        );
      })}
    </Grid>
  );
}

const styles = StyleSheet.create({
  card: { flexGrow: 1, justifyContent: 'space-between', padding: spacing.md, gap: spacing.xs },
  line: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  // Keeps the info icon beside the name's first line, as on the neighbouring card.
  head: { alignItems: 'flex-start' },
});
