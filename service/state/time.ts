export const hour = 3_600_000;
export const day = 24 * hour;

const formats = new Map<string, Intl.DateTimeFormat>();

function offsetAt(instant: number, timeZone: string) {
  const format = formats.get(timeZone) ?? new Intl.DateTimeFormat('en', { timeZone, timeZoneName: 'longOffset' });
  formats.set(timeZone, format);
  const [, sign = '+', hours = '0', minutes = '0'] = /GMT([+-])(\d\d):(\d\d)/.exec(format.format(instant)) ?? [];
  return Number(`${sign}1`) * (Number(hours) + Number(minutes) / 60) * hour;
}

export const iso = (instant: number) => new Date(instant).toISOString();

/** "YYYY-MM-DD" of an instant in a zone. */
export const dateIn = (timeZone: string, instant: number) => iso(instant + offsetAt(instant, timeZone)).slice(0, 10);

export const addDays = (date: string, days: number) => iso(Date.parse(date) + days * day).slice(0, 10);

/** The instant at which the zone's clocks show `time` ("HH:mm") on that day. */
export function instantAt(date: string, time: string, timeZone: string) {
  const wallClock = Date.parse(`${date}T${time}Z`);
  return wallClock - offsetAt(wallClock - offsetAt(wallClock, timeZone), timeZone);
}

export const startOfDay = (date: string, timeZone: string) => instantAt(date, '00:00', timeZone);

/** The days `from` to `to`, both included, as instants: `start` is inside, `end` is not. */
export const spanOf = (from: string, to: string, timeZone: string) => ({
  start: startOfDay(from, timeZone),
  end: startOfDay(addDays(to, 1), timeZone),
});
