// The working copy of the post's places. Only `locations` is sent; `groupedLocations` is what the group rows show.
import { locationGroupOf, type NewPostState } from '@/features/composer-state';
import type { Account, Id, Network, Place } from '@/foundation/records';
import { locationsProvider } from '@/foundation/tables/networks';
import { isSame } from '@/foundation/utils/isSame';

export type Places = Pick<NewPostState, 'locations' | 'groupedLocations'>;

function withEntry<Map extends object>(map: Map, key: Id, place: Place | null): Map {
  const others = Object.entries(map).filter(([other]) => other !== String(key));
  return Object.fromEntries(place ? [...others, [key, place]] : others) as Map;
}

export const withAccountPlace = (places: Places, { id }: Account, place: Place | null): Places => ({
  ...places,
  locations: withEntry(places.locations, id, place),
});

export const withGroupPlace = (places: Places, eligible: readonly Account[], group: Network, place: Place | null) =>
  eligible
    .filter(account => locationGroupOf(account) === group)
    .reduce<Places>((result, account) => withAccountPlace(result, account, place), {
      ...places,
      groupedLocations: withEntry(places.groupedLocations, group, place),
    });

/** Gives each account its group's place. If the group has none, its accounts keep their own. */
export const withGroupsApplied = (places: Places, eligible: readonly Account[]) =>
  locationsProvider.reduce((result, { provider }) => {
    const place = places.groupedLocations[provider];
    return place ? withGroupPlace(result, eligible, provider, place) : result;
  }, places);

/** The accounts whose place differs from their group's. They need rows of their own: these places are sent too. */
export const withOwnPlace = ({ locations, groupedLocations }: Places, eligible: readonly Account[], group: Network) =>
  eligible.filter(account => {
    const place = locations[account.id];
    return locationGroupOf(account) === group && place && !isSame(place, groupedLocations[group]);
  });

/** The groups of the selected networks, even if none of their accounts can take a place. */
export const groupsOf = (selected: readonly Network[]) =>
  locationsProvider
    .map(({ provider, supportedProviders }) => ({
      group: provider,
      providers: supportedProviders.filter(network => selected.some(other => other === network)),
    }))
    .filter(({ providers }) => providers.length > 0);
