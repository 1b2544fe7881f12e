import { countryOfZone } from '@/foundation/time/countryOfZone';
import { countries, type LatestNewsFilters, latestNewsFiltersOptionsInitialState } from './newsOptions';

/** The news of the country in which the zone lies, if there are any. */
export function latestNewsDefaultFilters(timeZone: string | undefined): LatestNewsFilters {
  const initial = latestNewsFiltersOptionsInitialState;
  const code = countryOfZone(timeZone);
  const selected = countries.find(country => country.id === code) ?? initial.country.selected;
  return { ...initial, country: { ...initial.country, selected, expanded: false } };
}
