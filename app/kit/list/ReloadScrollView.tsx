import type { ReactNode, Ref } from 'react';
import { ScrollView, StyleSheet, View, type ScrollViewProps } from 'react-native';
import { ReloadRow } from './ReloadRow';
import { usePullToReload } from './usePullToReload';

interface ReloadScrollViewProps extends Omit<ScrollViewProps, 'refreshControl'> {
  /** The spinner shows while its promise runs. */
  onReload: () => unknown;
  /** Scrolls with the content, above the browser's "Reload". */
  header?: ReactNode;
  /** A small control at the right, above the content. The browser's "Reload" shares its row. */
  action?: ReactNode;
  /** False where the screen has a better place for the browser's `ReloadButton`. */
  hasReloadButton?: boolean;
  ref?: Ref<ScrollView>;
}

/** For content that isn't a list. It is reloaded by pulling it down, in the browser by a button. */
export function ReloadScrollView(props: ReloadScrollViewProps) {
  const { onReload, header, action, hasReloadButton = true, contentContainerStyle, children, ...passedOn } = props;
  const refreshControl = usePullToReload(onReload);

  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      {...passedOn}
      refreshControl={refreshControl}
      contentContainerStyle={styles.grown}
    >
      {header}
      <ReloadRow action={action} onReload={hasReloadButton ? onReload : undefined} />
      <View style={[styles.grown, contentContainerStyle]}>{children}</View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({ grown: { flexGrow: 1 } });
