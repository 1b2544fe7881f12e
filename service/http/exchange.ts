import type { IncomingHttpHeaders, IncomingMessage, ServerResponse } from 'node:http';
import { setTimeout as sleep } from 'node:timers/promises';

import type { Db } from '../state/db';
import type { Faults } from './faults';
import { parseBody, parseQuery, readBytes } from './parse';
import { Refusal, refuse, Reply } from './reply';
import type { Route } from './route';

export interface RecordedRequest {
  /** Such as "GET /api/v1/posts/:id"; for an unknown address its method and path. */
  route: string;
  path: string;
  params: Record<string, string>;
  /** Values are texts, as they came. */
  query: Record<string, unknown>;
  headers: IncomingHttpHeaders;
  body?: unknown;
  /** Missing until the answer is sent. */
  status?: number;
}

interface Exchange {
  db: Db;
  faults: Pick<Faults, 'take'>;
  route: Route;
  record: RecordedRequest;
  onCrash: (error: unknown) => void;
}

const shared = {
  'access-control-allow-origin': '*',
  'access-control-expose-headers':
    'authorization, x-refresh-token, kavori-workspace-id, location, upload-offset, upload-length, tus-resumable',
};

export const preflight = ({ headers }: IncomingMessage) =>
  new Reply(204, undefined, {
    'access-control-allow-methods': 'GET, HEAD, POST, PUT, PATCH, DELETE',
    'access-control-allow-headers': headers['access-control-request-headers'] ?? '',
  });

export function send(response: ServerResponse, { status, body, headers }: Reply, publish = (text: string) => text) {
  if (headers.location) headers.location = publish(headers.location);
  const isJson = body !== undefined && !Buffer.isBuffer(body);
  // A download can tell its progress only from the length.
  const length = Buffer.isBuffer(body) && { 'content-length': body.length };
  response.writeHead(status, {
    ...shared,
    ...length,
    ...(isJson && { 'content-type': 'application/json' }),
    ...headers,
  });
  response.end(isJson ? publish(JSON.stringify(body)) : body);
}

export function failure(error: unknown, onCrash: (error: unknown) => void): Reply {
  if (error instanceof Refusal) return new Reply(error.status, { errors: [error.message] });
  onCrash(error);
  return new Reply(500, { errors: ['Something went wrong on our side.'] });
}

/** The caller's own address for us. For a phone or a forwarded port, it differs from the one in the records. */
function originOf({ headers }: IncomingMessage, own: string) {
  const scheme = headers['x-forwarded-proto'] === 'https' ? 'https' : 'http';
  return headers.host && /^[\w.:[\]-]+$/.test(headers.host) ? `${scheme}://${headers.host}` : own;
}

/** Answers one request by its route, with the fault that was planned for it. */
export async function exchange(request: IncomingMessage, response: ServerResponse, setting: Exchange) {
  const { db, faults, route, record, onCrash } = setting;
  response.setHeader('date', new Date(db.now()).toUTCString());
  const fault = faults.take(route.name);
  const origin = originOf(request, db.origin);
  const header = (name: string) => request.headers[name]?.toString() || undefined;
  const bytes = await readBytes(request, fault.cutAfter);

  async function answer(): Promise<Reply> {
    const type = header('content-type') ?? '';
    const body = await parseBody(bytes, type, json => json.replaceAll(`${origin}/`, `${db.origin}/`));
    record.body = body;
    if (fault.silent || fault.answer !== undefined) return new Reply(fault.status ?? 200, fault.answer);
    if (fault.status) return new Reply(fault.status, { errors: fault.errors ?? [`Refused with ${fault.status}.`] });
    const result = route.answer({ db, params: record.params, query: record.query, body, bytes, header });
    const reply = result instanceof Reply ? result : new Reply(200, result ?? {});
    // An answer that is kept back shows the records as they were when it was asked for.
    const isKept = (fault.delay ?? fault.until) && !Buffer.isBuffer(reply.body);
    return isKept ? new Reply(reply.status, structuredClone(reply.body), reply.headers) : reply;
  }

  const reply = await answer().catch(error => failure(error, onCrash));
  if (fault.delay) await sleep(fault.delay, undefined, { ref: false });
  await fault.until;
  if (fault.cutAfter !== undefined && bytes.length === fault.cutAfter) return;
  // Merely closing would not do: a browser quietly repeats a request when a kept-open connection closes under it.
  if (fault.silent || fault.lost) return void request.socket.end('-');
  record.status = reply.status;
  send(response, reply, text => text.replaceAll(`${db.origin}/`, `${origin}/`));
}

export const unknownRoute = (name: string): Route => ({
  name,
  answer: () => refuse(404, `The service knows no ${name}.`),
});

export const recordOf = (request: IncomingMessage, url: URL, route: Route, params = {}): RecordedRequest => ({
  route: route.name,
  path: url.pathname,
  params,
  query: parseQuery(url.searchParams),
  headers: request.headers,
});
