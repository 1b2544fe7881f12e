import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PlaceFigure } from '@/foundation/records';
import { normalize, radii, spacing, themedStyles } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { Card, IconButton, Text, Touchable } from '@/kit';
import { AnalyticsChartHeader } from './AnalyticsChartHeader';
import { Fading } from './Fading';
import { FigureBubble } from './FigureBubble';
import { largestOf, placeCount, shareOf } from './scales';
import { usePopUpTimers } from './usePopUpTimers';

/** The width of a name, in per cent of the row. */
const NAME = 38;
/** The length of the longest bar, in per cent of the room beside the name. */
const LONGEST = 80;
/** Always English, on purpose. */
const NOTHING_FOUND = 'No results found.';

interface Props {
  countries: readonly PlaceFigure[];
  cities: readonly PlaceFigure[];
}

/** Where the audience lives. */
export function HorizontalBarChart(lists: Props) {
  const styles = useStyles();
  const { translate } = useTranslation();
  const [shown, setShown] = useState<keyof Props>('countries');
  const [pressed, setPressed] = useState<PlaceFigure>();
  const [hasPopUp, showPopUp] = usePopUpTimers(100, 5000);
  const places = lists[shown];
  const maximum = largestOf(places.map(placeCount));

  const rowOf = (place: PlaceFigure, index: number) => {
    const text = `${place.value ?? '-'} ${translate(AppStrings.ANALYTICS_LOCATED_IN)} ${place.label ?? '-'}`;
    const length = Math.min(LONGEST, shareOf(placeCount(place), maximum) * 100);
    const press = () => {
      setPressed(place);
      showPopUp();
    };
    return (
      <View key={index}>
        <Touchable aria-label={text} onPress={press} style={styles.row}>
          <Text variant="tags" numberOfLines={1} style={styles.name}>
            {place.label}
          </Text>
          <View style={styles.room}>
            <View style={[styles.bar, { width: `${length}%` }]} />
          </View>
        </Touchable>
        <Fading isShown={hasPopUp && place === pressed} style={[StyleSheet.absoluteFill, styles.popUp]}>
          {/* Shrinks if the text needs more room than is left beside the bar. */}
          <View style={[styles.spacer, { width: `${NAME + (length * (100 - NAME)) / 100}%` }]} />
          <FigureBubble text={text} />
        </Fading>
      </View>
    );
  };

  return (
    <Card>
      <AnalyticsChartHeader title={`analytics.top_${shown}`} keyTitle={shown}>
        <IconButton
          icon="arrowLeftRight"
          size={20}
          color="link"
          label={translate(AppStrings.ANALYTICS_SWITCH_VIEW)}
          onPress={() => setShown(shown === 'countries' ? 'cities' : 'countries')}
          style={styles.swap}
        />
      </AnalyticsChartHeader>
      {maximum > 0 && <View>{places.map(rowOf)}</View>}
      {places.length === 0 && (
        <Text color="textMuted" align="center" style={styles.nothing}>
          {NOTHING_FOUND}
        </Text>
      )}
    </Card>
  );
}

const useStyles = themedStyles(colors => ({
  swap: { margin: -spacing.md + spacing.xxs },
  row: { minHeight: normalize(32), flexDirection: 'row', alignItems: 'center', borderRadius: radii.sm },
  name: { width: `${NAME}%`, paddingRight: spacing.sm },
  room: { flex: 1 },
  bar: { height: normalize(16), minWidth: normalize(10), borderRadius: normalize(4), backgroundColor: colors.primary },
  popUp: { flexDirection: 'row', alignItems: 'center', pointerEvents: 'none' },
  spacer: { flexShrink: 1 },
  nothing: { paddingVertical: spacing.xl },
}));
