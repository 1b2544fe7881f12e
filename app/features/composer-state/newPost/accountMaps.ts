// The options that are kept for each account, when accounts come and go.
import type { Id, SelectedAccount } from '@/foundation/records';
import { sameId } from '@/foundation/rules/ids';
import { locationGroupOf } from '../accountOptions';
import type { NewPostState } from './state';

export const isAmong = (ids: readonly Id[], id: Id) => ids.some(other => sameId(other, id));

export const withoutAccounts = <Value>(map: Record<Id, Value> | undefined, ids: readonly Id[]): Record<Id, Value> =>
  Object.fromEntries(Object.entries(map ?? {}).filter(([id]) => !isAmong(ids, id)));

/** Off once nobody is left to share anything. */
export function autoshareWithout({ autoshare }: NewPostState, ids: readonly Id[]) {
  const entries = autoshare?.filter(({ selectedAccount }) => !isAmong(ids, selectedAccount.id));
  return entries?.some(({ selectedToShare }) => selectedToShare.length > 0) ? entries : null;
}

/** A group's place that no selected account holds any more would be shown, but not sent. */
export function heldGroupLocations(
  { groupedLocations }: NewPostState,
  accounts: readonly SelectedAccount[],
  locations: NewPostState['locations'],
): NewPostState['groupedLocations'] {
  const isHeld = (group: string) =>
    accounts.some(account => locationGroupOf(account) === group && locations[account.id]);
  return Object.fromEntries(Object.entries(groupedLocations).filter(([group]) => isHeld(group)));
}

/** A cleared selection leaves its places behind, which were meant for this post. */
export function heldLocations(state: NewPostState): Pick<NewPostState, 'locations' | 'groupedLocations'> {
  const { locations, selectedAccounts } = state;
  const left = Object.keys(locations).filter(id => !selectedAccounts.some(account => sameId(account.id, id)));
  const held = withoutAccounts(locations, left);
  return { locations: held, groupedLocations: heldGroupLocations(state, selectedAccounts, held) };
}
