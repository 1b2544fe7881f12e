import { NotificationHeaderIcon } from '@/features/notifications';
import { PostDetailsScreen } from '@/features/post-details';
import { AppStrings } from '@/i18n';
import { lazyRoute, OpenDrawerButton, RouteStack, type RouteTable } from '@/kit';
import type { PostsStackRoutes } from './routes';

const routes: RouteTable<PostsStackRoutes> = {
  PostsTab: lazyRoute(() => import('./tab/PostsTab'), AppStrings.NAVIGATION_CALENDAR, {
    options: { headerLeft: () => <OpenDrawerButton />, headerRight: () => <NotificationHeaderIcon /> },
  }),
  PostDetailsScreen: {
    screen: PostDetailsScreen,
    title: AppStrings.NAVIGATION_POST_DETAILS,
  },
};

export function PostsNavigation() {
  return <RouteStack routes={routes} />;
}
