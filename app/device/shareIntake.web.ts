import { incoming } from './incoming';

/** Nothing is shared into a page but what a test plays. */
export const onSharedContent = incoming.share.listen;
