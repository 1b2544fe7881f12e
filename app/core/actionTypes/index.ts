import type * as localTypes from './local';
import type * as requestTypes from './requests';

export * from './local';
export * from './requests';

export type LocalType = (typeof localTypes)[keyof typeof localTypes];
export type RequestType = (typeof requestTypes)[keyof typeof requestTypes];

export const SUCCESS = '_SUCCESS';
export const FAIL = '_FAIL';
const DROPPED = '_DROPPED';

export const successOf = (type: RequestType) => `${type}${SUCCESS}` as const;
export const failOf = (type: RequestType) => `${type}${FAIL}` as const;
/** Sent in place of an answer that came too late, so that loading flags fall all the same. */
export const droppedOf = (type: RequestType) => `${type}${DROPPED}` as const;
