import type { Id } from '../records';

/** An id is a number in records, and a text in headers, links and push messages. A missing id equals nothing. */
export const sameId = (one: Id | null | undefined, other: Id | null | undefined) =>
  one != null && other != null && String(one) === String(other);

export const hasId = (ids: readonly Id[] | undefined, id: Id | null | undefined) =>
  ids?.some(listed => sameId(listed, id)) === true;
