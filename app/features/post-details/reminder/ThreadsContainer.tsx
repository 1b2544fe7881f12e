import { StyleSheet, View } from 'react-native';
import { Icon } from '@/foundation/icons';
import type { Post } from '@/foundation/records';
import { infoType } from '@/foundation/tables/infoType';
import { markupToPlainText } from '@/foundation/text';
import { sharedStyles, spacing } from '@/foundation/theme';
import { copyWithBanner } from '@/foundation/utils/clipboard';
import { AppStrings, useTranslation } from '@/i18n';
import { Avatar, Divider, InfoText, PostText, Text, Touchable } from '@/kit';

/** Always English, on purpose. */
const copied = { text: 'Thread text copied to Clipboard!' };

/** The further posts of a thread, each to be copied by itself. */
export function ThreadsContainer({ post }: { post: Post }) {
  const { translate } = useTranslation();
  const threads = post.comments ?? [];
  return (
    <>
      <InfoText type={infoType.info} text={translate(AppStrings.NEW_POST_TAP_ON_EACH_THREAD_TO_COPY)} />
      <View>
        {threads.map((thread, index) => (
          <ThreadItem key={index} post={post} text={thread.text} hasThreadConnector={index < threads.length - 1} />
        ))}
      </View>
    </>
  );
}

function ThreadItem({ post, text, hasThreadConnector }: { post: Post; text: string; hasThreadConnector: boolean }) {
  const author = post.account ?? post.user;
  return (
    <Touchable onPress={() => copyWithBanner(markupToPlainText(text), copied)} style={styles.item}>
      <View style={styles.rail}>
        <Avatar name={author?.name} picture={author?.picture} size={30} />
        {hasThreadConnector && <Divider style={styles.connector} />}
      </View>
      <View style={styles.texts}>
        <Text variant="tags" numberOfLines={1}>
          {author?.name}
        </Text>
        <View style={styles.item}>
          <PostText variant="body" text={text} linkDefault={false} style={sharedStyles.fill} />
          <Icon name="copy" size={18} color="link" />
        </View>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  item: { flexDirection: 'row', gap: spacing.md },
  rail: { alignItems: 'center' },
  connector: { flexGrow: 1, width: 2, marginVertical: spacing.xs },
  texts: { flex: 1, gap: spacing.xs, paddingBottom: spacing.lg },
});
