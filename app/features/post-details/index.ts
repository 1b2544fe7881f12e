import { lazyScreen } from '@/kit';

export type { PostRouteParams } from './routes';

/** The posts tab shows it in its own stack too. */
export const PostDetailsScreen = lazyScreen(() => import('./screens/PostDetailsScreen'));
