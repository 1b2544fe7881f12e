export const dateFormat = {
  /** Also the key of a calendar day, whatever the user's clock. */
  dateFormat: 'MM/DD/YYYY',
  /** What the service takes. */
  dateFormatWithDashes: 'YYYY-MM-DD',
  longDateFormat: 'MMM DD, yyyy',
  longDateFormatWithShortYear: 'MMM DD, YY',
  longDateWithoutYearFormat: 'MMM DD',
  dateTimeFormat: 'MMM DD YYYY HH:mm',
  nonMilitaryDateTimeFormat: 'MMM DD YYYY hh:mm A',
  postDate: 'MMM DD',
  timeFormat: 'HH:mm',
  timeFormatNonMilitary: 'hh:mm A',
  onlyHourFormat: 'HH',
  /** Despite its name, the one for the 12-hour clock. */
  onlyHourFormatMilitary: 'hh A',
} as const;

export const dateFormatterOptions = {
  dateFormat: 0,
  dateFormatWithDashes: 1,
  longDateFormat: 2,
  longDateFormatWithShortYear: 3,
  longDateWithoutYearFormat: 4,
  dateTimeFormat: 5,
  nonMilitaryDateTimeFormat: 6,
  postDate: 7,
  timeFormat: 8,
  timeFormatNonMilitary: 9,
  onlyHourFormat: 10,
  onlyHourFormatMilitary: 11,
} as const;

/** For the 24-hour clock, then for the 12-hour clock. */
const byClock = {
  [dateFormatterOptions.dateFormat]: ['DD/MM/YYYY', dateFormat.dateFormat],
  [dateFormatterOptions.dateFormatWithDashes]: [dateFormat.dateFormatWithDashes],
  [dateFormatterOptions.longDateFormat]: [dateFormat.longDateFormat],
  [dateFormatterOptions.longDateFormatWithShortYear]: [dateFormat.longDateFormatWithShortYear],
  [dateFormatterOptions.longDateWithoutYearFormat]: [dateFormat.longDateWithoutYearFormat],
  [dateFormatterOptions.dateTimeFormat]: [dateFormat.dateTimeFormat, dateFormat.nonMilitaryDateTimeFormat],
  [dateFormatterOptions.timeFormat]: [dateFormat.timeFormat, dateFormat.timeFormatNonMilitary],
  [dateFormatterOptions.onlyHourFormat]: [dateFormat.onlyHourFormat, dateFormat.onlyHourFormatMilitary],
} as const;

/** The selectors that have a pattern. The others name one half of a pair, and the compiler refuses them. */
export type FormatSelector = keyof typeof byClock;

export function timeFormat(selector: FormatSelector, isMilitary = false): string {
  const [military, nonMilitary = military] = byClock[selector];
  return isMilitary ? military : nonMilitary;
}
