import type { Recycling } from '@/foundation/records';
import { countFilter, firstForm, gapFilter, recyclingOf } from './recyclingForm';

const saved: Recycling & { times_posted: number } = {
  times_posted: 2,
  gap: 3,
  gap_freq: 'Month',
  solo: true,
  start_date: '2026-04-01T10:00:00+02:00',
  expire_count: 5,
  expire_date: '2027-01-01T00:00:00Z',
};

test('a saved rule goes back as it came, and what is off has no key', () => {
  expect(recyclingOf(firstForm(saved), saved)).toStrictEqual(saved);
  expect(recyclingOf(firstForm())).toStrictEqual({ gap: 1, gap_freq: 'Week' });
  const off = { ...firstForm(saved), solo: false, hasStart: false, expires: false };
  expect(recyclingOf(off, saved)).toStrictEqual({ times_posted: 2, gap: 3, gap_freq: 'Month' });
});

test.each([
  ['gap', gapFilter, { '': '', abc: '', '05': '05', '3a': '3', '52': '52', '0': undefined, '53': undefined }],
  ['count', countFilter, { '': '', '0': '0', '007': '007', '3a': '3', '1000': undefined }],
])('what the field of a %s takes and refuses', (_name, filter, taken) => {
  expect(Object.fromEntries(Object.keys(taken).map(typed => [typed, filter(typed)]))).toEqual(taken);
});
