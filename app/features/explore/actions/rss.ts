import {
  ADD_RSS_FEED,
  DELETE_RSS_FEED,
  DELETE_RSS_WORKSPACE_ITEMS,
  EDIT_RSS_FEED,
  GET_RSS_FEEDS,
  GET_RSS_WORKSPACE_ITEMS,
  MARK_USED_RSS_WORKSPACE_ITEM,
  SYNC_RSS_FEED,
} from '@/core/actionTypes';
import { endpoints, httpMethods, pathOf } from '@/core/endpoints';
import { jobRequest, request, type QueryParams, type Trace } from '@/core/request';
import type { Article, Id, RssFeed } from '@/foundation/records';
import { sameText } from '@/foundation/text';
import { chosenOf, type RssFilterChoice } from '../rss/filterChoice';
import type { AskedPage } from './askedPage';

export interface RssPage {
  rss_items: Article[];
  total: number;
  /** Only unused articles were asked for. */
  isUnused?: boolean;
}

type AskedItems = AskedPage & Pick<RssPage, 'isUnused'>;

export const getRSSFeeds = () =>
  request<RssFeed[]>(GET_RSS_FEEDS, {
    url: endpoints.rssFeeds,
    method: httpMethods.get,
    outdatedBy: [endpoints.rssFeeds],
    answer: 'list',
    sharesNewest: true,
  });

export const addRSSFeed = (name: string, url: string, include_keywords: string[], exclude_keywords: string[]) => {
  const trace: Trace<RssFeed> = {
    list: getRSSFeeds().payload.request,
    isSlow: true,
    find: feeds => (feeds as RssFeed[]).filter(feed => sameText(feed.name, name)),
    answer: payload => ({ payload }),
  };
  return jobRequest<RssFeed[]>(ADD_RSS_FEED, {
    url: endpoints.rssFeeds,
    method: httpMethods.post,
    data: {
      // Only this request calls the field "account". In a feed it is "accounts".
      account: [],
      action: 'none',
      delay: { duration: 0, unit: 'Minute' },
      description_as_caption: false,
      exclude_keywords,
      include_keywords,
      name,
      post_as_photo: false,
      title_as_caption: false,
      url,
    },
    trace,
  });
};

export const editRSSFeed = (id: Id, data: RssFeed) =>
  request<RssFeed>(EDIT_RSS_FEED, {
    url: pathOf(endpoints.rssFeeds, id),
    method: httpMethods.put,
    answer: 'record',
    data,
  });

export const syncRSSFeed = (id: Id) =>
  request<RssFeed>(SYNC_RSS_FEED, {
    url: pathOf(endpoints.rssFeeds, id, 'sync'),
    method: httpMethods.post,
    answer: 'record',
    isRepeatable: true,
  });

export const deleteRSSFeed = (id: Id) =>
  request<unknown, { id: Id }>(
    DELETE_RSS_FEED,
    { url: pathOf(endpoints.rssFeeds, id), method: httpMethods.delete },
    { id },
  );

const getItems = (params: QueryParams, list: AskedPage['list']) =>
  request<RssPage, AskedItems>(
    GET_RSS_WORKSPACE_ITEMS,
    {
      url: endpoints.rssWorkspaceItems,
      method: httpMethods.get,
      answer: 'record',
      params,
      onlyNewest: list,
      outdatedBy: [endpoints.rssFeeds],
    },
    { list, isFirst: params.page === 0, isUnused: params.used === false || undefined },
  );

export const getRSSWorkspaceItems = (page: number, search: string, { rss_feeds, usage }: RssFilterChoice) =>
  getItems(
    { page, search: search || undefined, rss_feed_id: chosenOf(rss_feeds)?.id, used: chosenOf(usage)?.value },
    'tab',
  );

/** Into `explore.homeRssItems`. */
export const getHomeRssItems = () => getItems({ page: 0 }, 'home');

export const deleteRSSWorkspaceItems = (ids: Id[]) =>
  request<{ deleted_ids?: Id[] }>(DELETE_RSS_WORKSPACE_ITEMS, {
    url: endpoints.deleteRssItem,
    method: httpMethods.delete,
    answer: 'record',
    data: { ids },
  });

export const markUsedRSSWorkspaceItems = (ids: Id[]) =>
  request<unknown, { ids: Id[] }>(
    MARK_USED_RSS_WORKSPACE_ITEM,
    { url: endpoints.markUsedRssItem, method: httpMethods.put, data: { ids } },
    { ids },
  );
