import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { MeasuredPost, Person, Post } from '@/foundation/records';
import { spacing } from '@/foundation/theme';
import { AccountPicture, PostText, Thumbnail, Touchable, type ShownAccount } from '@/kit';
import { POST_ROW } from '../layout';

/** What an upcoming, a competitor's and a trending post have in common. */
interface ListedPost extends Pick<MeasuredPost, 'id' | 'type'>, Pick<Post, 'text' | 'excerpt'> {
  account?: ShownAccount | null;
  user?: Person;
  details?: { type?: string | null; provider?: string; account?: ShownAccount };
}

interface Props {
  post: ListedPost;
  picture: string | undefined;
  rightComponent: ReactNode;
  onPress: () => void;
}

export function PostCompressed({ post, picture, rightComponent, onPress }: Props) {
  const { account, details, user } = post;
  const author = account ?? details?.account ?? user;
  const provider = details?.provider ?? account?.provider;

  return (
    <Touchable feedback="highlight" testID={`overview ${post.id}`} onPress={onPress} style={styles.row}>
      <AccountPicture account={{ name: author?.name, picture: author?.picture, provider }} size={28} />
      <PostText text={post.text || post.excerpt} numberOfLines={2} linkDefault={false} style={styles.text} />
      {post.type !== 'status' && <Thumbnail picture={picture} size={34} />}
      {rightComponent}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: POST_ROW,
    paddingHorizontal: spacing.lg,
    paddingVertical: spacing.sm,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
  },
  text: { flex: 1, marginLeft: spacing.xs },
});
