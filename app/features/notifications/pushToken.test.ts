import { logOut } from '@/core/actions/session';
import { exchange, launch, launchSignedIn, signInTo, type TestApp } from '@/core/testing';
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
  const isSettled = app.dispatch(settlePushToken());
  const [line] = await app.service.untaken();
  if (!line) return { isSettled: await isSettled };
  const call = await app.service.next();
  await call.answer({}, { status });
  return { [line]: call.body, isSettled: await isSettled };
}

const put = (token: string) => ({ 'PUT /api/v1/auth/mobile/fcm_token': { token }, isSettled: true });

test('a token is sent until the service has accepted it, and again once it has changed', async () => {
  const app = await launchSignedIn();
  device.pushToken = 'one';
  expect(await sent(app, 503)).toEqual({ ...put('one'), isSettled: false });
  expect(await sent(app)).toEqual(put('one'));
  expect(await sent(app)).toEqual({ isSettled: true });

  const restarted = await launch();
  expect(await sent(restarted)).toEqual({ isSettled: true });
  device.pushToken = 'two';
  expect(await sent(restarted)).toEqual(put('two'));
});

test('the token of a session that is over is deleted before the next user gets one, also after a restart', async () => {
  const app = await launchSignedIn();
  device.pushToken = 'theirs';
  await sent(app);
  mockIsOnline = false;
  app.dispatch(logOut());
  expect(await sent(app)).toEqual({ isSettled: false });

  const restarted = await launch();
  await signInTo(restarted);
  expect(await sent(restarted)).toEqual({ isSettled: false });
  mockIsOnline = true;
  expect(await exchange(restarted, restarted.dispatch(settlePushToken()))).toBe(true);
  expect(device.pushToken).not.toBe('theirs');
  expect(await sent(restarted)).toEqual({ isSettled: true });
});
