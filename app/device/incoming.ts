import { createChannel } from './channel';
import type { PushData, SharedContent } from './types';

/** What reaches the app from outside. The phone feeds these channels, and so does the test bridge. */
export const incoming = {
  link: createChannel<string>(),
  pushToken: createChannel<string>(),
  // These two may have started the app, long before anybody listens.
  pushTap: createChannel<PushData>({ keepUnheard: true }),
  share: createChannel<SharedContent>({ keepUnheard: true }),
};
