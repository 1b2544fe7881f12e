import { lazyScreen } from '@/foundation/kit';

export type { PostRouteParams } from './routes';

/** The posts tab shows it in its own stack too. Lazy, so the door does not pull the screen in. */
export const PostDetailsScreen = lazyScreen(
  async () => (await import('./screens/PostDetailsScreen')).PostDetailsScreen,
);
