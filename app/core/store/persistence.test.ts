import { localStore } from '@/device/localStorage';
import { device } from '@/device/testing';
import { getAccounts } from '../actions/accounts';
import { getUserProfile, setHideAllModals, setRemount, updateThemeMode } from '../actions/profile';
import { logOut, signIn } from '../actions/session';
import { getWorkspaces } from '../actions/workspaces';
import { credentials, exchange, launch, launchSignedIn } from '../testing';

async function launchUsed() {
  const app = await launchSignedIn();
  await exchange(app, app.dispatch(getAccounts()), [{ id: 5 }]);
  await exchange(app, app.dispatch(getWorkspaces()), [{ id: 1 }]);
  await exchange(app, app.dispatch(getUserProfile()), { id: 7, open_ai_key: 'sk-secret' });
  return app;
}

afterEach(() => jest.restoreAllMocks());

test('a restart brings back the saved slices without secrets, flags and signals, and no other slice', async () => {
  const initial = (await launch()).state();
  const { dispatch } = await launchUsed();
  for (const busy of [getAccounts(), getUserProfile(), signIn(credentials), setRemount(true), setHideAllModals(true)])
    dispatch(busy);
  dispatch(updateThemeMode('dark'));

  const { auth, users, accounts, workspaces } = (await launch()).state();
  expect(auth).toEqual({ isSignedIn: true, workspaceId: '1', mustEnable: false });
  expect(users).toEqual({ themeMode: 'dark', userProfile: { id: 7 } });
  expect(accounts).toEqual({ accounts: [{ id: 5, name: '' }] });
  expect(workspaces).toEqual(initial.workspaces);
});

test('a loading flag costs no write', async () => {
  const app = await launchUsed();
  const write = jest.spyOn(localStore, 'set');
  await exchange(app, app.dispatch(getAccounts()), {}, { status: 500 });
  expect(write).not.toHaveBeenCalled();
});

test('a sign-out leaves nothing in the store, on the device or for the next launch', async () => {
  const signedOut = { ...(await launch()).state(), auth: { isSignedIn: false } };
  const { dispatch, state } = await launchUsed();
  device.localStore.set('HAS_REVIEWED', 'true');
  device.secureStore.set('deviceId', 'stays');
  dispatch(logOut());

  expect(state()).toEqual(signedOut);
  expect(device.splashHidden).toBe(true);
  expect([[...device.secureStore.keys()], [...device.localStore.keys()]]).toEqual([
    ['deviceId'],
    ['hasOldPushRegistration', 'root'],
  ]);
  expect((await launch()).state()).toEqual(signedOut);
});

test.each(['{"version":1,"au', '[]', '{"version":0,"users":{"themeMode":"dark"}}'])(
  'the entry %s costs the saved slices, but not the session',
  async entry => {
    const initial = (await launch()).state();
    await launchUsed();
    device.localStore.set('root', entry);
    expect((await launch()).state()).toEqual({ ...initial, auth: { isSignedIn: true, workspaceId: '1' } });
  },
);

test('so does a storage that refuses to be read', async () => {
  await launchUsed();
  jest.spyOn(localStore, 'get').mockRejectedValueOnce(new Error('broken'));
  expect((await launch()).state().auth).toEqual({ isSignedIn: true, workspaceId: '1' });
});

test('a slice that was saved as something else starts anew', async () => {
  const initial = (await launch()).state();
  device.localStore.set('root', '{"version":1,"users":"x","accounts":{},"auth":null}');
  expect((await launch()).state()).toEqual(initial);
});

test('the app runs on a local storage that fails', async () => {
  for (const operation of ['get', 'set', 'clear'] as const)
    jest.spyOn(localStore, operation).mockRejectedValue(new Error('broken'));
  const { dispatch, state } = await launchUsed();
  expect(state().accounts.accounts).toHaveLength(1);
  dispatch(logOut());
  expect(state().auth.isSignedIn).toBe(false);
});
