import { exchange, launchSignedIn, pass } from '../testing';
import { getAccounts } from './accounts';
import { getUserProfile } from './profile';
import { followOthers, followToWorkspace, loadMissing } from './workspaceLoads';

const missing = ['GET /api/v1/groups', 'GET /api/v1/labels', 'GET /api/v1/workspaces/1/members'];

test('what a load has failed to bring is asked for again, and nothing else', async () => {
  const { dispatch, service } = await launchSignedIn();
  dispatch(loadMissing());
  dispatch(loadMissing());
  expect(await service.untaken()).toEqual(missing);
  await (await service.next()).answer({}, { status: 500 });
  await (await service.next()).answer({ data: [] });
  await (await service.next()).answer({ members: [] });

  dispatch(loadMissing());
  expect(await service.untaken()).toEqual(['GET /api/v1/groups']);
});

test('what has failed to load at the launch comes with the connection, however soon that is back', async () => {
  const app = await launchSignedIn();
  const comeBack = followOthers(app.dispatch);
  await exchange(app, app.dispatch(getAccounts()), {}, { status: 500 });
  void comeBack();
  void comeBack();
  expect(await app.service.untaken()).toEqual(['GET /api/v1/accounts', ...missing]);
  for (const body of [[{ id: 1 }], [], { data: [] }, {}]) await (await app.service.next()).answer(body);
  void comeBack();
  expect([await app.service.untaken(), app.state().accounts.accounts]).toMatchObject([[], [{ id: 1 }]]);
});

test('whoever comes back after a while gets what others have changed, without a sign of loading or of its failure', async () => {
  const app = await launchSignedIn();
  await exchange(app, app.dispatch(getAccounts()), []);
  app.dispatch(loadMissing());
  for (const body of [[], { data: [] }, {}]) await (await app.service.next()).answer(body);
  const comeBack = followOthers(app.dispatch);
  void comeBack();
  expect(await app.service.untaken()).toEqual([]);

  await pass(30_000);
  void comeBack();
  void comeBack();
  expect(await app.service.untaken()).toEqual([
    'GET /api/v1/accounts',
    'GET /api/v1/groups',
    'GET /api/v1/workspaces',
    'GET /api/v1/users/me',
    'GET /api/v1/workspaces/1/members',
  ]);
  const { accounts, groups, workspaces, users, members } = app.state();
  expect(JSON.stringify([accounts, groups, workspaces, users, members])).not.toMatch(/Loading":true/);
  for (let call = 0; call < 5; call++) await (await app.service.next()).answer({}, { status: 500 });
  expect(app.state().accounts.hasLoadFailed).toBeUndefined();

  // A return just after a failure tries again. Accounts that have not changed are not drawn again.
  void comeBack();
  await (await app.service.next()).answer([]);
  expect(app.state().accounts.accounts).toBe(accounts.accounts);
  for (let call = 0; call < 4; call++) await (await app.service.next()).answer({}, { status: 403 });

  // A refusal counts as an answer: nothing is loaded again.
  void comeBack();
  expect(await app.service.untaken()).toEqual([]);
});

test('a clock that was set back on a journey keeps back nothing that others have changed', async () => {
  const app = await launchSignedIn();
  const comeBack = followOthers(app.dispatch);
  jest.setSystemTime(Date.now() - 3_600_000);
  void comeBack();
  expect(await app.service.untaken()).toContain('GET /api/v1/users/me');
});

test('a silent load that overtakes a loud one leaves its sign of loading, and its failure shows', async () => {
  const { dispatch, service, state } = await launchSignedIn();
  void dispatch(getAccounts());
  void dispatch(getAccounts(true));
  await (await service.next()).answer([]);
  expect(state().accounts.getAccountsLoading).toBe(true);
  await (await service.next()).answer({}, { status: 500 });
  expect(state().accounts).toMatchObject({ getAccountsLoading: false, hasLoadFailed: true });
});

test('whoever follows to another workspace waits for what the next screen needs, not for the members', async () => {
  const app = await launchSignedIn();
  await exchange(app, app.dispatch(getUserProfile()), { id: 7, workspace: 1 });
  const arrive = jest.fn();
  void app.dispatch(followToWorkspace(2)).then(arrive);
  for (const body of [{ workspace_id: 2 }, [{ id: 2 }], { id: 7, workspace: 2 }, [], [], { data: [] }])
    await (await app.service.next()).answer(body);
  expect(arrive).toHaveBeenCalledWith(true);
});
