import type { AccountType } from '@/foundation/records';
import type { OfferedAccount } from '@/foundation/rules/accountConnection';
import type { MarkedAccount } from '../slices/socials';
import {
  getFacebookAccounts,
  getGoogleAccounts,
  getInstagramAccounts,
  getLinkedinAccounts,
  getMastodonAccounts,
  getPinterestAccounts,
  getThreadsAccounts,
  getTikTokAccounts,
  getTwitterAccounts,
  getWordpressAccounts,
  getYoutubeAccounts,
  type OfferCreator,
} from './actions';

interface OfferKind {
  type: AccountType;
  ask: OfferCreator;
  /** The offer lists owners, with the accounts to add under them. */
  isNested?: true;
}

const offerKinds: OfferKind[] = [
  { type: 'fb_group', ask: getFacebookAccounts, isNested: true },
  { type: 'fb_location', ask: getFacebookAccounts, isNested: true },
  { type: 'fb_page', ask: getFacebookAccounts },
  { type: 'fb_profile', ask: getFacebookAccounts },
  { type: 'google', ask: getGoogleAccounts, isNested: true },
  { type: 'ig_business', ask: getFacebookAccounts },
  { type: 'in_page', ask: getLinkedinAccounts },
  { type: 'in_profile', ask: getLinkedinAccounts },
  { type: 'instagram', ask: getInstagramAccounts },
  { type: 'mastodon', ask: getMastodonAccounts },
  { type: 'pinterest', ask: getPinterestAccounts },
  { type: 'threads', ask: getThreadsAccounts },
  { type: 'tiktok', ask: getTikTokAccounts },
  { type: 'twitter', ask: getTwitterAccounts },
  { type: 'wordpress', ask: getWordpressAccounts },
  { type: 'youtube', ask: getYoutubeAccounts },
];

/** By the `type` of a connect link, which may hold anything. */
export const offerKindOf = (type: string | undefined) => offerKinds.find(kind => kind.type === type);

export interface OfferRow {
  id: string;
  account: OfferedAccount & { linked?: boolean };
  /** In a nested offer: those who run the account, and so may post to it. */
  owners?: MarkedAccount[];
}

export function rowsOf(offer: readonly MarkedAccount[], isNested: boolean | undefined): OfferRow[] {
  if (!isNested) return offer.map(account => ({ id: String(account.social_id), account }));

  // An account that several owners run is still one account: its menu offers them all.
  const rows = new Map<string, Required<OfferRow>>();
  for (const owner of offer) {
    for (const account of owner.accounts ?? []) {
      const id = String(account.social_id);
      const row = rows.get(id) ?? { id, account: { provider: owner.provider, ...account }, owners: [] };
      row.owners.push(owner);
      rows.set(id, row);
    }
  }
  return [...rows.values()];
}
