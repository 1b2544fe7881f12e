import { once } from 'node:events';
import { createServer, get, type IncomingMessage } from 'node:http';
import type { AddressInfo } from 'node:net';
import { text } from 'node:stream/consumers';
import { WebSocket } from 'ws';

import { startService } from '.';
import type { Who } from './seed/users';
import { restoreSessions, savedSessions } from './state/sessions';
import { notify } from './state/users';
import { withService } from './testing/client';

const { service, user, as, headersOf, send } = withService();

/** `fetch` would tidy the path and fix the host. */
const getAsIs = (path: string, headers = {}) =>
  new Promise<IncomingMessage>(resolve => get(service().url, { path, headers }, resolve));

test('faults are used one after another, and only a lost answer has had its effect', async () => {
  const rename = (name: string) => as('demo')('PUT users/update_profile', { name });
  service().next(
    'PUT /api/v1/users/update_profile',
    { lost: true },
    { silent: true },
    { status: 503, errors: ['Later'] },
  );
  await expect(rename('Lost')).rejects.toThrow();
  await expect(rename('Silent')).rejects.toThrow();
  expect(await rename('Refused')).toMatchObject({ status: 503, body: { errors: ['Later'] } });
  expect(user('demo').name).toBe('Lost');
  await rename('Done');
  expect(
    service()
      .requests()
      .map(({ body, status }) => [body, status]),
  ).toEqual([
    [{ name: 'Lost' }, undefined],
    [{ name: 'Silent' }, undefined],
    [{ name: 'Refused' }, 503],
    [{ name: 'Done' }, 200],
  ]);
});

test('a held answer shows the records as they were', async () => {
  const release = service().hold('GET /api/v1/users/me');
  const late = as('demo')('GET users/me');
  while (service().requests().length === 0) await new Promise(resolve => setTimeout(resolve, 5));
  await as('demo')('PUT settings', { language: 'de_DE' });
  release();
  expect((await late).body).toMatchObject({ settings: { language: 'en_US' } });
});

test('a notification reaches the sockets of its user only', async () => {
  const identifier = JSON.stringify({ channel: 'NotificationsChannel' });
  async function subscribe(who: Who) {
    const socket = new WebSocket(`${service().url}/cable?id=${user(who).id}`, 'actioncable-v1-json');
    async function nextFrame(): Promise<object> {
      const frame = JSON.parse(String((await once(socket, 'message'))[0]));
      return frame.type === 'ping' ? nextFrame() : frame;
    }
    expect(await nextFrame()).toEqual({ type: 'welcome' });
    socket.send(JSON.stringify({ command: 'subscribe', identifier }));
    expect(await nextFrame()).toEqual({ type: 'confirm_subscription', identifier });
    return nextFrame;
  }
  const received = [await subscribe('demo'), await subscribe('admin')].map(nextFrame => nextFrame());
  const sent = (['demo', 'admin'] as const).map(who =>
    notify(service().db, user(who), 'reauth', { title: who, description: '' }),
  );
  expect(await Promise.all(received)).toEqual(
    sent.map(object => ({ identifier, message: { notification: { object } } })),
  );
});

test('whoever is signed in stays so when the service starts anew', async () => {
  const headers = headersOf('editor');
  const saved = JSON.parse(JSON.stringify(savedSessions(service().db)));
  service().reset(service().db.now());
  restoreSessions(service().db, saved);
  expect((await send('GET users/me', undefined, headers)).body).toMatchObject({ email: user('editor').email });
});

test('a page of Metro comes whole, and with the script that outlives a restart of the service', async () => {
  const metro = createServer((_request, response) => response.end('<p>The app</p>')).listen(0);
  await once(metro, 'listening');
  const passing = await startService({ metro: (metro.address() as AddressInfo).port });
  const page = await fetch(passing.url, { headers: { accept: 'text/html' } });
  expect(await page.text()).toMatch(/^<p>The app<\/p><script>/);
  await passing.close();
  metro.close();
});

test('addresses in records use the name by which the caller reaches the service', async () => {
  const answer = await getAsIs('/api/v1/users/me', { ...headersOf('demo'), host: '192.168.0.7:3000' });
  expect(JSON.parse(await text(answer)).picture).toMatch(/^http:\/\/192\.168\.0\.7:3000\/pictures\//);
});

test.each(['/..%2findex.ts', '/../index.ts', '/clips/..%2f..%2f..%2fpackage.json'])(
  'serves no file at %s',
  async path => {
    expect((await getAsIs(path)).resume().statusCode).toBe(404);
  },
);
