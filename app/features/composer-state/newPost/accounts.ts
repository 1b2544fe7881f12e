import {
  CLEAR_SELECTED_ACCOUNTS,
  NEW_POST_CUSTOMIZING,
  NEW_POST_CUSTOMIZING_PROVIDER,
  NEW_POST_SELECT_ACCOUNT,
  NEW_POST_SELECT_ACCOUNTS,
  NEW_POST_UNSELECT_ACCOUNTS,
  SYNC_TIKTOK_INFO,
  UPDATE_ALL_SELECTED,
  UPDATE_SEARCH_ACCOUNTS,
} from '@/core/actionTypes';
import type { Id, SelectedAccount } from '@/foundation/records';
import { isSelectedAccount } from '@/foundation/rules/accounts';
import { sameId } from '@/foundation/rules/ids';
import { providersNotAllowingMultipleAccountsSelection } from '@/foundation/tables/networks';
import { locationGroupOf, takesLocation } from '../accountOptions';
import type {
  newPostSelectAccount,
  newPostSelectAccounts,
  newPostSetCustomizing,
  newPostSetCustomizingProvider,
  newPostUnselectAccounts,
  syncTikTokInfo,
  updateAllSelected,
  updateSearchAccounts,
} from '../actions/accounts';
import { autoshareWithout, isAmong, ownDetailsOf, withoutAccounts } from './accountMaps';
import { withSharedCard } from './cards';
import { changes, storePayload, withNetworks, type Changes, type NewPostRules } from './changes';
import { withinCreatorInfo, withVersionFor } from './networkVersion';
import { noOptions, type NewPostState } from './state';
import { isCustomized } from './versions';

/** Takes accounts off the post. `ownDetails` keeps what was chosen for them alone, in case they come back. */
function without(state: NewPostState, hasLeft: (account: SelectedAccount) => boolean) {
  const selectedAccounts = state.selectedAccounts.filter(account => !hasLeft(account));
  const ownDetails = { ...state.ownDetails };
  for (const { id, provider } of state.selectedAccounts.filter(hasLeft)) {
    const details = state.customizations[provider]?.details;
    if (details) ownDetails[id] = ownDetailsOf(details);
  }
  const [first] = selectedAccounts;
  return { selectedAccounts, ownDetails, customizingProvider: first?.provider ?? 'default' } satisfies Changes;
}

const withoutAny = (state: NewPostState) => without(state, () => true);

const unselect = (state: NewPostState, ids: readonly Id[]): Changes => ({
  ...without(state, ({ id }) => isAmong(ids, id)),
  autoshare: autoshareWithout(state, ids),
});

/**
 * For accounts that have got the post. If the user selects them again, it is for another text, so neither their
 * versions nor Customize are kept for them.
 */
const unselectServed = (state: NewPostState, ids: readonly Id[]): Changes => ({
  ...withNetworks({ ...state, ...unselect(state, ids) }),
  setAside: state.setAside,
  ownDetails: state.ownDetails,
  customizesAgain: false,
});

/** Also removes their places and auto-delete. The follow-up comments stay, in case the accounts come back. */
const unselectByTap = (state: NewPostState, ids: readonly Id[]): Changes => ({
  ...unselect(state, ids),
  locations: withoutAccounts(state.locations, ids),
  autoDelete: withoutAccounts(state.autoDelete, ids),
});

function select(state: NewPostState, account: SelectedAccount): Changes {
  const { provider } = account;
  const takesOnlyOne = providersNotAllowingMultipleAccountsSelection.includes(provider);
  const remaining = without(state, other => takesOnlyOne && other.provider === provider);
  const customizations = withVersionFor({ ...state, ...remaining }, account);

  const hasEntry = state.autoshare?.some(({ selectedAccount }) => selectedAccount.id === account.id);
  const group = !state.customizingLocation && takesLocation(account, customizations) && locationGroupOf(account);
  const place = group && state.groupedLocations[group];
  return {
    ...remaining,
    selectedAccounts: [...remaining.selectedAccounts, account],
    customizations,
    customizingProvider: state.customizing ? state.customizingProvider : provider,
    autoshare:
      state.autoshare && !hasEntry
        ? [...state.autoshare, { selectedAccount: account, text: '', selectedToShare: [] }]
        : state.autoshare,
    locations: place ? { ...state.locations, [account.id]: place } : state.locations,
  };
}

function toggle(state: NewPostState, account: SelectedAccount): Changes {
  const wasSelected = isSelectedAccount(state.selectedAccounts, account.id);
  const { customizations = state.customizations, ...changed } = wasSelected
    ? unselectByTap(state, [account.id])
    : select(state, account);
  const failures = state.failures && state.failures.filter(({ account_id }) => !sameId(account_id, account.id));
  return {
    ...changed,
    customizations: isCustomized(state) ? customizations : withSharedCard(customizations),
    failures,
  };
}

export function accountRules(on: NewPostRules) {
  on.action<typeof newPostSelectAccount>(
    NEW_POST_SELECT_ACCOUNT,
    changes((state, { account }) => toggle(state, account)),
  );
  on.action<typeof newPostSelectAccounts>(
    NEW_POST_SELECT_ACCOUNTS,
    changes((state, { accounts }) => {
      const chosen = accounts.reduce(
        (reached, account) => withNetworks({ ...reached, ...toggle(reached, account) }),
        state,
      );
      const [first = 'default' as const] = chosen.selectedProviders;
      return state.customizing ? chosen : { ...chosen, customizingProvider: first };
    }),
  );
  on.action<typeof newPostUnselectAccounts>(
    NEW_POST_UNSELECT_ACCOUNTS,
    changes((state, { accounts, areServed }) => (areServed ? unselectServed : unselect)(state, accounts)),
  );
  on.action(
    CLEAR_SELECTED_ACCOUNTS,
    changes(state => ({ ...withoutAny(state), failures: null })),
  );
  // A push message can switch the workspace under the composer. An edited post stays as it is, in its own workspace.
  on.workspaceLeft(
    changes((state, _entered, left) => {
      if (state.editMode) return { workspaceId: state.workspaceId ?? left };
      // Without Customize, only the common version comes along: the others may name an old account's community.
      const versions = !isCustomized(state) && {
        customizations: { default: state.customizations.default },
        setAside: {},
        chosenKinds: {},
        chosenReminders: {},
      };
      // Files that are still being picked were meant for the old workspace.
      return { ...withoutAny(state), ...noOptions, ...versions, pick: undefined, failures: null };
    }),
  );

  on.success<typeof syncTikTokInfo>(
    SYNC_TIKTOK_INFO,
    changes(({ selectedAccounts, customizations }, { data }) => {
      if (!isSelectedAccount(selectedAccounts, data.id)) return undefined;
      return {
        customizations: withinCreatorInfo(customizations, data),
        selectedAccounts: selectedAccounts.map(account => (account.id === data.id ? { ...account, ...data } : account)),
      };
    }),
  );

  on.action<typeof newPostSetCustomizing>(
    NEW_POST_CUSTOMIZING,
    changes(({ selectedProviders: [first = 'default' as const] }, { customizing }) => ({
      customizing,
      customizesAgain: false,
      customizingProvider: customizing ? first : 'default',
    })),
  );
  on.action<typeof newPostSetCustomizingProvider>(NEW_POST_CUSTOMIZING_PROVIDER, storePayload);
  on.action<typeof updateAllSelected>(UPDATE_ALL_SELECTED, storePayload);
  on.action<typeof updateSearchAccounts>(UPDATE_SEARCH_ACCOUNTS, (state, { searchValue }) => {
    state.searchAccountsValue = searchValue;
  });
}
