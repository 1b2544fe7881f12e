import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { normalize, radii, spacing, TAP_TARGET, themedStyles } from '@/foundation/theme';
import { useTranslation } from '@/i18n';
import { captionText, type Caption } from '../base/caption';
import { Text } from '../base/Text';
import { Touchable } from '../base/Touchable';
import type { PressHandler } from '../base/usePressLock';

type RadioProps = Caption<'text'> & {
  isChecked: boolean | undefined;
  onPress?: PressHandler;
  /** A quieter addition after the text. It needs `noTranslation`. */
  helper?: string;
  /** Only dims the circle: the press still arrives, so that the screen can say why the choice is closed. */
  disabled?: boolean;
  /** In an outline, for choices that stand side by side. */
  isPill?: boolean;
  /** For one that stands alone, and that a second press turns off. */
  role?: 'checkbox';
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  circleStyle?: StyleProp<ViewStyle>;
};

/** One choice of several. Put them into a view with `role="radiogroup"` and a name. */
export function Radio(props: RadioProps) {
  const { isChecked = false, onPress, helper, disabled, isPill, noTranslation } = props;
  const { translate } = useTranslation();
  const styles = useStyles();
  const text = captionText(translate, props.text, noTranslation);

  return (
    <Touchable
      role={props.role ?? 'radio'}
      aria-checked={isChecked}
      onPress={onPress}
      style={[styles.row, isPill && [styles.pill, isChecked && styles.checkedPill], props.containerStyle]}
    >
      <View style={[styles.circle, isChecked && styles.checked, disabled && styles.disabled, props.circleStyle]}>
        {isChecked && <View style={styles.dot} />}
      </View>
      {text !== '' && (
        <Text style={[styles.text, props.textStyle]}>
          {text}
          {noTranslation && helper ? <Text variant="caption">{` ${helper}`}</Text> : null}
        </Text>
      )}
    </Touchable>
  );
}

const useStyles = themedStyles(colors => ({
  row: { minHeight: TAP_TARGET, minWidth: TAP_TARGET, flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  pill: {
    maxWidth: '100%',
    paddingLeft: spacing.sm + spacing.xxs,
    paddingRight: spacing.md,
    gap: spacing.sm,
    borderRadius: radii.round,
    borderWidth: 1,
    borderColor: colors.border,
  },
  checkedPill: { borderColor: colors.primary, backgroundColor: colors.primarySoft },
  circle: {
    width: normalize(20),
    height: normalize(20),
    borderRadius: radii.round,
    borderWidth: 1.5,
    borderColor: colors.borderStrong,
    alignItems: 'center',
    justifyContent: 'center',
  },
  checked: { borderColor: colors.primary, backgroundColor: colors.primary },
  dot: { width: normalize(8), height: normalize(8), borderRadius: radii.round, backgroundColor: colors.onPrimary },
  disabled: { opacity: 0.35 },
  text: { flexShrink: 1, paddingVertical: spacing.xs },
}));
