import type { MediaType } from '@/foundation/records';
import { AppStrings, type TextKey } from '@/i18n';

/** Null: the workspace's own media. */
export const mediaLibrarySource = { myMedia: null, favorite: 'favorites', canva: 'canva', vista: 'vista' } as const;

export type MediaLibrarySource = (typeof mediaLibrarySource)[keyof typeof mediaLibrarySource];

export const mediaLibrarySources: readonly { title: TextKey; sourceKey: MediaLibrarySource }[] = [
  { title: AppStrings.MEDIA_MY_MEDIA, sourceKey: mediaLibrarySource.myMedia },
  { title: AppStrings.MEDIA_FAVORITES, sourceKey: mediaLibrarySource.favorite },
  { title: AppStrings.MEDIA_CANVA, sourceKey: mediaLibrarySource.canva },
  { title: AppStrings.MEDIA_VISTA, sourceKey: mediaLibrarySource.vista },
];

export interface MediaLibraryFilter {
  name: TextKey;
  /** The request parameter that takes the keys of the selected options. */
  filterTypeKey: 'types' | 'used';
  /** A tap selects that option alone, instead of toggling it. */
  exclusionary: boolean;
  options: readonly { name: TextKey; key: MediaType | boolean; selected: boolean }[];
}

export const defaultMediaLibraryFilters: readonly MediaLibraryFilter[] = [
  {
    name: AppStrings.MEDIA_FILTER_BY_TYPE,
    filterTypeKey: 'types',
    exclusionary: false,
    options: [
      { name: AppStrings.NEW_POST_PHOTO, key: 'photo', selected: true },
      { name: AppStrings.NEW_POST_VIDEO, key: 'video', selected: true },
      { name: AppStrings.MEDIA_GIF, key: 'gif', selected: true },
    ],
  },
  {
    name: AppStrings.MEDIA_FILTER_BY_USAGE,
    filterTypeKey: 'used',
    exclusionary: false,
    options: [
      { name: AppStrings.NEWS_USED, key: true, selected: true },
      { name: AppStrings.NEWS_UNUSED, key: false, selected: true },
    ],
  },
];
