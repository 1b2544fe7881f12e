/*
 * Exercises the choice and change of the interface language against the real text tables. The
 * current language is module state that outlives a test, so each test starts by going back to
 * English. The Spanish table is replaced by one that can be made to fail.
 */
import { device } from '@/device/testing';

import { changeLanguage, currentLanguage, translate } from './currentLanguage';
import { AppStrings } from './keys';
import { localisationSetup } from './localisationSetup';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use an outer variable only if the
 * name begins with "mock".
 */
let mockOffline = false;
jest.mock('./tables/es.json', () => {
  if (mockOffline) throw new Error('Failed to fetch');
  return jest.requireActual('./tables/es.json');
});

beforeEach(() => changeLanguage('en'));

// Only the device's first language counts: with "pt" before "it" the interface starts in English,
// not Italian.
test.each([
  [['de', 'en'], undefined, 'Speichern'],
  [['pt', 'it'], undefined, 'Save'],
  [[], undefined, 'Save'],
  [['de'], 'it', 'Salva'],
] as const)('a device that prefers %j, with the profile language %s, starts with "%s"', async (codes, saved, text) => {
  device.languages = [...codes];
  await localisationSetup(saved);
  expect(translate(AppStrings.PLACEHOLDERS_SAVE)).toBe(text);
});

test('the newest choice wins over one whose table comes later', async () => {
  // The second call replaces the wanted language before the French table arrives, so the first
  // call finds itself outdated and answers false.
  expect(await Promise.all([changeLanguage('fr'), changeLanguage('en')])).toEqual([false, true]);
  expect(currentLanguage()).toBe('en');
});

test('a table that fails to load leaves the language as it was, and loads at the next try', async () => {
  await changeLanguage('de');
  mockOffline = true;
  expect(await changeLanguage('es')).toBe(false);
  expect(translate(AppStrings.PLACEHOLDERS_SAVE)).toBe('Speichern');

  mockOffline = false;
  expect(await changeLanguage('es')).toBe(true);
  expect(translate(AppStrings.PLACEHOLDERS_SAVE)).toBe('Guardar');
});
