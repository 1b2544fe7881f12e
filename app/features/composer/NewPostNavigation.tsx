import { RouteStack, type RouteProps, type RouteTable } from '@/kit';
import { useLeaving } from './leaving/useLeaving';
import { NewPostScreen } from './NewPostScreen';
import type { NewPostStackRoutes } from './routes';

const routes: RouteTable<NewPostStackRoutes> = {
  NewPostScreen: { screen: NewPostScreen, title: '' },
};

export function NewPostNavigation({ route }: RouteProps<'NewPostNavigation'>) {
  useLeaving(route.params?.postToBeEdited);
  return <RouteStack routes={routes} />;
}
