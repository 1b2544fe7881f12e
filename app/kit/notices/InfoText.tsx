import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { pressKeys } from '@/device/pressKeys';
import { Icon } from '@/foundation/icons';
import type { InfoType } from '@/foundation/tables/infoType';
import { FONT_MEDIUM, normalize, radii, spacing, useTheme } from '@/foundation/theme';
import { Text } from '../base/Text';
import { Touchable } from '../base/Touchable';
import type { PressHandler } from '../base/usePressLock';

interface Props {
  /** Translated. */
  text: string;
  /** An entry of `infoType`. Without one the notice has neither fill nor icon. */
  type?: InfoType;
  customIcon?: ReactNode;
  /** A phrase after the text that looks like a link, translated. */
  pressableText?: string;
  onPressPressableText?: () => void;
  /** A press anywhere on the notice. */
  onPress?: PressHandler;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

export function InfoText({ text, type, customIcon, pressableText, onPressPressableText, onPress, ...props }: Props) {
  const colors = useTheme();
  const Box = onPress ? Touchable : View;
  const link = onPressPressableText && {
    role: 'link' as const,
    tabIndex: 0,
    onPress: () => onPressPressableText(),
    ...pressKeys('link', onPressPressableText),
  };

  return (
    <Box
      {...(onPress && { onPress })}
      style={[styles.box, type && { backgroundColor: colors[type.backgroundColor] }, props.style]}
    >
      {customIcon ?? (type && <Icon name={type.icon} size={18} color={type.textColor} />)}
      <Text style={[styles.text, props.textStyle]}>
        {pressableText ? `${text} ` : text}
        {pressableText ? (
          <Text {...link} color="link" style={styles.phrase}>
            {pressableText}
          </Text>
        ) : null}
      </Text>
    </Box>
  );
}

const size = { fontSize: normalize(12), lineHeight: normalize(18) };

const styles = StyleSheet.create({
  box: { flexDirection: 'row', gap: spacing.sm + spacing.xxs, padding: spacing.md, borderRadius: radii.lg },
  text: { ...size, flex: 1, alignSelf: 'center' },
  phrase: { ...size, ...FONT_MEDIUM, textDecorationLine: 'underline' },
});
