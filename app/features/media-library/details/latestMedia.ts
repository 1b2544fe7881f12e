import { wentThrough } from '@/core/request';
import type { Send } from '@/core/whichWorkspace';
import type { LibraryMedia } from '@/foundation/records';
import { sameId } from '@/foundation/rules/ids';
import { findMedia } from '../actions';

/** The item as the service has it now. Shows why if it can't be asked. */
export async function getLatestMedia(shown: LibraryMedia, send: Send): Promise<LibraryMedia | undefined> {
  for (const question of [{ ids: [shown.id] }, { page: 0, search: shown.name }]) {
    const result = await send(findMedia(question));
    if (!wentThrough(result)) return undefined;
    const found = result.payload.data.media?.find(({ id }) => sameId(id, shown.id));
    if (found && 'name' in found) return { ...shown, ...found };
  }
  return shown;
}
