import { NotificationHeaderIcon } from '@/features/notifications';
import { AppStrings, useTranslation } from '@/i18n';
import {
  lazyRoute,
  navigate,
  NavigationHeaderButton,
  NavigationHeaderButtonsView,
  RouteStack,
  type RouteTable,
} from '@/kit';
import type { StatisticsStackRoutes } from './routes';

function AccountsButton() {
  const { translate } = useTranslation();
  return (
    <NavigationHeaderButtonsView
      position="left"
      label={translate(AppStrings.NAVIGATION_FILTER_ACCOUNTS)}
      onPress={() => navigate('AccountsFilterScreen')}
    >
      <NavigationHeaderButton icon="users" />
    </NavigationHeaderButtonsView>
  );
}

const routes: RouteTable<StatisticsStackRoutes> = {
  StatisticsScreen: lazyRoute(() => import('./tab/StatisticsScreen'), AppStrings.NAVIGATION_ANALYTICS, {
    options: { headerLeft: () => <AccountsButton />, headerRight: () => <NotificationHeaderIcon /> },
  }),
};

export function StatisticsNavigation() {
  return <RouteStack routes={routes} />;
}
