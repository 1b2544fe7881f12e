import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PostInsight } from '@/foundation/records';
import { spacing } from '@/foundation/theme';
import { dateFormatterOptions, useTime } from '@/foundation/time';
import { Account, PostText, type ShownAccount, Text } from '@/kit';
import { previewOf, PostPicture } from '../lists/PostPicture';

interface Props {
  post: PostInsight;
  account?: ShownAccount;
  showsLinkPicture?: boolean;
  /** At the far end. */
  children?: ReactNode;
}

/** A post's picture, its date and the start of its text. */
export function PostSummary({ post, account, showsLinkPicture, children }: Props) {
  const time = useTime();
  const text = post.text || post.excerpt;
  return (
    <View style={styles.summary}>
      <PostPicture picture={previewOf(post.media)} />
      {showsLinkPicture && <PostPicture picture={post.link?.images?.[0]} />}
      <View style={styles.texts}>
        <View style={styles.byline}>
          {account && <Account account={account} size={20} />}
          <Text variant="caption" style={styles.date}>
            {time.format(post.scheduled_at, dateFormatterOptions.dateTimeFormat)}
          </Text>
          {children}
        </View>
        {text ? <PostText text={text} linkDefault={false} numberOfLines={2} /> : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  summary: { flexDirection: 'row', gap: spacing.md },
  texts: { flex: 1, gap: spacing.xs + spacing.xxs },
  byline: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  date: { flex: 1 },
});
