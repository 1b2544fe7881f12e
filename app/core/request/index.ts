export { addressOf, type QueryParams } from './address';
export { isOutage, parseBody, serviceHeaders } from './apiClient';
export { errorTexts, firstError, singleError } from './firstError';
export { jobRequest, picturePart, request } from './request';
export { failed, needsEmailConfirmation, succeeded } from './results';
export { serviceTime } from './serviceTime';
export type * from './types';
export { isUnanswered, isUncertain, uncertain } from './uncertain';
export { wentThrough } from './wentThrough';
