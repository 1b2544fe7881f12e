import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { prettifyNumber } from '@/foundation/rules/analyticsValues';
import { sharedStyles, spacing } from '@/foundation/theme';
import { AppStrings, translateName, useTranslation } from '@/i18n';
import { Text, useColumn } from '@/kit';
import type { MetricFigures } from './chartFigures';
import { GrowthBadge } from './GrowthBadge';
import { metricTitle } from './metrics';

/** Below these widths, the longest title is shortened, and the figure gets smaller to make room for its badge. */
const SHORT_TITLE = 390;
const SMALL_FIGURE = 400;

export const figureVariant = (width: number) => (width < SMALL_FIGURE ? 'heading' : 'h1');

interface Props extends MetricFigures {
  /** All in one row, for the dashboard. */
  isHome?: boolean;
  /** At the end of the title's line. */
  info?: ReactNode;
}

/** A metric's title, its figure and its growth. */
export function GenericBarChartHeader({ keyTitle, value, formattedGrowth, showPercentage, isHome, info }: Props) {
  const { translate } = useTranslation();
  const { width } = useColumn();
  const isShortened = keyTitle === 'click_through_rate' && width < SHORT_TITLE;

  return (
    <View style={isHome ? [styles.row, styles.wrapped] : styles.stack}>
      <View style={[styles.row, !isHome && styles.title]}>
        <Text variant={isHome ? 'menu' : 'caption'} style={isHome ? styles.whole : sharedStyles.fill}>
          {translateName(translate, isShortened ? AppStrings.ANALYTICS_CTR : metricTitle(keyTitle))}
        </Text>
        {info}
      </View>
      <View style={[styles.row, isHome ? styles.reversed : styles.wrapped]}>
        <Text
          variant={isHome ? 'heading' : figureVariant(width)}
        >{`${prettifyNumber(value || 0)}${showPercentage ? '%' : ''}`}</Text>
        <GrowthBadge growth={formattedGrowth} isPercentage={keyTitle !== 'followers'} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  stack: { gap: spacing.xxs },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: spacing.sm },
  // Keeps the info icon beside the title's first line, as on the neighbouring card.
  title: { alignItems: 'flex-start' },
  whole: { flexShrink: 1 },
  // Keeps the figure at the right, even on a line of its own beneath a long title in large text.
  reversed: { flexDirection: 'row-reverse', marginLeft: 'auto' },
  wrapped: { flexWrap: 'wrap', columnGap: spacing.xs + spacing.xxs },
});
