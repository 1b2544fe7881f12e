import { StyleSheet, View } from 'react-native';
import { useAppDispatch } from '@/core/hooks';
import { sharedStyles, spacing } from '@/foundation/theme';
import { AppStrings } from '@/i18n';
import { Searchbar, useSearch } from '@/kit';
import { mediaLibrarySearchTextChange } from '../actions';
import { AddMediaButton } from './AddMediaButton';
import { FilterButton } from './FilterButton';
import type { LibraryProps } from './types';

const SEARCH_DELAY = 800;

/** The search field, and beside it the add button or, in a picker, the filters. */
export function MediaLibrarySearch({ picker, onFilterPress }: LibraryProps) {
  const dispatch = useAppDispatch();
  // The store, and with it every grid, hears of a text after the pause.
  const search = useSearch({ delay: SEARCH_DELAY, ask: async text => dispatch(mediaLibrarySearchTextChange(text)) });

  function type(text: string) {
    search.setText(text);
    if (text === '') dispatch(mediaLibrarySearchTextChange(text));
  }

  return (
    <View style={styles.row}>
      <Searchbar
        placeholder={AppStrings.MEDIA_SEARCH_MEDIA}
        value={search.text}
        onChangeText={type}
        loading={search.isSearching || picker?.isBusy}
        style={sharedStyles.fill}
      />
      {picker ? <FilterButton onPress={onFilterPress} /> : <AddMediaButton searchText={search.text} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm, paddingHorizontal: spacing.xl },
});
