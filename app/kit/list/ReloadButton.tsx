import { StyleSheet } from 'react-native';
import { isBrowser } from '@/device/platform';
import { Icon } from '@/foundation/icons';
import { radii, spacing, TAP_TARGET } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { Text } from '../base/Text';
import { Touchable } from '../base/Touchable';
import { usePressLock, type PressHandler } from '../base/usePressLock';
import { Indicator } from '../notices/Indicator';

interface Props {
  /** Beside another control, there is room only for the icon. */
  isCompact: boolean;
  onPress: PressHandler;
}

/** For the browser, where a list can't be pulled down to reload it. On a phone this draws nothing. */
export function ReloadButton({ isCompact, onPress }: Props) {
  const { translate } = useTranslation();
  const { press, isLocked } = usePressLock(onPress);
  const label = translate(AppStrings.APP_RELOAD);
  if (!isBrowser) return null;

  return (
    <Touchable aria-label={label} aria-busy={isLocked} feedback="highlight" onPress={press} style={styles.button}>
      {!isCompact && <Text color="textMuted">{label}</Text>}
      {isLocked ? <Indicator size={16} color="textMuted" /> : <Icon name="refreshCw" size={16} color="textMuted" />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    minWidth: TAP_TARGET,
    minHeight: TAP_TARGET,
    paddingHorizontal: spacing.md,
    borderRadius: radii.round,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.sm,
  },
});
