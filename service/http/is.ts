import { refuse } from './reply';

/** Gives the value back, typed, or refuses the request with 422 and a text that names the field. */
export type Check<T> = (value: unknown, field: string) => T;
export type Shape<Field extends string = string> = Record<Field, Check<unknown>>;
export type Checked<S extends Shape> = { [Field in keyof S]: ReturnType<S[Field]> };

/** A file of a multipart form. */
export class FormFile {
  constructor(
    readonly name: string,
    readonly type: string,
    readonly bytes: Buffer,
  ) {}
}

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

function object(field: string, objection: string): never {
  const words = field.replaceAll('_', ' ');
  return refuse(422, `${words.charAt(0).toUpperCase()}${words.slice(1)} ${objection}.`);
}

const that =
  <T>(holds: (value: unknown) => value is T, objection: string): Check<T> =>
  (value, field) =>
    holds(value) ? value : object(field, value == null ? "can't be blank" : objection);

/** Narrows a check by a further rule. */
const where =
  <T>(check: Check<T>, holds: (value: T) => boolean, objection: string): Check<T> =>
  (value, field) => {
    const checked = check(value, field);
    return holds(checked) ? checked : object(field, objection);
  };

const text = that((value): value is string => typeof value === 'string', 'must be a text');
const filled = where(text, value => value.trim() !== '', "can't be blank");
const matching = (pattern: RegExp, objection = 'is invalid') => where(filled, value => pattern.test(value), objection);
const anyRecord = that(isRecord, 'must be a record');
const anyList = that((value): value is unknown[] => Array.isArray(value), 'must be a list');
const integer = that((value): value is number => Number.isSafeInteger(value), 'must be a whole number');

/** Digits count too: paths, queries, links and push messages know no numbers. */
const count: Check<number> = (value, field) =>
  where(
    integer,
    number => number >= 0,
    'must not be negative',
  )(typeof value === 'string' && /^\d+$/.test(value) ? Number(value) : value, field);

/** `Date.parse` alone would take the 31st of February. */
const isDate = (value: string) =>
  /^[12]/.test(value) &&
  Boolean(Date.parse(value)) &&
  new Date(value.slice(0, 10)).toJSON().startsWith(value.slice(0, 10));

function isTimeZone(timeZone: string) {
  try {
    return Boolean(new Intl.DateTimeFormat('en', { timeZone }));
  } catch {
    return false;
  }
}

/** Keeps the named fields only, and of them those that were sent, so the result can be laid over a stored record. */
const record =
  <S extends Shape>(shape: S): Check<Checked<S>> =>
  (value, field) => {
    const fields = anyRecord(value, field);
    const entries = Object.entries(shape).map(([name, check]) => [name, check(fields[name], name)]);
    return Object.fromEntries(entries.filter(([, checked]) => checked !== undefined));
  };

const oneOf = <const T extends string>(choices: readonly T[]) =>
  that((value): value is T => choices.some(choice => choice === value), `must be one of ${choices.join(', ')}`);

const file = that(value => value instanceof FormFile, 'must be a file');
const image = where(file, ({ type, bytes }) => type.startsWith('image/') && bytes.length > 0, 'must be an image');

export const is = {
  text,
  filled,
  matching,
  where,
  integer,
  count,
  id: count,
  oneOf,
  record,
  flag: that((value): value is boolean => typeof value === 'boolean', 'must be true or false'),
  email: matching(/^[^\s@]+@[^\s@]+\.[^\s@]+$/),
  day: where(matching(/^\d{4}-\d\d-\d\d$/, 'must be a date'), isDate, 'must be a date'),
  instant: where(
    matching(/^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d(\.\d+)?(Z|[+-]\d\d:\d\d)$/, 'must be a time with its offset'),
    isDate,
    'must be a time',
  ),
  timeZone: where(filled, isTimeZone, 'is unknown'),
  language: oneOf(['en_US', 'it_IT', 'fr_FR', 'de_DE', 'es_ES']),

  upTo: (length: number) =>
    where(filled, value => Array.from(value).length <= length, `is longer than ${length} characters`),
  between: (min: number, max: number) =>
    where(integer, value => value >= min && value <= max, `must be between ${min} and ${max}`),

  /** The picture field of a form: a file, or the text "null" for none. */
  picture: (value: unknown, field: string) => (value === 'null' ? null : image(value, field)),

  list:
    <T>(check: Check<T>): Check<T[]> =>
    (value, field) =>
      anyList(value, field).map(entry => check(entry, field)),
  /** Like `record`, but further fields stay: for what the app sends back whole. */
  whole:
    <S extends Shape>(shape: S): Check<Checked<S>> =>
    (value, field) => ({ ...anyRecord(value, field), ...record(shape)(value, field) }),
  optional:
    <T>(check: Check<T>): Check<T | undefined> =>
    (value, field) =>
      value === undefined ? undefined : check(value, field),
  nullable:
    <T>(check: Check<T>): Check<T | null> =>
    (value, field) =>
      value === null ? null : check(value, field),
};
