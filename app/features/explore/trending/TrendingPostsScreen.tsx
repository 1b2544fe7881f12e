import { useFilterButton } from '@/features/notifications';
import { AppStrings, useTranslation, type TextKey } from '@/i18n';
import { ContextMenuList, Dropdown, EmptyPlaceholder, navigate, Searchbar, useSearch } from '@/kit';
import { CardGrid, ControlLine, StatusLine } from '../CardGrid';
import { TrendingPost } from './TrendingPost';
import type { TrendingChoice } from './trendingChoice';
import { useTrending } from './useTrending';

const orders = [
  { value: 'top', title: AppStrings.EXPLORE_TOP_POSTS },
  { value: 'latest', title: AppStrings.EXPLORE_LATEST },
] as const;

const platforms = [
  { value: 'all', title: AppStrings.EXPLORE_ALL_PLATFORMS },
  { value: 'twitter', title: AppStrings.EXPLORE_TWITTER },
  { value: 'instagram', title: AppStrings.EXPLORE_INSTAGRAM },
] as const;

export function TrendingPostsScreen({ isShown }: { isShown: boolean }) {
  const search = useSearch({ delay: 100 });
  const { posts, paging, sort, platform, filters, choose } = useTrending(search.term);

  const onFiltersChange = (chosen: TrendingChoice) => choose({ filters: chosen });
  const openFilters = () => navigate('TrendingPostsFilters', { filters, onFiltersChange });
  useFilterButton(AppStrings.NAVIGATION_FILTER_TRENDING_POSTS, openFilters, isShown);

  const open = (index: number) =>
    navigate('TrendingPostPerformanceScreen', { tempPostInsights: posts, index, onLoadMore: paging.more });

  return (
    <CardGrid
      items={posts}
      keyOf={({ id }) => id}
      renderItem={(item, index) => <TrendingPost item={item} onPress={() => open(index)} />}
      paging={paging}
      empty={<EmptyPlaceholder icon="trendingUp" description={AppStrings.EXPLORE_SYNCING_IN_PROGRESS} />}
      status={<StatusLine title={filters.category?.name} />}
    >
      <ControlLine>
        <Choice share={6} options={orders} chosen={sort} onChoose={value => choose({ sort: value })} />
        <Choice share={7} options={platforms} chosen={platform} onChoose={value => choose({ platform: value })} />
      </ControlLine>
      <Searchbar
        placeholder={AppStrings.EXPLORE_SEARCH_TRENDING_POSTS}
        value={search.text}
        onChangeText={search.setText}
      />
    </CardGrid>
  );
}

interface ChoiceProps<Value> {
  options: readonly { value: Value; title: TextKey }[];
  /** Of the line's width. */
  share: number;
  chosen: Value;
  onChoose: (value: Value) => void;
}

function Choice<Value>({ options, share, chosen, onChoose }: ChoiceProps<Value>) {
  const { translate } = useTranslation();
  return (
    <Dropdown
      mode="outlined"
      value={options.find(({ value }) => value === chosen)?.title}
      style={{ flex: share }}
      dropdown={
        <ContextMenuList
          items={options}
          renderItem={({ title }) => translate(title)}
          isSelected={({ value }) => value === chosen}
          onSelect={({ value }) => onChoose(value)}
        />
      }
    />
  );
}
