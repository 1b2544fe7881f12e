import { StyleSheet, View } from 'react-native';
import { spacing } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { Card, Disc, Text } from '@/kit';

const choices = [
  {
    state: 'draft_private',
    icon: 'lock',
    tone: 'accent',
    title: AppStrings.DRAFTS_PRIVATE,
    description: AppStrings.DRAFTS_VISIBLE_AND_EDITABLE,
  },
  {
    state: 'draft_public',
    icon: 'users',
    tone: 'success',
    title: AppStrings.DRAFTS_PUBLIC,
    description: AppStrings.DRAFTS_VISIBLE_ALL_MEMBERS,
  },
] as const;

export type DraftPrivacy = (typeof choices)[number]['state'];

/** The content of the sheet that asks who may see a draft idea. */
export function CreateDraftPopup({ onPress }: { onPress: (state: DraftPrivacy) => unknown }) {
  const { translate } = useTranslation();
  return (
    <View style={styles.content}>
      <Text variant="title" role="heading" align="center">
        {translate(AppStrings.DRAFTS_DRAFT_IDEA_PRIVACY)}
      </Text>
      <Text color="textMuted" align="center">
        {translate(AppStrings.DRAFTS_CHOOSE_WHO_CAN_ACCESS)}
      </Text>
      <View style={styles.tiles}>
        {choices.map(({ state, icon, tone, title, description }) => (
          <Card key={state} kind="outlined" onPress={() => onPress(state)} style={styles.tile}>
            <Disc icon={icon} tone={tone} size={64} />
            <Text variant="h2" align="center">
              {translate(title)}
            </Text>
            <Text color="textMuted" align="center">
              {translate(description)}
            </Text>
          </Card>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: spacing.xl, paddingBottom: spacing.sm, gap: spacing.xs },
  tiles: { marginTop: spacing.lg, flexDirection: 'row', gap: spacing.md },
  tile: { flex: 1, alignItems: 'center', gap: spacing.sm },
});
