import { isUncertain } from '@/core/request';
import type { StoreAccess, ThunkServices } from '@/core/store/types';
import type { PickedFile, TransferAnswer } from '@/device/types';
import type { Id } from '@/foundation/records';
import { sameId } from '@/foundation/rules/ids';
import { traceInLibrary } from '../actions';
import { failureOf, isOk } from './answers';
import type { Connection } from './Connection';
import { untilOnline } from './waiting';

interface LibraryFile {
  file: PickedFile;
  workspaceId?: Id;
  connection: Connection;
  signal: AbortSignal;
}

/** The requests that end an upload. The answer to the last one holds the media. */
type Finish = () => Promise<TransferAnswer | undefined>;

/** Looks into the library when that answer is lost: sent anew, the file would stand there twice. */
export const makeOnce =
  ({ file: { name, size, type }, workspaceId, connection, signal }: LibraryFile, app: StoreAccess & ThunkServices) =>
  async (finish: Finish): Promise<TransferAnswer | undefined> => {
    const { auth, mediaLibrary } = app.getState();
    const loaded = sameId(auth.workspaceId, workspaceId) ? mediaLibrary.mediaLibraryAllSources.null?.media : undefined;
    const known = loaded?.filter(item => item.id !== undefined);
    // The service may keep the name without its ending, and numbers a document's pages.
    const stem = name.replace(/\.\w+$/, '');
    const trace = traceInLibrary([stem], made => ({ data: made.length > 1 ? made : made[0] }), known);
    let answer: TransferAnswer | undefined;

    const outcome = await app.traces.follow(trace, {
      workspaceId,
      request: { url: 'upload', method: 'post', data: { name, size, type } },
      ask: list => connection.load(list, signal),
      isWanted: () => !signal.aborted,
      async attempt() {
        answer = await finish();
        if (!answer) await untilOnline(signal);
        return { ok: isOk(answer), answer: answer && { status: answer.status, data: undefined, headers: {} } };
      },
    });
    if (isOk(answer)) return answer;
    const found = { status: 200, text: JSON.stringify(outcome.answer?.data), header: () => null };
    if (isUncertain({ payload: outcome.answer })) throw failureOf(found);
    return outcome.ok ? found : answer;
  };
