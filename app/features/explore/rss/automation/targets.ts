// Where a feed posts. All lists on the screen are derived from one list of picks, so that no account can be lost
// between them or be in two.
import type { Account, Id, RssFeed, TimeslotLabels } from '@/foundation/records';
import { takesShares } from '@/foundation/rules/accounts';
import { hasId, sameId } from '@/foundation/rules/ids';
import { isWordPress } from '@/foundation/tables/networks';

export type FeedAction = RssFeed['action'];

export interface Targets {
  readonly feed: RssFeed;
  /** The user's accounts when the screen opened. */
  readonly accounts: readonly Account[];
  action: FeedAction;
  picked: readonly Account[];
  unpicked: readonly Account[];
  /** By account id. */
  labels: Readonly<Record<Id, string>>;
  /** Set when the answer for auto schedule comes, and unset when auto post is chosen. */
  schedules?: readonly TimeslotLabels[];
  awaitsSchedules: boolean;
}

export type TargetEvent =
  | { type: 'action'; action: FeedAction }
  | { type: 'pick' | 'remove'; account: Account }
  | { type: 'label'; account: Account; label: string }
  | { type: 'schedules'; schedules: readonly TimeslotLabels[] }
  | { type: 'noSchedules' };

const isEligible = (account: Account) => takesShares(account) && !account.locked && !isWordPress(account.provider);

const awaitsApproval = (action: FeedAction, account: Account) =>
  action === 'post_now' && Boolean(account.permissions?.approval_needed);

const savedEntry = (feed: RssFeed, account: Account) => feed.accounts?.find(({ id }) => sameId(id, account.id));

const savedLabels = (feed: RssFeed, accounts: readonly Account[]) =>
  Object.fromEntries(accounts.map(account => [account.id, savedEntry(feed, account)?.label ?? '']));

export const labelsOffered = ({ schedules }: Targets, account: Account) =>
  schedules?.find(({ account_id }) => sameId(account_id, account.id))?.labels ?? [];

const lacksSchedule = (targets: Targets, account: Account) =>
  targets.schedules !== undefined && labelsOffered(targets, account).length === 0;

const savedAction = ({ action }: RssFeed) => (action === 'none' || action === 'post_now' ? action : 'auto_schedule');

/** A saved target stays picked, whatever has become of it. */
export function divideAccounts(feed: RssFeed, accounts: readonly Account[]): Targets {
  const action = savedAction(feed);
  const picked = accounts.filter(account => savedEntry(feed, account));
  const unpicked = accounts.filter(account => isEligible(account) && !picked.includes(account));
  const labels = savedLabels(feed, picked);
  return { feed, accounts, action, picked, unpicked, labels, awaitsSchedules: action === 'auto_schedule' };
}

function withAction(targets: Targets, action: FeedAction): Targets {
  if (action === targets.action) return targets;
  const changed = { ...targets, action, awaitsSchedules: action === 'auto_schedule' };
  if (action !== 'post_now') return changed;
  const setAside = targets.picked.filter(account => lacksSchedule(targets, account));
  const others = targets.picked.filter(account => !setAside.includes(account));
  return { ...changed, picked: [...others, ...setAside], schedules: undefined };
}

const without = (accounts: readonly Account[], account: Account) => accounts.filter(held => held !== account);
const endingIn = (accounts: readonly Account[], account: Account) => [...without(accounts, account), account];

export function changeTargets(targets: Targets, event: TargetEvent): Targets {
  const { feed, picked, unpicked, labels } = targets;
  switch (event.type) {
    case 'action':
      return withAction(targets, event.action);
    case 'pick':
      return { ...targets, picked: endingIn(picked, event.account), unpicked: without(unpicked, event.account) };
    case 'remove':
      return { ...targets, picked: without(picked, event.account), unpicked: endingIn(unpicked, event.account) };
    case 'label':
      return { ...targets, labels: { ...labels, [event.account.id]: event.label } };
    case 'schedules':
      if (!targets.awaitsSchedules) return targets;
      return { ...targets, schedules: event.schedules, labels: savedLabels(feed, picked), awaitsSchedules: false };
    // Without the timeslots, no account can be chosen for auto schedule. A feed that was saved with it stays as it is.
    case 'noSchedules':
      return savedAction(feed) === 'auto_schedule'
        ? { ...targets, awaitsSchedules: false }
        : withAction(targets, 'none');
  }
}

/** An account that needs approval can't post at once. With that action it is in no list, unless saved with it. */
export function listsOf(targets: Targets) {
  const { feed, accounts, action, picked, unpicked } = targets;
  const wasSavedSo = (account: Account) => feed.action === action && savedEntry(feed, account) !== undefined;
  const shown = picked.filter(account => !awaitsApproval(action, account) || wasSavedSo(account));
  return {
    offered: unpicked.filter(account => !awaitsApproval(action, account)),
    chosen: shown.filter(account => !lacksSchedule(targets, account)),
    setAside: shown.filter(account => lacksSchedule(targets, account)),
    hasIneligible: accounts.some(account => !isEligible(account) || awaitsApproval(action, account)),
  };
}

/**
 * The chosen accounts, and the saved ones that this user can't see, unchanged. A saved one is sent as it was saved, so
 * that only another label counts as the user's change.
 */
export function accountsToSend(targets: Targets): RssFeed['accounts'] {
  const { feed, accounts, labels } = targets;
  const visibleIds = accounts.map(({ id }) => id);
  const chosen = listsOf(targets).chosen.map(account => ({
    ...(savedEntry(feed, account) ?? account),
    label: labels[account.id] ?? '',
  }));
  return [...chosen, ...(feed.accounts ?? []).filter(({ id }) => !hasId(visibleIds, id))];
}
