import { secureStore } from '@/device/secureStore';
import { device } from '@/device/testing';
import { getAccounts } from '../actions/accounts';
import { getGroups } from '../actions/groups';
import { deletePost } from '../actions/posts';
import { confirmEmail, logOut, renewToken, signIn } from '../actions/session';
import {
  credentials,
  exchange,
  launch,
  launchSignedIn,
  pass,
  signInTo,
  switchWorkspace,
  tokens,
  type PlayedCall,
  type TestApp,
} from '../testing';
import { failed, succeeded } from '.';

const REFRESH = 'POST /api/v1/auth/mobile/token';

const expire = async ({ service }: TestApp) => (await service.next()).answer({ errors: ['Expired'] }, { status: 401 });

/** Two calls have met a 401, and the refresh is waiting for its answer. */
async function duringRefresh() {
  const app = await launchSignedIn();
  const results = Promise.all([app.dispatch(getAccounts()), app.dispatch(getGroups())]);
  await expire(app);
  await expire(app);
  return { ...app, results, refresh: await app.service.next() };
}

afterEach(() => jest.restoreAllMocks());

test('calls and an upload share one refresh, and go on with the new token', async () => {
  const { dispatch, service, refresh, results } = await duringRefresh();
  const upload = dispatch(renewToken('access-1'));
  expect(refresh).toMatchObject({
    line: REFRESH,
    body: undefined,
    headers: { 'x-refresh-token': 'refresh-1', 'X-Device-Id': 'test-device', Authorization: 'access-1' },
  });
  expect(await service.untaken()).toEqual([]);

  await refresh.answer({}, { headers: tokens(2) });
  for (const path of ['accounts', 'groups']) {
    const again = await service.next();
    expect(again).toMatchObject({ line: `GET /api/v1/${path}`, headers: { Authorization: 'access-2' } });
    await again.answer([]);
  }
  expect((await results).map(succeeded)).toEqual([true, true]);
  expect(await upload).toBe('renewed');
  expect(Object.fromEntries(device.secureStore)).toEqual({
    authorizationToken: 'access-2',
    refreshToken: 'refresh-2',
    kavoriWorkspaceId: '1',
  });
});

test.each([
  ['stays silent for a minute', () => pass(60_000)],
  ["is answered by a hotel's login page", (refresh: PlayedCall) => refresh.answer('<html>Hotel</html>')],
])('a refresh that %s fails its calls, keeps the session and holds up no later one', async (_name, end) => {
  const app = await duringRefresh();
  await end(app.refresh);
  expect((await app.results).map(failed)).toEqual([true, true]);
  expect(app.state().auth.isSignedIn).toBe(true);

  void app.dispatch(getAccounts());
  await expire(app);
  expect(await app.service.untaken()).toEqual([REFRESH]);
});

test('a call that begins during the refresh waits for the new token', async () => {
  const { dispatch, service, refresh } = await duringRefresh();
  void dispatch(deletePost(3));
  expect(await service.untaken()).toEqual([]);
  await refresh.answer({}, { headers: tokens(2) });
  const calls = [await service.next(), await service.next(), await service.next()];
  expect(calls.map(({ headers }) => headers.Authorization)).toEqual(Array(3).fill('access-2'));
});

test('a 401 that arrives after the refresh needs no refresh of its own', async () => {
  const app = await launchSignedIn();
  void app.dispatch(getAccounts());
  const slow = await app.service.next();
  await exchange(app, app.dispatch(renewToken('access-1')), {}, { headers: tokens(2) });
  await slow.answer({}, { status: 401 });
  expect(await app.service.next()).toMatchObject({ line: slow.line, headers: { Authorization: 'access-2' } });
});

test('a second 401 is a failure, and the session stays', async () => {
  const app = await duringRefresh();
  await app.refresh.answer({}, { headers: tokens(2) });
  await expire(app);
  await expire(app);
  expect((await app.results).map(result => result?.payload?.status)).toEqual([401, 401]);
  expect(await app.service.untaken()).toEqual([]);
  expect(app.state().auth.isSignedIn).toBe(true);
});

test.each([401, 403, 200])(
  'a refresh answered %d without a token signs out once, and nothing is sent again',
  async status => {
    const { dispatch, service, state, refresh, results } = await duringRefresh();
    const upload = dispatch(renewToken('access-1'));
    await refresh.answer({}, { status });

    expect(await results).toEqual([undefined, undefined]);
    expect(await upload).toBe('signedOut');
    expect(state().auth).toEqual({ isSignedIn: false });
    expect(await service.untaken()).toEqual([]);
    const trail = device.crashReports.flatMap(report => (report.kind === 'breadcrumb' ? report.message : []));
    expect(trail.slice(trail.indexOf('REFRESH_TOKEN') + 1)).toEqual(
      status === 401 ? ['LOG_OUT'] : ['REFRESH_TOKEN_FAIL', 'LOG_OUT'],
    );
  },
);

test.each([503, 429, 408, undefined])(
  'a refresh that ends with %s keeps the session, and the next 401 tries anew',
  async status => {
    const app = await duringRefresh();
    await (status ? app.refresh.answer({}, { status }) : app.refresh.lose());

    expect(await app.results).toMatchObject([
      { type: 'GET_ACCOUNTS_FAIL', payload: undefined },
      { type: 'GET_GROUPS_FAIL', payload: undefined },
    ]);
    expect(app.state().auth).toMatchObject({ isSignedIn: true, authToken: 'access-1' });
    void app.dispatch(getAccounts());
    await expire(app);
    expect(await app.service.untaken()).toEqual([REFRESH]);
  },
);

test('an unreadable refresh token keeps the session; a missing one ends it', async () => {
  const { dispatch, service, state } = await launchSignedIn();
  jest.spyOn(secureStore, 'get').mockRejectedValueOnce(new Error('locked'));
  expect(await dispatch(renewToken('access-1'))).toBe('unreachable');
  expect(state().auth.isSignedIn).toBe(true);

  device.secureStore.delete('refreshToken');
  expect(await dispatch(renewToken('access-1'))).toBe('signedOut');
  expect(state().auth.isSignedIn).toBe(false);
  expect(await service.untaken()).toEqual([]);
});

test('signed out, a 401 is an ordinary failure that wipes nothing', async () => {
  const app = await launch();
  device.localStore.set('flag', 'true');
  device.secureStore.set('refreshToken', 'left over');
  const result = await exchange(
    app,
    app.dispatch(confirmEmail('ada@example.com', '1')),
    { errors: ['No'] },
    { status: 401 },
  );
  expect(result).toMatchObject({ type: 'CONFIRM_EMAIL_FAIL', payload: { status: 401, data: { errors: ['No'] } } });
  expect(await app.service.untaken()).toEqual([]);
  expect(device.localStore.has('flag')).toBe(true);
});

test('what a form sends after its session has ended is dropped', async () => {
  const app = await launch();
  expect(await app.dispatch(deletePost(5))).toBeUndefined();
  expect(await app.service.untaken()).toEqual([]);
});

test('a 401 on the sign-in path never starts a refresh', async () => {
  const app = await launchSignedIn();
  expect((await exchange(app, app.dispatch(signIn(credentials)), {}, { status: 401 }))?.type).toBe('SIGN_IN_FAIL');
  expect(await app.service.untaken()).toEqual([]);
});

test.each([200, 401])("the last user's refresh, answered %d, does nothing to the next user", async status => {
  const app = await duringRefresh();
  app.dispatch(logOut());
  await signInTo(app, tokens(8));
  const own = app.dispatch(renewToken('access-8'));
  const ownRefresh = await app.service.next();

  await app.refresh.answer({}, { status, headers: tokens(2) });
  expect(await app.results).toEqual([undefined, undefined]);
  expect(app.state().auth).toMatchObject({ isSignedIn: true, authToken: 'access-8' });
  expect(device.secureStore.get('refreshToken')).toBe('refresh-8');

  const joining = app.dispatch(renewToken('access-8'));
  expect(await app.service.untaken()).toEqual([]);
  await ownRefresh.answer({}, { headers: tokens(9) });
  expect([await own, await joining]).toEqual(['renewed', 'renewed']);
});

test('a change that is sent again stays in the workspace in which it began', async () => {
  const app = await launchSignedIn();
  void app.dispatch(deletePost(3));
  const first = await app.service.next();
  await switchWorkspace(app, 2);
  await first.answer({}, { status: 401 });
  await (await app.service.next()).answer({}, { headers: tokens(2) });
  expect(await app.service.next()).toMatchObject({ line: first.line, headers: { 'Kavori-Workspace-Id': '1' } });
});
