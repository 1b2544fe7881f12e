// The service's records under the service's field names. Types only: the local service shares them.
export type * from './account';
export type * from './analytics';
export type * from './calendar';
export type * from './common';
export type * from './explore';
export type * from './media';
export type * from './notification';
export type * from './post';
export type * from './submission';
export type * from './tools';
export type * from './user';
export type * from './version';
export type * from './workspace';
