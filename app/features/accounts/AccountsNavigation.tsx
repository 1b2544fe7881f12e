import { AppStrings } from '@/i18n';
import { lazyRoute, RouteStack, type RouteTable } from '@/kit';
import type { AccountsStackRoutes } from './routes';

const routes: RouteTable<AccountsStackRoutes> = {
  SelectAccountProviderScreen: lazyRoute(
    () => import('./connection/SelectAccountProviderScreen'),
    AppStrings.NAVIGATION_SOCIAL_NETWORKS,
  ),
  AddNewAccountScreen: lazyRoute(
    () => import('./connection/offered/AddNewAccountScreen'),
    AppStrings.NAVIGATION_CONNECT_ACCOUNT,
  ),
  AccountsScreen: lazyRoute(() => import('./browser/AccountsScreen'), AppStrings.NAVIGATION_ACCOUNTS),
  AccountProfileScreen: lazyRoute(
    () => import('./browser/AccountProfileScreen'),
    AppStrings.NAVIGATION_ACCOUNT_SETTINGS,
  ),
  WordPressConnectorScreen: lazyRoute(
    () => import('./connection/WordPressConnectorScreen'),
    AppStrings.NAVIGATION_WORDPRESS_CONNECTOR,
  ),
};

export function AccountsNavigation() {
  return <RouteStack routes={routes} />;
}
