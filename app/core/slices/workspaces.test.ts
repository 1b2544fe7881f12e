import { device } from '@/device/testing';
import { deleteAccount, getAccounts } from '../actions/accounts';
import { getGroups, updateSelectedGroup } from '../actions/groups';
import { getLabels, getLabelsForType } from '../actions/labels';
import { updateWorkspaceId } from '../actions/session';
import { createWorkspace, endOnboarding, getWorkspaces } from '../actions/workspaces';
import { exchange, launchSignedIn, switchWorkspace, type TestApp } from '../testing';

const group = { id: 1, name: 'Shops', accounts: [5], delay: { duration: 0, unit: 'Minute' } };

async function launchFilled() {
  const app = await launchSignedIn();
  await exchange(app, app.dispatch(getAccounts()), [{ id: 5 }, { id: 6 }]);
  await exchange(app, app.dispatch(getGroups()), [group]);
  await exchange(app, app.dispatch(getLabels()), { data: [{ id: 1 }] });
  await exchange(app, app.dispatch(getLabelsForType('medium')), { type: 'medium', data: [{ id: 2 }] });
  app.dispatch(updateSelectedGroup(group));
  return app;
}

test('labels are filed under the kind that the answer names', async () => {
  const { state } = await launchFilled();
  expect(state().labels).toEqual({ labels: [{ id: 1 }], medium: [{ id: 2 }], getLabelsLoading: false });
});

async function create(app: TestApp) {
  const result = app.dispatch(createWorkspace('New', 'Retail'));
  // The list shows which workspaces of that name were there before.
  await (await app.service.next()).answer([]);
  return exchange(app, result, { id: 2 });
}

test.each([
  ['switch', (app: TestApp) => switchWorkspace(app, 2)],
  ['creation', (app: TestApp) => create(app)],
])(
  "a %s makes the workspace current everywhere and drops the old one's records in the same step",
  async (_name, go) => {
    const app = await launchFilled();
    const shown: unknown[] = [];
    app.store.subscribe(() => {
      const { auth, accounts, groups, labels } = app.state();
      if (auth.workspaceId === 2) shown.push([accounts.accounts, groups, labels]);
    });
    await go(app);

    expect(shown).toEqual([[[], { selectedGroup: null }, {}]]);
    expect(device.secureStore.get('kavoriWorkspaceId')).toBe('2');
    void app.dispatch(getAccounts());
    expect((await app.service.next()).headers['Kavori-Workspace-Id']).toBe('2');
  },
);

test('the answer to an older choice of workspace ends no newer switch', async () => {
  const { dispatch, service, state } = await launchSignedIn();
  void dispatch(updateWorkspaceId(7, 2));
  void dispatch(updateWorkspaceId(7, 3));
  await (await service.next()).answer({ workspace_id: 2 });
  expect([state().auth.workspaceId, state().workspaces.enteringId]).toEqual(['1', 3]);
  await (await service.next()).answer({}, { status: 500 });
  expect([state().auth.workspaceId, state().workspaces.enteringId]).toEqual(['1', undefined]);
});

test('the onboarding goes on after a creation until its screen closes, even if a list with the workspace comes', async () => {
  const app = await launchSignedIn();
  await exchange(app, app.dispatch(getWorkspaces()), []);
  app.dispatch(endOnboarding());
  await create(app);
  await exchange(app, app.dispatch(getWorkspaces()), [{ id: 2 }]);
  expect(app.state().workspaces).toMatchObject({ isOnboarded: false, workspaces: [{ id: 2 }] });
  app.dispatch(endOnboarding());
  expect(app.state().workspaces.isOnboarded).toBe(true);
  await exchange(app, app.dispatch(getWorkspaces()), []);
  expect(app.state().workspaces.isOnboarded).toBe(false);
  await exchange(app, app.dispatch(getWorkspaces()), [{ id: 2 }]);
  expect(app.state().workspaces.isOnboarded).toBe(true);
});

test('a deleted account leaves the list without waiting for a reload', async () => {
  const { dispatch, service, state } = await launchFilled();
  void dispatch(deleteAccount({ id: 5 }));
  const call = await service.next();
  expect(call.line).toBe('DELETE /api/v1/workspaces/1/accounts/5');
  await call.answer();
  expect(state().accounts.accounts).toEqual([{ id: 6, name: '' }]);
});
