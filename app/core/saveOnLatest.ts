// For forms whose record can only be saved as a whole: sent as shown, it would undo what others have changed since.
import { useRef } from 'react';
import { onLatest } from '@/foundation/rules/onLatest';
import { withinTime } from '@/foundation/utils/withinTime';
import { failed, isUnanswered, succeeded, type HttpAnswer, type Result } from './request';

const READ_TIME_LIMIT = 3000;

/**
 * Gives the record as the load brings it, since others may have changed it. If the load fails or takes longer than 3 s,
 * gives `atHand`, the record that the app has, so that the save doesn't wait.
 * ```ts
 * const latest = await latestOf(dispatch(getPost(id)), post);
 * ```
 */
export async function latestOf<Data, AtHand>(load: Promise<Result<HttpAnswer<Data>>>, atHand: AtHand) {
  const result = await withinTime(READ_TIME_LIMIT, load);
  return succeeded(result) ? result.payload.data : atHand;
}

/**
 * The versions of the record that the service may have after a save of `edited`. If no answer came, that is `edited` or
 * one of the `known` ones, which it may have had before.
 */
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
