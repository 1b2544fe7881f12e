import { StyleSheet, View } from 'react-native';
import type { HashtagInsight } from '@/foundation/records';
import { normalize, spacing } from '@/foundation/theme';
import { Card, Text } from '@/kit';
import { FigureRow } from '../lists/FigureRow';
import { previewOf, PostPicture } from '../lists/PostPicture';

const PICTURE_SIZE = 32;

export function AnalyticsHashtagItem({ hashtag, onPress }: { hashtag: HashtagInsight; onPress: () => void }) {
  const { reach, views, likes, comments, posts } = hashtag;
  return (
    <Card holdsControls testID={`hashtag ${hashtag.hashtag}`} onPress={onPress}>
      <View style={styles.line}>
        <Text variant="h2" numberOfLines={2} style={styles.name}>
          {hashtag.hashtag}
        </Text>
        {hashtag.recent_posts?.map((post, index) => (
          <PostPicture key={index} picture={previewOf(post.media)} size={PICTURE_SIZE} />
        ))}
      </View>
      <FigureRow
        figures={[
          reach == null ? ['views', views] : ['reach', reach],
          ['likes', likes],
          ['comments', comments],
          ['posts', posts],
        ]}
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  line: {
    minHeight: normalize(PICTURE_SIZE),
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
    overflow: 'hidden',
  },
  name: { flex: 1, minWidth: '40%' },
});
