import { useAppDispatch, type AppThunk } from '@/core/hooks';
import { sendFor } from '@/core/whichWorkspace';
import { showError } from '@/foundation/banners';
import { mediaFromUrlType } from '@/foundation/tables/mediaSources';
import { useIsMounted } from '@/kit';
import { generateMediaFromUrl, reloadMyMedia } from '../actions';
import { onBehalfOf } from '../onBehalfOf';
import type { Destination, PanelProps } from '../picker/types';
import { mediaFromUrlOutcome, type MediaOutcome } from '../sortOutMedia';

type Addresses = Parameters<typeof generateMediaFromUrl>[0]['media'];

/** Has the service make media of what lies at these addresses. */
export const fetchMedia =
  (
    media: Addresses,
    { owner, fromLibrary = false }: Destination,
    failureText?: string,
  ): AppThunk<Promise<MediaOutcome>> =>
  async dispatch => {
    const type = fromLibrary ? mediaFromUrlType.bulk : mediaFromUrlType.single;
    const order = generateMediaFromUrl({ media, type, directUpload: false, inLibrary: fromLibrary });
    return mediaFromUrlOutcome(await dispatch(sendFor(owner, order)), failureText);
  };

/**
 * The end of a panel's work: waits for the media, shows what went wrong, closes the sheet and hands the media on. If
 * the user closes the sheet earlier, the media still arrive, as long as what they are for is still there.
 */
export function useHandOn({
  owner,
  fromLibrary,
  fromFollowUpComments,
  isPickerMounted,
  onClose,
  onUseMedias,
}: PanelProps) {
  const dispatch = useAppDispatch();
  const isOpen = useIsMounted();

  return (makeMedia: AppThunk<Promise<MediaOutcome>>) =>
    dispatch(
      onBehalfOf(owner, async job => {
        const isWanted = () => job.isWanted() && (!fromFollowUpComments || isPickerMounted());
        const { media, error } = await dispatch(makeMedia);
        if (error && isWanted()) showError(error);
        if (media.length === 0) {
          // Some may be in the library all the same.
          if (fromLibrary) dispatch(reloadMyMedia());
          return;
        }
        // If this panel is gone, `onClose` would close the sheet of a source that was opened since.
        if (isOpen()) await onClose();
        if (isWanted()) onUseMedias?.(media);
      }),
    );
}
