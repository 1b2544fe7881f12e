import { useState } from 'react';
import { useAppSelector } from '@/core/hooks';
import { AppStrings, useTranslation } from '@/i18n';
import { Choices, FilterForm, FoldingGroup, type RouteProps } from '@/kit';
import { chosenOf, fixedNamesIn, rssFiltersFor } from './filterChoice';

const groups = [
  { key: 'rss_feeds', title: AppStrings.EXPLORE_FILTER_BY_RSS_FEED },
  { key: 'usage', title: AppStrings.EXPLORE_RSS_FILTER_BY_USAGE },
] as const;

export function RSSFilters({ route: { params }, navigation }: RouteProps<'RSSFilters'>) {
  const { translate } = useTranslation();
  const feeds = useAppSelector(state => state.explore.rssFeeds);
  const [filters, setFilters] = useState(params.filters);

  const apply = () => {
    params.onFiltersChange(filters);
    navigation.goBack();
  };

  return (
    <FilterForm
      resetTitle={AppStrings.PLACEHOLDERS_RESET_FILTERS}
      onReset={() => setFilters(rssFiltersFor(feeds ?? [], fixedNamesIn(translate)))}
      onApply={apply}
    >
      {groups.map(({ key, title }) => (
        <RSSFilterAccordeon
          key={key}
          title={translate(title)}
          items={filters[key]}
          onChange={items => setFilters({ ...filters, [key]: items })}
        />
      ))}
    </FilterForm>
  );
}

interface Entry {
  name: string;
  selected?: boolean;
}

function RSSFilterAccordeon({
  title,
  items,
  onChange,
}: {
  title: string;
  items: Entry[];
  onChange: (items: Entry[]) => void;
}) {
  if (items.length === 0) return null;
  return (
    <FoldingGroup title={title} summary={chosenOf(items)?.name}>
      <Choices
        label={title}
        items={items}
        textOf={({ name }) => name}
        isChosen={({ selected }) => selected}
        onChoose={chosen => onChange(items.map(item => ({ ...item, selected: item === chosen })))}
      />
    </FoldingGroup>
  );
}
