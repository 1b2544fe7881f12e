import { getUserProfile } from '@/core/actions/profile';
import { logOut } from '@/core/actions/session';
import { getWorkspaces } from '@/core/actions/workspaces';
import { exchange, launchSignedIn, signInTo, switchWorkspace, type TestApp } from '@/core/testing';
import { loadHomeAhead, takeAhead } from './loads';

// The indexes of these features also name components, which plain Node can't run.
jest.mock('@/features/analytics', () => ({
  ...jest.requireActual<object>('@/features/analytics/actions/charts'),
  ...jest.requireActual<object>('@/features/analytics/actions/competitors'),
}));
jest.mock('@/features/explore', () => jest.requireActual<object>('@/features/explore/actions/trending'));

async function restore(app: TestApp, profile = {}) {
  await exchange(app, app.dispatch(getWorkspaces()), [{ id: 1 }, { id: 2 }]);
  await exchange(app, app.dispatch(getUserProfile()), { id: 7, workspace: 1, settings: {}, ...profile });
}

async function askedAhead(app: TestApp) {
  app.dispatch(loadHomeAhead());
  const lines = await app.service.untaken();
  for (const _line of lines) await app.service.next();
  return lines;
}

const take = (app: TestApp) => (['sections', 'recent'] as const).filter(name => app.dispatch(takeAhead(name)));

async function signInAnew(app: TestApp) {
  app.dispatch(logOut());
  await signInTo(app);
  await restore(app);
}

test.each([
  ['in its session and workspace', () => {}, ['sections', 'recent']],
  ['after the next sign-in', signInAnew, []],
  ['in another workspace', (app: TestApp) => switchWorkspace(app, 2), []],
])('what the home has asked for ahead counts %s', async (_when, happen, taken) => {
  const app = await launchSignedIn();
  await restore(app);
  expect(await askedAhead(app)).toHaveLength(6);

  await happen(app);

  expect(take(app)).toEqual(taken);
  expect(take(app)).toEqual([]);
});

test('nothing is asked for a user who has no home', async () => {
  const app = await launchSignedIn();
  await restore(app, { post_actions: false });
  expect(await askedAhead(app)).toEqual([]);
});
