import { AppStrings } from '@/i18n';
import { lazyRoute, RouteStack, type RouteTable } from '@/kit';
import type { AddMemberStackRoutes } from './routes';

const routes: RouteTable<AddMemberStackRoutes> = {
  AddMemberScreen: lazyRoute(() => import('./members/form/AddMemberScreen'), AppStrings.NAVIGATION_ADD_OR_EDIT_MEMBER),
};

export function AddMemberNavigation() {
  return <RouteStack routes={routes} />;
}
