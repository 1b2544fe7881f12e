import { encodeQuery, type QueryParams } from '@/core/request/address';

/** Android would wait for a silent connection for ever. */
const TIME_LIMIT = 30_000;

/** Reads from another company's service, to which `dispatch` would send the user's token. Throws on any failure. */
export async function askOutside<Answer>(url: string, params: QueryParams, headers?: Record<string, string>) {
  const call = new AbortController();
  const timer = setTimeout(() => call.abort(), TIME_LIMIT);
  try {
    const answer = await fetch(`${url}?${encodeQuery(params)}`, { headers, credentials: 'omit', signal: call.signal });
    // First: some refusals are plain text.
    if (!answer.ok) throw new Error(`Refused with ${answer.status}`);
    return (await answer.json()) as Answer;
  } finally {
    clearTimeout(timer);
  }
}
