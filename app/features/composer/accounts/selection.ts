// What a tap on an account, on "Select All", on "Clear All" and on a group does.
import { updateSelectedGroup } from '@/core/actions/groups';
import type { AppThunk } from '@/core/hooks';
import {
  clearSelectedAccounts,
  getSelectedAccountsSelector,
  newPostSelectAccount,
  newPostSelectAccounts,
  syncTikTokInfo,
  togglePostDelay,
  updateDelay,
  type OfferedAccount,
} from '@/features/composer-state';
import { showError } from '@/foundation/banners';
import type { AccountGroup, Duration } from '@/foundation/records';
import { checkIfAllSelected } from '@/foundation/rules/accounts';
import { sameId } from '@/foundation/rules/ids';
import { isWordPress, providersNotAllowingMultipleAccountsSelection } from '@/foundation/tables/networks';
import { accountTraits } from '@/foundation/tables/networkTraits';
import { AppStrings, translate, type TextKey } from '@/i18n';

const noDelay: Duration = { duration: 0, unit: 'Minute' };

/** Whether the account can be posted to. If not, an error says why. */
function mayPostTo({ provider, permissions }: OfferedAccount, withoutAccess: TextKey): boolean {
  if (!isWordPress(provider) && permissions?.can_access) return true;
  showError(translate(isWordPress(provider) ? AppStrings.NEW_POST_WORDPRESS_NOT_SUPPORTED : withoutAccess));
  return false;
}

const postable = (accounts: OfferedAccount[]) =>
  accounts.filter(account => mayPostTo(account, AppStrings.NEW_POST_NOT_SELECTED_LOCKED));

const setDelay =
  ({ duration, unit }: Duration): AppThunk =>
  dispatch => {
    dispatch(togglePostDelay(duration !== 0));
    dispatch(updateDelay(duration, unit));
  };

export const toggleAccount =
  (account: OfferedAccount): AppThunk =>
  (dispatch, getState) => {
    const { provider, id, selected } = account;
    if (getState().newPost.editMode) return;
    // A selected account can always be taken off the post, even if it has lost its access since.
    if (!selected && !mayPostTo(account, AppStrings.NEW_POST_REAUTHENTICATION_REQUIRED)) return;
    if (accountTraits[provider]?.isRefreshed) void dispatch(syncTikTokInfo(provider, id));
    dispatch(newPostSelectAccount(account));
    dispatch(updateSelectedGroup(null));
  };

export const selectOnlyAccount = (): AppThunk => (dispatch, getState) => {
  const [only, ...others] = getSelectedAccountsSelector(getState());
  if (only && others.length === 0 && !only.selected) dispatch(toggleAccount(only));
};

/** Unselects all accounts if they are all selected already. */
export const selectAll = (): AppThunk => (dispatch, getState) => {
  const offered = getSelectedAccountsSelector(getState());
  const allSelected = checkIfAllSelected(offered);
  const accounts = postable(offered);
  const fitsIn = ({ provider }: OfferedAccount, index: number, all: OfferedAccount[]) =>
    !providersNotAllowingMultipleAccountsSelection.includes(provider) ||
    all.findIndex(other => other.provider === provider) === index;

  dispatch(setDelay(noDelay));
  if (accounts.length > 0) dispatch(updateSelectedGroup(null));
  const toggled = allSelected ? accounts : accounts.filter(({ selected }) => !selected).filter(fitsIn);
  dispatch(newPostSelectAccounts(toggled));
};

export const clearAll = (): AppThunk => dispatch => {
  dispatch(clearSelectedAccounts());
  dispatch(setDelay(noDelay));
  dispatch(updateSelectedGroup(null));
};

export const selectGroup =
  (group: AccountGroup): AppThunk =>
  (dispatch, getState) => {
    const offered = getSelectedAccountsSelector(getState());
    // An account that a group names twice would be unselected again.
    const members = new Set(group.accounts.flatMap(id => offered.filter(account => sameId(account.id, id))));

    dispatch(clearSelectedAccounts());
    dispatch(setDelay(group.delay ?? noDelay));
    dispatch(newPostSelectAccounts(postable([...members])));
    dispatch(updateSelectedGroup(group));
  };
