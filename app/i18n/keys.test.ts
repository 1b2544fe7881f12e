/*
 * Checks the constants built from the English table, and the fallback for keys that have no text
 * there.
 */
import { AppStrings, composedKey, translate, translateName } from '@/i18n';

test('constants are named after their paths, and a plural pair has one for both forms', () => {
  expect(AppStrings).toMatchObject({
    ANALYTICS_POSTTYPE: 'analytics.postType',
    APP_TRY_AGAIN: 'app.try_again',
    CALENDAR_POST: 'calendar.post',
    CALENDAR_WEEKDAYS_SHORT_MONDAY: 'calendar.weekdays_short.monday',
    EMPTY: 'empty',
    SETTINGS_12_HR_FORMAT: 'settings.12_hr_format',
  } satisfies Partial<typeof AppStrings>);
  // A key that still ended in a plural form would mean that the pair was not merged into its base.
  expect(Object.values(AppStrings).filter(key => /_(one|other)$/.test(key))).toEqual([]);
});

test('a state or metric that the service has added since reads plainly', () => {
  const names = ['published', 'on_hold'].map(state => composedKey('post_details', state));
  // "post_details.on_hold" loses its section, then its underscore, and gets a capital: "On hold".
  expect(names.map(key => translateName(translate, key))).toEqual(['Published', 'On hold']);
});
