import type { AppThunk } from '@/core/hooks';
import { wentThrough } from '@/core/request';
import type { LibraryMedia, Media } from '@/foundation/records';
import { sameId } from '@/foundation/rules/ids';
import { findMedia } from '../actions';

/** The item as the service has it now, or at least as the app has it. Nothing if the service can't be asked. */
export const getLatestMedia =
  (shown: LibraryMedia): AppThunk<Promise<Media | undefined>> =>
  async dispatch => {
    for (const question of [{ ids: [shown.id] }, { page: 0, search: shown.name }]) {
      const result = await dispatch(findMedia(question));
      if (!wentThrough(result)) return undefined;
      const found = result.payload.data.media?.find(({ id }) => sameId(id, shown.id));
      if (found && 'name' in found) return { ...shown, ...found };
    }
    return shown;
  };
