import { once } from 'node:events';
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo, Socket } from 'node:net';
import path from 'node:path';

import { createCable } from './http/cable';
import { exchange, failure, preflight, recordOf, send, unknownRoute, type RecordedRequest } from './http/exchange';
import { Faults } from './http/faults';
import { fromFolder } from './http/files';
import { passSocketToMetro, passToMetro } from './http/metro';
import { Reply } from './http/reply';
import { createRouter } from './http/router';
import { routes, type RouteName } from './routes';
import { localRoutes } from './routes/local';
import { seed } from './seed';
import { createDb, type Db, type Mail } from './state/db';

export type { RouteName };

interface ServiceOptions {
  /** Missing: any free port. */
  port?: number;
  host?: string;
  /** The folder of the exported app. */
  app?: string;
  /** The port of a running Metro, which then serves the app. */
  metro?: number;
  /** How long a job runs, in milliseconds. With 0 it is done at the first poll. */
  jobTime?: number;
  onMail?: (mail: Mail) => void;
}

export type Service = Awaited<ReturnType<typeof startService>>;

const isApi = (address: string) => /^\/(api|tools|upload)(\/|$)/.test(address);
const statics = path.join(__dirname, 'static');
const recordedAtMost = 5000;

export async function startService(options: ServiceOptions = {}) {
  const { port = 0, host = '127.0.0.1', metro, jobTime = 0, onMail } = options;
  const app = path.resolve(options.app ?? path.join(__dirname, '../dist/web'));
  const faults = new Faults<RouteName>();
  const findRoute = createRouter([...routes, ...localRoutes(faults, routes)]);
  const cable = createCable();
  const sockets = new Set<Socket>();
  const requests: RecordedRequest[] = [];
  const crashes: unknown[] = [];

  // Idle connections stay open. With the usual limit of five seconds, a test that keeps this process busy for longer
  // would send its next request into a connection that the overdue timer closes at that very moment.
  const server = createServer({ keepAliveTimeout: 0 }).listen(port, host);
  await once(server, 'listening');
  const url = `http://${host === '0.0.0.0' ? '127.0.0.1' : host}:${(server.address() as AddressInfo).port}`;

  const freshDb = (now?: number) => seed(createDb({ origin: url, now, jobTime, onMail, broadcast: cable.broadcast }));
  let db: Db = freshDb();

  function onCrash(error: unknown) {
    crashes.push(error);
    console.error(error);
  }

  function serveFile(request: IncomingMessage, response: ServerResponse, address: string) {
    const { range, accept } = request.headers;
    const own = fromFolder(statics, address, range);
    if (!own && metro) return passToMetro(metro, request, response);
    const isPage = address === '/' || accept?.includes('text/html');
    const file = own ?? fromFolder(app, address, range) ?? (isPage ? fromFolder(app, '/index.html') : undefined);
    send(
      response,
      file ?? new Reply(404, { errors: [isPage ? 'No app here: run "npm run build:web".' : 'Not found.'] }),
    );
  }

  async function serve(request: IncomingMessage, response: ServerResponse) {
    const { method = 'GET' } = request;
    if (method === 'OPTIONS') return send(response, preflight(request));
    const address = new URL(url + request.url);
    const match = findRoute(method, address.pathname);
    if (!match && !isApi(address.pathname)) return serveFile(request, response, address.pathname);

    const route = match?.route ?? unknownRoute(`${method} ${address.pathname}`);
    const record = recordOf(request, address, route, match?.params);
    if (isApi(address.pathname) && requests.push(record) > recordedAtMost) requests.shift();
    await exchange(request, response, { db, faults, route, record, onCrash });
  }

  server.on('request', (request, response) => {
    serve(request, response).catch(error => send(response, failure(error, onCrash)));
  });
  server.on('connection', socket => sockets.add(socket.on('close', () => sockets.delete(socket))));
  server.on('upgrade', (request, socket, head) => {
    socket.on('error', () => socket.destroy());
    const [address, query] = (request.url ?? '').split('?');
    const user = db.users.find(({ id }) => String(id) === new URLSearchParams(query).get('id'));
    if (address === '/cable') cable.accept(request, socket, head, user?.id);
    else if (metro) passSocketToMetro(metro, request, socket, head);
    else socket.destroy();
  });

  function stopWork() {
    db.isDiscarded = true;
    cable.cut();
  }

  return {
    url,
    /** The state. A test may read and change it. */
    get db() {
      return db;
    },
    /** The API requests so far, oldest first: all, or those of one route. */
    requests: (route?: RouteName) => requests.filter(request => !route || request.route === route),
    /** What handlers threw, except for refusals: faults of the service itself. */
    crashes,
    next: faults.next,
    always: faults.always,
    hold: faults.hold,
    /** Every access token is answered with 401 from now on; renewal still works. */
    expireTokens: () => db.sessions.forEach(session => (session.expiresAt = 0)),
    /** Every access token is answered with 401, and renewal is refused too. */
    endSessions: () => void (db.sessions = []),
    listeners: cable.listeners,
    cutSockets: cable.cut,

    /** Back to the seed, laid out around `now`, from where the service's clock then runs. */
    reset(now?: number) {
      stopWork();
      faults.clear();
      requests.length = crashes.length = 0;
      db = freshDb(now);
    },
    async close() {
      stopWork();
      cable.close();
      for (const socket of sockets) socket.destroy();
      await once(server.close(), 'close');
    },
  };
}
