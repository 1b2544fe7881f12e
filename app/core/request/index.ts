export type { QueryParams } from './address';
export { firstError } from './firstError';
export { jobRequest, picturePart, request } from './request';
export { failed, succeeded } from './results';
export type * from './types';
