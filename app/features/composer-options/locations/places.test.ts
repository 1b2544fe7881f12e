import { account, facebook, instagram } from '@/features/composer-state/testing';
import { withAccountPlace, withGroupPlace, withGroupsApplied, withOwnPlace, type Places } from './places';

const threads = account(9, 'threads');
const eligible = [facebook, instagram, threads];
const [berlin, oslo] = [{ name: 'Berlin' }, { name: 'Oslo' }];

test("a group's place reaches its own accounts, returns over their custom ones, and leaves with them", () => {
  const grouped = withGroupPlace({ locations: {}, groupedLocations: {} }, eligible, 'facebook', berlin);
  const custom = withAccountPlace(withAccountPlace(grouped, instagram, oslo), threads, oslo);
  // As it comes back from the device's storage.
  expect(withOwnPlace(JSON.parse(JSON.stringify(grouped)) as Places, eligible, 'facebook')).toEqual([]);
  expect(custom.locations).toEqual({ 1: berlin, 2: oslo, 9: oslo });
  expect(withGroupsApplied(custom, eligible).locations).toEqual({ 1: berlin, 2: berlin, 9: oslo });
  expect(withOwnPlace(custom, eligible, 'facebook')).toEqual([instagram]);
  expect(withOwnPlace(custom, eligible, 'threads')).toEqual([threads]);
  expect(withGroupPlace(custom, eligible, 'facebook', null)).toStrictEqual({
    locations: { 9: oslo },
    groupedLocations: {},
  });
});
