// How high and how wide the bars are. Whatever the service sends, no size that leaves here is NaN.
import type { AgeFigures, PlaceFigure } from '@/foundation/records';

const countOf = (value: unknown) => Math.max(0, Number(value) || 0);
const sumOf = (counts: readonly number[]) => counts.reduce((sum, count) => sum + count, 0);

/** From 0 to 1. */
export const shareOf = (value: unknown, whole: number) => (whole > 0 ? countOf(value) / whole : 0);

export const largestOf = (values: readonly unknown[]) =>
  values.reduce<number>((largest, value) => Math.max(largest, countOf(value)), 0);

type Gender = 'women' | 'men' | 'unspecified';

export interface AgeBar {
  gender: Gender;
  count: number;
  /** In per cent. */
  height: number;
}

const genderAt = (position: number): Gender => (['women', 'men'] as const)[position] ?? 'unspecified';

/** A bar is a share of its age group. Where no gender is known at all, it is a share of the whole audience. */
export function ageGroups({ data }: AgeFigures): { label: string; bars: AgeBar[] }[] {
  const groups = data.map(({ label, values }) => ({ label, counts: (values ?? []).map(one => countOf(one?.value)) }));
  const knowsGenders = groups.some(({ counts }) => sumOf(counts.slice(0, 2)) > 0);
  const everybody = sumOf(groups.flatMap(({ counts }) => counts));

  return groups.map(({ label, counts }) => ({
    label: label ?? '-',
    bars: counts.map((count, position) => ({
      gender: genderAt(position),
      count,
      height: shareOf(count, knowsGenders ? sumOf(counts) : everybody) * 100,
    })),
  }));
}

/** "1, 234" and "12%" are read by their digits. */
export const placeCount = ({ value }: PlaceFigure) => countOf(parseInt(String(value).replace(/[,\s]/g, ''), 10));
