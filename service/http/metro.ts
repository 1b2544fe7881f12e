// In development everything that is not the service's own goes on to Metro, so app and service share one address.
import { request as send, type IncomingMessage, type ServerResponse } from 'node:http';
import { connect } from 'node:net';
import type { Duplex } from 'node:stream';

const host = 'localhost';

export function passToMetro(port: number, request: IncomingMessage, response: ServerResponse) {
  const { method, url: path, headers } = request;
  const passed = send({ host, port, method, path, headers }, answer => {
    response.writeHead(answer.statusCode ?? 502, answer.headers);
    answer.on('error', () => response.destroy()).pipe(response);
  });
  passed.on('error', () => {
    if (response.headersSent) response.destroy();
    else response.writeHead(502).end(`Metro does not answer on port ${port}.`);
  });
  response.on('close', () => passed.destroy());
  request.pipe(passed);
}

/** Hot reload runs over WebSockets. */
export function passSocketToMetro(port: number, request: IncomingMessage, socket: Duplex, head: Buffer) {
  const metro = connect(port, host);
  const headers = Object.entries(request.headers).map(([name, value]) => `${name}: ${String(value)}\r\n`);
  metro.write(`GET ${request.url} HTTP/1.1\r\n${headers.join('')}\r\n`);
  metro.write(head);
  metro.on('error', () => socket.destroy()).pipe(socket);
  socket.on('close', () => metro.destroy()).pipe(metro);
}
