import { StyleSheet, View } from 'react-native';
import { spacing } from '@/foundation/theme';
import { useTime } from '@/foundation/time';
import { AppStrings, useTranslation } from '@/i18n';
import { Indicator, Text } from '@/kit';
import type { Period } from '../routes';
import { periodText } from './periodText';

/** The days that a screen is about. */
export function PeriodLine({ period, isLoading }: { period: Period; isLoading?: boolean }) {
  const { translate } = useTranslation();
  const time = useTime();
  return (
    <View style={styles.line}>
      <Text variant="tags" color="textMuted" style={styles.text}>
        {`${translate(AppStrings.ANALYTICS_DATE_OF)} ${periodText(time, period)}`}
      </Text>
      {isLoading && <Indicator size={16} />}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  text: { flexShrink: 1 },
});
