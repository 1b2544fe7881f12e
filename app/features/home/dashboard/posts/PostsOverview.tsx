import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/foundation/icons';
import { spacing } from '@/foundation/theme';
import { AppStrings, useTranslation, type TextKey } from '@/i18n';
import { Card, Divider, SectionHead, Text, Touchable } from '@/kit';
import { layout } from '../layout';

interface Props {
  title: TextKey;
  /** Heads the right column. */
  infoSubtitle: TextKey;
  onViewAllPress: () => void;
  children: ReactNode;
}

/** The card of one kind of post. */
export function PostsOverview({ title, infoSubtitle, onViewAllPress, children }: Props) {
  const { translate } = useTranslation();
  return (
    <Card flush style={[layout.page, styles.card]}>
      <Touchable feedback="highlight" aria-label={translate(title)} onPress={onViewAllPress} style={styles.head}>
        <SectionHead title={title}>
          <Icon name="arrowRight" size={20} color="link" />
        </SectionHead>
      </Touchable>
      <Divider />
      <View style={styles.columns}>
        <Text variant="caption">{translate(AppStrings.HOME_POSTS)}</Text>
        <Text variant="caption">{translate(infoSubtitle)}</Text>
      </View>
      {children}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { paddingBottom: spacing.sm },
  head: { padding: spacing.lg },
  columns: {
    paddingHorizontal: spacing.lg,
    paddingTop: spacing.md,
    paddingBottom: spacing.xs,
    flexDirection: 'row',
    justifyContent: 'space-between',
  },
});
