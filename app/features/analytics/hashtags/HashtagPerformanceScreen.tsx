import { View } from 'react-native';
import { useAppDispatch } from '@/core/hooks';
import { succeeded } from '@/core/request';
import type { PostInsight } from '@/foundation/records';
import { AppStrings, useTranslation } from '@/i18n';
import { Screen, SectionHead, Text, type RouteProps } from '@/kit';
import { usePages } from '@/kit/list';
import { getHashtagPerformingPosts } from '../actions/hashtags';
import { MetricCards } from '../figures/MetricCards';
import { hashtagMetrics } from '../figures/metrics';
import { PeriodLine } from '../header/PeriodLine';
import { ListHead } from '../lists/ListHead';
import { AnalysedPosts } from '../posts/AnalysedPosts';

export function HashtagPerformanceScreen({ route: { params } }: RouteProps<'HashtagPerformanceScreen'>) {
  const { hashtag, apiInfo } = params;
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();

  const { items, paging } = usePages<PostInsight>({
    keyOf: post => post.id,
    async load() {
      const question = { ...apiInfo, accountId: apiInfo.selectedAccountId, memberId: apiInfo.chosenMember };
      const result = await dispatch(getHashtagPerformingPosts(question, hashtag.hashtag));
      return succeeded(result) ? { items: result.payload.data } : result;
    },
  });

  const header = (
    <ListHead>
      <View>
        <PeriodLine period={apiInfo} />
        <Text variant="h1">{hashtag.hashtag}</Text>
      </View>
      <MetricCards plural metrics={hashtagMetrics(hashtag, items, translate)} />
      <SectionHead small title={AppStrings.ANALYTICS_TOP_PERFORMING_POSTS_USING_THIS_HASHTAG} />
    </ListHead>
  );

  return (
    <Screen edges={[]}>
      <AnalysedPosts isHashtag posts={items} paging={paging} header={header} canReload={false} />
    </Screen>
  );
}
