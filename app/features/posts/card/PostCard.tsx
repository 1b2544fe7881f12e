import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { PostHeader } from '@/features/post-details';
import { Icon } from '@/foundation/icons';
import type { Post } from '@/foundation/records';
import { isIdea } from '@/foundation/rules/postState';
import { FONT_BOLD, spacing } from '@/foundation/theme';
import { dateFormat, useTime } from '@/foundation/time';
import { useTranslation } from '@/i18n';
import { Card, navigate, PostText, Text } from '@/kit';
import { kindLines } from './kindLines';
import { PostMediaThumbnail } from './PostMediaThumbnail';
import { hasThumbnail } from './thumbnail';

export const PostCard = memo(function PostCard({ post }: { post: Post }) {
  const time = useTime();
  const { translate } = useTranslation();
  const { title, start, end } = post.details ?? {};
  const text = post.text || post.excerpt;
  const period = start && end ? [start, end].map(date => time.localizeDate(date, dateFormat.postDate)).join(' - ') : '';

  const open = () => {
    if (isIdea(post)) navigate('DraftDetailsScreen', { post });
    else navigate('PostDetailsModalScreen', { post });
  };

  return (
    <Card testID={`post ${post.id}`} onPress={open}>
      <PostHeader post={post} />
      <View style={styles.body}>
        {hasThumbnail(post) && <PostMediaThumbnail post={post} />}
        <View style={styles.lines}>
          {kindLines(post).map(line => (
            <View key={line.text} style={styles.kind}>
              {line.icon && <Icon name={line.icon} size={15} color="textMuted" />}
              <Text variant="caption">{translate(line.text)}</Text>
            </View>
          ))}
          {title ? (
            <Text numberOfLines={2} style={FONT_BOLD}>
              {title}
            </Text>
          ) : null}
          {period ? <Text variant="caption">{period}</Text> : null}
          {text ? <PostText text={text} linkDefault={false} numberOfLines={2} /> : null}
        </View>
      </View>
    </Card>
  );
});

const styles = StyleSheet.create({
  body: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  lines: { flex: 1, gap: spacing.xxs },
  kind: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
});
