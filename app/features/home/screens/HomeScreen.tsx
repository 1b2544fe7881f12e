import { useLayoutEffect } from 'react';
import { NotificationHeaderIcon } from '@/features/notifications';
import {
  NavigationHeaderButtonsView,
  PlaceholderScreen,
  WorkspaceHeaderButton,
  type RouteProps,
} from '@/foundation/kit';
import { AppStrings, useTranslation } from '@/i18n';

export function HomeScreen({ navigation }: RouteProps<'HomeScreen'>) {
  const { translate } = useTranslation();

  useLayoutEffect(() => {
    navigation.setOptions({
      headerLeft: () => (
        <NavigationHeaderButtonsView
          position="left"
          label={translate(AppStrings.APP_WORKSPACE_MENU)}
          onPress={() => navigation.navigate('WorkspaceDrawer')}
        >
          <WorkspaceHeaderButton />
        </NavigationHeaderButtonsView>
      ),
      headerRight: () => <NotificationHeaderIcon />,
    });
  }, [navigation, translate]);

  return <PlaceholderScreen />;
}
