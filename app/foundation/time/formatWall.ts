import type { Locale } from './locale';

type Token = (wall: Date, locale: Locale) => string | number | undefined;

const two = (value: number) => (value < 10 ? `0${value}` : value);

const tokens: Partial<Record<string, Token>> = {
  YYYY: wall => wall.getUTCFullYear(),
  yyyy: wall => wall.getUTCFullYear(),
  YY: wall => two(wall.getUTCFullYear() % 100),
  MMMM: (wall, locale) => locale.months[wall.getUTCMonth()],
  MMM: (wall, locale) => locale.monthsShort[wall.getUTCMonth()],
  MM: wall => two(wall.getUTCMonth() + 1),
  DD: wall => two(wall.getUTCDate()),
  D: wall => wall.getUTCDate(),
  dddd: (wall, locale) => locale.weekdays[wall.getUTCDay()],
  HH: wall => two(wall.getUTCHours()),
  hh: wall => two(wall.getUTCHours() % 12 || 12),
  mm: wall => two(wall.getUTCMinutes()),
  A: wall => (wall.getUTCHours() < 12 ? 'AM' : 'PM'),
};

const compiled = new Map<string, (string | Token)[]>();

/** Several times as fast as the `format` of dayjs, which doesn't know "yyyy" either. */
export function formatWall(wall: number, pattern: string, locale: Locale): string {
  if (Number.isNaN(wall)) return '';
  let pieces = compiled.get(pattern);
  if (!pieces) {
    pieces = pattern.split(/(YYYY|yyyy|YY|M{2,4}|DD?|dddd|HH|hh|mm|A)/).map(piece => tokens[piece] ?? piece);
    compiled.set(pattern, pieces);
  }
  const date = new Date(wall);
  let text = '';
  for (const piece of pieces) text += typeof piece === 'string' ? piece : piece(date, locale);
  return text;
}
