import { StyleSheet } from 'react-native';
import { isBrowser } from '@/device/platform';
import type { Post } from '@/foundation/records';
import { CREATE_BUTTON_CLEARANCE, spacing } from '@/foundation/theme';
import { AppStrings } from '@/i18n';
import { PagedList, type PagedListProps } from '@/kit/list';
import { PostCard } from '../card/PostCard';
import { hasThumbnail } from '../card/thumbnail';

/** A prediction has the id of the post that it repeats. */
export const rowKey = (post: Post) => `${post.id} ${post.scheduled_at}`;

const typeOf = (post: Post) => (hasThumbnail(post) ? 'picture' : 'text');

type Props = Pick<PagedListProps<Post>, 'items' | 'sections' | 'paging' | 'canReload' | 'ref'>;

export function PostsList({ paging, canReload = true, ...list }: Props) {
  return (
    <PagedList
      {...list}
      paging={paging}
      // The browser's "Reload" stands in the tab's header.
      canReload={canReload && !isBrowser}
      keyOf={rowKey}
      typeOf={typeOf}
      renderItem={post => <PostCard post={post} />}
      empty={AppStrings.POST_DETAILS_YOU_HAVE_NO_POSTS_HERE}
      shapes="cards"
      gap={spacing.md}
      contentContainerStyle={styles.margins}
    />
  );
}

// Each row brings half a gap of its own.
const styles = StyleSheet.create({
  margins: { paddingHorizontal: spacing.xl - spacing.md / 2, paddingBottom: CREATE_BUTTON_CLEARANCE },
});
