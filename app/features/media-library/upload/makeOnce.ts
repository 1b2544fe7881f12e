import { isUncertain, isUnanswered, uncertain, type Trace } from '@/core/request';
import type { StoreAccess, ThunkServices } from '@/core/store/types';
import type { PickedFile, TransferAnswer } from '@/device/types';
import type { Id, LibraryMedia } from '@/foundation/records';
import { getMyMedia, reloadMyMedia } from '../actions';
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

/** The service may drop the extension from a name. */
const stemOf = (name?: string | null) => (name ?? '').replace(/\.\w+$/, '');

/** The uploads that are just ending. If two have the same name, the library can't tell which one's answer was lost. */
const ending = new Set<{ stem: string; hasTwin: boolean }>();

function begin(stem: string) {
  const upload = { stem, hasTwin: false };
  for (const other of ending) if (other.stem === stem) upload.hasTwin = other.hasTwin = true;
  ending.add(upload);
  return upload;
}

/** Looks for the media in the library if the last answer is lost: sent again, the file would be there twice. */
export const makeOnce =
  (
    { file: { name, size, type }, workspaceId, connection, signal }: LibraryFile,
    { dispatch, traces }: StoreAccess & ThunkServices,
  ) =>
  async (finish: Finish): Promise<TransferAnswer | undefined> => {
    const upload = begin(stemOf(name));
    // A document becomes one picture for each page, with numbered names, and nobody knows how many.
    const isDocument = type === 'application/pdf';
    const trace: Trace<LibraryMedia> = {
      list: getMyMedia().payload.request,
      isSlow: true,
      find: body =>
        (body as { media: LibraryMedia[] }).media.filter(item =>
          isDocument ? item.name?.startsWith(upload.stem) : stemOf(item.name) === upload.stem,
        ),
      answer: ([first, ...others]) => (isDocument || upload.hasTwin || others.length > 0 ? undefined : { data: first }),
    };
    let answer: TransferAnswer | undefined;

    const outcome = await traces
      .follow(trace, {
        workspaceId,
        request: { url: 'upload', method: 'post', data: { name, size, type } },
        ask: list => connection.load(list, signal),
        isWanted: () => !signal.aborted,
        async attempt() {
          answer = await finish();
          if (!answer) await untilOnline(signal);
          if (isUnanswered(answer)) return uncertain();
          return { ok: isOk(answer), payload: answer && { status: answer.status, data: undefined, headers: {} } };
        },
      })
      .finally(() => ending.delete(upload));
    if (isOk(answer)) return answer;
    const found = { url: '', status: 200, text: JSON.stringify(outcome.payload?.data), header: () => null };
    if (isUncertain(outcome)) {
      // The user is told to check.
      dispatch(reloadMyMedia());
      throw failureOf(found);
    }
    return outcome.ok ? found : answer;
  };
