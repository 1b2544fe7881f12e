import { getUserProfile } from '@/core/actions/profile';
import { renewToken } from '@/core/actions/session';
import { exchange, launchSignedIn, pass, tokens } from '@/core/testing';
import {
  addNotification,
  clearNotifications,
  clearUnreadNotifications,
  getNotifications,
  raiseMarkerForUnread,
  toggleFocus,
} from './actions';
import { actionCableInit, checkActionCableStatus, closeActionCable } from './realtime/channel';

let sockets: PlayedSocket[] = [];

class PlayedSocket {
  onopen?: () => void;
  onmessage?: (event: { data: string }) => void;
  onclose?: () => void;
  isOpen = false;
  isClosed = false;

  constructor(
    readonly url: string,
    _protocol: string,
    readonly options: object,
  ) {
    sockets.push(this);
  }

  send() {}

  open() {
    this.isOpen = true;
    this.onopen?.();
  }

  /** As on Android, where that does nothing to a socket that is still connecting. */
  close() {
    if (this.isOpen) this.isClosed = true;
  }

  say(frame: object) {
    this.onmessage?.({ data: JSON.stringify(frame) });
  }
}

const notification = { id: 1, reason: 'post_note', created_at: '', details: { title: 'A note', description: '' } };
const page = { notifications: [notification], total: 1 };
const identifier = '{"channel":"NotificationsChannel"}';

async function launchAs(profile: object = {}) {
  const app = await launchSignedIn();
  await exchange(app, app.dispatch(getUserProfile()), { id: 7, ...profile });
  return app;
}

beforeEach(() => {
  sockets = [];
  Object.assign(globalThis, { WebSocket: PlayedSocket });
});
afterEach(closeActionCable);

test('a failed load keeps the last page; a clear takes it and the newest notification away', async () => {
  const app = await launchSignedIn();
  await exchange(app, app.dispatch(getNotifications(0, '')), page);
  await exchange(app, app.dispatch(getNotifications(1, '')), {}, { status: 500 });
  app.dispatch(addNotification(notification));
  expect(app.state().notifications).toMatchObject({ notificationData: page, notificationsLoading: false });

  await exchange(app, app.dispatch(clearNotifications()));
  expect(app.state().notifications).toMatchObject({ notificationData: undefined, newNotification: undefined });
});

test.each([
  [0, false],
  [3, true],
  [undefined, true],
])('with %s unread the marker is %s', async (unread_notifications, isRaised) => {
  const { dispatch, state } = await launchAs({ unread_notifications });
  dispatch(raiseMarkerForUnread());
  expect(state().notifications.showIndicator).toBe(isRaised);
});

test('what has been read does not mark the bell again at a workspace switch, nor by a profile that was on its way', async () => {
  const app = await launchAs({ unread_notifications: 3 });
  const reload = app.dispatch(getUserProfile(true));
  const early = await app.service.next();
  await exchange(app, app.dispatch(clearUnreadNotifications()));
  await early.answer({ unread_notifications: 3 });
  app.dispatch(raiseMarkerForUnread());
  expect(app.state().notifications.showIndicator).toBe(false);
  await exchange(app, reload, { unread_notifications: 0 });
  app.dispatch(raiseMarkerForUnread());
  expect(app.state().notifications.showIndicator).toBe(false);
});

describe('the real-time channel', () => {
  test('without a profile there is none', async () => {
    (await launchSignedIn()).dispatch(actionCableInit());
    expect([sockets, checkActionCableStatus()]).toEqual([[], null]);
  });

  test('only the newest connection is heard, and only what holds a notification', async () => {
    const { dispatch, service, state } = await launchAs();
    dispatch(actionCableInit());
    dispatch(actionCableInit());
    dispatch(toggleFocus(true));
    for (const socket of sockets) socket.open();
    expect(sockets.map(socket => socket.isClosed)).toEqual([true, false]);

    for (const socket of sockets) {
      for (const message of [null, {}, { notification: { object: notification } }]) socket.say({ identifier, message });
    }
    expect(await service.untaken()).toEqual(['PUT /api/v1/notifications/read']);
    expect(state().notifications).toMatchObject({ receivedNew: true, newNotification: notification });
  });

  test('a connection that has fallen silent is replaced, with the token of that moment', async () => {
    const app = await launchAs();
    app.dispatch(actionCableInit());
    sockets[0]?.open();
    sockets[0]?.say({ type: 'welcome' });
    await exchange(app, app.dispatch(renewToken('access-1')), {}, { headers: tokens(2) });
    await pass(10_000);
    sockets[0]?.say({ type: 'ping', message: 1 });
    await pass(10_000);
    expect(checkActionCableStatus()).toBe(true);

    await pass(4000);
    expect(sockets).toMatchObject([
      { isClosed: true, options: { headers: { Authorization: 'access-1' } } },
      { url: expect.stringMatching(/\/cable\?id=7$/), options: { headers: { Authorization: 'access-2' } } },
    ]);

    closeActionCable();
    await pass(120_000);
    expect(sockets).toHaveLength(2);
  });

  test('what has come while it was down marks the bell after its return, and nothing is asked before', async () => {
    const app = await launchAs({ unread_notifications: 0 });
    app.dispatch(actionCableInit());
    sockets[0]?.say({ type: 'welcome' });
    expect(await app.service.untaken()).toEqual([]);

    sockets[0]?.onclose?.();
    await pass(2000);
    sockets[1]?.say({ type: 'welcome' });
    await (await app.service.next()).answer({ id: 7, unread_notifications: 2 });
    expect(app.state()).toMatchObject({ notifications: { showIndicator: true }, users: { userProfileLoading: false } });
  });

  test('a bell that is opened meanwhile stays unmarked, though the count had left the service before', async () => {
    const app = await launchAs({ unread_notifications: 0 });
    app.dispatch(actionCableInit());
    sockets[0]?.say({ type: 'welcome' });
    sockets[0]?.onclose?.();
    await pass(2000);
    sockets[1]?.say({ type: 'welcome' });
    const profile = await app.service.next();
    app.dispatch(toggleFocus(true));
    const reading = app.dispatch(clearUnreadNotifications());
    await profile.answer({ id: 7, unread_notifications: 2 });
    await exchange(app, reading);
    expect(app.state().notifications.showIndicator).toBe(false);
  });
});
