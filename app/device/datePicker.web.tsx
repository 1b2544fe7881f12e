import { font } from './fonts';
import type { DateChoice, DateFieldProps } from './types';

export const hasDateDialog = false;

export async function openDateDialog(_choice: DateChoice): Promise<number | undefined> {
  throw new Error('The browser has no date dialog: show a DateField.');
}

/** The field's kind, and the stretch of an ISO text that it holds. */
const fields = {
  date: { type: 'date', from: 0, to: 10 },
  time: { type: 'time', from: 11, to: 16 },
  datetime: { type: 'datetime-local', from: 0, to: 16 },
};

export function DateField({ mode, value, minimum, maximum, onChange, label, locale, scheme }: DateFieldProps) {
  const { type, from, to } = fields[mode];
  const textOf = (wall: number) => new Date(wall).toISOString().slice(from, to);
  const limit = (wall: number | undefined) => (wall === undefined || mode === 'time' ? undefined : textOf(wall));

  const change = (text: string) => {
    const iso = new Date(value).toISOString();
    const wall = Date.parse(iso.slice(0, from) + text + iso.slice(to));
    if (text && !Number.isNaN(wall)) onChange(wall);
  };

  return (
    <input
      type={type}
      aria-label={label}
      lang={locale}
      // Not controlled: a date that is half typed has no value yet, and would be wiped.
      defaultValue={textOf(value)}
      min={limit(minimum)}
      max={limit(maximum)}
      onChange={event => change(event.target.value)}
      style={{ ...look, colorScheme: scheme }}
    />
  );
}

const look = {
  ...font('Inter-Medium'),
  fontSize: 17,
  minHeight: 52,
  padding: '0 16px',
  border: '1px solid color-mix(in srgb, currentColor 45%, transparent)',
  borderRadius: 12,
  background: 'transparent',
};
