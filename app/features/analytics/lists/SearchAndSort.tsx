import { StyleSheet, View } from 'react-native';
import { sharedStyles, spacing } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { IconButton, navigate, Searchbar } from '@/kit';
import type { ListChoice } from './useListChoice';

interface Props {
  choice: ListChoice;
  /** The metrics that the list can be sorted by. Without them it can't be sorted at all. */
  sortByFilters: readonly string[] | undefined;
  allowFilterByType?: boolean;
}

/** The head of a list: its search field, and the button that opens its sorting. */
export function SearchAndSort({ choice, ...offered }: Props) {
  const { translate } = useTranslation();

  const openSorting = () =>
    navigate('AnalyticsSortAndFilter', {
      ...offered,
      ...choice.order,
      onFiltersSelected: (sortBy, sortType, postType) => choice.setOrder({ sortBy, sortType, postType }),
    });

  return (
    <View style={styles.row}>
      <Searchbar
        placeholder={AppStrings.PLACEHOLDERS_SEARCH_HERE}
        value={choice.text}
        onChangeText={choice.setText}
        style={sharedStyles.fill}
      />
      <IconButton
        icon="arrowUpDown"
        color="textMuted"
        isTinted={!choice.isDefault}
        label={translate(AppStrings.NAVIGATION_SORT_AND_FILTER)}
        onPress={openSorting}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexGrow: 1,
    flexShrink: 1,
    flexDirection: 'row',
    gap: spacing.xs,
    paddingLeft: spacing.md,
    paddingVertical: spacing.xs,
  },
});
