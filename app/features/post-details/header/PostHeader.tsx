import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { NetworkMark } from '@/foundation/icons';
import type { Post } from '@/foundation/records';
import { spacing } from '@/foundation/theme';
import { dateFormatterOptions, useTime } from '@/foundation/time';
import { AppStrings, translateName, useTranslation } from '@/i18n';
import { AccountName, AccountPicture, Badge, Divider, Text, type ShownAccount } from '@/kit';
import { stateBadge } from './stateBadge';

/** Analysed and trending posts have only some of a post's fields. */
interface HeadedPost extends Partial<Pick<Post, 'user' | 'state' | 'post_link' | 'recycling' | 'scheduled_at'>> {
  account?: ShownAccount | null;
  account_type?: string;
}

interface Props {
  post: HeadedPost;
  /** A line under the block. */
  hasBorder?: boolean;
  /** For the posts of analytics and explore, where Instagram does not tell whose they are. */
  isTrendingPost?: boolean;
  /** The header has no padding of its own. */
  style?: StyleProp<ViewStyle>;
}

/** Whose post it is, its state, who wrote it and when it goes out. */
export function PostHeader({ post, hasBorder = true, isTrendingPost = false, style }: Props) {
  const { translate } = useTranslation();
  const time = useTime();
  const { account, user, state, scheduled_at } = post;
  const author = account && user ? translate(AppStrings.POST_DETAILS_BY_NAME, { name: user.name }) : '';
  const date = time.format(scheduled_at, dateFormatterOptions.dateTimeFormat);
  const isAnonymous = isTrendingPost && post.account_type === 'ig_business';
  const owner = account ?? user;
  const badge = state ? stateBadge({ ...post, state }) : undefined;

  return (
    <View style={[styles.block, style]}>
      <View style={styles.row}>
        {isAnonymous ? (
          <NetworkMark provider="instagram" size={20} />
        ) : (
          <AccountPicture isCaptioned account={owner} size={30} />
        )}
        <AccountName variant="h2" style={styles.leading}>
          {isAnonymous ? translate(AppStrings.POST_DETAILS_INSTAGRAM_ACCOUNT) : owner?.name}
        </AccountName>
        {badge && <Badge {...badge} noTranslation text={translateName(translate, badge.text)} style={styles.badge} />}
      </View>
      {author || date ? (
        <View style={[styles.row, styles.wrapped]}>
          <Text variant="caption" numberOfLines={1} style={styles.author}>
            {author}
          </Text>
          <Text variant="caption">{date}</Text>
        </View>
      ) : null}
      {hasBorder && <Divider style={styles.line} />}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: spacing.sm },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: spacing.md },
  // Lets the date wrap below a long name. The name must not grow, or Yoga gives it only what is left of the line.
  wrapped: { flexWrap: 'wrap', justifyContent: 'space-between' },
  author: { flexShrink: 1 },
  leading: { flex: 1 },
  badge: { maxWidth: '50%' },
  line: { marginTop: spacing.xs },
});
