import { useAppSelector } from '@/core/hooks';
import { AppStrings, useTranslation } from '@/i18n';
import { navigate, NavigationHeaderButtonsView } from '@/kit';
import { CreateNotificationTabBarIcon } from './CreateNotificationTabBarIcon';

/** It follows the unread marker by itself, so a header that holds it need not be set again. */
export function NotificationHeaderIcon() {
  const { translate } = useTranslation();
  const showIndicator = useAppSelector(state => state.notifications.showIndicator);
  const label = translate(
    showIndicator ? AppStrings.NOTIFICATIONS_UNREAD_NOTIFICATIONS : AppStrings.NAVIGATION_NOTIFICATIONS,
  );
  return (
    <NavigationHeaderButtonsView position="right" label={label} onPress={() => navigate('NotificationsScreen')}>
      <CreateNotificationTabBarIcon showIndicator={showIndicator} />
    </NavigationHeaderButtonsView>
  );
}
