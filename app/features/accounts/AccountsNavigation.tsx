import { lazyScreen, RouteStack, type RouteTable } from '@/foundation/kit';
import { AppStrings } from '@/i18n';
import type { AccountsStackRoutes } from './routes';

const routes: RouteTable<AccountsStackRoutes> = {
  SelectAccountProviderScreen: {
    screen: lazyScreen(
      async () => (await import('./connection/screens/SelectAccountProviderScreen')).SelectAccountProviderScreen,
    ),
    title: AppStrings.NAVIGATION_SOCIAL_NETWORKS,
  },
  AddNewAccountScreen: {
    screen: lazyScreen(async () => (await import('./connection/screens/AddNewAccountScreen')).AddNewAccountScreen),
    title: AppStrings.NAVIGATION_CONNECT_ACCOUNT,
  },
  AccountsScreen: {
    screen: lazyScreen(async () => (await import('./browser/AccountsScreen')).AccountsScreen),
    title: AppStrings.NAVIGATION_ACCOUNTS,
  },
  AccountProfileScreen: {
    screen: lazyScreen(async () => (await import('./browser/AccountProfileScreen')).AccountProfileScreen),
    title: AppStrings.NAVIGATION_ACCOUNT_SETTINGS,
  },
  WordPressConnectorScreen: {
    screen: lazyScreen(
      async () => (await import('./connection/screens/WordPressConnectorScreen')).WordPressConnectorScreen,
    ),
    title: AppStrings.NAVIGATION_WORDPRESS_CONNECTOR,
  },
};

export function AccountsNavigation() {
  return <RouteStack routes={routes} />;
}
