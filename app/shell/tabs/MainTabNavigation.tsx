import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useAppSelector } from '@/core/hooks';
import { isBrowser } from '@/device/platform';
import { tabsForPlan } from '@/foundation/tables/tabs';
import { FrontRoute, ScreenLoading } from '@/kit';
import { MainTabBar } from './MainTabBar';
import { TabContent } from './TabContent';
import { tabTable } from './tabTable';
import { useHandOvers } from './useHandOvers';
import { useLiveConnection } from './useLiveConnection';
import { useReportUser } from './useReportUser';
import { useWorkspaceSetup } from './useWorkspaceSetup';

const Tabs = createBottomTabNavigator();

export function MainTabNavigation() {
  const workspaceId = useAppSelector(state => String(state.auth.workspaceId));
  const postActions = useAppSelector(state => state.users.userProfile?.post_actions);
  const isReady = useAppSelector(state => !state.users.remount);

  useLiveConnection();
  useWorkspaceSetup();
  useHandOvers(isReady);
  useReportUser();

  if (!isReady) return <ScreenLoading />;

  const shown = tabsForPlan({ post_actions: postActions }).flatMap(tab => tabTable.filter(({ key }) => key === tab));
  return (
    <Tabs.Navigator
      backBehavior="history"
      screenOptions={{ headerShown: false }}
      layout={({ state, children }) => <FrontRoute state={state}>{children}</FrontRoute>}
      screenLayout={({ route, children }) =>
        isBrowser ? <TabContent routeKey={route.key}>{children}</TabContent> : children
      }
      tabBar={props => <MainTabBar {...props} canCreate={postActions === true} />}
    >
      {/* Another workspace gets fresh tabs: no screen keeps a list, a filter or an open post of the old one. */}
      <Tabs.Group navigationKey={workspaceId}>
        {shown.map(({ name, stack }) => (
          <Tabs.Screen key={name} name={name} component={stack} />
        ))}
      </Tabs.Group>
    </Tabs.Navigator>
  );
}
