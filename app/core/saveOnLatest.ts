// For forms of records that the service takes only whole.
import { useRef } from 'react';
import { onLatest } from '@/foundation/rules/onLatest';
import { withinTime } from '@/foundation/utils/withinTime';
import { failed, isUnanswered, succeeded, type HttpAnswer, type RequestAction, type Result } from './request';
import type { AppThunk } from './store/types';

const READ_TIME_LIMIT = 3000;

/** What others may have changed by now. It holds no save up: after a failure or 3 s, what the app has `atHand` serves. */
export const latestOf =
  <Data, AtHand>(load: RequestAction<HttpAnswer<Data>>, atHand: AtHand): AppThunk<Promise<Data | AtHand>> =>
  async dispatch => {
    const result = await withinTime(READ_TIME_LIMIT, dispatch(load));
    return succeeded(result) ? result.payload.data : atHand;
  };

/**
 * Sends what was `edited` since it was `shown`, on top of the `latest` record. A form that stays open after a lost answer
 * may take back what it has sent, so that counts as changed until an answer comes.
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
    if (succeeded(result)) known.current = [edited];
    else if (failed(result) && isUnanswered({ ok: false, answer: result.payload })) known.current = [...before, edited];
    return result;
  };
}
