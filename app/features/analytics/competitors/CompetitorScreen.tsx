import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import type { Competitor } from '@/foundation/records';
import { spacing } from '@/foundation/theme';
import { AppStrings } from '@/i18n';
import { Button, EmptyPlaceholder, navigate, useOverlay } from '@/kit';
import { usePaging } from '@/kit/list';
import { getCompetitors, getCompetitorsInsights } from '../actions/competitors';
import { figuresOf } from '../figures/metrics';
import { generateSortByFilters } from '../filters/initialFilters';
import { competitorsDefaultSortBy, competitorsDefaultSortType } from '../filters/sorting';
import { AnalyticsActionHeader } from '../header/AnalyticsActionHeader';
import { CardList } from '../lists/CardList';
import { SearchAndSort } from '../lists/SearchAndSort';
import { useListChoice } from '../lists/useListChoice';
import { useReloadForVisit } from '../tab/competitorVisit';
import { hasCompetitors } from '../tab/insights';
import { NoResultsPlaceholder } from '../tab/NoResultsPlaceholder';
import { type TabProps, useQuestion } from '../tab/useQuestion';
import { CompetitorItem } from './CompetitorItem';
import { CompetitorSheet } from './CompetitorSheet';

const defaultSortType = competitorsDefaultSortBy.options.find(({ key }) => key === competitorsDefaultSortType);

export function CompetitorScreen(tab: TabProps) {
  const dispatch = useAppDispatch();
  const question = useQuestion(tab);
  const choice = useListChoice(defaultSortType);
  const held = useAppSelector(state => state.analytics.competitors);
  const sheet = useOverlay<Competitor>();
  const accountId = question.account?.id;

  const paging = usePaging({
    query: [question.key, choice.key],
    load: page => dispatch(getCompetitorsInsights({ ...question.ask(), ...choice.asked, page })),
    count: held?.insights.length,
    total: held?.total,
  });
  const { reload } = paging;

  // The screens that open from here look up a post's competitor in this list.
  useEffect(() => void dispatch(getCompetitors(accountId)), [dispatch, accountId, paging.key]);

  useReloadForVisit(reload);

  if (!hasCompetitors(question.account)) return <NoResultsPlaceholder />;

  const actionsOf = (item: Competitor) => ({
    onPostPress: () => navigate('CompetitorPerformanceScreen', { item, ...question.period() }),
    onMorePress: () => sheet.open(item),
  });
  const sortByFilters = generateSortByFilters(
    'competitors',
    figuresOf(held?.insights[0]).map(([key]) => key),
  );

  return (
    <>
      <CardList
        items={held?.insights}
        keyOf={item => item.id}
        paging={paging}
        renderItem={item => (
          <CompetitorItem
            showBottomInfo
            item={item}
            {...(item.account && !item.account.my_account && actionsOf(item))}
          />
        )}
        empty={<EmptyPlaceholder icon="users" description={AppStrings.ANALYTICS_NO_COMPETITORS} />}
        header={
          <>
            <AnalyticsActionHeader {...tab} tab="competitor-analysis" order={choice.asked} />
            <SearchAndSort choice={choice} sortByFilters={sortByFilters} />
          </>
        }
        action={
          <View style={styles.buttons}>
            <Button
              small
              title={AppStrings.ANALYTICS_VIEW_RECENT_POSTS}
              onPress={() => navigate('ViewCompetitorsRecentPostsScreen', question.period())}
              buttonStyle={styles.button}
            />
            <Button
              small
              icon="plus"
              title={AppStrings.ANALYTICS_ADD_COMPETITOR}
              onPress={() => navigate('AddCompetitorScreen', { onRefresh: () => void reload() })}
              buttonStyle={styles.button}
            />
          </View>
        }
      />
      <CompetitorSheet sheet={sheet} accountId={accountId} period={question.period} onDeleted={reload} />
    </>
  );
}

const styles = StyleSheet.create({
  buttons: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: spacing.sm,
    paddingVertical: spacing.sm,
    paddingHorizontal: spacing.md,
  },
  button: { flexGrow: 1 },
});
