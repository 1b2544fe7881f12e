import { useAppDispatch, type AppThunk } from '@/core/hooks';
import type { UploadOwner } from '@/core/tusService';
import { sendFor } from '@/core/whichWorkspace';
import { showError } from '@/foundation/banners';
import { mediaFromUrlType } from '@/foundation/tables/mediaSources';
import { useIsMounted } from '@/kit';
import { generateMediaFromUrl, reloadMyMedia } from '../actions';
import { onBehalfOf } from '../onBehalfOf';
import type { PanelProps } from '../picker/types';
import { mediaFromUrlOutcome, type MediaOutcome } from '../sortOutMedia';

type Addresses = Parameters<typeof generateMediaFromUrl>[0]['media'];

/** Has the service make media of what lies at these addresses. */
export const fetchMedia =
  (media: Addresses, owner: UploadOwner, failureText?: string): AppThunk<Promise<MediaOutcome>> =>
  async dispatch => {
    const inLibrary = owner === 'mediaLibrary';
    const type = inLibrary ? mediaFromUrlType.bulk : mediaFromUrlType.single;
    const order = generateMediaFromUrl({ media, type, directUpload: false, inLibrary });
    return mediaFromUrlOutcome(await dispatch(sendFor(owner, order)), failureText);
  };

/**
 * The end of a panel's work: waits for the media, shows what went wrong, closes the sheet and hands the media on. If
 * the user closes the sheet earlier, the media still arrive, as long as what they are for is still there.
 */
export function useHandOn({ owner, onClose, onUseMedias }: PanelProps) {
  const dispatch = useAppDispatch();
  const isOpen = useIsMounted();

  return (makeMedia: AppThunk<Promise<MediaOutcome>>) =>
    dispatch(
      onBehalfOf(owner, async ({ isWanted }) => {
        const { media, error } = await dispatch(makeMedia);
        if (error && isWanted()) showError(error);
        if (media.length === 0) {
          // Some may be in the library all the same.
          if (owner === 'mediaLibrary') dispatch(reloadMyMedia());
          return;
        }
        // If this panel is gone, `onClose` would close the sheet of a source that was opened since.
        if (isOpen()) await onClose();
        if (isWanted()) onUseMedias?.(media);
      }),
    );
}
