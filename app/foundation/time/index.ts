export { countryOfZone } from './countryOfZone';
export { dateFormat, dateFormatterOptions, timeFormat } from './formats';
export { getTimeOnly } from './getTimeOnly';
export { type Instant, makeTime, type Time, type Wall } from './makeTime';
export { TimeProvider } from './TimeProvider';
export { useNow } from './useNow';
export { useTime } from './useTime';
export { DAY, HOUR, MINUTE, timeZoneNames } from './zones';
