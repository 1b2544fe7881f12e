// The options that are kept for each account, when accounts come and go.
import type { Id, PostDetails } from '@/foundation/records';
import { sameId } from '@/foundation/rules/ids';
import { isSame } from '@/foundation/utils/isSame';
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

/** A group's place that no selected account holds any more would come back with the next one. */
export function heldGroupLocations({ groupedLocations, locations, selectedAccounts }: NewPostState) {
  const isHeld = ([group, place]: [string, unknown]) =>
    selectedAccounts.some(account => locationGroupOf(account) === group && isSame(locations[account.id], place));
  return Object.fromEntries(Object.entries(groupedLocations).filter(isHeld));
}

/** A cleared selection leaves its places behind, which were meant for this post. */
export const heldLocations = ({ locations, selectedAccounts }: NewPostState) =>
  Object.fromEntries(Object.entries(locations).filter(([id]) => selectedAccounts.some(one => sameId(one.id, id))));

const accountDetails = ['community', 'sponsor', 'language', 'privacy', 'comment', 'duet', 'stitch'] as const;

/** What says something of one account alone. Accounts that are selected together share it. */
export const ownDetailsOf = (details: PostDetails | undefined, shared?: PostDetails): PostDetails =>
  Object.fromEntries(accountDetails.map(name => [name, shared?.[name] ?? details?.[name]]));
