// Which of the networks' options a version shows.
import type { NewPostState } from '@/features/composer-state';
import type { Account, Provider, Version } from '@/foundation/records';
import { isPhotoOrVideo } from '@/foundation/rules/versions';

type Accounts = readonly Pick<Account, 'provider' | 'type' | 'link_in_bio'>[];

/** What the user posts by hand takes no options. */
export const isAutomatic = ({ details }: Version) => !details?.reminder;

export function offersDocument({ customizations, editMode }: Pick<NewPostState, 'customizations' | 'editMode'>) {
  const { media, type, state } = customizations.linkedin ?? {};
  return Boolean(media?.length) && type !== 'video' && type !== 'gif' && !(editMode && state === 'published');
}

/** For how many of the network's selected accounts the version can carry an address. */
export function linkInBioReach(provider: Provider, version: Version, accounts: Accounts): 'none' | 'some' | 'all' {
  if (!isPhotoOrVideo(version)) return 'none';
  if (provider === 'pinterest') return 'all';
  const own = accounts.filter(account => account.provider === provider);
  if (!isAutomatic(version) || !own.some(account => account.link_in_bio)) return 'none';
  return own.every(account => account.link_in_bio) ? 'all' : 'some';
}
