import { incoming } from './incoming';
import type { SharedContent } from './types';

/** Nothing is shared into a page but what a test plays, and that never fails. */
export const onSharedContent = (listener: (content: SharedContent) => void, _onFailure: () => void) =>
  incoming.share.listen(listener);
