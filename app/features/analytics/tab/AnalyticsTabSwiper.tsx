import { useState } from 'react';
import { useFilterButton } from '@/features/notifications';
import { analyticsTabs } from '@/foundation/tables/tabs';
import { AppStrings, useTranslation } from '@/i18n';
import { navigate } from '@/kit';
import { TabView } from '@/kit/pager';
import { CompetitorScreen } from '../competitors/CompetitorScreen';
import { HashtagScreen } from '../hashtags/HashtagScreen';
import { OverviewScreen } from '../overview/OverviewScreen';
import { PostInsightsScreen } from '../posts/PostInsightsScreen';
import { useVisitToCompetitors } from './competitorVisit';
import { useAnalyticsFilters } from './useAnalyticsFilters';

const tabs = [
  { key: analyticsTabs.overview, title: AppStrings.ANALYTICS_OVERVIEW },
  { key: analyticsTabs.postInsights, title: AppStrings.ANALYTICS_POST_INSIGHTS },
  { key: analyticsTabs.hashtags, title: AppStrings.ANALYTICS_HASHTAGS_CAPITAL },
  { key: analyticsTabs.competitors, title: AppStrings.ANALYTICS_COMPETITORS_CAPITAL },
];

type TabKey = (typeof tabs)[number]['key'];

export function AnalyticsTabSwiper() {
  const { translate } = useTranslation();
  const { onFilterSelected, ...choice } = useAnalyticsFilters();
  const [shown, setShown] = useState<TabKey>(analyticsTabs.overview);

  const visitsCompetitors = useVisitToCompetitors();
  if (visitsCompetitors && shown !== analyticsTabs.competitors) setShown(analyticsTabs.competitors);

  const { filters, customTimeframe } = choice;
  const showPostTypeFilters = shown === analyticsTabs.postInsights;
  const onFilterPress = () =>
    navigate('AnalyticsFilterScreen', {
      currentFilters: filters,
      customTimeframe,
      showPostTypeFilters,
      onFilterSelected,
    });

  useFilterButton(AppStrings.NAVIGATION_ANALYTICS_FILTERS, onFilterPress);

  const tab = { ...choice, onFilterPress };
  const scenes = {
    overview: <OverviewScreen {...tab} onShowHashtags={() => setShown(analyticsTabs.hashtags)} />,
    postInsights: <PostInsightsScreen {...tab} />,
    hashtags: <HashtagScreen {...tab} />,
    competitors: <CompetitorScreen {...tab} />,
  };
  const routes = tabs.map(({ key, title }) => ({ key, title: translate(title) }));

  return (
    <TabView
      navigationState={{ index: tabs.findIndex(({ key }) => key === shown), routes }}
      onIndexChange={index => setShown(tabs[index]?.key ?? shown)}
      fontSize={14}
      renderScene={({ route }) => scenes[route.key]}
    />
  );
}
