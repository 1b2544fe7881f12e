import * as push from '@/device/push';
import { device } from '@/device/testing';
import { currentBanner } from '@/foundation/banners';
import { confirm, openDialogs } from '@/foundation/dialogs';
import { exchange, launchSignedIn, pass, signInTo } from '../testing';
import { automaticSignIn, endSession, logOut } from './session';
import { signOut } from './signOut';

jest.mock('@/device/push');
const getPushToken = jest.mocked(push.getPushToken);

test.each([
  ['has none', async () => ''],
  ['fails', () => Promise.reject(new Error('No push services'))],
  ['never answers', () => new Promise<string>(() => {})],
])('signs out without a call when the push service %s', async (_case, answer) => {
  const { dispatch, service, state } = await launchSignedIn();
  getPushToken.mockImplementation(answer);
  void dispatch(signOut());
  await pass(3000);
  expect(state().auth.isSignedIn).toBe(false);
  expect(await service.untaken()).toEqual([]);
});

test('signs out when the service no longer knows the push token', async () => {
  const app = await launchSignedIn();
  getPushToken.mockResolvedValue('push-1');
  await exchange(app, app.dispatch(signOut()), { errors: ['Not found'] }, { status: 404 });
  expect(app.state().auth.isSignedIn).toBe(false);
});

test('signs out only once the service has forgotten the push token', async () => {
  const { dispatch, service, state } = await launchSignedIn();
  getPushToken.mockResolvedValue('push-1');
  device.secureStore.set('acceptedPushToken', 'push-1');

  void dispatch(signOut());
  await (await service.next()).lose();
  // The service may have forgotten the token, so the app has to send it again.
  expect(device.secureStore.has('acceptedPushToken')).toBe(false);
  expect(currentBanner.get()).toMatchObject({ kind: 'error', message: 'Something went wrong. Please try again.' });
  expect(state().auth.isSignedIn).toBe(true);

  void dispatch(signOut());
  const removal = await service.next();
  expect(removal).toMatchObject({ line: 'DELETE /api/v1/auth/mobile/fcm_token', body: { token: 'push-1' } });
  await removal.answer();
  expect(state().auth.isSignedIn).toBe(false);
});

test('push messages leave the phone when the user signs out; if the session ends by itself, at the next sign-in', async () => {
  const dismiss = jest.mocked(push.dismissPushMessages);
  getPushToken.mockResolvedValue('');
  const app = await launchSignedIn();
  dismiss.mockClear();
  app.dispatch(automaticSignIn('restored', 1));
  app.dispatch(endSession());
  expect(dismiss).not.toHaveBeenCalled();

  await signInTo(app);
  expect(dismiss).toHaveBeenCalledTimes(1);
  await app.dispatch(signOut());
  expect(dismiss).toHaveBeenCalledTimes(2);
});

test('a question that is open when the session ends goes with it, unconfirmed', async () => {
  const { dispatch } = await launchSignedIn();
  const isConfirmed = confirm('Remove Anna?', undefined, { text: 'Remove' });
  dispatch(logOut());
  expect(openDialogs.get()).toEqual([]);
  expect(await isConfirmed).toBe(false);
});
