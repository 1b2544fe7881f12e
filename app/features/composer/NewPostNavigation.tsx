import { RouteStack, type RouteProps, type RouteTable } from '@/kit';
import { NewPostScreen } from './NewPostScreen';
import type { NewPostStackRoutes } from './routes';

export function NewPostNavigation({ route }: RouteProps<'NewPostNavigation'>) {
  const routes: RouteTable<NewPostStackRoutes> = {
    NewPostScreen: { screen: NewPostScreen, title: '', initialParams: route.params },
  };
  return <RouteStack routes={routes} />;
}
