export type { QueryParams } from './address';
export { isOutage, serviceHeaders } from './apiClient';
export { parseBody } from './parseBody';
export { jobRequest, picturePart, request } from './request';
export {
  errorTexts,
  failed,
  firstError,
  isUnanswered,
  isUncertain,
  needsEmailConfirmation,
  singleError,
  succeeded,
  wentThrough,
} from './results';
export { serviceTime } from './serviceTime';
export type * from './types';
