import { secureStore } from '@/device/secureStore';
import { device, playConnection } from '@/device/testing';
import { uploadDataUri } from '@/features/composer-state';
import { USER_AGENT } from '@/foundation/config';
import { getAccounts } from '../actions/accounts';
import { addMember } from '../actions/members';
import { getPostNotes } from '../actions/notes';
import { getPost, getPosts } from '../actions/posts';
import { getUserProfile, updateProfile, updateUserInformation } from '../actions/profile';
import { checkForAppUpdate, signIn } from '../actions/session';
import { deleteScheduledPosts, updateSocialAccountImage } from '../actions/socialAccountSettings';
import { getWorkspaces } from '../actions/workspaces';
import { GET_ACCOUNTS, GET_LABELS, successOf } from '../actionTypes';
import { credentials, exchange, launch, launchSignedIn, pass, switchWorkspace } from '../testing';
import { failed, firstError, request, succeeded, type RequestAction } from '.';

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
  expect(slice).toEqual({ accounts: [{ id: 5, name: '' }], getAccountsLoading: false });
  if (!succeeded(result)) throw new Error('expected a success');
  expect(result.payload.data[0]?.id).toBe(5);
  expect(result.payload).toMatchObject({ status: 202, headers: { 'x-total': '1' }, config: { sourceAction: action } });
});

test('a silent load raises no flag', async () => {
  const { dispatch, state } = await launchSignedIn();
  void dispatch(getAccounts(true));
  expect(state().accounts.getAccountsLoading).toBe(false);
});

/** The launch of a signed-in user, whose credentials are still in the secure store alone. */
function relaunch() {
  device.localStore.set('root', JSON.stringify({ version: 1, auth: { isSignedIn: true } }));
  return launch();
}

test('the stored credentials serve until the store has its own, but never the sign-in', async () => {
  device.secureStore.set('authorizationToken', 'stored').set('kavoriWorkspaceId', '4');
  const { dispatch, service } = await relaunch();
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

test('the release check does not wait for the secure store', async () => {
  const { dispatch, service } = await launch();
  jest.spyOn(secureStore, 'get').mockReturnValue(new Promise(() => {}));
  void dispatch(checkForAppUpdate());
  expect(await service.untaken()).toEqual(['GET /api/v1/mobile/releases']);
});

test('a rename that goes out after a switch names its own workspace, in the path and in the header', async () => {
  const app = await launchSignedIn();
  await switchWorkspace(app, 2);
  void app.dispatch(updateSocialAccountImage({ name: 'Late' }, 1, 5));
  expect(await app.service.next()).toMatchObject({
    line: 'PUT /api/v1/workspaces/1/accounts/5/update_profile',
    headers: { 'Kavori-Workspace-Id': '1' },
  });
});

test('a call without an answer fails without a payload', async () => {
  const { dispatch, service, state } = await launchSignedIn();
  const result = dispatch(getAccounts());
  await (await service.next()).lose();
  expect(await result).toMatchObject({ type: 'GET_ACCOUNTS_FAIL', payload: undefined });
  expect(state().accounts.getAccountsLoading).toBe(false);
});

test('a secure store that cannot be read fails the call', async () => {
  const { dispatch, service } = await relaunch();
  jest.spyOn(secureStore, 'get').mockRejectedValue(new Error('locked'));
  expect(failed(await dispatch(getAccounts()))).toBe(true);
  expect(await service.untaken()).toEqual([]);
});

const HTML = { 'Content-Type': 'text/html' };

test.each([
  ['<html>Hotel</html>', {}, false],
  ['Please <a>sign in</a>', HTML, false],
  ['', {}, true],
  [' ', HTML, true],
  ['{}', HTML, true],
  ['OK', {}, true],
  ['{"id": 1, "te', {}, false],
  ['', { 'Content-Length': '40' }, false],
  ['', { 'Content-Length': '20', 'Content-Encoding': 'gzip' }, true],
])('whether a change that is answered %j with %j has succeeded', async (body, headers, isSuccess) => {
  const app = await launchSignedIn();
  const result = await exchange(app, app.dispatch(deleteScheduledPosts(1, 5)), body, { headers });
  expect([succeeded(result), failed(result)]).toEqual([isSuccess, !isSuccess]);
});

test.each(['', 'null', '"text"', '<html>Hotel</html>', 'the other shape'])(
  'the answer %j fails and replaces neither a list nor a record',
  async body => {
    const app = await launchSignedIn();
    await exchange(app, app.dispatch(getWorkspaces()), [{ id: 1 }]);
    await exchange(app, app.dispatch(getUserProfile()), { name: 'Ada' });
    const [forList, forRecord] = body === 'the other shape' ? [{}, []] : [body, body];

    expect(failed(await exchange(app, app.dispatch(getWorkspaces()), forList))).toBe(true);
    expect(failed(await exchange(app, app.dispatch(updateProfile({ name: 'Eve' })), forRecord))).toBe(true);
    expect(app.state().workspaces).toMatchObject({ workspaces: [{ id: 1 }], isOnboarded: true });
    expect(app.state().users.userProfile).toEqual({ name: 'Ada' });
  },
);

test('an empty list stands for an empty record by ids, and no other list for a record', async () => {
  const app = await launchSignedIn();
  expect(await exchange(app, app.dispatch(getPostNotes(1)), [])).toMatchObject({ payload: { data: {} } });
  expect(failed(await exchange(app, app.dispatch(getPostNotes(1)), [{ id: 5 }]))).toBe(true);
});

const GENERAL = 'Something went wrong. Please try again.';
const UNSURE = 'No answer came, but this may have gone through. Check before you try again.';

const invitation = addMember(1, { email: 'eve@example.com', role: 'editor', accounts: [] });

test.each<[string, RequestAction, number, string]>([
  ['a load', getAccounts(), 60_000, GENERAL],
  ['an edit', updateProfile({ name: 'Ada' }), 60_000, GENERAL],
  ['a sign-in', signIn(credentials), 60_000, GENERAL],
  ['an invitation', invitation, 60_000, UNSURE],
  ['an edited picture', uploadDataUri('data:image/png;base64,AAAA'), 600_000, GENERAL],
  ['a picked picture', updateUserInformation({ uri: 'blob:1' }), 600_000, GENERAL],
])('over a silent connection %s ends', async (_name, action, limit, text) => {
  const { dispatch, service } = await launchSignedIn();
  const end = jest.fn();
  void dispatch(action).then(end);
  await service.next();
  await pass(limit - 1);
  expect(end).not.toHaveBeenCalled();
  await pass(1);
  expect(firstError(end.mock.calls[0]?.[0])).toBe(text);
});

test('what was sent offline has certainly not arrived', async () => {
  playConnection(false);
  const { dispatch, service } = await launchSignedIn();
  const result = dispatch(invitation);
  await (await service.next()).lose();
  expect(firstError(await result)).toBe(GENERAL);
});

test('an answer that a reducer trips over is a reported failure, not a rejection', async () => {
  const app = await launchSignedIn();
  const unchecked = request(GET_LABELS, { url: '/labels', method: 'get' });
  expect(failed(await exchange(app, app.dispatch(unchecked), 'null'))).toBe(true);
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
  const { dispatch, service } = await launchSignedIn();
  void dispatch(getPost(id));
  expect(await service.untaken()).toEqual([`GET /api/v1/posts/${segment}`]);
});

test.each(['.', '..', ''])('a call with the id %j fails without being sent', async id => {
  const { dispatch, service } = await launchSignedIn();
  expect(failed(await dispatch(getPost(id)))).toBe(true);
  expect(await service.untaken()).toEqual([]);
});

test('a query holds no bare bracket, at which iOS would encode it twice', async () => {
  const { dispatch, service } = await launchSignedIn();
  void dispatch(getPosts({ page: 0, labelIds: [3], query: 'a [b]' }));
  expect((await service.next()).address.split('?')[1]).toBe('page=0&labels%5B%5D=3&query=a%20%5Bb%5D');
});

test.each([
  [{ errors: ['Too long', 'Too late'], message: 'No' }, 'Too long'],
  [{ errors: 'Too long' }, 'Too long'],
  [{ errors: [], message: 'Wrong password' }, 'Wrong password'],
  [{ error: 'Unprocessable Entity', message: 'Wrong password' }, 'Wrong password'],
  [{ errors: [{ code: 1 }, ' '] }, GENERAL],
  [{ errors: { name: ['is missing'] } }, GENERAL],
  ['<html>Bad gateway</html>', GENERAL],
  ['null', GENERAL],
])('the refusal %j reads %j', async (body, text) => {
  const app = await launchSignedIn();
  const result = await exchange(app, app.dispatch(getAccounts()), body, { status: 422 });
  expect(firstError(result)).toBe(text);
  expect(firstError(result, 'Ours')).toBe(text === GENERAL ? 'Ours' : text);
});

test('a lone `error` is told only where the caller has no text of its own', () => {
  const result = { payload: { data: { error: 'Bad Request' } } };
  expect([firstError(result), firstError(result, 'Ours')]).toEqual(['Bad Request', 'Ours']);
});
