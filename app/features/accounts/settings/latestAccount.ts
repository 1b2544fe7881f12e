import { getAccounts } from '@/core/actions/accounts';
import type { AppThunk } from '@/core/hooks';
import { latestOf } from '@/core/latestOf';
import { inWorkspace } from '@/core/whichWorkspace';
import type { Account } from '@/foundation/records';
import { accountFromId } from '@/foundation/rules/accounts';
import type { ChosenAccount } from './chosenAccount';

/** The account as the service has it now, or else as the app has it: a save also sends what the user hasn't changed. */
export const getLatestAccount =
  ({ account, workspaceId }: ChosenAccount): AppThunk<Promise<Account>> =>
  async dispatch => {
    const accounts = await latestOf(dispatch(inWorkspace(workspaceId, getAccounts(true))), [account]);
    return accountFromId(accounts, account.id) ?? account;
  };
