import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/hooks';
import { lacksAccounts } from '@/core/selectors';
import { CREATE_BUTTON_CLEARANCE, spacing } from '@/foundation/theme';
import { FailedState, NoAccounts } from '@/kit';
import { ReloadScrollView } from '@/kit/list';
import { BestTimeToPost } from '../best-times/BestTimeToPost';
import { hasBestTimes } from '../best-times/week';
import { BarChartShape } from '../charts/GenericBarChart';
import { Grid } from '../figures/Grid';
import { AnalyticsActionHeader } from '../header/AnalyticsActionHeader';
import { hasOverview } from '../tab/insights';
import { NoResultsPlaceholder } from '../tab/NoResultsPlaceholder';
import { type TabProps, useQuestion } from '../tab/useQuestion';
import { Awaited } from './Awaited';
import { ChartCards } from './ChartCards';
import { HashtagAnalysis } from './HashtagAnalysis';
import { Members } from './Members';
import { PostInsights } from './PostInsights';
import { useOverview } from './useOverview';

const firstShapes = Array.from({ length: 8 }, (_, index) => <BarChartShape key={index} />);

export function OverviewScreen({ onShowHashtags, ...tab }: TabProps & { onShowHashtags: () => void }) {
  const question = useQuestion(tab);
  const { definitions, groups, cards, reload } = useOverview(question);
  const bestTimes = useAppSelector(state => state.analytics.bestTimes);
  // Without accounts there are no figures, and the screen would stay blank.
  const isUnconnected = useAppSelector(lacksAccounts);
  if (!hasOverview(question.account)) return <NoResultsPlaceholder />;

  return (
    <ReloadScrollView onReload={reload}>
      <View style={styles.header}>
        <AnalyticsActionHeader {...tab} tab="overview" onReload={reload} />
      </View>
      <View style={styles.cards}>
        {definitions === undefined && <Grid>{firstShapes}</Grid>}
        {typeof definitions === 'object' && <FailedState message={definitions.failure} onRetry={reload} />}
        {definitions === 'done' && isUnconnected && <NoAccounts isList />}
        {definitions === 'done' && !isUnconnected && (
          <>
            <ChartCards groups={groups} onRetry={reload} />
            <Awaited outcome={cards.posts} onRetry={reload}>
              <PostInsights />
            </Awaited>
            <Awaited outcome={cards.hashtags} onRetry={reload}>
              <HashtagAnalysis onShowMore={onShowHashtags} />
            </Awaited>
            <Awaited outcome={cards.bestTimes} onRetry={reload}>
              {hasBestTimes(bestTimes) && <BestTimeToPost data={bestTimes} />}
            </Awaited>
            {question.account?.provider !== 'google' && (
              <Awaited outcome={cards.members} onRetry={reload}>
                <Members />
              </Awaited>
            )}
          </>
        )}
      </View>
    </ReloadScrollView>
  );
}

const styles = StyleSheet.create({
  header: { paddingHorizontal: spacing.sm },
  cards: {
    flexGrow: 1,
    paddingHorizontal: spacing.xl,
    paddingTop: spacing.xs,
    paddingBottom: CREATE_BUTTON_CLEARANCE,
    gap: spacing.md,
  },
});
