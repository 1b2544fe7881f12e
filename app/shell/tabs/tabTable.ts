import type { ComponentType } from 'react';
import { StatisticsNavigation } from '@/features/analytics/StatisticsNavigation';
import { ExploreNavigation } from '@/features/explore/ExploreNavigation';
import { HomeNavigation } from '@/features/home/HomeNavigation';
import { MediaLibraryNavigation } from '@/features/media-library/MediaLibraryNavigation';
import { PostsNavigation } from '@/features/posts/PostsNavigation';
import type { IconName } from '@/foundation/icons';
import { tabs, type Tab } from '@/foundation/tables/tabs';
import { AppStrings, type TextKey } from '@/i18n';
import type { TabRoutes } from '../types';

export interface TabEntry {
  key: Tab;
  name: keyof TabRoutes;
  /** Only a table of lazy screens, so the start pays nothing for it. */
  stack: ComponentType;
  title: TextKey;
  icon: IconName;
}

export const tabTable: readonly TabEntry[] = [
  { key: tabs.home, name: 'HomeNavigation', stack: HomeNavigation, title: AppStrings.NAVIGATION_HOME, icon: 'house' },
  {
    key: tabs.explore,
    name: 'ExploreNavigation',
    stack: ExploreNavigation,
    title: AppStrings.NAVIGATION_EXPLORE,
    icon: 'compass',
  },
  {
    key: tabs.posts,
    name: 'PostsNavigation',
    stack: PostsNavigation,
    title: AppStrings.NAVIGATION_MY_POSTS,
    icon: 'calendarDays',
  },
  {
    key: tabs.mediaLibrary,
    name: 'MediaLibraryNavigation',
    stack: MediaLibraryNavigation,
    title: AppStrings.NAVIGATION_MEDIA,
    icon: 'images',
  },
  {
    key: tabs.analytics,
    name: 'StatisticsNavigation',
    stack: StatisticsNavigation,
    title: AppStrings.NAVIGATION_ANALYTICS,
    icon: 'chartColumn',
  },
];
