import type { Transfer, TransferAnswer } from '../types';

/** Node has no `XMLHttpRequest`. A body counts as sent when its answer has come. */
export async function transfer({ method, url, headers, body, onSent, signal }: Transfer) {
  const content = body instanceof Blob ? body : undefined;
  try {
    const response = await fetch(url, { method, headers, body: content, signal });
    const text = await response.text();
    const answer: TransferAnswer = { status: response.status, text, header: name => response.headers.get(name) };
    if (content) onSent?.(content.size);
    return answer;
  } catch {
    return undefined;
  }
}
