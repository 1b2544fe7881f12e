import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '@/foundation/icons';
import { FONT_MEDIUM, normalize, radii, sharedStyles, spacing } from '@/foundation/theme';
import { AppStrings, useTranslation, type TextKey } from '@/i18n';
import { Text } from '../base/Text';
import { Touchable } from '../base/Touchable';
import type { PressHandler } from '../base/usePressLock';

export interface SettingsOptionProps {
  icon: IconName;
  text: TextKey;
  onPress?: PressHandler;
  showChevron?: boolean;
  /** In place of the chevron. */
  customRightIcon?: ReactNode;
  /** False offers to enable two-factor sign-in. */
  has_otp?: boolean;
  /** The row is no button then, so `customRightIcon` may be one. */
  disabled?: boolean;
}

/** A row of a settings menu. Its highlight reaches a little into the screen's margins. */
export function SettingsOption(props: SettingsOptionProps) {
  const { icon, text, onPress, showChevron = true, customRightIcon, has_otp, disabled } = props;
  const { translate } = useTranslation();

  const content = (
    <>
      <Icon name={icon} color="textMuted" />
      <Text variant="body" style={[sharedStyles.fill, FONT_MEDIUM]}>
        {translate(text)}
      </Text>
      {has_otp === false && (
        <Text color="link" style={FONT_MEDIUM}>
          {translate(AppStrings.PLACEHOLDERS_ENABLE)}
        </Text>
      )}
      {customRightIcon ?? (showChevron && <Icon name="chevronRight" size={18} color="placeholder" />)}
    </>
  );

  return disabled ? (
    <View style={styles.row}>{content}</View>
  ) : (
    <Touchable feedback="highlight" onPress={onPress} style={styles.row}>
      {content}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: normalize(50),
    marginHorizontal: -spacing.sm,
    paddingHorizontal: spacing.sm,
    paddingVertical: spacing.xs,
    borderRadius: radii.md,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
  },
});
