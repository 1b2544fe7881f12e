/**
 * Tells whether an object has no own enumerable keys; null and undefined count as empty, but a key
 * that holds undefined still counts as a key.
 */
export const isEmpty = (record: object | null | undefined) => Object.keys(record ?? {}).length === 0;
