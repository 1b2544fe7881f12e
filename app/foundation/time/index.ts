export { countryOfZone } from './countryOfZone';
export { dateFormat, dateFormatterOptions, type FormatSelector, timeFormat } from './formats';
export { getTimeOnly } from './getTimeOnly';
export { type Instant, makeTime, type Time, type TimeSettings, type Wall } from './makeTime';
export { TimeProvider } from './TimeProvider';
export { useTime } from './useTime';
export { DAY, HOUR, MINUTE, timeZoneNames } from './zones';
