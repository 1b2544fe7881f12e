import { useState } from 'react';
import { useFilterButton } from '@/features/notifications';
import { sharedStyles } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { EmptyPlaceholder, IconButton, navigate, Searchbar, SegmentedControl } from '@/kit';
import { articleKey } from '../articles/articleKey';
import { NewsItem } from '../articles/NewsItem';
import { CardGrid, ControlLine } from '../CardGrid';
import { ExplorePlaceholder } from '../ExplorePlaceholder';
import { newsOptions, newsOptionsKey, type NewsView } from './newsOptions';
import { SelectedLatestNewsFilters, SelectedQuery } from './NewsStatus';
import { useNews } from './useNews';

const createQuery = () => navigate('CreateQueryScreen');

export function NewsScreen({ isShown }: { isShown: boolean }) {
  const { translate } = useTranslation();
  const [view, setView] = useState<NewsView>(newsOptionsKey.latest);
  const [text, setText] = useState('');
  const { articles, paging } = useNews(view);
  const isLatest = view === newsOptionsKey.latest;

  const openFilters = () => navigate('NewsFiltersScreen', { selectedOptionKey: view });
  useFilterButton(isLatest ? AppStrings.NEWS_FILTERS : AppStrings.NEWS_SELECT_QUERY, openFilters, isShown);

  const beginning = text.toLowerCase();
  const shown = text ? articles.filter(({ title }) => title?.toLowerCase().startsWith(beginning)) : articles;

  const noArticles = (
    <ExplorePlaceholder
      header={AppStrings.NEWS_NO_ARTICLES}
      buttonText={isLatest ? AppStrings.NEWS_CHANGE_FILTERS : AppStrings.NEWS_SEARCH_ANOTHER_QUERY}
      onPress={isLatest ? openFilters : createQuery}
    />
  );

  return (
    <CardGrid
      items={shown}
      keyOf={articleKey}
      renderItem={item => <NewsItem item={item} />}
      // The field only filters what is loaded: the few cards that it leaves must not call for page after page.
      paging={text ? { ...paging, hasMore: false } : paging}
      empty={
        articles.length === 0 ? noArticles : <EmptyPlaceholder icon="search" description={AppStrings.NEWS_NO_MEDIA} />
      }
      status={isLatest ? <SelectedLatestNewsFilters /> : <SelectedQuery />}
    >
      <SegmentedControl options={newsOptions} selectedOptionKey={view} onOptionChange={setView} />
      <ControlLine>
        <Searchbar
          placeholder={AppStrings.NEWS_SEARCH_ARTICLES}
          value={text}
          onChangeText={setText}
          style={sharedStyles.fill}
        />
        {!isLatest && (
          <IconButton isTinted icon="plus" label={translate(AppStrings.EXPLORE_ADD_QUERY)} onPress={createQuery} />
        )}
      </ControlLine>
    </CardGrid>
  );
}
