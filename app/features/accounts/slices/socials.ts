import { createSelector } from '@reduxjs/toolkit';
import {
  CLEAR_SOCIAL_ACCOUNTS,
  CONNECT_BLUESKY_ACCOUNT,
  CONNECT_FB_GROUP_ACCOUNT,
  CONNECT_THREADS_ACCOUNT,
  GET_FACEBOOK_ACCOUNTS,
  GET_GOOGLE_ACCOUNTS,
  GET_INSTAGRAM_ACCOUNTS,
  GET_LINKEDIN_ACCOUNTS,
  GET_MASTODON_ACCOUNTS,
  GET_PINTEREST_ACCOUNTS,
  GET_TELEGRAM_ACCOUNTS,
  GET_THREADS_ACCOUNTS,
  GET_TIKTOK_ACCOUNTS,
  GET_TWITTER_ACCOUNTS,
  GET_WORDPRESS_ACCOUNTS,
  GET_YOUTUBE_ACCOUNTS,
  REAUTHORIZE_BLUESKY,
  type RequestType,
} from '@/core/actionTypes';
import { sliceReducer } from '@/core/store/sliceReducer';
import type { RootState } from '@/core/store/types';
import type { ConnectableAccount, Network } from '@/foundation/records';
import type { OfferedAccount } from '@/foundation/rules/accountConnection';
import { linkedAccount } from '@/foundation/rules/accounts';
import type { getTelegramAccount, OfferCreator } from '../connection/actions';

interface SocialsState {
  /** What the network offered last. */
  accounts?: OfferedAccount[];
  /** The network whose offer is wanted. A late offer from one that the user has left must not take its place. */
  awaitedNetwork?: Network;
  accountsLoading?: boolean;
  connectThreadsAccountLoading?: boolean;
  connectFBGroupAccountLoading?: boolean;
  connectBlueskyAccountLoading?: boolean;
  reauthorizingBlueskyAccountLoading?: boolean;
}

const offers: [RequestType, Network][] = [
  [GET_FACEBOOK_ACCOUNTS, 'facebook'],
  [GET_GOOGLE_ACCOUNTS, 'google'],
  [GET_INSTAGRAM_ACCOUNTS, 'instagram'],
  [GET_LINKEDIN_ACCOUNTS, 'linkedin'],
  [GET_MASTODON_ACCOUNTS, 'mastodon'],
  [GET_PINTEREST_ACCOUNTS, 'pinterest'],
  [GET_THREADS_ACCOUNTS, 'threads'],
  [GET_TIKTOK_ACCOUNTS, 'tiktok'],
  [GET_TWITTER_ACCOUNTS, 'twitter'],
  [GET_WORDPRESS_ACCOUNTS, 'wordpress_oauth'],
  [GET_YOUTUBE_ACCOUNTS, 'youtube'],
];

const stamped = (account: ConnectableAccount, network: Network): OfferedAccount => ({
  ...account,
  provider: account.type === 'ig_business' ? 'instagram' : network,
});

export const socialsReducer = sliceReducer<SocialsState>({}, on => {
  on.loading('accountsLoading', GET_TELEGRAM_ACCOUNTS, ...offers.map(([type]) => type));
  on.loading('connectThreadsAccountLoading', CONNECT_THREADS_ACCOUNT);
  on.loading('connectFBGroupAccountLoading', CONNECT_FB_GROUP_ACCOUNT);
  on.loading('connectBlueskyAccountLoading', CONNECT_BLUESKY_ACCOUNT);
  on.loading('reauthorizingBlueskyAccountLoading', REAUTHORIZE_BLUESKY);

  for (const [type, network] of offers) {
    on.request(type, state => {
      state.awaitedNetwork = network;
    });
    on.success<OfferCreator>(type, (state, { data }) => {
      if (state.awaitedNetwork !== network) return;
      const list = Array.isArray(data) ? data : data?.accounts;
      state.accounts = list?.map(account => stamped(account, network));
    });
  }
  on.success<typeof getTelegramAccount>(GET_TELEGRAM_ACCOUNTS, (state, { data }) => {
    if (!state.awaitedNetwork) state.accounts = data ? [stamped(data, 'telegram')] : undefined;
  });
  on.action(CLEAR_SOCIAL_ACCOUNTS, state => {
    state.accounts = [];
    state.awaitedNetwork = undefined;
  });
});

/** `linked`: the workspace has it already. An owner gets no mark, only the accounts under it. */
export type MarkedAccount = Omit<OfferedAccount, 'accounts'> & {
  linked?: boolean;
  accounts?: (ConnectableAccount & { linked: boolean })[];
};

export const getLinkedAccountsSelector = createSelector(
  (state: RootState) => state.accounts.accounts,
  (state: RootState) => state.socials.accounts,
  (connected, offer) => {
    const mark = <Entry extends { social_id: ConnectableAccount['social_id'] }>(entry: Entry) => ({
      ...entry,
      linked: linkedAccount(connected, entry.social_id),
    });
    return offer?.map(({ accounts, ...entry }): MarkedAccount =>
      accounts ? { ...entry, accounts: accounts.map(mark) } : mark(entry),
    );
  },
);
