import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/hooks';
import { isBrowser } from '@/device/platform';
import { CREATE_BUTTON_CLEARANCE, spacing } from '@/foundation/theme';
import { Screen } from '@/kit';
import { ReloadButton, ReloadScrollView } from '@/kit/list';
import { AnalyticsWidget } from './AnalyticsWidget';
import { DashboardShapes } from './DashboardShapes';
import { DraftsListHorizontal } from './DraftsListHorizontal';
import { MissedUpdates, OnboardingCards } from './homeCards';
import { NewsWidget } from './news/NewsWidget';
import { PostsOverviewPager } from './posts/PostsOverviewPager';
import { ThingsToDo } from './ThingsToDo';
import { useDashboardLoads } from './useDashboardLoads';

export function HomeScreen() {
  const workspaceId = useAppSelector(state => state.auth.workspaceId?.toString());
  // Without a workspace the session is over, and a dashboard begun anew would load for nobody.
  return <Screen edges={[]}>{workspaceId && <HomeOnboarding key={workspaceId} />}</Screen>;
}

/**
 * The dashboard, also long after the onboarding. Each section follows its own part of the store, and takes no room while
 * it has nothing to show.
 */
function HomeOnboarding() {
  const { isLoading, thingsToDo, reload } = useDashboardLoads();
  if (isLoading) return <DashboardShapes />;

  return (
    <ReloadScrollView onReload={reload} contentContainerStyle={styles.sections}>
      <DraftsListHorizontal />
      <AnalyticsWidget />
      <PostsOverviewPager />
      <OnboardingCards />
      <NewsWidget />
      <ThingsToDo items={thingsToDo} />
      <MissedUpdates />
      {isBrowser && (
        <View style={styles.reload}>
          <ReloadButton isCompact={false} onPress={reload} />
        </View>
      )}
    </ReloadScrollView>
  );
}

const styles = StyleSheet.create({
  sections: { paddingTop: spacing.sm, paddingBottom: CREATE_BUTTON_CLEARANCE, gap: spacing.xxl },
  reload: { alignItems: 'center', marginTop: -spacing.lg },
});
