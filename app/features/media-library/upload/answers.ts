import { errorTexts, parseBody, singleError } from '@/core/request';
import type { TransferAnswer } from '@/device/types';
import { UploadFailure } from './UploadFailure';

export const isOk = (answer: TransferAnswer | undefined): answer is TransferAnswer & { status: 200 | 201 | 204 } =>
  answer !== undefined && answer.status >= 200 && answer.status < 300;

function textOf(answer: TransferAnswer) {
  const json = parseBody(answer.text);
  if (json !== undefined) return errorTexts(json)[0] ?? singleError(json);
  const text = answer.text.trim();
  // A proxy's error page is no text for a banner.
  return text === '' || text.startsWith('<') ? undefined : text;
}

/** With the service's own words where it has said any. */
export const failureOf = (answer: TransferAnswer | undefined) => new UploadFailure(answer && textOf(answer), answer);
