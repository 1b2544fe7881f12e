import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PressHandler } from '../base/usePressLock';
import { ReloadButton } from './ReloadButton';

/** The row above what can be reloaded. On a phone it takes no room unless there is an `action`. */
export function ReloadRow({ action, onReload }: { action?: ReactNode; onReload?: PressHandler }) {
  return (
    <View style={styles.row}>
      {action}
      {onReload && <ReloadButton isCompact={Boolean(action)} onPress={onReload} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'flex-end', alignItems: 'center' },
});
