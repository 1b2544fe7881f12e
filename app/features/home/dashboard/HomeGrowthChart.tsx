import { StyleSheet, View } from 'react-native';
import { Icon } from '@/foundation/icons';
import { prettifyNumber } from '@/foundation/rules/analyticsValues';
import { normalize, sharedStyles, spacing } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { Badge, Card, Shape, Text } from '@/kit';

/** As wide as most leads: the width decides whether the sentence beside it takes two lines. */
const TYPICAL_LEAD = 10.5;

const standings = {
  ahead: { tone: 'success', ending: AppStrings.ANALYTICS_MORE_THAN_YOUR_COMPETITORS },
  behind: { tone: 'error', ending: AppStrings.ANALYTICS_LESS_THAN_YOUR_COMPETITORS },
  level: { tone: 'warning', ending: AppStrings.ANALYTICS_THAN_YOUR_COMPETITORS },
} as const;

interface Props {
  /** Until it has come, the card shows grey lines at the same height. */
  lead?: number;
  onPress?: () => void;
}

export function HomeGrowthChart({ lead: known, onPress }: Props) {
  const { translate } = useTranslation();
  const isAwaited = known === undefined;
  const lead = known ?? TYPICAL_LEAD;
  const { tone, ending } = lead === 0 ? standings.level : lead > 0 ? standings.ahead : standings.behind;
  const figure = lead === 0 ? translate(AppStrings.ANALYTICS_NO_DIFFERENT) : `${prettifyNumber(Math.abs(lead))}%`;

  return (
    <Card onPress={isAwaited ? undefined : onPress} style={styles.row}>
      <View aria-hidden={isAwaited} style={[styles.texts, isAwaited && styles.unseen]}>
        <Text variant="caption">{translate(AppStrings.ANALYTICS_YOU_ARE_DOING)}</Text>
        <View style={[styles.row, styles.sentence]}>
          <Badge noTranslation tone={tone} text={figure} />
          <Text variant="h2" style={sharedStyles.fill}>
            {translate(ending)}
          </Text>
        </View>
      </View>
      <Icon name="arrowRight" size={20} color="link" style={isAwaited && styles.unseen} />
      {isAwaited && (
        <View style={styles.lines}>
          <Shape width="28%" />
          <Shape width="64%" height={normalize(20)} />
        </View>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1, gap: spacing.xs },
  unseen: { opacity: 0 },
  sentence: { gap: spacing.sm },
  lines: { position: 'absolute', inset: spacing.lg, justifyContent: 'center', gap: spacing.sm },
});
