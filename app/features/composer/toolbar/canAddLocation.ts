import { showError } from '@/foundation/banners';
import type { Provider } from '@/foundation/records';
import { locationsProvider } from '@/foundation/tables/networks';
import { humanizeSocialNetworkName } from '@/foundation/utils/text';
import { AppStrings, type Translate } from '@/i18n';

/** Whether one of the selected networks takes a place. If none does, a banner names those that do. */
export function canAddLocation(selected: readonly Provider[], translate: Translate): boolean {
  const supported = locationsProvider.flatMap(({ supportedProviders }) => supportedProviders);
  if (selected.some(provider => supported.includes(provider))) return true;

  const names = new Set(supported.map(humanizeSocialNetworkName));
  showError(translate(AppStrings.NEW_POST_LOCATIONS_ONLY_ENABLED_FOR, { providers: [...names].join(', ') }));
  return false;
}
