import { succeeded, type HttpAnswer, type Result } from './request';

/**
 * Gives the record as the load brings it, since others may have changed it, however slow the connection is. If the load
 * fails, gives `atHand`, the record that the app has.
 * ```ts
 * const latest = await latestOf(dispatch(getPost(id)), post);
 * ```
 */
export async function latestOf<Data, AtHand>(load: Promise<Result<HttpAnswer<Data>>>, atHand: AtHand) {
  const result = await load;
  return succeeded(result) ? result.payload.data : atHand;
}
