// For forms whose record can only be saved as a whole: sent as shown, it would undo what others have changed since.
import { useRef } from 'react';
import { onLatest } from '@/foundation/rules/onLatest';
import { withinTime } from '@/foundation/utils/withinTime';
import { failed, isUnanswered, succeeded, type HttpAnswer, type Result } from './request';

const READ_TIME_LIMIT = 3000;

/**
 * What a load brings that others may have changed. After a failure or 3 s, what the app has `atHand`: no save is held up.
 * ```ts
 * const latest = await latestOf(dispatch(getPost(id)), post);
 * ```
 */
export async function latestOf<Data, AtHand>(load: Promise<Result<HttpAnswer<Data>>>, atHand: AtHand) {
  const result = await withinTime(READ_TIME_LIMIT, load);
  return succeeded(result) ? result.payload.data : atHand;
}

/** What the service has after a save of `edited`, or may have if no answer came. `known` is the same before it. */
export function knownAfter<Fields>(known: readonly Fields[], edited: Fields, result: Result): readonly Fields[] {
  if (succeeded(result)) return [edited];
  return failed(result) && isUnanswered(result.payload) ? [...known, edited] : known;
}

/**
 * Sends the changes from `shown` to `edited` on top of the `latest` record. After a lost answer a change may have gone
 * through, so if the user then undoes it in the open form, that counts as a change too.
 */
export function useSaveOnLatest<Fields extends object>() {
  const known = useRef<readonly Fields[]>(undefined);

  return async <Given extends Result>(
    shown: Fields,
    edited: Fields,
    latest: Fields,
    send: (fields: Fields) => Promise<Given>,
  ) => {
    const before = known.current ?? [shown];
    const result = await send(onLatest(before, edited, latest));
    const after = knownAfter(before, edited, result);
    if (after !== before) known.current = after;
    return result;
  };
}
