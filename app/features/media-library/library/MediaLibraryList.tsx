import { useEffect, useEffectEvent, useRef, type RefObject } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import type { Media, VersionMedia } from '@/foundation/records';
import { isSameItem, isUploading } from '@/foundation/rules/mediaItems';
import { AppStrings } from '@/i18n';
import { navigate } from '@/kit';
import { usePaging } from '@/kit/list';
import { getMediaLibrary, mediaLibrarySwitchMode, selectMediaInMediaLibrary } from '../actions';
import { keyOf } from '../slice';
import { MediaGrid } from '../tile/MediaGrid';
import { MediaLibraryItem, ratioOf } from '../tile/MediaLibraryItem';
import { UploadTile } from '../tile/UploadTile';
import type { MediaLibrarySource } from './filterOptions';
import { cutToKinds, queryOf } from './filters';
import type { PickerMode } from './types';

interface Props {
  source: MediaLibrarySource;
  picker?: PickerMode;
}

const noMedia: VersionMedia[] = [];

/** An upload's progress changes nothing in the grid: only its own tile follows it. */
const sameTiles = (before: VersionMedia[], after: VersionMedia[]) =>
  before === after ||
  (before.length === after.length &&
    before.every((item, index) => {
      const other = after[index];
      return item === other || (isUploading(item) && other !== undefined && keyOf(item) === keyOf(other));
    }));

/** The grid of one source. */
export function MediaLibraryList({ source, picker, labelsLoad }: Props & { labelsLoad: RefObject<unknown> }) {
  const dispatch = useAppDispatch();
  const items = useAppSelector(
    ({ mediaLibrary }) => mediaLibrary.mediaLibraryAllSources[`${source}`]?.media ?? noMedia,
    sameTiles,
  );
  const total = useAppSelector(({ mediaLibrary }) => mediaLibrary.mediaLibraryAllSources[`${source}`]?.total);
  const filters = useAppSelector(({ mediaLibrary }) => mediaLibrary.mediaLibraryFilters);
  const search = useAppSelector(({ mediaLibrary }) => mediaLibrary.searchText ?? '');
  const labels = useAppSelector(({ mediaLibrary }) => mediaLibrary.selectedLabels);

  const query = { source, search, labels, filters: queryOf(cutToKinds(filters, picker?.mediaTypes)) };
  const count = items.filter(item => !isUploading(item)).length;
  const load = async (page: number) => {
    const result = await dispatch(getMediaLibrary({ ...query, page }));
    await labelsLoad.current;
    return result;
  };
  const paging = usePaging({ query, load, count, total });
  useOrderedReload(source, paging.reload);

  return (
    <MediaGrid
      items={items}
      paging={paging}
      canReload
      keyOf={keyOf}
      isLocal={isUploading}
      // Tiles are recycled only for items of the same proportions, so that they keep their height and their column.
      typeOf={item => (isUploading(item) ? 'upload' : ratioOf(item).toFixed(1))}
      empty={AppStrings.NEWS_NO_MEDIA}
      renderItem={item =>
        isUploading(item) ? (
          <UploadTile uploadId={item.uploadInfo.uploadId} />
        ) : (
          <LibraryTile media={item} source={source} picker={picker} />
        )
      }
    />
  );
}

/** Follows `mediaSourcesToBeRefreshed`. An order from before the list's first load is met by that load. */
function useOrderedReload(source: MediaLibrarySource, reload: () => Promise<void>) {
  const order = useAppSelector(({ mediaLibrary }) => mediaLibrary.mediaSourcesToBeRefreshed);
  const metOrder = useRef(order);
  const meet = useEffectEvent(() => order?.includes(source) && reload());

  useEffect(() => {
    if (order !== metOrder.current) void meet();
    metOrder.current = order;
  }, [order]);
}

function LibraryTile({ media, source, picker }: Props & { media: Media }) {
  const dispatch = useAppDispatch();
  const isSelecting = useAppSelector(({ mediaLibrary }) => mediaLibrary.mediaLibraryIsSelecting);
  const selected = useAppSelector(({ mediaLibrary }) =>
    mediaLibrary.selectedMedias.some(item => isSameItem(item, media)),
  );

  function select() {
    dispatch(mediaLibrarySwitchMode());
    dispatch(selectMediaInMediaLibrary({ ...media, source }));
  }

  function press() {
    if (picker?.onTake) void picker.onTake(media);
    else if (picker || isSelecting) select();
    // Until the list has loaded again, a file just uploaded may have no id, and nothing of it can be changed.
    else if (media.id != null) navigate('MediaLibraryDetailsScreen', { media: { ...media, id: media.id } });
  }

  return (
    <MediaLibraryItem
      media={media}
      isSelecting={isSelecting}
      selected={selected}
      onPress={press}
      onLongPress={picker ? undefined : select}
    />
  );
}
