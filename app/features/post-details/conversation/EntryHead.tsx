import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { IsoDateTime } from '@/foundation/records';
import { spacing } from '@/foundation/theme';
import { useNow, useTime } from '@/foundation/time';
import { AppStrings, useTranslation } from '@/i18n';
import { Avatar, IconButton, Text } from '@/kit';

interface Props {
  author: { name: string; picture?: string } | undefined;
  createdAt: IsoDateTime;
  /** After the time. */
  mark?: ReactNode;
  onMenuPress?: () => void;
}

/** Who wrote a note or a comment, and when. */
export function EntryHead({ author, createdAt, mark, onMenuPress }: Props) {
  const { translate } = useTranslation();
  const time = useTime();
  const now = useNow();
  const menuName = [translate(AppStrings.APP_MORE_ACTIONS), author?.name].filter(Boolean).join(': ');

  return (
    <View style={styles.head}>
      <Avatar name={author?.name} picture={author?.picture} size={30} />
      <View style={styles.texts}>
        <Text variant="tags" numberOfLines={1}>
          {author?.name}
        </Text>
        <Text variant="caption">{time.ago(createdAt, now)}</Text>
      </View>
      {mark}
      {onMenuPress && (
        <IconButton icon="ellipsis" color="textMuted" label={menuName} onPress={onMenuPress} style={styles.menu} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  texts: { flex: 1 },
  menu: { margin: -spacing.sm },
});
