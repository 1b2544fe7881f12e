import { useRef, useState } from 'react';
import type { AppThunk } from '@/core/hooks';
import type { UploadOwner } from '@/core/tusService';
import { getWorkspaceOf } from '@/core/whichWorkspace';
import { removeFollowUpCommentsMedia, uploadMediaFromLibrary } from '@/features/composer-state';
import { showError } from '@/foundation/banners';
import type { Media } from '@/foundation/records';
import { sameId } from '@/foundation/rules/ids';
import { AppStrings, translate } from '@/i18n';
import { fetchMedia, useHandOn } from '../panels/useHandOn';
import type { PanelProps } from '../picker/types';
import { mediaFromUrlOutcome, type MediaOutcome } from '../sortOutMedia';

const makeCopy =
  (path: string, owner: UploadOwner): AppThunk<Promise<MediaOutcome>> =>
  async (dispatch, getState) => {
    const state = getState();
    // The library shows the current workspace's items. If the post belongs to another workspace, that one has to fetch
    // the item from its address.
    const isForeign = !sameId(getWorkspaceOf(state, owner), state.auth.workspaceId);
    if (isForeign) return dispatch(fetchMedia([{ url: path }], owner));
    const result = await dispatch(uploadMediaFromLibrary(path));
    // The store keeps a copy only until its comment has it.
    dispatch(removeFollowUpCommentsMedia());
    return mediaFromUrlOutcome(result);
  };

/** A comment doesn't take a library item itself, but a copy that the service makes of it. */
export function useCopyForComment(panel: PanelProps) {
  const handOn = useHandOn(panel);
  const [isCopying, setIsCopying] = useState(false);
  // Two taps can come before the next drawing.
  const isTaken = useRef(false);

  async function copy({ type, path }: Media) {
    if (type === 'video' && panel.followUpCommentsProvider === 'linkedin') {
      return showError(translate(AppStrings.MEDIA_VIDEOS_NOT_SUPPORTED_LINKEDIN));
    }
    if (isTaken.current) return;
    isTaken.current = true;
    setIsCopying(true);
    await handOn(makeCopy(path, panel.owner));
    isTaken.current = false;
    setIsCopying(false);
  }

  return { copy, isCopying };
}
