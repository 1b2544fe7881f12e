import data from './zones.json';

export const MINUTE = 60_000;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

/** Turns an instant into the zone's wall clock. Both are milliseconds; a wall clock is read with the UTC getters. */
export type Zone = (instant: number) => number;

const deviceZone: Zone = instant => instant - new Date(instant).getTimezoneOffset() * MINUTE;

function zoneFrom({ offsets, changes }: (typeof data.zones)[number]): Zone {
  let until = 0;
  const periods = offsets.map((offset, i) => {
    const from = i === 0 ? -Infinity : until;
    until += (changes[i] ?? Infinity) * MINUTE;
    return { from, until, offset: offset * MINUTE };
  });
  // Dates come in runs, so the period of the last one nearly always serves the next.
  let period = periods[0]!;
  return instant => {
    if (instant < period.from || instant >= period.until) period = periods.find(p => instant < p.until) ?? period;
    return instant + period.offset;
  };
}

const made = new Map<string, Zone | undefined>();

export function findZone(name: string | undefined): Zone | undefined {
  if (!name) return undefined;
  if (!made.has(name)) {
    const rule = data.zones.find(zone => ` ${zone.names} `.includes(` ${name} `));
    made.set(name, rule && zoneFrom(rule));
  }
  return made.get(name);
}

export const zoneOrDevice = (name: string | undefined): Zone => findZone(name) ?? deviceZone;

/** A time that the clocks skip moves on by the gap; of one shown twice, the first from `earliest` on counts. */
export function toInstant(zone: Zone, wall: number, earliest = -Infinity): number {
  const byOffsetAt = (nearby: number) => wall - (zone(nearby) - nearby);
  const before = byOffsetAt(wall - DAY);
  const after = byOffsetAt(wall + DAY);
  const isFirst = zone(before) === wall && before >= earliest;
  return !isFirst && zone(after) === wall ? after : before;
}

/** The zones that a user may choose, in alphabetical order. Bare names such as UTC or EST are left out. */
export const timeZoneNames = (): string[] =>
  data.zones
    .flatMap(zone => zone.names.split(' '))
    .filter(name => name.includes('/'))
    .sort((a, b) => (a.toLowerCase() < b.toLowerCase() ? -1 : 1));
