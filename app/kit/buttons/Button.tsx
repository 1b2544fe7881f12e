import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { LinearGradient } from '@/device/gradient';
import { Icon, type IconName } from '@/foundation/icons';
import { normalize, radii, spacing, TAP_TARGET, themedStyles, useTheme, type PaletteKey } from '@/foundation/theme';
import { useTranslation } from '@/i18n';
import { captionText, type Caption } from '../base/caption';
import { Text } from '../base/Text';
import { Touchable } from '../base/Touchable';
import { usePressLock, type PressHandler } from '../base/usePressLock';
import { Indicator } from '../notices/Indicator';
import type { ButtonType } from './buttonTypes';

/** "destructive" confirms what cannot be undone. */
type Kind = ButtonType | 'destructive';

const labelColors: Record<Kind, PaletteKey> = {
  primary: 'onPrimary',
  secondary: 'onPrimary',
  tertiary: 'link',
  cancel: 'textMuted',
  outlined: 'link',
  welcome: 'link',
  destructive: 'neutral0',
};

/** It ends beyond the button, so that the second colour is never quite reached. */
const gradientRun = { start: { x: 0, y: 0.5 }, end: { x: 1.5, y: 0.5 } };

const SMALL_HEIGHT = normalize(32);

type ButtonProps = Caption<'title'> & {
  /** While its promise runs, the button is locked and shows its spinner. */
  onPress?: PressHandler;
  buttonType?: Kind;
  /** For a row, a card or a section head. It is "tertiary" unless another kind is named. */
  small?: boolean;
  /** For work that this button's own press did not start. */
  isLoading?: boolean;
  isDisabled?: boolean;
  /** Before the label, in the label's colour. */
  icon?: IconName;
  leftView?: ReactNode;
  rightView?: ReactNode;
  /** The fill of the outlined and the welcome kind. */
  backgroundColor?: PaletteKey;
  /** Margins and width. The height and the corners are the kind's. */
  buttonStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

export function Button(props: ButtonProps) {
  const {
    small,
    buttonType = small ? 'tertiary' : 'primary',
    isDisabled,
    icon,
    leftView,
    rightView,
    backgroundColor,
  } = props;
  const { translate } = useTranslation();
  const colors = useTheme();
  const styles = useStyles();
  const { press, isLocked } = usePressLock(props.onPress);

  const isBusy = isLocked || Boolean(props.isLoading);
  const label = captionText(translate, props.title, props.noTranslation);
  const labelColor = isDisabled ? 'placeholder' : labelColors[buttonType];
  const isBare = buttonType === 'cancel';

  return (
    <Touchable
      aria-label={label}
      aria-busy={isBusy}
      disabled={isDisabled}
      hitSlop={small ? (TAP_TARGET - SMALL_HEIGHT) / 2 : undefined}
      feedback={isBusy ? 'none' : isBare ? 'highlight' : 'dim'}
      onPress={isBusy ? undefined : press}
      style={[
        styles.button,
        props.buttonStyle,
        styles[buttonType],
        small && styles.small,
        backgroundColor && { backgroundColor: colors[backgroundColor] },
        isDisabled && (isBare ? styles.faded : styles.disabled),
      ]}
    >
      {buttonType === 'secondary' && !isDisabled && (
        <LinearGradient
          colors={colors.gradientColors}
          {...gradientRun}
          style={[StyleSheet.absoluteFill, styles.gradient]}
        />
      )}
      {/* Stays in place under the spinner, so that the button keeps its size. */}
      <View style={[styles.content, small && styles.smallContent, isBusy && styles.unseen]}>
        {icon && <Icon name={icon} size={small ? 15 : 18} color={labelColor} strokeWidth={2.2} />}
        {leftView}
        <Text variant={small ? 'tags' : 'button'} color={labelColor} style={[styles.label, props.textStyle]}>
          {label}
        </Text>
        {rightView}
      </View>
      {isBusy && <Indicator size={small ? 16 : 20} color={labelColor} style={StyleSheet.absoluteFill} />}
    </Touchable>
  );
}

const useStyles = themedStyles(colors => {
  const box = { minHeight: TAP_TARGET, borderRadius: radii.md };
  const pill = { minHeight: normalize(50), borderRadius: normalize(25) };
  return {
    button: { justifyContent: 'center', paddingHorizontal: spacing.lg, paddingVertical: spacing.xs },
    primary: { ...box, backgroundColor: colors.primary },
    destructive: { ...box, backgroundColor: colors.red600 },
    cancel: box,
    secondary: { ...pill, backgroundColor: colors.primary },
    tertiary: { ...pill, backgroundColor: colors.primarySoft },
    outlined: { ...pill, borderWidth: 1, borderColor: colors.secondary },
    welcome: { ...pill, borderWidth: 1, borderColor: colors.background },
    gradient: { borderRadius: pill.borderRadius },
    small: { flexShrink: 1, minHeight: SMALL_HEIGHT, borderRadius: SMALL_HEIGHT / 2, paddingHorizontal: spacing.md },
    smallContent: { gap: spacing.xs },
    disabled: { backgroundColor: colors.border, borderColor: colors.border },
    content: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: spacing.sm },
    faded: { opacity: 0.5 },
    unseen: { opacity: 0 },
    label: { flexShrink: 1, textAlign: 'center' },
  };
});
