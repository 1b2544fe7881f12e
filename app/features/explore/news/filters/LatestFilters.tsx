import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { normalize, spacing } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { Choices, EmptyPlaceholder, FilterForm, FoldingGroup, Searchbar } from '@/kit';
import { setLatestNewsFilters } from '../../actions/news';
import { latestNewsFiltersOptions, type LatestNewsFilters, type NewsFilter } from '../newsOptions';
import { getDefaultNewsFilters, getLatestNewsFilters } from '../selectors';

export function LatestFilters({ onClose }: { onClose: () => void }) {
  const dispatch = useAppDispatch();
  const defaults = useAppSelector(getDefaultNewsFilters);
  const [filters, setFilters] = useState(useAppSelector(getLatestNewsFilters));

  const apply = () => {
    dispatch(setLatestNewsFilters(filters));
    onClose();
  };

  return (
    <FilterForm
      resetTitle={AppStrings.PLACEHOLDERS_RESET_TO_DEFAULTS}
      onReset={() => setFilters(defaults)}
      onApply={apply}
    >
      {latestNewsFiltersOptions.map(filter => (
        <FilterSection
          key={filter.key}
          filter={filter}
          entry={filters[filter.key]}
          onChange={changes => setFilters({ ...filters, [filter.key]: { ...filters[filter.key], ...changes } })}
        />
      ))}
    </FilterForm>
  );
}

type Entry = LatestNewsFilters[NewsFilter['key']];

interface SectionProps {
  filter: NewsFilter;
  entry: Entry;
  onChange: (changes: Partial<Entry>) => void;
}

function FilterSection({ filter, entry, onChange }: SectionProps) {
  const { translate } = useTranslation();
  const title = translate(filter.title);
  const beginning = entry.searchText.toLowerCase();
  const options = filter.options.filter(({ name }) => translate(name).toLowerCase().startsWith(beginning));

  return (
    <FoldingGroup
      title={title}
      summary={translate(entry.selected.name)}
      isOpen={entry.expanded}
      onToggle={expanded => onChange({ expanded })}
    >
      {filter.hasSearch && (
        <Searchbar
          placeholder={AppStrings.PLACEHOLDERS_SEARCH_HERE}
          value={entry.searchText}
          onChangeText={searchText => onChange({ searchText })}
          style={styles.search}
        />
      )}
      <ScrollView nestedScrollEnabled keyboardShouldPersistTaps="handled" style={filter.hasSearch && styles.long}>
        <Choices
          label={title}
          items={options}
          textOf={({ name }) => translate(name)}
          isChosen={({ id }) => id === entry.selected.id}
          onChoose={selected => onChange({ selected, expanded: false })}
        />
        {options.length === 0 && (
          <EmptyPlaceholder compact icon="search" description={AppStrings.PLACEHOLDERS_NO_RESULTS_FOUND} />
        )}
      </ScrollView>
    </FoldingGroup>
  );
}

const styles = StyleSheet.create({
  search: { marginVertical: spacing.sm },
  // It ends in half a row, which shows that there is more.
  long: { maxHeight: normalize(242) },
});
