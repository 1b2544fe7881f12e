import type { Account, Customizations, Provider, SelectedAccount, Version } from '@/foundation/records';
import { isFbPage } from '@/foundation/rules/accounts';
import { locationsProvider, providersNotSupportingSignatures } from '@/foundation/tables/networks';
import { accountTraits, includesKind, kindTraits, publishedTraits } from '@/foundation/tables/networkTraits';

/** The account with the signature, watermark and album that its posts start with. */
export const withDefaultOptions = <Entry extends Account>(account: Entry): Entry & SelectedAccount => ({
  ...account,
  selectedSignature: account.signature,
  selectedWatermark: account.watermark,
  selectedAlbumId: account.default_board || account.add_to_google_photos || account.album_id,
});

/** The language of a network's posts where the user has chosen none: that of its first account. */
export const languageOf = (accounts: readonly Account[], network: Provider) =>
  accounts.find(({ provider }) => provider === network)?.language?.toLowerCase() || 'en';

/** The account's key in `groupedLocations`, or undefined if its network supports no locations. */
export const locationGroupOf = (account: Pick<Account, 'provider'>) =>
  locationsProvider.find(({ supportedProviders }) => supportedProviders.includes(account.provider))?.provider;

// Whether an account can use an option, given the post's versions.

export const isGroupOrProfile = ({ type }: Pick<Account, 'type'>) => type === 'fb_group' || type === 'fb_profile';

const isStory = ({ provider }: Pick<Account, 'provider'>, versions: Customizations) =>
  Boolean(kindTraits[provider]?.kinds.includes('story')) && versions[provider]?.details?.type === 'story';

export function takesLocation(account: Pick<Account, 'provider' | 'type'>, versions: Customizations): boolean {
  if (!locationGroupOf(account) || isGroupOrProfile(account) || isStory(account, versions)) return false;
  const type = versions[account.provider]?.type;
  return type !== 'video' && type !== 'gif';
}

export const takesSignature = ({ provider, premium }: Account) =>
  accountTraits[provider]?.signatures === 'premium'
    ? Boolean(premium)
    : !providersNotSupportingSignatures.includes(provider);

export const takesAutoDelete = (account: Account, versions: Customizations) =>
  publishedTraits[account.provider]?.removal !== 'none' && !isGroupOrProfile(account) && !isStory(account, versions);

export const takesComments = (account: Account, versions: Customizations) =>
  publishedTraits[account.provider]?.followUps !== 'none' &&
  (account.provider !== 'facebook' || isFbPage(account)) &&
  !isStory(account, versions);

export const isShareSource = (account: Account, versions: Customizations) => !isStory(account, versions);

/** Whether the user chooses between automatic publishing and a reminder. */
export function offersReminder(
  provider: Provider,
  { details }: Version,
  accounts: readonly Pick<Account, 'type'>[],
): boolean {
  if (!includesKind(kindTraits[provider]?.byHand, details?.type)) return false;
  // Facebook profiles and groups always get a reminder.
  const hasNoChoice =
    accounts.some(({ type }) => type === 'fb_profile') ||
    (accounts.length > 0 && accounts.every(({ type }) => type === 'fb_group'));
  return provider !== 'facebook' || !hasNoChoice;
}
