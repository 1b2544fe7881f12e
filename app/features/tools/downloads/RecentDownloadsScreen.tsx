import { useEffect, useEffectEvent, useRef } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { getAlbumPage } from '@/device/gallery';
import { isAndroid } from '@/device/platform';
import type { GalleryEntry } from '@/device/types';
import { dateFormatterOptions, useTime } from '@/foundation/time';
import { galleryAlbum, hasAndroidPermission } from '@/foundation/utils/downloads';
import { AppStrings } from '@/i18n';
import { EmptyPlaceholder, Row, Screen } from '@/kit';
import { LoadFailure, PagedList, usePages } from '@/kit/list';
import { refreshRecentDownloads } from '../actions';
import { humanFileSize } from '../fileSize';
import { offerSettings, openInGallery, permissionText } from '../galleryAccess';
import { Media } from './Media';

const FIRST_PAGE = 20;
const LATER_PAGES = 10;

/** Always English, on purpose. */
const couldNotLoad = 'Could not load media';

const keyOf = (entry: GalleryEntry) => entry.node.image.uri;

async function getPhotos(page: number) {
  if (isAndroid && !(await hasAndroidPermission())) throw new LoadFailure(permissionText());
  const [first, after] = page === 0 ? [FIRST_PAGE, 0] : [LATER_PAGES, FIRST_PAGE + (page - 1) * LATER_PAGES];
  const { entries, hasNextPage } = await getAlbumPage(galleryAlbum, first, after).catch((error: Error) => {
    void offerSettings(couldNotLoad, error.message);
    throw new LoadFailure(couldNotLoad);
  });
  return { items: entries, total: hasNextPage ? Infinity : 0 };
}

/** The album is the only record of what was downloaded. */
export function RecentDownloadsScreen() {
  const dispatch = useAppDispatch();
  const shouldRefresh = useAppSelector(state => state.tools.shouldRefreshRecentDownloads);
  const { items, paging } = usePages({ keyOf, load: getPhotos });

  // A list that is new loads by itself.
  const isNew = useRef(true);
  const reload = useEffectEvent(() => paging.reload());
  useEffect(() => {
    if (shouldRefresh) dispatch(refreshRecentDownloads(false));
    if (shouldRefresh && !isNew.current) void reload();
    isNew.current = false;
  }, [dispatch, shouldRefresh]);

  return (
    <Screen>
      <PagedList
        items={items}
        keyOf={keyOf}
        renderItem={entry => <CameraRollMedia media={entry} />}
        paging={paging}
        empty={<EmptyPlaceholder icon="download" description={AppStrings.TOOLS_NO_DOWNLOADS_YET} />}
      />
    </Screen>
  );
}

function CameraRollMedia({ media }: { media: GalleryEntry }) {
  const time = useTime();
  const { image, timestamp } = media.node;
  return (
    <Row
      inset
      noTranslation
      left={<Media media={media} />}
      title={image.filename}
      description={time.format(timestamp * 1000, dateFormatterOptions.dateTimeFormat)}
      value={image.fileSize === null ? undefined : humanFileSize(image.fileSize)}
      onPress={() => openInGallery(media)}
    />
  );
}
