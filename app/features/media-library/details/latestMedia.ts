import { latestOf } from '@/core/latestOf';
import type { Send } from '@/core/whichWorkspace';
import type { LibraryMedia } from '@/foundation/records';
import { sameId } from '@/foundation/rules/ids';
import { findMedia } from '../actions';

/** The item as the service has it now, or at least as the app has it. */
export async function getLatestMedia(shown: LibraryMedia, send: Send): Promise<LibraryMedia> {
  for (const question of [{ ids: [shown.id] }, { page: 0, search: shown.name }]) {
    const answer = await latestOf(send(findMedia(question)), undefined);
    if (!answer) break;
    const found = answer.media?.find(({ id }) => sameId(id, shown.id));
    if (found && 'name' in found) return { ...shown, ...found };
  }
  return shown;
}
