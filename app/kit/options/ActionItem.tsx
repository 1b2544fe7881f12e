import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';
import { Icon, type IconName } from '@/foundation/icons';
import { normalize, spacing } from '@/foundation/theme';
import { type TextKey, useTranslation } from '@/i18n';
import { captionText } from '../base/caption';
import { Text } from '../base/Text';
import { Touchable } from '../base/Touchable';
import type { PressHandler } from '../base/usePressLock';

type Title = { title: TextKey; directTranslation?: boolean } | { title: string; directTranslation: true };

export type ActionItemProps = Title & {
  icon?: IconName;
  /** Shown in place of the icon. */
  iconComponent?: ReactNode;
  rightIconComponent?: ReactNode;
  onPress?: PressHandler;
  disabled?: boolean;
  /** An option that is set. */
  isInUse?: boolean;
  /** Deletes something, and says so by its colour. */
  destructive?: boolean;
  textStyle?: StyleProp<TextStyle>;
};

/** A row of an action sheet. */
export function ActionItem(props: ActionItemProps) {
  const { icon, iconComponent, rightIconComponent, onPress, disabled, isInUse, destructive } = props;
  const { translate } = useTranslation();
  const color = disabled ? 'borderStrong' : destructive ? 'errorText' : 'text';

  return (
    <Touchable feedback="highlight" disabled={disabled} isInUse={isInUse} onPress={onPress} style={styles.row}>
      {iconComponent ?? (icon && <Icon name={icon} size={22} color={isInUse ? 'link' : color} />)}
      <Text variant="menu" color={color} style={[styles.title, props.textStyle]}>
        {captionText(translate, props.title, props.directTranslation)}
      </Text>
      {rightIconComponent}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: normalize(52),
    paddingHorizontal: spacing.xl,
    paddingVertical: spacing.sm,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.lg,
  },
  title: { flex: 1 },
});
