import { secureStore } from '@/device/secureStore';
import { device } from '@/device/testing';
import { currentBanner, hideBanner } from '@/foundation/banners';
import { getUserProfile } from '../actions/profile';
import {
  confirmEmail,
  renewToken,
  signIn,
  signInWithTwoFactorAuth,
  socialSignIn,
  updateMustEnableTFA,
} from '../actions/session';
import { failed, firstError, type RequestAction } from '../request';
import { credentials, exchange, launch, launchSignedIn, tokens } from '../testing';

const password = signIn(credentials);
const social = socialSignIn({ ...credentials, code: 'c', provider: 'google', extra: undefined, language: 'en_US' });
const secondStep = signInWithTwoFactorAuth({ ...credentials, code: '123456', rememberDevice: false });
const confirmation = confirmEmail(credentials.email, '1234');

beforeEach(hideBanner);

test.each<[string, RequestAction, { mustEnable?: boolean; banner?: string }]>([
  ['a password', password, { mustEnable: true, banner: 'Welcome' }],
  ['a network', social, { mustEnable: true, banner: 'Welcome' }],
  ['a second factor', secondStep, { banner: 'Welcome' }],
  ['an e-mail code', confirmation, {}],
])('signing in with %s keeps the session', async (_name, action, expected) => {
  const app = await launch();
  const headers = { ...tokens(1), 'kavori-workspace-id': '4' };
  await exchange(app, app.dispatch(action), { message: 'Welcome', require_2fa: true }, { headers });

  const { auth } = app.state();
  expect(auth).toMatchObject({ isSignedIn: true, authToken: 'access-1', workspaceId: '4' });
  expect({ mustEnable: auth.mustEnable, banner: currentBanner.get()?.message }).toEqual(expected);
  expect(Object.fromEntries(device.secureStore)).toEqual({
    authorizationToken: 'access-1',
    refreshToken: 'refresh-1',
    kavoriWorkspaceId: '4',
  });
  expect(device.localStore.get('isSignedIn')).toBe('true');
});

test.each([password, social])('$type that needs a second factor succeeds and signs nobody in', async action => {
  const app = await launch();
  const result = await exchange(app, app.dispatch(action), { '2fa': true, message: 'Code, please' });
  expect(result?.type).toBe(`${action.type}_SUCCESS`);
  expect(app.state().auth).toEqual({ signInLoading: false });
  expect([device.secureStore.size, device.localStore.size, currentBanner.get()]).toEqual([0, 0, undefined]);
});

test.each<[RequestAction, object]>([
  [password, {}],
  [social, {}],
  [secondStep, { '2fa': true }],
  [confirmation, {}],
])('a success without a token is a failed sign-in (%#)', async (action, body) => {
  const app = await launch();
  const result = await exchange(app, app.dispatch(action), { ...body, message: 'Welcome' });
  expect(failed(result)).toBe(true);
  expect(firstError(result)).not.toBe('Welcome');
  expect(Object.values(app.state().auth)).toEqual([false]);
});

test("a sign-in leaves none of an earlier user's entries", async () => {
  device.secureStore.set('kavoriWorkspaceId', '99').set('refreshToken', 'theirs');
  const app = await launch();
  await exchange(app, app.dispatch(password), {}, { headers: { authorization: 'access-1' } });
  expect(Object.fromEntries(device.secureStore)).toEqual({ authorizationToken: 'access-1' });
});

test('a secure store that refuses to write does not spoil the running session', async () => {
  const refusing = jest.spyOn(secureStore, 'set').mockRejectedValue(new Error('full'));
  const { dispatch, service } = await launchSignedIn();
  refusing.mockRestore();
  void dispatch(getUserProfile());
  expect((await service.next()).headers).toMatchObject({ Authorization: 'access-1', 'Kavori-Workspace-Id': '1' });
});

test.each([
  [202, true],
  [200, false],
])('a refresh answered %d leaves `mustEnable` %s', async (status, mustEnable) => {
  const app = await launchSignedIn();
  await exchange(app, app.dispatch(renewToken('access-1')), {}, { status, headers: { authorization: 'access-2' } });
  expect(app.state().auth).toMatchObject({ authToken: 'access-2', workspaceId: '1', mustEnable });
  expect(device.secureStore.get('refreshToken')).toBe('refresh-1');
});

test.each([
  [{ require_2fa: true, has_2fa: false }, true],
  [{ require_2fa: true, has_2fa: true }, false],
  [{}, false],
])('the loaded profile %j sets `mustEnable` to %s', async (profile, mustEnable) => {
  const app = await launchSignedIn();
  app.dispatch(updateMustEnableTFA(!mustEnable));
  await exchange(app, app.dispatch(getUserProfile()), profile);
  expect(app.state().auth.mustEnable).toBe(mustEnable);
});
