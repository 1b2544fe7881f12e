import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Icon, type IconName } from '@/foundation/icons';
import { radii, spacing, useTheme } from '@/foundation/theme';
import { useTranslation } from '@/i18n';
import { captionText, type Caption } from '../base/caption';
import { Text } from '../base/Text';
import { tones, type Tone } from '../base/tones';

type Props = Caption<'text'> & {
  tone?: Tone;
  icon?: IconName;
  /** In a column it stretches unless this has `alignSelf`. */
  style?: StyleProp<ViewStyle>;
};

/** A state or a growth in a word or two. It can't be pressed: use a `Chip` for that. */
export function Badge({ text, noTranslation, tone = 'neutral', icon, style }: Props) {
  const { translate } = useTranslation();
  const colors = useTheme();
  const { ink, fill } = tones[tone];
  return (
    <View style={[styles.pill, { backgroundColor: colors[fill] }, style]}>
      {icon && <Icon name={icon} size={12} color={ink} strokeWidth={2.4} />}
      <Text variant="badge" color={ink} numberOfLines={1} style={styles.text}>
        {captionText(translate, text, noTranslation)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.xs,
    paddingHorizontal: spacing.sm,
    paddingVertical: spacing.xs,
    borderRadius: radii.round,
  },
  text: { flexShrink: 1 },
});
