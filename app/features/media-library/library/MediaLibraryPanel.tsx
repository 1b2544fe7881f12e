import { useLayoutEffect } from 'react';
import { useAppDispatch } from '@/core/hooks';
import { useOverlay } from '@/kit';
import { resetMediaLibrary } from '../actions';
import type { PanelProps } from '../picker/types';
import { MediaLibrary } from './MediaLibrary';
import { MediaLibraryFilters } from './MediaLibraryFilters';
import { useCopyForComment } from './useCopyForComment';

/** The library in a picker's sheet. For as long as it is open, the slice is its own. */
export function MediaLibraryPanel(panel: PanelProps) {
  const dispatch = useAppDispatch();
  const filterSheet = useOverlay();
  const { copy, isCopying } = useCopyForComment(panel);
  const { mediaTypes, followUpCommentsProvider, onClose } = panel;

  useLayoutEffect(() => {
    dispatch(resetMediaLibrary({ isPickerOpen: true }));
    return () => void dispatch(resetMediaLibrary({ isPickerOpen: false }));
  }, [dispatch]);

  return (
    <>
      <MediaLibrary
        picker={{ mediaTypes, onClose, onTake: followUpCommentsProvider ? copy : undefined, isBusy: isCopying }}
        onFilterPress={filterSheet.open}
      />
      <MediaLibraryFilters {...filterSheet.props} mediaTypes={mediaTypes} />
    </>
  );
}
