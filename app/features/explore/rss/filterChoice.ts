import type { Id, RssFeed } from '@/foundation/records';
import { sameId } from '@/foundation/rules/ids';
import { AppStrings, type Translate } from '@/i18n';

export interface RssFilterChoice {
  /** The entry without an id stands for all feeds. */
  rss_feeds: { id?: Id; name: string; selected?: boolean }[];
  usage: { name: string; value?: boolean; selected?: boolean }[];
}

type FixedNames = Record<'allFeeds' | 'all' | 'used' | 'unused', string>;

export const fixedNamesIn = (translate: Translate): FixedNames => ({
  allFeeds: translate(AppStrings.EXPLORE_ALL_RSS_FEEDS),
  all: translate(AppStrings.EXPLORE_ALL),
  used: translate(AppStrings.EXPLORE_USED),
  unused: translate(AppStrings.EXPLORE_UNUSED),
});

/** All articles of one feed, or of all feeds. */
export function rssFiltersFor(feeds: readonly RssFeed[], names: FixedNames, chosenId?: Id): RssFilterChoice {
  return {
    rss_feeds: [
      { name: names.allFeeds, selected: chosenId === undefined },
      ...feeds.map(({ id, name }) => ({ id, name, selected: sameId(id, chosenId) })),
    ],
    usage: [
      { name: names.all, selected: true },
      { name: names.used, value: true },
      { name: names.unused, value: false },
    ],
  };
}

export const chosenOf = <Entry extends { selected?: boolean }>(entries: readonly Entry[]) =>
  entries.find(entry => entry.selected);
