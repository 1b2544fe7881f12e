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
import { autoshareWithout, heldGroupLocations, isAmong, withoutAccounts } from './accountMaps';
import { withSharedCard } from './cards';
import { changes, storePayload, withNetworks, type Changes, type NewPostRules } from './changes';
import { withinCreatorInfo, withVersionFor } from './networkVersion';
import { noOptions, type NewPostState } from './state';
import { isCustomized } from './versions';

/** Only these accounts stay selected. */
const keepOnly = (selectedAccounts: SelectedAccount[]): Changes => ({
  selectedAccounts,
  customizingProvider: selectedAccounts[0]?.provider ?? 'default',
});

function drop(state: NewPostState, ids: readonly Id[]): Changes {
  const remaining = state.selectedAccounts.filter(({ id }) => !isAmong(ids, id));
  return {
    ...keepOnly(remaining),
    autoshare: autoshareWithout(state, ids),
    groupedLocations: heldGroupLocations(state, remaining, state.locations),
  };
}

/** The comments were written for the account, and wait for it. */
const unselect = (state: NewPostState, ids: readonly Id[]): Changes => ({
  ...drop(state, ids),
  locations: withoutAccounts(state.locations, ids),
  autoDelete: withoutAccounts(state.autoDelete, ids),
});

function select(state: NewPostState, account: SelectedAccount): Changes {
  const { provider } = account;
  const takesOnlyOne = providersNotAllowingMultipleAccountsSelection.includes(provider);
  const others = state.selectedAccounts.filter(other => !takesOnlyOne || other.provider !== provider);
  const customizations = withVersionFor(state, account);

  const isShared = state.autoshare?.some(({ selectedAccount }) => selectedAccount.id === account.id);
  const group = !state.customizingLocation && takesLocation(account, customizations) && locationGroupOf(account);
  const place = group && state.groupedLocations[group];
  return {
    selectedAccounts: [...others, account],
    customizations,
    customizingProvider: state.customizing ? state.customizingProvider : provider,
    autoshare:
      state.autoshare && !isShared
        ? [...state.autoshare, { selectedAccount: account, text: '', selectedToShare: [] }]
        : state.autoshare,
    locations: place ? { ...state.locations, [account.id]: place } : state.locations,
  };
}

function toggle(state: NewPostState, account: SelectedAccount): Changes {
  const wasSelected = isSelectedAccount(state.selectedAccounts, account.id);
  const { customizations = state.customizations, ...changed } = wasSelected
    ? unselect(state, [account.id])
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
    changes((state, { accounts }) => drop(state, accounts)),
  );
  on.action(
    CLEAR_SELECTED_ACCOUNTS,
    changes(() => ({ ...keepOnly([]), failures: null })),
  );
  // A push message can switch the workspace under the composer. An edit stays what it is, and where it belongs.
  on.workspaceLeft(
    changes((state, _entered, left) => {
      if (state.editMode) return { workspaceId: state.workspaceId ?? left };
      // What was written for a network alone goes along. Other details may name a community of the account.
      const versions = !isCustomized(state) && {
        customizations: { default: state.customizations.default },
        setAside: {},
      };
      return { ...keepOnly([]), ...noOptions, ...versions, failures: null };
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
