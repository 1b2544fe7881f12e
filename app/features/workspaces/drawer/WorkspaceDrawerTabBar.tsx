import { useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { sharedStyles } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { TabView } from '@/kit/pager';
import { WorkspaceMembers } from '../members/WorkspaceMembers';
import { SocialAccountsDrawer } from './SocialAccountsDrawer';

export function WorkspaceDrawerTabBar() {
  const { translate } = useTranslation();
  const insets = useSafeAreaInsets();
  const [index, setIndex] = useState(0);

  const routes = [
    { key: 'accounts', title: translate(AppStrings.NAVIGATION_ACCOUNTS) },
    { key: 'members', title: translate(AppStrings.NAVIGATION_MEMBERS) },
  ];

  return (
    <View style={[sharedStyles.fill, { paddingTop: insets.top }]}>
      <TabView
        navigationState={{ index, routes }}
        onIndexChange={setIndex}
        renderScene={({ route }) => (route.key === 'accounts' ? <SocialAccountsDrawer /> : <WorkspaceMembers />)}
      />
    </View>
  );
}
