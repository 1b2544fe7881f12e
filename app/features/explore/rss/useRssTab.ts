import { useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { succeeded, wentThrough } from '@/core/request';
import { showSuccess } from '@/foundation/banners';
import { confirm, confirmDeletion } from '@/foundation/dialogs';
import type { Id, RssFeed } from '@/foundation/records';
import { sameId } from '@/foundation/rules/ids';
import { AppStrings, translate } from '@/i18n';
import { usePaging } from '@/kit/list';
import { deleteRSSFeed, getRSSFeeds, getRSSWorkspaceItems, syncRSSFeed } from '../actions/rss';
import { chosenOf, fixedNamesIn, rssFiltersFor, type RssFilterChoice } from './filterChoice';

const beforeFeeds: RssFilterChoice = { rss_feeds: [], usage: [] };

const unfiltered = (feeds: readonly RssFeed[]) => rssFiltersFor(feeds, fixedNamesIn(translate));

const narrows = ({ rss_feeds, usage }: RssFilterChoice) =>
  chosenOf(rss_feeds)?.id !== undefined || chosenOf(usage)?.value !== undefined;

/** The feeds, the choice among them, and the articles that fit it. */
export function useRssTab(search: string) {
  const dispatch = useAppDispatch();
  const feeds = useAppSelector(state => state.explore.rssFeeds);
  const items = useAppSelector(state => state.explore.rssItems);
  // Every new choice loads the articles anew, even one that asks for the same.
  const [{ filters, choices }, setChoice] = useState({ filters: beforeFeeds, choices: 0 });
  const onFiltersChange = (next: RssFilterChoice) =>
    setChoice(held => (next === held.filters ? held : { filters: next, choices: held.choices + 1 }));

  async function getFeeds() {
    const result = await dispatch(getRSSFeeds());
    if (succeeded(result)) {
      setChoice(held => (narrows(held.filters) ? held : { ...held, filters: unfiltered(result.payload.data) }));
    }
    return result;
  }

  // A shared article keeps its card among the unused ones, but is gone from the service's pages, as if deleted.
  const counted = items?.isUnused ? items.rss_items.filter(({ used }) => !used) : items?.rss_items;

  const feedList = usePaging({ load: getFeeds });
  const paging = usePaging({
    query: [search, choices],
    count: counted?.length,
    total: items?.total,
    load: page => dispatch(getRSSWorkspaceItems(page, search, filters)),
  });

  function reload() {
    void feedList.reload();
    return paging.reload();
  }

  async function syncFeed(id: Id) {
    const question = translate(AppStrings.EXPLORE_WE_AUTOMATICALLY_SYNC_NEW_ARTICLES);
    const button = { text: translate(AppStrings.PLACEHOLDERS_CONFIRM) };
    if (!(await confirm(translate(AppStrings.EXPLORE_SYNC_RSS_FEED), question, button))) return;
    if (wentThrough(await dispatch(syncRSSFeed(id))))
      showSuccess(translate(AppStrings.EXPLORE_SUCCESSFULLY_SYNCED_RSS_FEED));
  }

  async function deleteFeed(id: Id) {
    if (!(await confirmDeletion(AppStrings.EXPLORE_DELETE_RSS_FEED, AppStrings.EXPLORE_STORED_ARTICLES_FROM_RSS_FEED)))
      return;
    // The feed may be gone all the same.
    if (!wentThrough(await dispatch(deleteRSSFeed(id)))) return void getFeeds();
    onFiltersChange(unfiltered(feeds?.filter(feed => !sameId(feed.id, id)) ?? []));
    void getFeeds();
    showSuccess(translate(AppStrings.EXPLORE_DELETED_RSS_FEED));
  }

  return {
    hasNoFeed: feeds?.length === 0,
    feedList,
    filters,
    onFiltersChange,
    articles: items?.rss_items,
    paging: { ...paging, reload },
    syncFeed,
    deleteFeed,
  };
}
