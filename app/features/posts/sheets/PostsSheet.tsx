import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useAppSelector } from '@/core/hooks';
import { getPosts } from '@/core/selectors';
import type { Post } from '@/foundation/records';
import { spacing } from '@/foundation/theme';
import { AppStrings } from '@/i18n';
import { ActionSheet, EmptyPlaceholder, type ActionSheetProps } from '@/kit';
import { PostCard } from '../card/PostCard';
import { PostsList, rowKey } from '../list/PostsList';

/** Up to this many cards, the sheet is only as high as they are. */
const FEW = 2;

export type OpenedPosts = ReturnType<typeof openedWith>;

/** A post stays in the sheet when its time changes. A prediction is known only by its time. */
export const openedWith = (title: string, shown: Post[]) => ({
  title,
  postIds: new Set(shown.filter(post => !post.isComingRun).map(post => String(post.id))),
  runKeys: new Set(shown.filter(post => post.isComingRun).map(rowKey)),
});

interface Props extends Pick<ActionSheetProps, 'isVisible' | 'onHide' | 'onHidden'> {
  opened: OpenedPosts;
  posts: Post[];
  predictions: Post[];
  closesWhenEmpty: boolean;
}

/** The posts of a day or an hour, as the slice has them now. */
export function PostsSheet({ opened, posts, predictions, closesWhenEmpty, ...sheet }: Props) {
  const { title, postIds, runKeys } = opened;
  const { isVisible, onHide } = sheet;
  const accounts = useAppSelector(state => state.accounts.accounts);
  const stillThere = [
    ...posts.filter(post => postIds.has(String(post.id))),
    ...predictions.filter(run => runKeys.has(rowKey(run))),
  ];
  const shown = getPosts(accounts, { posts: stillThere }).posts ?? [];

  const isOver = isVisible && closesWhenEmpty && shown.length === 0;
  useEffect(() => {
    if (isOver) onHide();
  }, [isOver, onHide]);

  return postIds.size + runKeys.size > FEW ? (
    <ActionSheet {...sheet} title={title} height="85%" hasOwnScroll style={styles.list}>
      <PostsList items={shown} canReload={false} />
    </ActionSheet>
  ) : (
    <ActionSheet {...sheet} title={title} style={styles.cards}>
      {shown.map(post => (
        <PostCard key={rowKey(post)} post={post} />
      ))}
      {shown.length === 0 && <EmptyPlaceholder description={AppStrings.POST_DETAILS_YOU_HAVE_NO_POSTS_HERE} />}
    </ActionSheet>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  cards: { paddingHorizontal: spacing.xl, paddingTop: spacing.xs, paddingBottom: spacing.xl, gap: spacing.md },
});
