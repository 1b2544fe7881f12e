import { logOut } from '@/core/actions/session';
import { launch, launchSignedIn, signInTo, type TestApp } from '@/core/testing';
import { device } from '@/device/testing';
import { settlePushToken } from './pushToken';

let mockIsOnline = true;
jest.mock('@/device/push', () => {
  const push = jest.requireActual<typeof import('@/device/push')>('@/device/push');
  return {
    ...push,
    deletePushToken: () => (mockIsOnline ? push.deletePushToken() : Promise.reject(new Error('offline'))),
  };
});

/** The token that is sent, if any. */
async function sent(app: TestApp, status = 200) {
  const settling = app.dispatch(settlePushToken());
  const [line] = await app.service.untaken();
  const call = line ? await app.service.next() : undefined;
  await call?.answer({}, { status });
  await settling;
  return call && [line, call.body];
}

const put = (token: string) => ['PUT /api/v1/auth/mobile/fcm_token', { token }];

test('a token is sent until the service has accepted it, and again once it has changed', async () => {
  const app = await launchSignedIn();
  device.pushToken = 'one';
  expect(await sent(app, 503)).toEqual(put('one'));
  expect(await sent(app)).toEqual(put('one'));
  expect(await sent(app)).toBeUndefined();

  const restarted = await launch();
  expect(await sent(restarted)).toBeUndefined();
  device.pushToken = 'two';
  expect(await sent(restarted)).toEqual(put('two'));
});

test('the token of a session that is over is deleted before the next user gets one, also after a restart', async () => {
  const app = await launchSignedIn();
  device.pushToken = 'theirs';
  await sent(app);
  mockIsOnline = false;
  app.dispatch(logOut());
  expect(await sent(app)).toBeUndefined();

  const restarted = await launch();
  await signInTo(restarted);
  expect(await sent(restarted)).toBeUndefined();
  mockIsOnline = true;
  expect(await sent(restarted)).toEqual(put('theirs anew'));
});
