// For the logic tests: the real store, with the service played by the test.
import { createAppStore } from '@/shell/root/createAppStore';
import { signIn, updateWorkspaceId } from '../actions/session';

interface Reply {
  status?: number;
  headers?: Record<string, string>;
}

export interface PlayedCall {
  /** Method, path and query: "GET /api/v1/posts?labels[]=3&page=0", with readable brackets. */
  line: string;
  /** As it goes out. */
  address: string;
  headers: Record<string, string>;
  /** Parsed JSON, or the form. */
  body: unknown;
  /** A text is sent as it is, anything else as JSON. Resolves when the app has reacted to it. */
  answer(body?: unknown, reply?: Reply): Promise<void>;
  /** The connection breaks. */
  lose(): Promise<void>;
}

/** Lets time pass, and runs all that falls due. */
export const pass = (milliseconds = 0) => jest.advanceTimersByTimeAsync(milliseconds);

/** Takes the place of the network and the clock. A call stays open until the test answers it. */
function playService() {
  jest.useFakeTimers();
  const calls: PlayedCall[] = [];
  let taken = 0;

  const play = (address: string, { method, headers, body }: RequestInit = {}) =>
    new Promise((resolve, reject) => {
      // A fetch without a method is no call to the service: a form is reading a picked file.
      if (!method) return resolve({ ok: true, blob: async () => new Blob([`bytes of ${address}`]) });
      calls.push({
        line: `${method} ${address.replace(/^https?:\/\/[^/]+/, '').replaceAll('%5B%5D', '[]')}`,
        address,
        headers: headers as Record<string, string>,
        body: typeof body === 'string' ? JSON.parse(body) : body,
        answer(data = {}, reply = {}) {
          const text = async () => (typeof data === 'string' ? data : JSON.stringify(data));
          resolve({ status: reply.status ?? 200, headers: new Headers(reply.headers), text });
          return pass();
        },
        lose() {
          reject(new TypeError('Network request failed'));
          return pass();
        },
      });
    });
  globalThis.fetch = play as typeof fetch;

  return {
    /** The oldest call that the test hasn't taken yet. */
    async next() {
      await pass();
      const call = calls[taken++];
      if (!call) throw new Error('The app has sent no further call.');
      return call;
    },
    /** The lines of the calls that the test hasn't taken. */
    async untaken() {
      await pass();
      return calls.slice(taken).map(call => call.line);
    },
  };
}

/** Starts the app's store on what the test's device holds; a second start in one test is a restart. */
export async function launch() {
  const service = playService();
  const { store, persistor } = createAppStore();
  await persistor.rehydrated;
  return { service, store, dispatch: store.dispatch, state: store.getState };
}

export type TestApp = Awaited<ReturnType<typeof launch>>;

/** The response headers that hand out the nth pair of tokens. */
export const tokens = (n: number) => ({ authorization: `access-${n}`, 'x-refresh-token': `refresh-${n}` });

export const credentials = { email: 'ada@example.com', password: 'hunter2', deviceId: 'device', userAgent: 'agent' };

/** Signs in to workspace 1. */
export async function signInTo({ dispatch, service }: TestApp, headers = tokens(1)) {
  void dispatch(signIn(credentials));
  await (await service.next()).answer({}, { headers: { ...headers, 'kavori-workspace-id': '1' } });
}

export async function launchSignedIn() {
  const app = await launch();
  await signInTo(app);
  return app;
}

/** Answers the request that was just dispatched, and gives its result. */
export async function exchange<Outcome>(
  { service }: TestApp,
  dispatched: Promise<Outcome>,
  body?: unknown,
  reply?: Reply,
) {
  await (await service.next()).answer(body, reply);
  return dispatched;
}

export const switchWorkspace = (app: TestApp, id: number) =>
  exchange(app, app.dispatch(updateWorkspaceId(7, id)), { workspace_id: id });
