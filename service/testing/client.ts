import { startService, type Service } from '..';
import { seededUser, type Who } from '../seed/users';
import { seededWorkspace, type Where } from '../seed/workspaces';
import { openSession } from '../state/sessions';

/** A Wednesday, two and a half weeks before Europe's clocks go forward. */
export const now = Date.parse('2026-03-11T09:00:00Z');

export type Headers = Record<string, string>;

/** Starts a service for the tests of a file, fresh from the seed for each. */
export function withService() {
  let service: Service;
  beforeAll(async () => {
    service = await startService();
  });
  beforeEach(() => service.reset(now));
  afterEach(() => expect(service.crashes).toEqual([]));
  afterAll(() => service.close());

  /** `request` is a method and a path; a path without a leading "/" lies under the API's prefix. */
  async function send<Answer = Record<string, unknown>>(request: string, body?: unknown, headers: Headers = {}) {
    const [method, path = ''] = request.split(' ');
    const isJson = body !== undefined && !(body instanceof FormData) && !(body instanceof Uint8Array);
    const response = await fetch(service.url + (path.startsWith('/') ? path : `/api/v1/${path}`), {
      method,
      headers: { 'x-device-id': 'phone', ...(isJson && { 'content-type': 'application/json' }), ...headers },
      body: isJson ? JSON.stringify(body) : (body as BodyInit | undefined),
    });
    const text = await response.text();
    const answer: Answer =
      response.headers.get('content-type') === 'application/json' && text ? JSON.parse(text) : text;
    return { status: response.status, headers: Object.fromEntries(response.headers) as Headers, body: answer };
  }

  const headersOf = (who: Who, where: Where = 'main'): Headers => ({
    authorization: openSession(service.db, seededUser(service.db, who)).accessToken,
    'kavori-workspace-id': String(seededWorkspace(service.db, where).id),
  });

  return {
    service: () => service,
    user: (who: Who) => seededUser(service.db, who),
    workspace: (where: Where = 'main') => seededWorkspace(service.db, where),
    send,
    headersOf,
    as:
      (who: Who, where?: Where) =>
      <Answer = Record<string, unknown>>(request: string, body?: unknown, headers?: Headers) =>
        send<Answer>(request, body, { ...headersOf(who, where), ...headers }),
  };
}

export function first<T>(entries: readonly T[], fits: (entry: T) => boolean = () => true): T {
  const entry = entries.find(fits);
  if (entry === undefined) throw new Error('The seed has nothing that fits');
  return entry;
}
