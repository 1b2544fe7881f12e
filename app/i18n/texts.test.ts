import { settings } from '@/device/settings';

import { AppStrings, composedKey } from './keys';
import { loadTable } from './tables';
import { plainText, richText } from './texts';

// A table with gaps, which no real one has.
jest.mock('./tables/it.json', () => ({ calendar: { view_post_one: 'Vedi il post' } }));

beforeAll(() => Promise.all((['it', 'es', 'fr', 'de'] as const).map(loadTable)));

test.each([
  ['en', 0, 'Days'],
  ['en', 1, 'Day'],
  ['en', 2, 'Days'],
  ['de', 0, 'Tage'],
  ['fr', 0, 'Jour'],
  ['fr', 1.5, 'Jour'],
  ['fr', 2, 'Jours'],
  ['es', 1_000_000, 'Días'],
] as const)('in %s a count of %d reads "%s"', (language, count, text) => {
  expect(plainText(language, AppStrings.NEW_POST_DAY, { count })).toBe(text);
});

test('a count does no harm to a text without plural forms', () => {
  expect(plainText('en', AppStrings.DRAFTS_VIEW_ALL_NOTES, { notes: 0, count: 0 })).toBe('View all 0 notes');
});

test('English stands in for a key or a plural form that a table lacks', () => {
  expect(plainText('it', AppStrings.CALENDAR_VIEW_POST, { count: 1 })).toBe('Vedi il post');
  expect(plainText('it', AppStrings.CALENDAR_VIEW_POST, { count: 2 })).toBe('View Posts');
  expect(plainText('it', AppStrings.PLACEHOLDERS_SAVE)).toBe('Save');
});

test.each([
  composedKey('post_details', 'unheard_of'),
  composedKey('calendar', 'months'),
  composedKey('analytics', 'reach.length'),
  composedKey('analytics', 'constructor'),
  composedKey('app', 'constructor'),
])('%s has no text: it shows the fallback, even an empty one, else the key', key => {
  expect(plainText('de', key)).toBe(`[${key}]`);
  expect(plainText('de', key, {}, 'Other')).toBe('Other');
  expect(plainText('de', key, {}, '')).toBe('');
  expect(richText('de', key, {}, 'Other')).toEqual([{ text: 'Other' }]);
});

test('the empty text, and no key at all, show nothing', () => {
  expect(plainText('de', AppStrings.EMPTY, {}, 'Other')).toBe('');
  expect(plainText('de', undefined)).toBe('');
});

test.each(['<styled>Q3</styled> & </styled>', '{{length}}', "$& $1 $'", 'Missing translation: a memoir'])(
  'the value "%s" shows as it was passed',
  title => {
    const key = AppStrings.POST_DETAILS_POST_TITLE_WITH_PAGES;
    const values = { title, length: 3, count: 3 };
    expect(plainText('en', key, values)).toBe(`${title} · <styled>3 pages</styled>`);
    expect(richText('en', key, values)).toEqual([{ text: `${title} · ` }, { text: '3 pages', tag: 'styled' }]);
  },
);

test('a tag may occur several times', () => {
  const tagged = richText('en', AppStrings.SETTINGS_INSTAGRAM_WITH_FACEBOOK_PRO_1).filter(part => part.tag);
  expect(tagged).toEqual([
    { text: 'can', tag: 'bold' },
    { text: 'collaborators', tag: 'blued' },
    { text: 'products', tag: 'blued' },
  ]);
});

test('handles come from the build settings', () => {
  Object.assign(settings, { TELEGRAM_BOT_HANDLE: '@our_bot', BLUESKY_EXAMPLE_HANDLE: 'jo.sky.test' });
  expect(richText('de', AppStrings.SETTINGS_I_CONFIRM_TELEGRAM)).toContainEqual({ text: '@our_bot', tag: 'blued' });
  expect(plainText('en', AppStrings.NEW_POST_USERNAME_BSKY_SOCIAL)).toBe('jo.sky.test');
  expect(plainText('es', AppStrings.NEW_POST_USERNAME_BSKY_SOCIAL)).toBe('usuario.sky.test');
});
