import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { Icon } from '@/foundation/icons';
import { normalize, radii, spacing, TAP_TARGET, themedStyles, useTheme, type PaletteKey } from '@/foundation/theme';
import { inkOn } from '@/foundation/theme/contrast';
import { AppStrings, type TextKey, useTranslation } from '@/i18n';
import { captionText } from '../base/caption';
import { Text } from '../base/Text';
import { Touchable } from '../base/Touchable';
import type { PressHandler } from '../base/usePressLock';

const PILL_HEIGHT = normalize(32);

type ChipText = { text: string; hasTranslation?: false } | { text: TextKey; hasTranslation: true };

type ChipProps = ChipText & {
  /** A colour itself, not its name: labels bring their own. */
  backgroundColor?: string;
  /** Gives way to black or white where it could not be read on the fill. */
  textColor?: PaletteKey;
  /** Set it, to true or false, only if a press selects the chip. */
  selected?: boolean;
  /** One of a row of filters, not a label: quiet, and in the accent while it is selected. */
  isFilter?: boolean;
  /** For a text that must be read whole. */
  wraps?: boolean;
  left?: ReactNode;
  onPress?: PressHandler;
  onRemove?: PressHandler;
  style?: StyleProp<ViewStyle>;
};

/** Without handlers it is plain text, and a touch falls through to the card around it. */
export function Chip(props: ChipProps) {
  const { selected, isFilter, left, onPress, onRemove } = props;
  const { translate } = useTranslation();
  const colors = useTheme();
  const styles = useStyles();

  const text = captionText(translate, props.text, !props.hasTranslation);
  const fill = props.backgroundColor || colors.blue700;
  const isOutlined = fill === colors.transparent;
  const labelInk = inkOn(isOutlined ? colors.background : fill, props.textColor ?? 'neutral0', colors);
  const ink = isFilter ? (selected ? 'link' : 'text') : labelInk;
  const look = isFilter
    ? [styles.filter, selected && styles.chosen]
    : [{ backgroundColor: fill }, isOutlined && styles.outlined];

  const pill = (
    <View style={[styles.pill, look, onRemove && styles.removable, props.wraps && styles.wrapping]}>
      {left}
      <Text variant="tags" color={ink} numberOfLines={props.wraps ? undefined : 1} style={styles.text}>
        {text}
      </Text>
      {selected && !isFilter && <View style={styles.ring} />}
    </View>
  );

  return (
    <View style={[styles.holder, props.style]}>
      {onPress ? (
        <Touchable
          role={selected === undefined ? 'button' : 'checkbox'}
          aria-checked={selected}
          onPress={onPress}
          style={styles.target}
        >
          {pill}
        </Touchable>
      ) : (
        <View style={onRemove && styles.target}>{pill}</View>
      )}
      {/* Beside the chip's own button, not inside it: screen readers don't enter a button. */}
      {onRemove && (
        <Touchable
          aria-label={translate(AppStrings.APP_REMOVE_NAME, { name: text })}
          onPress={onRemove}
          style={styles.remove}
        >
          <Icon name="x" size={16} color={ink} strokeWidth={2.4} />
        </Touchable>
      )}
    </View>
  );
}

const useStyles = themedStyles(colors => ({
  holder: { alignSelf: 'flex-start', maxWidth: '100%' },
  target: { minHeight: TAP_TARGET, justifyContent: 'center', borderRadius: radii.round },
  pill: {
    minHeight: PILL_HEIGHT,
    minWidth: TAP_TARGET,
    paddingHorizontal: spacing.md,
    borderRadius: radii.round,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.xs,
  },
  outlined: { borderWidth: 1, borderColor: colors.borderStrong },
  filter: { borderWidth: 1, borderColor: colors.border },
  chosen: { borderColor: colors.primary, backgroundColor: colors.primarySoft },
  removable: { paddingRight: PILL_HEIGHT },
  wrapping: { paddingVertical: spacing.xs, borderRadius: PILL_HEIGHT / 2 },
  text: { flexShrink: 1 },
  // Outside the pill, so that selecting moves nothing.
  ring: { position: 'absolute', inset: -3, borderWidth: 2, borderColor: colors.blue600, borderRadius: radii.round },
  remove: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    right: (PILL_HEIGHT - TAP_TARGET) / 2 + spacing.xxs,
    width: TAP_TARGET,
    borderRadius: radii.round,
    alignItems: 'center',
    justifyContent: 'center',
  },
}));
