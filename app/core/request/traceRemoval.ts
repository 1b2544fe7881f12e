import type { Id } from '@/foundation/records';
import { sameId } from '@/foundation/rules/ids';
import type { RequestAction, Trace } from './types';

type Records = readonly { id: Id }[];

/**
 * For deleting a record from a list that `load` brings whole; `recordsIn` finds it in the body. What the list no longer
 * holds is gone: without this, a lost answer would leave it on screen, and a second try would be refused.
 */
export const traceRemoval = (id: Id, load: RequestAction, recordsIn = (body: unknown) => body as Records): Trace => ({
  list: load.payload.request,
  known: [],
  find: body => (recordsIn(body).some(record => sameId(record.id, id)) ? [] : [{ id }]),
  answer: ([data]) => ({ data }),
});
