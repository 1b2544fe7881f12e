import { StyleSheet } from 'react-native';
import { Icon, type IconName } from '@/foundation/icons';
import { TAP_TARGET } from '@/foundation/theme';
import { Touchable } from '../base/Touchable';
import type { PressHandler } from '../base/usePressLock';
import { Disc } from '../states/Disc';

interface Props {
  icon: IconName;
  /** Translated, for screen readers. */
  label: string;
  onPress: PressHandler;
}

/** Lies over the top right corner of a picture. */
export function CornerButton({ icon, label, onPress }: Props) {
  return (
    <Touchable aria-label={label} onPress={onPress} style={styles.button}>
      <Disc tone="scrim" size={28}>
        <Icon name={icon} size={16} strokeWidth={2.4} color="onScrim" />
      </Disc>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: TAP_TARGET,
    height: TAP_TARGET,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
