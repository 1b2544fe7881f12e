import type { Members } from '@/foundation/records';
import { timeFrames, type AnalyticsFilters } from '@/foundation/tables/analyticsFilters';
import { AppStrings } from '@/i18n';
import { analyticsInitialFilters, generateSortByFilters } from './initialFilters';

const members: Members = {
  owner: { id: 1, name: 'Olga', email: 'olga@example.com' },
  members: [{ user: { id: 42, email: 'new@example.com', role: 'editor' }, accounts: [] }],
};

const chosen = ({ timeRange, postType, members: people }: AnalyticsFilters) =>
  [...timeRange, ...postType, ...people].filter(entry => entry.selected).map(entry => entry.name);

const saved: AnalyticsFilters = {
  timeRange: [{ name: timeFrames.thisMonth, state: '', selected: true }],
  postType: [{ name: AppStrings.CALENDAR_REEL, state: 'reel', selected: true }],
  members: [{ name: 'Former name', state: 42, selected: true }],
};

test('saved choices are kept, and leave no trace in the next filters', () => {
  expect(chosen(analyticsInitialFilters(members, saved))).toEqual([
    timeFrames.thisMonth,
    AppStrings.CALENDAR_REEL,
    'new@example.com',
  ]);

  const fresh = analyticsInitialFilters(members, undefined);
  expect(fresh.members.map(({ state }) => state)).toEqual(['', 1, 42]);
  expect(chosen(fresh)).toEqual([
    timeFrames.lastSevenDays,
    AppStrings.CALENDAR_ALL_TYPES,
    AppStrings.CALENDAR_ALL_MEMBERS,
  ]);
});

test('a chosen member who has left gives way to all members', () => {
  expect(chosen(analyticsInitialFilters({ ...members, members: [] }, saved))).toEqual([
    timeFrames.thisMonth,
    AppStrings.CALENDAR_REEL,
    AppStrings.CALENDAR_ALL_MEMBERS,
  ]);
});

test("a tab sorts by its rows' fields, and by its defaults while it has no row", () => {
  expect(generateSortByFilters('hashtags', ['reach'])).toEqual(['reach']);
  expect(generateSortByFilters('postInsights', ['reach', 'likes'])).toEqual(['postType', 'reach', 'likes']);
  expect(generateSortByFilters('postInsights', [])).toHaveLength(11);
  expect(generateSortByFilters('campaigns', ['reach'])).toBeUndefined();
});
