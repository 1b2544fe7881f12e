import type { Recycling } from '@/foundation/records';
import { digitsOf, type AmountFilter } from '@/foundation/rules/amounts';

const LONGEST_GAP = 52;

/** A value stays when its switch is turned off, and is there again when the switch is turned on. */
export interface RecyclingForm extends Required<Omit<Recycling, 'label'>> {
  hasStart: boolean;
  expires: boolean;
  expiresByCount: boolean;
  expiresByDate: boolean;
}

export function firstForm(saved: Partial<Recycling> = {}, now = Date.now()): RecyclingForm {
  const today = new Date(now).toISOString();
  return {
    gap: saved.gap ?? 1,
    gap_freq: saved.gap_freq ?? 'Week',
    solo: Boolean(saved.solo),
    hasStart: Boolean(saved.start_date),
    start_date: saved.start_date || today,
    expires: Boolean(saved.expire_count || saved.expire_date),
    expiresByCount: Boolean(saved.expire_count),
    expire_count: saved.expire_count || 1,
    expiresByDate: Boolean(saved.expire_date),
    expire_date: saved.expire_date || today,
  };
}

/** What is off has no key. Whatever else a saved rule holds goes back as it came. */
export function recyclingOf(form: RecyclingForm, saved: Partial<Recycling> = {}): Recycling {
  const { start_date: _start, solo: _solo, expire_count: _count, expire_date: _date, ...others } = saved;
  return {
    ...others,
    gap: form.gap,
    gap_freq: form.gap_freq,
    ...(form.hasStart && { start_date: form.start_date }),
    ...(form.solo && { solo: true }),
    ...(form.expires && form.expiresByCount && { expire_count: form.expire_count }),
    ...(form.expires && form.expiresByDate && { expire_date: form.expire_date }),
  };
}

export const gapFilter: AmountFilter = typed => {
  const digits = digitsOf(typed);
  return digits === '' || (Number(digits) >= 1 && Number(digits) <= LONGEST_GAP) ? digits : undefined;
};

export const countFilter: AmountFilter = typed => (digitsOf(typed).length <= 3 ? digitsOf(typed) : undefined);
