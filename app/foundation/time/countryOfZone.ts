import zonesByCountry from './zoneCountries.json';

/** The two-letter code of the country in which a time zone lies. */
export function countryOfZone(timeZone: string | undefined): string | undefined {
  if (!timeZone) return undefined;
  return Object.entries(zonesByCountry).find(([, names]) => names.split(' ').includes(timeZone))?.[0];
}
