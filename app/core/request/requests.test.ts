import { secureStore } from '@/device/secureStore';
import { device } from '@/device/testing';
import { USER_AGENT } from '@/foundation/config';
import { getAccounts } from '../actions/accounts';
import { getLabels } from '../actions/labels';
import { deletePost, getPost } from '../actions/posts';
import { signIn } from '../actions/session';
import { GET_ACCOUNTS, successOf } from '../actionTypes';
import { credentials, exchange, launch, launchSignedIn } from '../testing';
import { failed, firstError, succeeded } from '.';

afterEach(() => jest.restoreAllMocks());

test('a call raises its flag, carries the credentials, and resolves after the reducers have seen its answer', async () => {
  const { dispatch, service, state } = await launchSignedIn();
  const action = getAccounts();
  const seen = dispatch(action).then(result => ({ result, slice: state().accounts }));
  expect(state().accounts.getAccountsLoading).toBe(true);

  const call = await service.next();
  expect(call.headers).toEqual({
    Accept: 'application/json',
    Authorization: 'access-1',
    'Kavori-Workspace-Id': '1',
    'User-Agent': USER_AGENT,
  });
  await call.answer([{ id: 5 }], { status: 202, headers: { 'X-Total': '1' } });

  const { result, slice } = await seen;
  expect(slice).toEqual({ accounts: [{ id: 5 }], getAccountsLoading: false });
  if (!succeeded(result)) throw new Error('expected a success');
  expect(result.payload.data[0]?.id).toBe(5);
  expect(result.payload).toMatchObject({ status: 202, headers: { 'x-total': '1' }, config: { sourceAction: action } });
});

test('a silent load raises no flag', async () => {
  const { dispatch, state } = await launch();
  void dispatch(getAccounts(true));
  expect(state().accounts.getAccountsLoading).toBe(false);
});

test('the stored credentials serve until the store has its own, but never the sign-in', async () => {
  device.secureStore.set('authorizationToken', 'stored').set('kavoriWorkspaceId', '4');
  const { dispatch, service } = await launch();
  void dispatch(getAccounts());
  expect((await service.next()).headers).toMatchObject({ Authorization: 'stored', 'Kavori-Workspace-Id': '4' });
  void dispatch(signIn(credentials));
  expect(Object.keys((await service.next()).headers)).toEqual([
    'Accept',
    'Content-Type',
    'X-Device-Id',
    'Mobile-User-Agent',
    'User-Agent',
  ]);
});

test('a call without an answer fails without a payload', async () => {
  const { dispatch, service, state } = await launchSignedIn();
  const result = dispatch(getAccounts());
  await (await service.next()).lose();
  expect(await result).toMatchObject({ type: 'GET_ACCOUNTS_FAIL', payload: undefined });
  expect(state().accounts.getAccountsLoading).toBe(false);
});

test('a secure store that cannot be read fails the call', async () => {
  const { dispatch, service } = await launch();
  jest.spyOn(secureStore, 'get').mockRejectedValue(new Error('locked'));
  expect(failed(await dispatch(getAccounts()))).toBe(true);
  expect(await service.untaken()).toEqual([]);
});

test('a load that is answered with a web page fails and replaces nothing; a change needs no body', async () => {
  const app = await launchSignedIn();
  await exchange(app, app.dispatch(getAccounts()), [{ id: 5 }]);
  expect(failed(await exchange(app, app.dispatch(getAccounts()), '<html>Hotel</html>'))).toBe(true);
  expect(app.state().accounts.accounts).toEqual([{ id: 5 }]);
  expect(succeeded(await exchange(app, app.dispatch(deletePost(1)), '', { status: 204 }))).toBe(true);
});

test('an answer that a reducer trips over is a reported failure, not a rejection', async () => {
  const app = await launchSignedIn();
  expect(failed(await exchange(app, app.dispatch(getLabels()), 'null'))).toBe(true);
  expect(app.state().labels.getLabelsLoading).toBe(false);
  expect(device.crashReports.filter(report => report.kind === 'error')).toHaveLength(1);
});

test('a result that holds a request sends nothing', async () => {
  const { dispatch, service } = await launch();
  const sourceAction = getAccounts();
  dispatch({ type: successOf(GET_ACCOUNTS), payload: { ...sourceAction.payload, data: [] }, meta: { sourceAction } });
  expect(await service.untaken()).toEqual([]);
});

test.each([
  ['1/destroy_single?x=#', '1%2Fdestroy_single%3Fx%3D%23'],
  ['../users', '..%2Fusers'],
  ['%2e%2e', '%252e%252e'],
  ['\uD83D', '%EF%BF%BD'],
])('the id %j stays one segment of its path', async (id, segment) => {
  const { dispatch, service } = await launch();
  void dispatch(getPost(id));
  expect(await service.untaken()).toEqual([`GET /api/v1/posts/${segment}`]);
});

test.each(['.', '..', ''])('a call with the id %j fails without being sent', async id => {
  const { dispatch, service } = await launch();
  expect(failed(await dispatch(getPost(id)))).toBe(true);
  expect(await service.untaken()).toEqual([]);
});

const GENERAL = 'Something went wrong. Please try again.';

test.each([
  [{ errors: ['Too long', 'Too late'], message: 'No' }, 'Too long'],
  [{ errors: 'Too long' }, 'Too long'],
  [{ errors: [], message: 'Wrong password' }, 'Wrong password'],
  [{ errors: [{ code: 1 }, ' '] }, GENERAL],
  [{ errors: { name: ['is missing'] } }, GENERAL],
  ['<html>Bad gateway</html>', GENERAL],
  ['null', GENERAL],
])('the refusal %j reads %j', async (body, text) => {
  const app = await launch();
  const result = await exchange(app, app.dispatch(getAccounts()), body, { status: 422 });
  expect(firstError(result)).toBe(text);
  expect(firstError(result, 'Ours')).toBe(text === GENERAL ? 'Ours' : text);
});
