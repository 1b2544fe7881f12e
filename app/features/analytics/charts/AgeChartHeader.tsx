import { StyleSheet, View } from 'react-native';
import type { AgeFigures } from '@/foundation/records';
import { humanizeTitle } from '@/foundation/rules/analyticsValues';
import { normalize, radii, spacing, useTheme, type PaletteKey } from '@/foundation/theme';
import { AppStrings } from '@/i18n';
import { Text } from '@/kit';
import { AnalyticsChartHeader } from './AnalyticsChartHeader';

export const genderColors: Partial<Record<string, PaletteKey>> = {
  women: 'red100',
  men: 'primary',
  unspecified: 'yellow200',
};

export const genderName = (key: string) => humanizeTitle(key).trim();

/** The card's title, and its legend with each gender's share of the audience. */
export function AgeChartHeader({ data: { data: _groups, ...shares } }: { data: AgeFigures }) {
  const colors = useTheme();
  return (
    <>
      <AnalyticsChartHeader title={AppStrings.ANALYTICS_DEMOGRAPHICS} keyTitle="ages" />
      <View style={styles.legend}>
        {Object.entries(shares).map(([key, share]) => (
          <View key={key} accessible style={styles.entry}>
            <Text variant="heading">{share == null ? '-' : `${share}%`}</Text>
            <View style={styles.name}>
              <View style={[styles.swatch, { backgroundColor: colors[genderColors[key] ?? 'transparent'] }]} />
              <Text variant="caption">{genderName(key)}</Text>
            </View>
          </View>
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  legend: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-evenly', gap: spacing.md },
  entry: { alignItems: 'center' },
  name: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  swatch: { width: normalize(8), height: normalize(12), borderRadius: radii.round },
});
