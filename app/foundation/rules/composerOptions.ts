import { AppStrings, type TextKey, type Translate } from '@/i18n';
import type { Provider } from '../records';
import { showError } from '../banners';
import { locationsProvider } from '../tables/networks';
import { pollDurationsBySocialNetwork } from '../tables/polls';
import { humanizeSocialNetworkName } from '../utils/text';

/** Whether one of the selected networks takes a place. If none does, a banner names those that do. */
export function canAddLocation(selected: readonly Provider[], translate: Translate): boolean {
  const supported = locationsProvider.flatMap(({ supportedProviders }) => supportedProviders);
  if (selected.some(provider => supported.includes(provider))) return true;

  const names = new Set(supported.map(humanizeSocialNetworkName));
  showError(translate(AppStrings.NEW_POST_LOCATIONS_ONLY_ENABLED_FOR, { providers: [...names].join(', ') }));
  return false;
}

/** A poll's duration if the network offers it, else the network's first. Saved posts hold it as a number. */
export function getCorrectDuration(provider: Provider, duration: string | number | undefined): string {
  const offered = pollDurationsBySocialNetwork[provider] ?? pollDurationsBySocialNetwork.default;
  return (offered.find(({ id }) => id === String(duration)) ?? offered[0]).id;
}

export const reminderInfo = (provider: Provider): TextKey =>
  provider === 'tiktok'
    ? AppStrings.NEW_POST_YOU_WILL_GET_A_REMINDER_TIKTOK
    : AppStrings.NEW_POST_YOU_WILL_GET_A_REMINDER;
