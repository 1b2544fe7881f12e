import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { View } from 'react-native';
import { getAccounts } from '@/core/actions/accounts';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { sharedStyles } from '@/foundation/theme';
import { AppStrings } from '@/i18n';
import { Screen, ScreenLoading, UnseenTitle, type RouteProps } from '@/kit';
import { FooterMenu } from './FooterMenu';
import { WorkspaceDrawer } from './WorkspaceDrawer';
import { WorkspaceDrawerTabBar } from './WorkspaceDrawerTabBar';

export function DrawerComponent({ navigation }: RouteProps<'WorkspaceDrawer'>) {
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector(state => state.workspaces.getWorkspacesLoading);
  // A switch reloads the list while the drawer slides out, and the drawer would go blank on its way.
  const isFocused = useIsFocused();

  // A colleague may have connected or renewed an account meanwhile.
  useEffect(() => void dispatch(getAccounts(true)), [dispatch]);

  function close() {
    if (navigation.isFocused()) navigation.goBack();
  }

  return (
    <Screen>
      <UnseenTitle title={AppStrings.DRAWER_WORKSPACE_MENU} />
      {isLoading && isFocused ? (
        <ScreenLoading />
      ) : (
        <View style={sharedStyles.rowContainer}>
          <WorkspaceDrawer onClose={close} />
          <WorkspaceDrawerTabBar />
        </View>
      )}
      <FooterMenu onClose={close} />
    </Screen>
  );
}
