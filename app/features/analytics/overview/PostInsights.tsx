import { StyleSheet, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { openComposer, shareLink } from '@/features/composer';
import { reusePost } from '@/features/composer-state';
import { asPost } from '@/features/post-details';
import type { PostInsight } from '@/foundation/records';
import { spacing } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { Button, openLink } from '@/kit';
import { metricTitle } from '../figures/metrics';
import { headlineFigures } from '../posts/headlineFigures';
import { PostSummary } from '../posts/PostSummary';
import { FigureLine } from './FigureLine';
import { PagerCard } from './PagerCard';

const MOST_POSTS = 5;

export function PostInsights() {
  const posts = useAppSelector(state => state.analytics.postInsightsOverview?.posts);
  if (!posts?.length) return null;
  return (
    <PagerCard
      title={AppStrings.ANALYTICS_POST_INSIGHTS}
      description={AppStrings.ANALYTICS_POST_INSIGHTS_DESCRIPTION}
      noun={AppStrings.ANALYTICS_POSTS}
      items={posts.slice(0, MOST_POSTS)}
      renderPage={item => <OverviewPostInsight item={item} />}
    />
  );
}

function OverviewPostInsight({ item }: { item: PostInsight }) {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const mayPost = useAppSelector(state => state.users.userProfile?.post_actions);
  const link = item.post_link;

  const actions = [
    { title: AppStrings.ANALYTICS_REUSE, onPress: () => dispatch(openComposer(reusePost(asPost(item)))) },
    { title: AppStrings.ANALYTICS_SHARE, onPress: link ? () => dispatch(shareLink(link)) : undefined },
    { title: AppStrings.ANALYTICS_VIEW, onPress: link ? () => openLink(link) : undefined },
  ];

  return (
    <>
      <PostSummary post={item} />
      <View>
        {headlineFigures(item).map(([name, value]) => (
          <FigureLine key={name} name={translate(metricTitle(name))}>
            {String(value ?? '-')}
          </FigureLine>
        ))}
        {mayPost && (
          <View style={styles.actions}>
            {actions.map(action => (
              <Button key={action.title} small {...action} isDisabled={!action.onPress} buttonStyle={styles.action} />
            ))}
          </View>
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  actions: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm, paddingTop: spacing.sm },
  action: { flexGrow: 1 },
});
