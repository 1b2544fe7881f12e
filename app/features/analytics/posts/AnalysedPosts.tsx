import type { ReactElement } from 'react';
import { useAppSelector } from '@/core/hooks';
import { PostActions } from '@/features/post-details';
import type { CompetitorAccount, PostInsight } from '@/foundation/records';
import { postAccount } from '@/foundation/rules/accounts';
import { AppStrings } from '@/i18n';
import { EmptyPlaceholder, navigate, useOverlay } from '@/kit';
import type { PagedListProps, Paging } from '@/kit/list';
import { CardList } from '../lists/CardList';
import { PostInsightsItem } from './PostInsightsItem';

interface Props extends Pick<PagedListProps<PostInsight>, 'header' | 'action' | 'canReload'> {
  posts: readonly PostInsight[] | undefined;
  paging: Paging;
  /** Makes it a list of competitors' posts. */
  competitorOf?: (post: PostInsight) => CompetitorAccount | undefined;
  /** These are a hashtag's best posts, which no slice holds. */
  isHashtag?: boolean;
  empty?: ReactElement;
}

/** A list of analysed posts. Each opens its performance, from where the user can step through all of them. */
export function AnalysedPosts({ posts = [], competitorOf, isHashtag, ...list }: Props) {
  const accounts = useAppSelector(state => state.accounts.accounts);
  const sheet = useOverlay<PostInsight>();
  const ownAccountOf = (post: PostInsight) => postAccount(accounts, post.account_id);
  const withActions = sheet.value && { ...sheet.value, account: ownAccountOf(sheet.value) };

  const open = (post: PostInsight) =>
    navigate('PostPerformanceScreen', {
      tempPostInsights: [...posts],
      index: posts.findIndex(({ id }) => id === post.id),
      loadMore: list.paging.more,
      isHashtag,
      isCompetitor: competitorOf !== undefined,
      competitor: competitorOf?.(post),
    });

  return (
    <>
      <CardList
        empty={<EmptyPlaceholder icon="chartColumn" description={AppStrings.ANALYTICS_NO_POST_INSIGHTS} />}
        {...list}
        items={posts}
        keyOf={post => post.id}
        renderItem={post => (
          <PostInsightsItem
            item={post}
            account={(competitorOf ?? ownAccountOf)(post)}
            onPostPress={() => open(post)}
            onMorePress={competitorOf ? undefined : () => sheet.open(post)}
          />
        )}
      />
      <PostActions sheet={sheet} post={withActions} isInsight />
    </>
  );
}
