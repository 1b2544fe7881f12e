import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import { WebSocketServer, type RawData, type WebSocket } from 'ws';

import type { NotificationRecord } from '@/foundation/records';

import { isRecord } from './is';

const protocol = 'actioncable-v1-json';

function readJson(text: unknown): Record<string, unknown> {
  try {
    const value: unknown = JSON.parse(String(text));
    return isRecord(value) ? value : {};
  } catch {
    return {};
  }
}

const send = (socket: WebSocket, frame: object) => socket.send(JSON.stringify(frame));

/** The real-time channel, in the Action Cable protocol. */
export function createCable() {
  const server = new WebSocketServer({ noServer: true, handleProtocols: offered => offered.has(protocol) && protocol });
  const subscriptions = new Map<WebSocket, { userId: number; identifier: unknown }>();

  const pings = setInterval(() => {
    for (const socket of server.clients) send(socket, { type: 'ping', message: Math.floor(Date.now() / 1000) });
  }, 3000);

  function obey(socket: WebSocket, userId: number, frame: RawData) {
    const { command, identifier } = readJson(frame);
    if (command === 'unsubscribe') subscriptions.delete(socket);
    if (command !== 'subscribe') return;
    const known = readJson(identifier).channel === 'NotificationsChannel';
    if (known) subscriptions.set(socket, { userId, identifier });
    send(socket, { type: known ? 'confirm_subscription' : 'reject_subscription', identifier });
  }

  function cut() {
    for (const socket of server.clients) socket.terminate();
    subscriptions.clear();
  }

  return {
    accept(request: IncomingMessage, connection: Duplex, head: Buffer, userId: number | undefined) {
      server.handleUpgrade(request, connection, head, socket => {
        socket.on('error', () => socket.terminate());
        if (userId === undefined) {
          send(socket, { type: 'disconnect', reason: 'unauthorized', reconnect: false });
          return socket.close();
        }
        socket.on('message', frame => obey(socket, userId, frame));
        socket.on('close', () => subscriptions.delete(socket));
        send(socket, { type: 'welcome' });
      });
    },
    broadcast(to: number, notification: NotificationRecord) {
      for (const [socket, { userId, identifier }] of subscriptions) {
        if (userId === to) send(socket, { identifier, message: { notification: { object: notification } } });
      }
    },
    /** The ids of the subscribed users, one for each connection. */
    listeners: () => [...subscriptions.values()].map(({ userId }) => userId),
    cut,
    close() {
      clearInterval(pings);
      cut();
    },
  };
}
