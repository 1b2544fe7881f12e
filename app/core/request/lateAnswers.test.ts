import { getAccounts } from '../actions/accounts';
import { getGroups } from '../actions/groups';
import { getLabels, getLabelsForPostState, getLabelsForType } from '../actions/labels';
import { getMembers } from '../actions/members';
import { callOffPostWait, changePostState, deletePost, getPost, getPosts, getPostsByDate } from '../actions/posts';
import { getUserProfile, updateProfile } from '../actions/profile';
import { checkForAppUpdate, logOut } from '../actions/session';
import { getWorkspaces } from '../actions/workspaces';
import { GET_ACCOUNTS } from '../actionTypes';
import { exchange, launchSignedIn, signInTo, switchWorkspace } from '../testing';
import { inWorkspace } from '../whichWorkspace';
import { failed, request, succeeded, type RequestAction } from '.';

test("nothing begun before a sign-out reaches the next user's state, flags or callers", async () => {
  const app = await launchSignedIn();
  const results = Promise.all([app.dispatch(getAccounts()), app.dispatch(updateProfile({ name: 'Ada' }))]);
  const [load, change] = [await app.service.next(), await app.service.next()];
  app.dispatch(logOut());
  await signInTo(app);
  void app.dispatch(getAccounts());
  const before = app.state();

  await load.answer([{ id: 5 }]);
  await change.answer({ name: 'Ada' });
  expect(app.state()).toBe(before);
  expect(await results).toEqual([undefined, undefined]);
  expect([succeeded(undefined), failed(undefined)]).toEqual([false, false]);
});

test('a call that is called off ends at once, though its answer may take long', async () => {
  const app = await launchSignedIn();
  const result = app.dispatch(getPost(5, false));
  const call = await app.service.next();
  app.dispatch(callOffPostWait());
  expect(await result).toBeUndefined();
  const before = app.state();
  expect(before.posts.postLoading).toBe(false);
  await call.answer({ id: 5 });
  expect(app.state()).toBe(before);
});

test('the release check counts across a sign-out, and its record outlives one', async () => {
  const app = await launchSignedIn();
  const release = { minimum: { ios: '9', android: '9' } };
  const result = app.dispatch(checkForAppUpdate());
  app.dispatch(logOut());
  expect(succeeded(await exchange(app, result, release))).toBe(true);
  app.dispatch(logOut());
  expect(app.state().auth).toEqual({ isSignedIn: false, appVersion: release });
});

describe('after a workspace switch', () => {
  test.each([200, 500])('a load answered %d is dropped and lowers its flag', async status => {
    const app = await launchSignedIn();
    const result = app.dispatch(getAccounts());
    const old = await app.service.next();
    await switchWorkspace(app, 2);
    await old.answer([{ id: 5 }], { status });
    expect(await result).toBeUndefined();
    expect(app.state().accounts).toEqual({ accounts: [], getAccountsLoading: false });
  });

  test('the flag stays up while a newer load runs', async () => {
    const app = await launchSignedIn();
    const older = app.dispatch(getAccounts());
    const old = await app.service.next();
    await switchWorkspace(app, 2);
    const newer = app.dispatch(getAccounts());
    await old.answer([{ id: 5 }]);
    expect(await older).toBeUndefined();
    expect(app.state().accounts.getAccountsLoading).toBe(true);
    await exchange(app, newer, [{ id: 6 }]);
    expect(app.state().accounts).toEqual({ accounts: [{ id: 6, name: '' }], getAccountsLoading: false });
  });

  test("a load for the old one is for its caller alone, and leaves the new one's flag up", async () => {
    const app = await launchSignedIn();
    await switchWorkspace(app, 2);
    const own = app.dispatch(getAccounts());
    const call = await app.service.next();
    const old = await exchange(app, app.dispatch(inWorkspace(1, getAccounts())), [{ id: 5 }]);
    expect(succeeded(old)).toBe(true);
    expect(app.state().accounts).toEqual({ accounts: [], getAccountsLoading: true });
    await call.answer([{ id: 6 }]);
    expect(succeeded(await own)).toBe(true);
    expect(app.state().accounts).toEqual({ accounts: [{ id: 6, name: '' }], getAccountsLoading: false });
  });

  test("a change's result reaches its caller, but not the new workspace's state", async () => {
    const app = await launchSignedIn();
    const result = app.dispatch(request(GET_ACCOUNTS, { url: '/change', method: 'put' }));
    const old = await app.service.next();
    await switchWorkspace(app, 2);
    await old.answer([{ id: 5 }]);
    expect(succeeded(await result)).toBe(true);
    expect(app.state().accounts).toEqual({ accounts: [], getAccountsLoading: false });
  });

  test("a load of the user's own still counts", async () => {
    const app = await launchSignedIn();
    void app.dispatch(getWorkspaces());
    const old = await app.service.next();
    await switchWorkspace(app, 2);
    await old.answer([{ id: 1 }]);
    expect(app.state().workspaces.isOnboarded).toBe(true);
  });
});

test('the same workspace id as a number is no switch', async () => {
  const app = await launchSignedIn();
  await exchange(app, app.dispatch(getAccounts()), [{ id: 5 }]);
  const result = app.dispatch(getAccounts());
  const call = await app.service.next();
  await switchWorkspace(app, 1);
  expect(app.state().accounts.accounts).toHaveLength(1);
  await call.answer([]);
  expect(succeeded(await result)).toBe(true);
});

test.each<['accounts' | 'groups' | 'labels' | 'members', RequestAction, (id: number) => object]>([
  ['accounts', getAccounts(), id => [{ id }]],
  ['groups', getGroups(), id => [{ id }]],
  ['labels', getLabels(), id => ({ data: [{ id }] })],
  ['members', getMembers(1), id => ({ members: [{ user: { id } }] })],
])('the newest load of the %s wins, and every caller gets its result', async (slice, load, bodyWith) => {
  const { dispatch, service, state } = await launchSignedIn();
  const results = Promise.all([dispatch(load), dispatch(load), dispatch(load)]);
  const [slow, early, newest] = [await service.next(), await service.next(), await service.next()];
  const before = state()[slice];
  await early.answer(bodyWith(2));
  expect(state()[slice]).toEqual(before);

  await newest.answer(bodyWith(3));
  expect((await results).map(result => succeeded(result) && result.payload)).toMatchObject(
    Array(3).fill({ data: bodyWith(3) }),
  );
  const after = state()[slice];
  await slow.answer(bodyWith(1));
  expect(state()[slice]).toEqual(after);
});

test('a load that left before a change asks again, and undoes nothing that the change has answered', async () => {
  const app = await launchSignedIn();
  await exchange(app, app.dispatch(getPosts({ page: 0 })), { posts: [{ id: 5, state: 'pending' }, { id: 6 }] });
  const reload = app.dispatch(getPosts({ page: 0 }));
  const early = await app.service.next();
  await exchange(app, app.dispatch(changePostState(5, 'scheduled')), { id: 5, state: 'scheduled' });
  await exchange(app, app.dispatch(deletePost(6)), { deleted_ids: [6] });
  await exchange(app, app.dispatch(getLabels()), { data: [] });

  await early.answer({ posts: [{ id: 5, state: 'pending' }, { id: 6 }] });
  expect(app.state().posts).toMatchObject({ posts: { posts: [{ id: 5, state: 'scheduled' }] }, postsLoading: true });
  await exchange(app, reload, { posts: [{ id: 5, state: 'approved' }] });
  expect(app.state().posts).toMatchObject({ posts: { posts: [{ state: 'approved' }] }, postsLoading: false });
  expect(await app.service.untaken()).toEqual([]);
});

const page = (n: number, query = 'a') => getPosts({ page: n, query });

test.each<[string, RequestAction, RequestAction, boolean]>([
  ['another search', page(0), page(0, 'b'), false],
  ['a later page of another search', page(0), page(1, 'b'), false],
  ['the same page again', page(1), page(1), false],
  ['a reload from the first page', page(2), page(0), false],
  ['a date range', page(0), getPostsByDate({ from: '2026-01-01', to: '2026-01-31' }), false],
  ['the next page', page(1), page(2), true],
  ['labels of the same kind', getLabelsForPostState('draft'), getLabelsForPostState('failed'), false],
  ['labels of another kind', getLabelsForPostState('draft'), getLabelsForType('medium'), true],
  ['a load that does not ask for the newest only', getUserProfile(), getUserProfile(), true],
])('whether an older call still counts after %s', async (_name, older, newer, counts) => {
  const { dispatch, service } = await launchSignedIn();
  const results = Promise.all([dispatch(older), dispatch(newer)]);
  const calls = [await service.next(), await service.next()];
  for (const call of calls.reverse()) await call.answer({ type: 'post', data: [], posts: [] });
  expect((await results).map(succeeded)).toEqual([counts, true]);
});
