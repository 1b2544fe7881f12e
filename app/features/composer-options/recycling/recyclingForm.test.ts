import type { Recycling } from '@/foundation/records';
import { firstForm, recyclingOf } from './recyclingForm';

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
