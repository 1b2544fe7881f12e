import { useFilterButton } from '@/features/notifications';
import { sharedStyles } from '@/foundation/theme';
import { AppStrings } from '@/i18n';
import { Button, EmptyPlaceholder, FailedState, navigate, Searchbar, useSearch } from '@/kit';
import { articleKey } from '../articles/articleKey';
import { NewsItem } from '../articles/NewsItem';
import { CardGrid, ControlLine } from '../CardGrid';
import { ExplorePlaceholder } from '../ExplorePlaceholder';
import { FeedRow } from './FeedRow';
import { useRssTab } from './useRssTab';

export function RSSScreen({ isShown }: { isShown: boolean }) {
  const search = useSearch({ delay: 100 });
  const { hasNoFeed, feedList, filters, onFiltersChange, articles, paging, syncFeed, deleteFeed } = useRssTab(
    search.term,
  );

  const addFeed = () => navigate('AddRssScreen', { onFiltersChange });
  const openFilters = () => navigate('RSSFilters', { filters, onFiltersChange });
  useFilterButton(AppStrings.NAVIGATION_FILTER_RSS_FEEDS, openFilters, isShown);

  if (hasNoFeed) {
    return (
      <ExplorePlaceholder
        header={AppStrings.EXPLORE_TRY_ADDING_RSS_FEED}
        buttonText={AppStrings.EXPLORE_ADD_RSS_FEED}
        onPress={addFeed}
      />
    );
  }

  return (
    <CardGrid
      items={articles}
      keyOf={articleKey}
      renderItem={item => <NewsItem isRss item={item} />}
      // Only the feeds tell whether there is no article, or no feed yet.
      paging={feedList.loading === 'first' && !articles?.length ? feedList : paging}
      empty={<EmptyPlaceholder icon="newspaper" description={AppStrings.NEW_POST_NO_MEDIA_TO_DISPLAY} />}
      status={
        <FeedRow
          filters={filters}
          onSyncPress={syncFeed}
          onEditPress={rssFeed => navigate('AddRssScreen', { editMode: true, rssFeed, onFiltersChange })}
          onDeletePress={deleteFeed}
        />
      }
    >
      <ControlLine>
        <Searchbar
          placeholder={AppStrings.NEWS_SEARCH_ARTICLES}
          value={search.text}
          onChangeText={search.setText}
          style={sharedStyles.fill}
        />
        <Button small title={AppStrings.EXPLORE_ADD_RSS_FEED} onPress={addFeed} />
      </ControlLine>
      {/* Where the articles have failed too, their retry asks for both. */}
      {feedList.failed && paging.failed !== 'first' && (
        <FailedState compact message={feedList.error} onRetry={feedList.reload} />
      )}
    </CardGrid>
  );
}
