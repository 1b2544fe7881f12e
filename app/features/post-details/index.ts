import { lazyScreen } from '@/kit';

export { PostHeader } from './header/PostHeader';
export type { PostRouteParams } from './routes';

/** The posts tab shows it in its own stack too. */
export const PostDetailsScreen = lazyScreen(() => import('./screens/PostDetailsScreen'));
