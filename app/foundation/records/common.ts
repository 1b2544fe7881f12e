/** A number in records and bodies; the same id arrives as text in a header, a link or a push message. */
export type Id = number | string;

/** ISO 8601 text, as the service writes instants. */
export type IsoDateTime = string;

/** "YYYY-MM-DD". */
export type IsoDate = string;
