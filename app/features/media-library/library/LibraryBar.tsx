import { StyleSheet, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import type { Label } from '@/foundation/records';
import { spacing } from '@/foundation/theme';
import { LabelsList } from '@/kit';
import { mediaLibrarySelectedLabelsChange } from '../actions';
import { MediaLibraryActions } from './MediaLibraryActions';
import { MediaLibrarySearch } from './MediaLibrarySearch';
import type { LibraryProps } from './types';

/** The search or, while selecting, the actions; below them the label chips. */
export function LibraryBar({ picker, onFilterPress }: LibraryProps) {
  const dispatch = useAppDispatch();
  const isSelecting = useAppSelector(({ mediaLibrary }) => mediaLibrary.mediaLibraryIsSelecting);
  const chosenLabels = useAppSelector(({ mediaLibrary }) => mediaLibrary.selectedLabels);
  const labels = useAppSelector(state => state.labels.medium);

  function toggleLabel({ id }: Label) {
    const others = chosenLabels.filter(chosen => chosen !== id);
    dispatch(mediaLibrarySelectedLabelsChange(others.length < chosenLabels.length ? others : [...others, id]));
  }

  return (
    <View style={styles.bar}>
      {isSelecting && <MediaLibraryActions picker={picker} onFilterPress={onFilterPress} />}
      {/* Hidden, not removed: the add button's sheet and its job may outlast the start of a selection. */}
      <View collapsable={false} style={isSelecting && styles.hidden}>
        <MediaLibrarySearch picker={picker} onFilterPress={onFilterPress} />
      </View>
      {labels?.length ? (
        <LabelsList
          labels={labels}
          selectedLabelsIds={chosenLabels}
          onLabelPress={toggleLabel}
          contentContainerStyle={styles.labels}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { paddingTop: spacing.md, paddingBottom: spacing.xs, gap: spacing.xs },
  hidden: { display: 'none' },
  labels: { paddingHorizontal: spacing.xl, paddingVertical: 0 },
});
