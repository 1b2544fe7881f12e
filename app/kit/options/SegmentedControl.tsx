import { View, type StyleProp, type ViewStyle } from 'react-native';
import { normalize, radii, spacing, TAP_TARGET, themedStyles } from '@/foundation/theme';
import { useTranslation, type TextKey } from '@/i18n';
import { Text } from '../base/Text';
import { Touchable } from '../base/Touchable';

interface SegmentedControlProps<Key extends string> {
  options?: readonly { key: Key; title: TextKey }[];
  selectedOptionKey?: Key;
  /** Also called for the one that is chosen already. */
  onOptionChange: (key: Key) => void;
  style?: StyleProp<ViewStyle>;
}

/** Two or three views of one thing, side by side. It is as wide as its titles. */
export function SegmentedControl<Key extends string>(props: SegmentedControlProps<Key>) {
  const { options, selectedOptionKey, onOptionChange, style } = props;
  const { translate } = useTranslation();
  const styles = useStyles();

  return (
    <View role="tablist" style={[styles.row, style]}>
      <View style={styles.outline} />
      {options?.map(({ key, title }) => {
        const isChosen = key === selectedOptionKey;
        return (
          <Touchable
            key={key}
            role="tab"
            aria-selected={isChosen}
            onPress={() => onOptionChange(key)}
            style={styles.target}
          >
            <View style={[styles.segment, isChosen && styles.chosen]}>
              <Text variant="tags" color={isChosen ? 'neutral0' : 'text'} numberOfLines={1}>
                {translate(title)}
              </Text>
            </View>
          </Touchable>
        );
      })}
    </View>
  );
}

const INSET = normalize(3);

const useStyles = themedStyles(colors => ({
  row: { flexDirection: 'row', alignSelf: 'flex-start', flexShrink: 1, maxWidth: '100%', paddingHorizontal: INSET },
  // Lower than the targets, which keep the height that a finger needs.
  outline: {
    position: 'absolute',
    left: 0,
    right: 0,
    top: INSET,
    bottom: INSET,
    borderWidth: 1,
    borderColor: colors.gray50,
    borderRadius: radii.round,
  },
  target: { minHeight: TAP_TARGET, flexShrink: 1, paddingVertical: 2 * INSET, borderRadius: radii.round },
  segment: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: spacing.md, borderRadius: radii.round },
  chosen: { backgroundColor: colors.blue700 },
}));
