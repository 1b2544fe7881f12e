import type { ReactNode } from 'react';
import type { IconName } from '@/foundation/icons';
import { AppStrings, useTranslation, type TextKey } from '@/i18n';
import { Text } from '../base/Text';
import type { PressHandler } from '../base/usePressLock';
import { Row } from '../layout/Row';

interface SettingsOptionProps {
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

/** A row of a settings menu. */
export function SettingsOption(props: SettingsOptionProps) {
  const { icon, text, onPress, showChevron = true, customRightIcon, has_otp, disabled } = props;
  const { translate } = useTranslation();

  const right = (
    <>
      {has_otp === false && (
        <Text variant="tags" color="link">
          {translate(AppStrings.PLACEHOLDERS_ENABLE)}
        </Text>
      )}
      {customRightIcon}
    </>
  );

  return (
    <Row
      icon={icon}
      title={text}
      right={right}
      chevron={showChevron && !customRightIcon}
      onPress={disabled ? undefined : onPress}
    />
  );
}
