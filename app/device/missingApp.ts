/** The app that something is to be shared into is not installed. */
export class MissingAppError extends Error {}
