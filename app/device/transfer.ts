import type { Transfer, TransferAnswer } from './types';

/** A phone that changes networks can leave a connection open for good, with nothing coming through. */
const LONGEST_SILENCE = 120_000;

/**
 * One HTTP request that tells how much of its body has gone out, which `fetch` can't. Gives the answer whatever its
 * status, and nothing when none came.
 */
export function transfer({ method, url, headers, body, onSent, signal }: Transfer) {
  return new Promise<TransferAnswer | undefined>(resolve => {
    if (signal?.aborted) return resolve(undefined);
    const request = new XMLHttpRequest();
    let silence: ReturnType<typeof setTimeout> | undefined;
    const abort = () => request.abort();
    const watch = () => {
      clearTimeout(silence);
      silence = setTimeout(abort, LONGEST_SILENCE);
    };
    const end = (answer?: TransferAnswer) => {
      clearTimeout(silence);
      signal?.removeEventListener('abort', abort);
      resolve(answer);
    };

    request.upload.onprogress = ({ loaded }) => {
      watch();
      onSent?.(loaded);
    };
    request.onload = () =>
      end({
        status: request.status,
        text: request.responseText,
        header: name => request.getResponseHeader(name),
      });
    request.onerror = request.onabort = request.ontimeout = () => end();

    request.open(method, url);
    for (const [name, value] of Object.entries(headers)) request.setRequestHeader(name, value);
    // React Native also accepts the address of a file as the body.
    request.send(body as Blob | undefined);
    signal?.addEventListener('abort', abort);
    watch();
  });
}
