import dayjs, { type Dayjs } from 'dayjs';

import type { Language } from '@/i18n';

import { dateFormat, type FormatSelector, timeFormat } from './formats';
import { formatWall } from './formatWall';
import { type Locale, makeLocale } from './locale';
import { DAY, findZone, HOUR, MINUTE, toInstant, type Zone, zoneOrDevice } from './zones';

export interface TimeSettings {
  /** Without one, or with a name that the zone data lacks, the device's zone counts. */
  timeZone?: string;
  language: Language;
  weekStartsOnMonday?: boolean;
  isMilitary?: boolean;
}

/** Milliseconds since 1970, or ISO 8601 text. Text without an offset ("2025-03-05") is read in the user's zone. */
export type Instant = number | string;

/**
 * What a clock and a calendar in the user's zone show, for counting in days, weeks and months (`add`, `startOf`).
 * It is no instant: never store it or call `toISOString`, `valueOf` or `fromNow` for one. Use `time.instant(wall)`.
 */
export type Wall = Dayjs;

type Shown = Instant | Wall | null | undefined;
type DateOf<T> = (record: T) => Instant | null | undefined;

export type Time = ReturnType<typeof makeTime>;

const withoutOffset = /^(\d{4}-\d\d-\d\d)(?:[T ](\d\d:\d\d(?::\d\d(?:\.\d+)?)?))?$/;

function parse(date: Instant, zone: Zone): number {
  if (typeof date === 'number') return date;
  const local = date.endsWith('Z') ? null : withoutOffset.exec(date);
  return local ? toInstant(zone, Date.parse(`${local[1]}T${local[2] ?? '00:00'}Z`)) : Date.parse(date);
}

function wallClock(date: Shown, zone: Zone): number {
  if (date == null) return NaN;
  return typeof date === 'object' ? date.valueOf() : zone(parse(date, zone));
}

function isoText(instant: number, zone: Zone): string {
  const wall = zone(instant);
  const offset = Math.abs(wall - instant) < MINUTE ? 'Z' : (wall < instant ? '-' : '+') + clockText(wall - instant);
  return new Date(wall).toISOString().slice(0, 19) + offset;
}

const clockText = (span: number) => new Date(Math.abs(span)).toISOString().slice(11, 16);

/** Dates as one user sees them. Components take theirs from `useTime`. Nothing is loaded until a date is asked for. */
export function makeTime({ timeZone, language, weekStartsOnMonday = false, isMilitary = false }: TimeSettings) {
  let madeLocale: Locale | undefined;
  const locale = () => (madeLocale ??= makeLocale(language, weekStartsOnMonday));
  const zone = () => zoneOrDevice(timeZone);

  /** Empty for a missing or unreadable date. `inZone` overrides the user's zone if it is a known one. */
  const localizeDate = (date: Shown, pattern: string, inZone?: string) =>
    formatWall(wallClock(date, findZone(inZone) ?? zone()), pattern, locale());

  /** Groups by number and leaves the keys' texts to the caller, who makes one for each group, not for each record. */
  function group<T>(records: readonly T[], dateOf: DateOf<T>, span: number) {
    const groups = new Map<number, T[]>();
    const userZone = zone();
    for (const record of records) {
      const index = Math.floor(wallClock(dateOf(record), userZone) / span);
      const members = groups.get(index);
      if (members) members.push(record);
      else groups.set(index, [record]);
    }
    groups.delete(NaN);
    return groups;
  }

  const dayKeyOf = (wall: number) => formatWall(wall, dateFormat.dateFormat, locale());

  /** `earliest` decides which one is meant where the clocks show a time twice. */
  const instant = (date: Instant | Wall, earliest?: number): number =>
    typeof date === 'object' ? toInstant(zone(), date.valueOf(), earliest) : parse(date, zone());

  return {
    language,
    weekStartsOnMonday,
    isMilitary,
    localizeDate,

    /** By a selector of `dateFormatterOptions`, following the user's 12-hour or 24-hour clock. */
    format: (date: Shown, selector: FormatSelector) => localizeDate(date, timeFormat(selector, isMilitary)),

    /** "2 hours ago", with `now` from `useNow`. Never "in a few seconds", even if the service's clock is ahead. */
    ago(date: Instant | null | undefined, now: number): string {
      const { name } = locale();
      const then = parse(date ?? now, zone());
      return Number.isNaN(then) ? '' : dayjs(Math.min(then, now)).locale(name).from(now);
    },

    /** Now, when no date is given. */
    wall(date: Instant = Date.now()): Wall {
      const { name } = locale();
      return dayjs.utc(wallClock(date, zone())).locale(name);
    },

    instant,

    /** For the service: "2025-03-05T14:30:00+01:00", with the zone's offset at that date. Empty if unreadable. */
    isoWithOffset(date: Instant | Wall): string {
      const at = instant(date);
      return Number.isNaN(at) ? '' : isoText(at, zone());
    },

    /** "MM/DD/YYYY", the key of `groupByDay`. */
    dayKey: (date: Shown) => dayKeyOf(wallClock(date, zone())),

    /** Days in the order of their first record. Records without a date are left out. */
    groupByDay<T>(records: readonly T[], dateOf: DateOf<T>): Record<string, T[]> {
      const days: Record<string, T[]> = {};
      group(records, dateOf, DAY).forEach((members, day) => (days[dayKeyOf(day * DAY)] = members));
      return days;
    },

    /** By day key, then by the start of the hour as "HH:mm". */
    groupByDayAndHour<T>(records: readonly T[], dateOf: DateOf<T>): Record<string, Record<string, T[]>> {
      const days: Record<string, Record<string, T[]>> = {};
      const dayKeys: Record<number, string> = {};
      const hourKeys: string[] = [];
      group(records, dateOf, HOUR).forEach((members, hour) => {
        const day = Math.floor(hour / 24);
        const dayKey = (dayKeys[day] ??= dayKeyOf(day * DAY));
        const hourKey = (hourKeys[hour - day * 24] ??= formatWall(hour * HOUR, dateFormat.timeFormat, locale()));
        (days[dayKey] ??= {})[hourKey] = members;
      });
      return days;
    },
  };
}
