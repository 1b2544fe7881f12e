import { StyleSheet, View } from 'react-native';
import { FONT_BOLD, normalize, radii, useTheme, type PaletteKey } from '@/foundation/theme';
import { Text } from '@/kit';
import { CELL_FONT_SCALE } from './CalendarPostsView';

interface Props {
  number: number;
  isToday: boolean;
  isFaint: boolean;
  isSelected?: boolean;
}

function inkOf({ isToday, isFaint, isSelected }: Props): PaletteKey {
  if (isSelected) return 'onPrimary';
  if (isToday) return 'link';
  return isFaint ? 'placeholder' : 'text';
}

export function DayNumber(props: Props) {
  const colors = useTheme();
  const ink = inkOf(props);
  return (
    <View style={styles.line}>
      <Text variant="tags" color={ink} maxFontSizeMultiplier={CELL_FONT_SCALE} style={props.isToday && FONT_BOLD}>
        {props.number}
      </Text>
      {props.isToday && <View style={[styles.dot, { backgroundColor: colors[ink] }]} />}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { justifyContent: 'center' },
  // Out of the flow, so that the number stays in the middle of its column.
  dot: {
    position: 'absolute',
    right: -normalize(8),
    width: normalize(5),
    height: normalize(5),
    borderRadius: radii.round,
  },
});
