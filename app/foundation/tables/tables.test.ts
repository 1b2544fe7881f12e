import { playPlatform } from '@/device/testing/platform';
import { postInsightsections } from '@/features/analytics/filters/sorting';
import { freeTools } from '@/features/tools/catalogue/tools';
import { themeColors } from '../theme/palettes';
import { keyOfLocale, localeOfKey } from './interfaceLanguages';
import { charLimit } from './limits';
import { postStateFilters } from './postFilters';
import { tabsForPlan } from './tabs';

test.each([
  [[], 500],
  [[1000, 5000], 1000],
  [[undefined, 1000], 1000],
  [[undefined], 500],
  [[0, 1000], 500],
])('Mastodon servers that allow %j characters give a limit of %i', (limits, limit) => {
  const accounts = limits.map(characters => ({ provider: 'mastodon' as const, characters }));
  expect(charLimit([{ provider: 'twitter', characters: 10 }, ...accounts]).mastodon).toBe(limit);
});

test("Telegram's captions are shorter than its texts", () => {
  expect(charLimit([], { type: 'gif' }).telegram).toBe(1024);
  expect(charLimit([], { type: 'link' }).telegram).toBe(4096);
  expect(charLimit().telegram).toBe(4096);
});

test('only a profile that denies post actions loses tabs', () => {
  expect(tabsForPlan({ post_actions: false })).toEqual(['explore', 'posts', 'analytics']);
  expect(tabsForPlan({})).toHaveLength(5);
  expect(tabsForPlan(undefined)).toHaveLength(5);
});

test('no two state filters head the list alike', () => {
  const headings = Object.values(postStateFilters)
    .flat()
    .map(filter => ('longName' in filter ? filter.longName : filter.name));
  expect(new Set(headings).size).toBe(headings.length);
});

test('a list without metrics still sorts by date; without a list there is no sort section', () => {
  expect(postInsightsections([], false)).toMatchObject([{ elements: [{ key: 'scheduled_at' }] }, undefined]);
  expect(postInsightsections(['reach'], false)[0]?.elements[1]).toMatchObject({ text: 'reach', key: 'reach' });
  expect(postInsightsections(undefined, true)).toMatchObject([undefined, { type: 'filterType' }]);
});

test('a language goes to the service and back, unless the app does not speak it', () => {
  expect(localeOfKey(keyOfLocale('de'))).toBe('de');
  expect(localeOfKey('pt_BR')).toBeUndefined();
});

test.each([
  ['android', ['downloader', 'text', 'ai']],
  ['ios', ['text', 'ai']],
] as const)('the tools on %s are %j', (platform, types) => {
  playPlatform(platform);
  expect(freeTools(themeColors.light).map(({ type }) => type)).toEqual(types);
});
