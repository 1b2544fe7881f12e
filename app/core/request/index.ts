export { addressOf, type QueryParams } from './address';
export { isOutage, parseBody, serviceHeaders } from './apiClient';
export { errorTexts, firstError, singleError } from './firstError';
export { jobRequest, picturePart, request } from './request';
export { failed, needsEmailConfirmation, succeeded } from './results';
export { isUncertain } from './Traces';
export type * from './types';
export { wentThrough } from './wentThrough';
