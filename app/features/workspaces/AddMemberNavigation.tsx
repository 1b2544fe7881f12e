import { lazyScreen, RouteStack, type RouteTable } from '@/foundation/kit';
import { AppStrings } from '@/i18n';
import type { AddMemberStackRoutes } from './routes';

const routes: RouteTable<AddMemberStackRoutes> = {
  AddMemberScreen: {
    screen: lazyScreen(async () => (await import('./members/form/AddMemberScreen')).AddMemberScreen),
    title: AppStrings.NAVIGATION_ADD_OR_EDIT_MEMBER,
  },
};

export function AddMemberNavigation() {
  return <RouteStack routes={routes} />;
}
