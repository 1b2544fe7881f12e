import type { Account, Customizations, SelectedAccount } from '@/foundation/records';
import { locationsProvider } from '@/foundation/tables/networks';

/** The account with the signature, watermark and album that its posts start with. */
export const withDefaultOptions = <Entry extends Account>(account: Entry): Entry & SelectedAccount => ({
  ...account,
  selectedSignature: account.signature,
  selectedWatermark: account.watermark,
  selectedAlbumId: account.default_board || account.add_to_google_photos || account.album_id,
});

/** The key in `groupedLocations` that serves the account. None where its network takes no places. */
export const locationGroupOf = (account: Pick<Account, 'provider'>) =>
  locationsProvider.find(({ supportedProviders }) => supportedProviders.includes(account.provider))?.provider;

/** Whether the account's post, as it stands, can carry a place. */
export function takesLocation(account: Pick<Account, 'provider' | 'type'>, versions: Customizations): boolean {
  if (!locationGroupOf(account) || account.type === 'fb_group' || account.type === 'fb_profile') return false;
  const version = versions[account.provider];
  return version?.details?.type !== 'story' && version?.type !== 'video' && version?.type !== 'gif';
}
