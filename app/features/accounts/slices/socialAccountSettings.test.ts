import { deleteAccount, getAccounts } from '@/core/actions/accounts';
import {
  deleteScheduledPosts,
  moveWorkspace,
  putPinterestDefaultBoard,
  setChosenAccount,
  syncSocialAccountInfo,
  toggleFlagForDeleteScheduledPosts,
} from '@/core/actions/socialAccountSettings';
import { exchange, launchSignedIn, switchWorkspace, type TestApp } from '@/core/testing';
import type { Account } from '@/foundation/records';

const account = (id: number, name = `Account ${id}`): Account => ({
  id,
  name,
  social_id: String(id),
  picture: null,
  provider: 'pinterest',
  type: 'pinterest',
  permissions: { can_access: true },
});

let app: TestApp;
const settings = () => app.state().socialAccountSettings;

beforeEach(async () => {
  app = await launchSignedIn();
  app.dispatch(setChosenAccount(account(1)));
});

test('an answer replaces the chosen account, a refusal does not', async () => {
  const saving = app.dispatch(putPinterestDefaultBoard(1, 5));
  expect(settings().putPinterestDefaultBoardLoading).toBe(true);
  await exchange(app, saving, { ...account(1), default_board: 5 });
  await exchange(app, app.dispatch(putPinterestDefaultBoard(1, 6)), account(1, 'Refused'), { status: 422 });

  expect(settings()).toMatchObject({
    chosenAccount: { name: 'Account 1', default_board: 5 },
    putPinterestDefaultBoardLoading: false,
  });
});

test('a request for the account before touches neither the next one nor its flags', async () => {
  void app.dispatch(syncSocialAccountInfo('pinterest', 1));
  const late = await app.service.next();
  app.dispatch(setChosenAccount(account(2)));
  expect(settings().syncSocialAccountInfoLoading).toBeFalsy();

  void app.dispatch(syncSocialAccountInfo('pinterest', 2));
  await late.answer(account(1, 'Synced'));
  expect(settings()).toMatchObject({ chosenAccount: account(2), syncSocialAccountInfoLoading: true });
});

test.each<[string, (id: number) => Promise<unknown>]>([
  ['moved', id => app.dispatch(moveWorkspace(9, id))],
  ['removed', id => app.dispatch(deleteAccount({ id }))],
])('only the account that was %s stops being the chosen one', async (_, change) => {
  await exchange(app, change(2));
  await exchange(app, change(1), {}, { status: 403 });
  expect(settings().chosenAccount).toEqual(account(1));

  await exchange(app, change(1));
  expect(settings().chosenAccount).toBeUndefined();
});

test('the chosen account follows what a colleague has changed, and ends with the account', async () => {
  await exchange(app, app.dispatch(getAccounts()), [account(2), account(1, 'Renamed')]);
  expect(settings().chosenAccount?.name).toBe('Renamed');
  await exchange(app, app.dispatch(getAccounts()), [account(2)]);
  expect(settings().chosenAccount).toBeUndefined();
});

test('the chosen account does not follow into another workspace', async () => {
  await switchWorkspace(app, 2);
  expect(settings().chosenAccount).toBeUndefined();
});

test.each<[string, () => Promise<unknown>]>([
  ['deleted', () => app.dispatch(deleteScheduledPosts(1, 1))],
  ['moved', () => app.dispatch(moveWorkspace(9, 1))],
  ['removed with their account', () => app.dispatch(deleteAccount({ id: 1 }))],
])(
  'the posts list hears that scheduled posts were %s, perhaps without an answer, until it has reacted',
  async (_, change) => {
    void change();
    await (await app.service.next()).lose();
    app.dispatch(setChosenAccount(account(2)));
    expect(settings().deletedAllScheduledPosts).toBe(true);

    app.dispatch(toggleFlagForDeleteScheduledPosts());
    expect(settings().deletedAllScheduledPosts).toBe(false);
  },
);
