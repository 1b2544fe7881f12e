import { StyleSheet } from 'react-native';
import { Icon } from '@/foundation/icons';
import { radii, spacing, TAP_TARGET } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { Text } from '../base/Text';
import { Touchable } from '../base/Touchable';
import { usePressLock, type PressHandler } from '../base/usePressLock';
import { Indicator } from '../notices/Indicator';

/** Stands in for pulling down, which a browser doesn't offer. */
export function ReloadButton({ onPress }: { onPress: PressHandler }) {
  const { translate } = useTranslation();
  const { press, isLocked } = usePressLock(onPress);
  const label = translate(AppStrings.APP_RELOAD);

  return (
    <Touchable aria-label={label} aria-busy={isLocked} feedback="highlight" onPress={press} style={styles.button}>
      {isLocked ? <Indicator size={14} color="textMuted" /> : <Icon name="refreshCw" size={14} color="textMuted" />}
      <Text color="textMuted">{label}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    alignSelf: 'flex-end',
    minHeight: TAP_TARGET,
    marginHorizontal: spacing.sm,
    paddingHorizontal: spacing.md,
    borderRadius: radii.round,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
  },
});
