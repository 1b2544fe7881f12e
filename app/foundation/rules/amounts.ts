// Amounts of time as they are typed.
import { timeUnits } from '../tables/timeUnits';

/** Gives the text that the field is to show, or nothing to refuse the change. */
export type AmountFilter = (typed: string) => string | undefined;

export const LONGEST_WAIT = 360;

/** 0 for an empty text. */
export const wholePart = (amount: string | number) => Math.trunc(Number(amount)) || 0;

export const digitsOf = (typed: string) => typed.replace(/\D/g, '');

/** Drops all but digits, and leading zeros too. */
export const wholeNumberUpTo =
  (maximum: number): AmountFilter =>
  typed => {
    const digits = digitsOf(typed);
    if (digits === '') return '';
    return Number(digits) > maximum ? undefined : String(Number(digits));
  };

/** For the delay of a share or a comment. Takes 0 as 1, and leaves everything else as typed. */
export const checkValidNumInput: AmountFilter = typed => {
  if (typed === '') return '';
  if (!/^(\d+\.?\d*|\.\d+)$/.test(typed) || wholePart(typed) > LONGEST_WAIT) return undefined;
  return wholePart(typed) === 0 ? '1' : typed;
};

export type TimeUnit = (typeof timeUnits)[number]['key'];

/** Saved posts hold units in any letter case, and some as a text key, such as "new_post.hour". */
export function readUnit(saved: string | undefined): TimeUnit {
  const word = saved?.toLowerCase().replace(/^new_post\./, '');
  return (timeUnits.find(({ key }) => key.toLowerCase() === word) ?? timeUnits[0]).key;
}
