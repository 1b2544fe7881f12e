// What becomes of the options that are kept for each account when accounts come and go.
import type { Id, PostDetails } from '@/foundation/records';
import { sameId } from '@/foundation/rules/ids';
import { isSame } from '@/foundation/utils/isSame';
import { locationGroupOf } from '../accountOptions';
import type { NewPostState } from './state';

export const isAmong = (ids: readonly Id[], id: Id) => ids.some(other => sameId(other, id));

export const withoutAccounts = <Value>(map: Record<Id, Value> | undefined, ids: readonly Id[]): Record<Id, Value> =>
  Object.fromEntries(Object.entries(map ?? {}).filter(([id]) => !isAmong(ids, id)));

/** Auto-share without these accounts, or null (off) if nothing would be shared any more. */
export function autoshareWithout({ autoshare }: NewPostState, ids: readonly Id[]) {
  const entries = autoshare?.filter(({ selectedAccount }) => !isAmong(ids, selectedAccount.id));
  return entries?.some(({ selectedToShare }) => selectedToShare.length > 0) ? entries : null;
}

/** Without the places that no selected account has any more: the next account of the group would get them. */
export function heldGroupLocations({ groupedLocations, locations, selectedAccounts }: NewPostState) {
  const isHeld = ([group, place]: [string, unknown]) =>
    selectedAccounts.some(account => locationGroupOf(account) === group && isSame(locations[account.id], place));
  return Object.fromEntries(Object.entries(groupedLocations).filter(isHeld));
}

/** Without the places that a cleared selection has left behind: they were meant for this post, not for the next. */
export const heldLocations = ({ locations, selectedAccounts }: NewPostState) =>
  Object.fromEntries(Object.entries(locations).filter(([id]) => selectedAccounts.some(one => sameId(one.id, id))));

const accountDetails = ['community', 'sponsor', 'language', 'privacy', 'comment', 'duet', 'stitch'] as const;

/** The details that concern a single account. Accounts of one network that are selected together share them. */
export const ownDetailsOf = (details: PostDetails | undefined, shared?: PostDetails): PostDetails =>
  Object.fromEntries(accountDetails.map(name => [name, shared?.[name] ?? details?.[name]]));
