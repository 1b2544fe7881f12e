import type { AgeFigures, Network, PlaceFigure } from '@/foundation/records';

import { randomFrom } from '../../seed/random';
import { day } from '../time';
import { rounded, sumOf } from './postFigures';

/** An own account or a competitor. */
export interface Page {
  name: string;
  provider: Network;
}

const sizes: Partial<Record<Network, number>> = { facebook: 22_000, instagram: 34_000, twitter: 9000, tiktok: 14_000 };
const baseDay = Date.parse('2026-01-01');

/** Most pages grow and some shrink, each with waves of its own. */
export function followersOn({ name, provider }: Page, date: string) {
  const random = randomFrom(`followers ${provider} ${name}`);
  const size = (sizes[provider] ?? 4000) * random.between(0.4, 1.8);
  const [yearly, phase] = [random.between(-0.08, 0.35), random.between(0, 7)];
  const days = (Date.parse(date) - baseDay) / day;
  const waves = 0.003 * Math.sin(days / 9 + phase) + 0.0004 * Math.sin(days / 1.1);
  return Math.round(size * (Math.exp((yearly * days) / 365) + waves));
}

/** Whole numbers in about these proportions that make exactly the total. */
function divide(total: number, weights: readonly number[], key: string) {
  const random = randomFrom(key);
  const varied = weights.map(weight => weight * random.between(0.75, 1.25));
  const whole = sumOf(varied, Number);
  const others = varied.slice(1).map(weight => Math.round((total * weight) / whole));
  return [total - sumOf(others, Number), ...others];
}

const brackets = { '13-17': 2, '18-24': 14, '25-34': 33, '35-44': 25, '45-54': 14, '55-64': 8, '65+': 4 };

export function agesOf(followers: number, key: string): AgeFigures {
  const people = divide(followers, Object.values(brackets), `ages ${key}`);
  const data = Object.keys(brackets).map((label, index) => ({
    label,
    values: divide(people[index] ?? 0, [64 - index * 4, 29 + index * 4, 8], `${label} ${key}`).map(value => ({
      value,
    })),
  }));
  const shareOf = (gender: number) =>
    rounded((sumOf(data, ({ values }) => values[gender]?.value ?? 0) / (followers || 1)) * 100, 1);
  const [women, men] = [shareOf(0), shareOf(1)];
  return { data, women, men, unspecified: rounded(100 - women - men, 1) };
}

const places = {
  countries: {
    Germany: 34,
    Sweden: 17,
    Austria: 12,
    Netherlands: 10,
    'United Kingdom': 9,
    Switzerland: 7,
    Norway: 6,
    Japan: 4,
  },
  cities: { Berlin: 30, Stockholm: 18, Vienna: 14, Hamburg: 12, Amsterdam: 10, Munich: 9, Zürich: 7 },
};

/** The largest first, in per cent. */
export function placesOf(kind: keyof typeof places, key: string): PlaceFigure[] {
  const shares = divide(100, Object.values(places[kind]), `${kind} ${key}`);
  return Object.keys(places[kind])
    .map((label, index) => ({ label, share: shares[index] ?? 0 }))
    .sort((a, b) => b.share - a.share)
    .map(({ label, share }) => ({ label, value: `${share}%` }));
}
