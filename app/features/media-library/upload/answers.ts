import { errorTexts, NETWORK_SIGN_IN, parseBody, singleError } from '@/core/request';
import type { TransferAnswer } from '@/device/types';
import { UploadFailure } from './UploadFailure';

export const isOk = (answer: TransferAnswer | undefined): answer is TransferAnswer & { status: 200 | 201 | 204 } =>
  answer !== undefined && answer.status >= 200 && answer.status < 300;

const isWebPage = ({ header, text }: TransferAnswer) =>
  /html/i.test(header('Content-Type') ?? '') || text.trimStart().startsWith('<');

/**
 * A train's Wi-Fi answers any request with its sign-in page: as a success, or by way of another host, which may also
 * refuse what it is sent. The content type alone tells nothing, since the service may give its own answers that of a
 * web page.
 */
export function seenThrough(answer: TransferAnswer | undefined, url: string) {
  if (!answer || !isWebPage(answer)) return answer;
  const isRedirected = Boolean(answer.url) && new URL(answer.url).host !== new URL(url).host;
  const isFromService =
    answer.header('Location') ?? answer.header('Upload-Offset') ?? parseBody(answer.text) !== undefined;
  return (isOk(answer) || isRedirected) && !isFromService ? { ...answer, status: NETWORK_SIGN_IN } : answer;
}

function textOf(answer: TransferAnswer) {
  const json = parseBody(answer.text);
  if (json !== undefined) return errorTexts(json)[0] ?? singleError(json);
  const text = answer.text.trim();
  // A proxy's error page is no text for a banner.
  return text === '' || text.startsWith('<') ? undefined : text;
}

/** With the service's own words where it has said any. */
export const failureOf = (answer: TransferAnswer | undefined) => new UploadFailure(answer && textOf(answer), answer);
