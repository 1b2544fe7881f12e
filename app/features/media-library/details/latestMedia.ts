import type { AppThunk } from '@/core/hooks';
import { inWorkspace } from '@/core/request';
import { latestOf } from '@/core/saveOnLatest';
import type { Id, LibraryMedia } from '@/foundation/records';
import { sameId } from '@/foundation/rules/ids';
import { findMedia } from '../actions';

/** The item as the service has it now, or at least as the app has it. */
export const getLatestMedia =
  (shown: LibraryMedia, workspaceId?: Id): AppThunk<Promise<LibraryMedia>> =>
  async dispatch => {
    for (const question of [{ ids: [shown.id] }, { page: 0, search: shown.name }]) {
      const answer = await dispatch(latestOf(inWorkspace(workspaceId, findMedia(question)), undefined));
      if (!answer) break;
      const found = answer.media?.find(({ id }) => sameId(id, shown.id));
      if (found && 'name' in found) return { ...shown, ...found };
    }
    return shown;
  };
