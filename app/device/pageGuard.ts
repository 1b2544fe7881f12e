import type { Unsubscribe } from './types';

/** While `mustAsk` says so, the browser asks the user before it closes or reloads the page. Phones can't ask. */
export const guardPage =
  (_mustAsk: () => boolean): Unsubscribe =>
  () => {};
