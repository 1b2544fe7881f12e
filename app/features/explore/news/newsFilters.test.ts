import { latestNewsDefaultFilters } from './newsFilters';

test("the country follows the zone, and one call's choice doesn't reach the next", () => {
  const zones = ['Europe/Rome', 'Africa/Bamako', 'Asia/Tokyo', undefined];
  expect(zones.map(zone => latestNewsDefaultFilters(zone).country.selected.id)).toEqual(['IT', 'US', 'JP', 'US']);
});
