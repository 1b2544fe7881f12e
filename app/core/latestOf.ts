import { withinTime } from '@/foundation/utils/withinTime';
import { succeeded, type HttpAnswer, type Result } from './request';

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
