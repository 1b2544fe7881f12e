import { renewToken } from '@/core/actions/session';
import { serviceHeaders } from '@/core/request';
import type { StoreAccess, ThunkServices } from '@/core/store/types';
import { sliceFile } from '@/device/files';
import { transfer } from '@/device/transfer';
import type { Transfer, TransferAnswer } from '@/device/types';
import { baseUrl } from '@/foundation/config';
import type { Id } from '@/foundation/records';
import { failureOf, seenThrough } from './answers';
import { inTurn } from './inTurn';
import { UploadFailure } from './UploadFailure';
import { pause, untilOnline } from './waiting';

const UNAUTHORIZED = 401;
const RENEWAL_PAUSE = 5000;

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
  /** The token from this upload's own renewal, until a request with it has ended in anything but a 401. */
  private untriedToken: string | undefined;

  constructor(
    private readonly app: StoreAccess & ThunkServices,
    private readonly workspaceId: Id | undefined,
    private readonly mimeType: string,
  ) {}

  /** Gives nothing when no answer came. Throws when the upload can't go on. */
  async send(step: Step, signal: AbortSignal): Promise<TransferAnswer | undefined> {
    const { answer, token } = await (step.chunk ? inTurn(() => this.ask(step, signal)) : this.ask(step, signal));
    if (signal.aborted) throw new UploadFailure();
    if (answer?.status !== UNAUTHORIZED) {
      if (token === this.untriedToken) this.untriedToken = undefined;
      return answer;
    }
    // A service that refuses a fresh token won't take the next one either.
    const isFinal = token === undefined || token === this.untriedToken;
    if (isFinal || !(await this.renew(token, signal))) throw failureOf(answer);
    return this.send(step, signal);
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
      const answer = await transfer({ ...step, headers, body: slice?.body, signal });
      return { token, answer: seenThrough(answer, step.url) };
    } finally {
      slice?.close();
    }
  }

  /** Waits as long as the renewal gets no answer. Tells whether there is a new token. */
  private async renew(refused: string | undefined, signal: AbortSignal) {
    while (!signal.aborted) {
      const isOwn = !this.app.refreshTokenManager.isRefreshing && refused === this.auth.authToken;
      const renewal = await this.app.dispatch(renewToken(refused));
      if (renewal === 'renewed' && isOwn) this.untriedToken = this.auth.authToken;
      if (renewal !== 'unreachable') return renewal === 'renewed';
      if (!(await untilOnline(signal))) await pause(RENEWAL_PAUSE, signal);
    }
    return false;
  }
}
