import { appendFile } from '@/device/formPart';
import { isBrowser } from '@/device/platform';
import { baseUrl, USER_AGENT } from '@/foundation/config';
import { isRecord } from '@/foundation/utils/isRecord';
import { withinTime } from '@/foundation/utils/withinTime';
import { addressOf } from './address';
import { parseBody } from './parseBody';
import { NO_PICTURE } from './request';
import { learnServiceTime } from './serviceTime';
import type { FormFields, HttpAnswer, RequestRecord } from './types';

/** Android has no time limit of its own: a silent connection would stay open for ever. */
export const ANSWER_TIME_LIMIT = 60_000;
const FILE_TIME_LIMIT = 600_000;

export interface Credentials {
  token?: string;
  workspaceId?: string;
}

export const isSuccess = ({ status }: HttpAnswer) => status >= 200 && status < 300;

export const hasItsShape = ({ answer }: RequestRecord, data: unknown) =>
  !answer || (answer === 'list' ? Array.isArray(data) : isRecord(data));

const LATER = [408, 429];

/** For a hotel's login page or the like, which comes as a success: the call has never reached the service. */
const NETWORK_SIGN_IN = 511;

/** No answer came, the service is in trouble, or it asks for patience: the same call may well work later. */
export const isOutage = (answer: { status: number | string } | undefined) =>
  !answer || Number(answer.status) >= 500 || LATER.includes(Number(answer.status));

/** An edited picture is sent as the text of a "data:" address. */
const carriesFile = ({ data, form }: RequestRecord) =>
  Object.values(form ?? {}).some(value => typeof value === 'object') ||
  Object.values(data ?? {}).some(value => typeof value === 'string' && value.startsWith('data:'));

async function formOf(fields: FormFields) {
  const form = new FormData();
  for (const [name, value] of Object.entries(fields)) {
    if (typeof value === 'string') form.append(name, value);
    else if (value) {
      await appendFile(form, name, value).catch((error: unknown) => {
        if (!/^https?:/i.test(value.uri)) throw error;
        // Otherwise an account whose picture the network has deleted, or let expire, could never be renamed.
        form.append(name, NO_PICTURE);
      });
    }
  }
  return form;
}

/** The given headers and those that tell the service who asks, without any that has no value. */
export function serviceHeaders(headers: RequestRecord['headers'], { token, workspaceId }: Credentials) {
  const all = {
    ...headers,
    Authorization: token,
    'Kavori-Workspace-Id': workspaceId,
    'User-Agent': isBrowser ? undefined : USER_AGENT,
  };
  return Object.fromEntries(Object.entries(all).filter((header): header is [string, string] => Boolean(header[1])));
}

// For a form, `fetch` writes the content type: only it knows the boundary.
const headersOf = ({ headers, data }: RequestRecord, credentials: Credentials) =>
  serviceHeaders({ Accept: 'application/json', 'Content-Type': data && 'application/json', ...headers }, credentials);

const isEmptyList = (data: unknown) => Array.isArray(data) && data.length === 0;

const isWebPage = (text: string, { headers }: HttpAnswer) =>
  /\S/.test(text) && (/^\s*</.test(text) || /html/i.test(headers['content-type'] ?? ''));

/** On Android, a connection that breaks in the body looks like its end. Compressed, even an empty body has a length. */
const isCutOff = (text: string, { headers }: HttpAnswer) =>
  text === '' ? Number(headers['content-length']) > 0 && !headers['content-encoding'] : /^\s*[{["]/.test(text);

const LARGE_ANSWER = 50_000;

/** Chromium reads a large body three times faster as a blob: `text()` takes it in small pieces between other work. */
async function textOf(response: Response) {
  const length = Number(response.headers.get('content-length') ?? Infinity);
  return isBrowser && length > LARGE_ANSWER ? (await response.blob()).text() : response.text();
}

async function exchange(record: RequestRecord, credentials: Credentials, signal: AbortSignal) {
  const response = await fetch(addressOf(baseUrl, record.url, record.params, record.plusForBlank), {
    method: record.method.toUpperCase(),
    headers: headersOf(record, credentials),
    body: record.form ? await formOf(record.form) : JSON.stringify(record.data),
    signal,
    // Else Chromium holds a load back while an equal one stalls, though the user has called that off. The other calls go
    // without, since Chromium then sends a preflight before each call to another origin.
    cache: isBrowser && record.droppedBy ? 'no-store' : undefined,
  });
  const text = await textOf(response);
  const body = parseBody(text);
  const data = record.answer === 'map' && isEmptyList(body) ? {} : body;
  const answer: HttpAnswer = { data, status: response.status, headers: {} };
  response.headers.forEach((value, name) => (answer.headers[name.toLowerCase()] = value));
  const isUnread = isSuccess(answer) && answer.data === undefined;
  if (isUnread && isWebPage(text, answer)) return { ...answer, status: NETWORK_SIGN_IN };
  learnServiceTime(answer.headers.date);
  return isUnread && isCutOff(text, answer) ? undefined : answer;
}

/**
 * Makes one HTTP call and gives its answer, whatever the status; `data` is absent if the body isn't JSON. Gives nothing
 * when the call could not be made or no answer came from the service.
 */
export async function apiClient(record: RequestRecord, credentials: Credentials): Promise<HttpAnswer | undefined> {
  const connection = new AbortController();
  const answer = exchange(record, credentials, connection.signal).catch(() => undefined);
  const inTime = await withinTime(carriesFile(record) ? FILE_TIME_LIMIT : ANSWER_TIME_LIMIT, answer);
  if (!inTime) connection.abort();
  return inTime;
}
