import type { Id } from '@/foundation/records';
import { sameId } from '@/foundation/rules/ids';
import type { RequestAction, Trace } from './types';

type Records = readonly { id: Id }[];

/**
 * For the deletion of a record that `load` lists whole, on its own or where `recordsIn` finds it: what the list no longer
 * holds is gone. Else a second try would be refused, and the record would stay on screen.
 */
export const traceRemoval = (id: Id, load: RequestAction, recordsIn = (body: unknown) => body as Records): Trace => ({
  list: load.payload.request,
  known: [],
  find: body => (recordsIn(body).some(record => sameId(record.id, id)) ? [] : [{ id }]),
  answer: ([data]) => ({ data }),
});
