import type { Ref } from 'react';
import { ScrollView, StyleSheet, type ScrollViewProps } from 'react-native';
import { usePullToReload } from './usePullToReload';

interface ReloadScrollViewProps extends Omit<ScrollViewProps, 'refreshControl'> {
  /** The spinner shows while its promise runs. */
  onReload: (() => unknown) | undefined;
  ref?: Ref<ScrollView>;
}

/** For content that isn't a list. It is reloaded by pulling it down; for the browser, show a `ReloadButton`. */
export function ReloadScrollView({ onReload, contentContainerStyle, ...passedOn }: ReloadScrollViewProps) {
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      {...passedOn}
      refreshControl={usePullToReload(onReload)}
      contentContainerStyle={[styles.grown, contentContainerStyle]}
    />
  );
}

const styles = StyleSheet.create({ grown: { flexGrow: 1 } });
