import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { PostHeader } from '@/features/post-details';
import { PostMediaThumbnail } from '@/features/posts';
import type { Post } from '@/foundation/records';
import { sharedStyles, spacing } from '@/foundation/theme';
import { Card, navigate } from '@/kit';
import { DraftPostText } from './DraftPostText';

/** A draft idea's card. It opens the idea's details. */
export function DraftItem({ post, style }: { post: Post; style?: StyleProp<ViewStyle> }) {
  return (
    <Card testID={`idea ${post.id}`} onPress={() => navigate('DraftDetailsScreen', { post })} style={style}>
      <PostHeader post={post} hasBorder={false} />
      <View style={styles.content}>
        {post.type !== 'status' && <PostMediaThumbnail post={post} />}
        <View style={sharedStyles.fill}>
          <DraftPostText post={post} compressed />
        </View>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({ content: { flexDirection: 'row', gap: spacing.md } });
