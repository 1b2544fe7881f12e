import { NotificationHeaderIcon } from '@/features/notifications';
import { lazyScreen, OpenDrawerButton, RouteStack, type RouteTable } from '@/foundation/kit';
import { AppStrings } from '@/i18n';
import type { PostsStackRoutes } from './routes';

const routes: RouteTable<PostsStackRoutes> = {
  PostsTab: {
    screen: lazyScreen(async () => (await import('./screens/PostsTab')).PostsTab),
    title: AppStrings.NAVIGATION_CALENDAR,
    options: { headerLeft: () => <OpenDrawerButton />, headerRight: () => <NotificationHeaderIcon /> },
  },
  PostDetailsScreen: {
    screen: lazyScreen(async () => (await import('@/features/post-details')).PostDetailsScreen),
    title: AppStrings.NAVIGATION_POST_DETAILS,
  },
};

export function PostsNavigation() {
  return <RouteStack routes={routes} />;
}
