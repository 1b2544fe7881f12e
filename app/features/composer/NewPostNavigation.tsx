import { TaggingScreen } from '@/features/composer-media';
import { AppStrings } from '@/i18n';
import { RouteStack, type RouteTable } from '@/kit';
import { useLeaving } from './leaving/useLeaving';
import { NewPostScreen } from './NewPostScreen';
import type { NewPostStackRoutes } from './routes';

const routes: RouteTable<NewPostStackRoutes> = {
  NewPostScreen: { screen: NewPostScreen, title: '' },
  TaggingScreen: { screen: TaggingScreen, title: AppStrings.NAVIGATION_TAG },
};

export function NewPostNavigation() {
  useLeaving();
  return <RouteStack routes={routes} />;
}
