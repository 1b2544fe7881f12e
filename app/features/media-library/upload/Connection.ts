import { renewToken } from '@/core/actions/session';
import { serviceHeaders } from '@/core/request';
import type { StoreAccess } from '@/core/store/types';
import { sliceFile } from '@/device/files';
import { transfer } from '@/device/transfer';
import type { Transfer, TransferAnswer } from '@/device/types';
import { baseUrl } from '@/foundation/config';
import type { Id } from '@/foundation/records';
import { failureOf } from './answers';
import { inTurn } from './inTurn';
import { Retries } from './Retries';
import { UploadFailure } from './UploadFailure';

const UNAUTHORIZED = 401;
/** For one request. A service that refuses two fresh tokens won't take a third one either. */
const MOST_RENEWALS = 2;

export interface Step extends Pick<Transfer, 'method' | 'url' | 'onSent'> {
  headers?: Transfer['headers'];
  /** The body: a range of a file, read only while it goes out. */
  chunk?: { uri: string; start: number; end: number };
}

export const uploadEndpoint = `${baseUrl}/upload`;
const service = new URL(baseUrl);

/** Any other host must not learn the token. */
const isService = (url: string) => new URL(url).host === service.host;

/** Behind a proxy, the service may believe that it is asked over http, and give out http addresses. */
export function addressAt(location: string) {
  const { href } = new URL(location, uploadEndpoint);
  return isService(href) ? href.replace(/^http:/, service.protocol) : href;
}

/** Sends one upload's requests: always in the workspace where it began, and with the current token. */
export class Connection {
  constructor(
    private readonly app: StoreAccess,
    private readonly workspaceId: Id | undefined,
    private readonly mimeType: string,
  ) {}

  /** Gives nothing when no answer came. Throws when the upload can't go on. */
  async send(step: Step, signal: AbortSignal): Promise<TransferAnswer | undefined> {
    for (let renewals = 0; ; renewals++) {
      const { answer, token } = await (step.chunk ? inTurn(() => this.ask(step, signal)) : this.ask(step, signal));
      if (signal.aborted) throw new UploadFailure();
      if (answer?.status !== UNAUTHORIZED) return answer;
      if (!token || renewals === MOST_RENEWALS || !(await this.renew(token, signal))) throw failureOf(answer);
    }
  }

  /** Tried once: the service also clears away by itself what nobody finishes. */
  discard(url: string) {
    if (this.auth.isSignedIn) this.ask({ method: 'DELETE', url }).catch(() => {});
  }

  private get auth() {
    return this.app.getState().auth;
  }

  private async ask({ chunk, ...step }: Step, signal?: AbortSignal) {
    if (signal?.aborted) return {};
    const slice = chunk && (await sliceFile(chunk.uri, chunk.start, chunk.end));
    const token = isService(step.url) ? this.auth.authToken : undefined;
    const headers = serviceHeaders(
      { ...step.headers, 'Tus-Resumable': '1.0.0', 'Upload-Filetype': this.mimeType },
      { token, workspaceId: this.workspaceId?.toString() },
    );
    try {
      return { token, answer: await transfer({ ...step, headers, body: slice?.body, signal }) };
    } finally {
      slice?.close();
    }
  }

  /** Tells whether there is a new token. */
  private async renew(refused: string, signal: AbortSignal) {
    const retries = new Retries(signal);
    while (!signal.aborted) {
      const renewal = await this.app.dispatch(renewToken(refused));
      if (renewal !== 'unreachable') return renewal === 'renewed';
      await retries.after(undefined);
    }
    return false;
  }
}
