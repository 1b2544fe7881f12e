// In development everything that is not the service's own goes on to Metro, so app and service share one address.
import { request as send, type IncomingMessage, type ServerResponse } from 'node:http';
import { connect } from 'node:net';
import type { Duplex } from 'node:stream';

const host = 'localhost';

/** Reloads the page after an edit has restarted the service: its hot reload is cut, and its records are gone. */
const reloader = `<script>
  new WebSocket(location.origin.replace('http', 'ws') + '/message').onclose = function retry() {
    fetch('/local').then(() => location.reload(), () => setTimeout(retry, 500));
  };
</script>`;

export function passToMetro(port: number, request: IncomingMessage, response: ServerResponse) {
  const { method, url: path, headers } = request;
  const isPage = Boolean(headers.accept?.includes('text/html'));
  // A page comes uncompressed, so that the script can follow it.
  const asked = isPage ? { ...headers, 'accept-encoding': 'identity' } : headers;
  const passed = send({ host, port, method, path, headers: asked }, answer => {
    if (isPage) delete answer.headers['content-length'];
    response.writeHead(answer.statusCode ?? 502, answer.headers);
    answer.on('error', () => response.destroy()).pipe(response, { end: !isPage });
    if (isPage) answer.on('end', () => response.end(reloader));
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
