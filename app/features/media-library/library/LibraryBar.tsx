import { StyleSheet, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import type { Label } from '@/foundation/records';
import { spacing } from '@/foundation/theme';
import { AppStrings } from '@/i18n';
import { LabelsList, Searchbar, useSearch } from '@/kit';
import { mediaLibrarySearchTextChange, mediaLibrarySelectedLabelsChange } from '../actions';
import { AddMediaButton } from './AddMediaButton';
import { FilterButton } from './FilterButton';
import { MediaLibraryActions } from './MediaLibraryActions';
import type { LibraryProps } from './types';

const SEARCH_DELAY = 800;

/** The search or, while selecting, the actions; below them the label chips. */
export function LibraryBar({ picker, onFilterPress }: LibraryProps) {
  const dispatch = useAppDispatch();
  const isSelecting = useAppSelector(({ mediaLibrary }) => mediaLibrary.mediaLibraryIsSelecting);
  const isLoading = useAppSelector(({ mediaLibrary }) => mediaLibrary.mediaLibraryLoading !== false);
  const chosenLabels = useAppSelector(({ mediaLibrary }) => mediaLibrary.selectedLabels);
  const labels = useAppSelector(state => state.labels.medium);
  // The store, and with it every grid, hears of a text after the pause.
  const search = useSearch({ delay: SEARCH_DELAY, ask: async text => dispatch(mediaLibrarySearchTextChange(text)) });

  function type(text: string) {
    search.setText(text);
    if (text === '') dispatch(mediaLibrarySearchTextChange(text));
  }

  function toggleLabel({ id }: Label) {
    const others = chosenLabels.filter(chosen => chosen !== id);
    dispatch(mediaLibrarySelectedLabelsChange(others.length < chosenLabels.length ? others : [...others, id]));
  }

  return (
    <View style={styles.bar}>
      {isSelecting && <MediaLibraryActions picker={picker} onFilterPress={onFilterPress} />}
      {/* Hidden, not removed: the add button's sheet and its job may outlast the start of a selection. */}
      <View style={[styles.row, isSelecting && styles.hidden]}>
        <Searchbar
          placeholder={AppStrings.MEDIA_SEARCH_MEDIA}
          value={search.text}
          onChangeText={type}
          loading={isLoading || search.isSearching || picker?.isBusy}
          style={styles.field}
        />
        {picker ? <FilterButton onPress={onFilterPress} /> : <AddMediaButton searchText={search.text} />}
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
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm, paddingHorizontal: spacing.xl },
  hidden: { display: 'none' },
  field: { flex: 1 },
  labels: { paddingHorizontal: spacing.xl, paddingVertical: 0 },
});
