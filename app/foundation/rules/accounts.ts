import type { Account, AccountType, ConnectableAccount, Id, Network } from '../records';
import { isWordPress } from '../tables/networks';
import { accountTraits } from '../tables/networkTraits';
import { sameId } from './ids';

type Listed<Entry> = readonly (Entry | null | undefined)[] | null | undefined;

export function accountFromId<Entry extends { id: Id }>(accounts: Listed<Entry>, id: Id | null | undefined) {
  return accounts?.find((account): account is Entry => account != null && account.id === id);
}

export const postAccount = accountFromId;
export const competitorAccount = accountFromId;

export const isSelectedAccount = (selected: Listed<{ id: Id }>, id: Id | null | undefined) =>
  accountFromId(selected, id) !== undefined;

/** Whether the workspace has already connected what a network knows by `socialId`. */
export const linkedAccount = (accounts: readonly Pick<Account, 'social_id'>[], socialId: Id) =>
  accounts.some(account => sameId(account.social_id, socialId));

/** WordPress sites do not count. */
export const checkIfAllSelected = (accounts: readonly { provider?: Network; selected?: boolean }[]) =>
  accounts.every(({ provider, selected }) => selected || isWordPress(provider));

/** Whether posts of other accounts and of feeds can be passed on to it. A pin needs a board to land on. */
export const takesShares = ({ provider, permissions, default_board }: Account) =>
  accountTraits[provider]?.takesShares !== false &&
  Boolean(permissions?.can_access) &&
  (provider !== 'pinterest' || Boolean(default_board));

/** A page, or an account that is posted to in the name of one. */
export const isFbPage = ({ type, admins }: Pick<Account, 'type' | 'admins'>) =>
  type === 'fb_page' || admins?.find(admin => admin.default)?.type === 'fb_page';

/** Facebook's pictures are records until the account is connected, and addresses afterwards. */
export function accountPicture({
  type,
  picture,
  cover,
}: Partial<Pick<ConnectableAccount, 'type' | 'picture' | 'cover'>>): string | undefined {
  if (type === 'fb_event' && cover) return cover.source;
  return typeof picture === 'string' ? picture : picture?.data.url;
}

const networkOfType: Partial<Record<AccountType, Network>> = {
  fb_page: 'facebook',
  fb_group: 'facebook',
  fb_location: 'facebook',
  ig_business: 'facebook',
  in_profile: 'linkedin',
  in_page: 'linkedin',
  twitter: 'twitter',
  pinterest: 'pinterest',
  google: 'google',
  youtube: 'youtube',
  tiktok: 'tiktok',
  mastodon: 'mastodon',
  wordpress: 'wordpress_oauth',
};

/** The network whose sign-in lists accounts of this type. Not an account's `provider`, and missing for some types. */
export const providerFromType = (type: AccountType) => networkOfType[type];
