import { StyleSheet, View } from 'react-native';
import { Icon } from '@/foundation/icons';
import type { HashtagSuggestion } from '@/foundation/records';
import { hashtagColor } from '@/foundation/tables/composer';
import { normalize, spacing } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { Text, Touchable } from '@/kit';

const poor = { icon: 'trendingDown', color: 'yellow800', name: AppStrings.NEW_POST_HASHTAG_POOR } as const;
const good = { icon: 'trendingUp', color: 'yellow500', name: AppStrings.NEW_POST_HASHTAG_GOOD } as const;
const great = { icon: 'flame', color: 'primary', name: AppStrings.NEW_POST_HASHTAG_GREAT } as const;

const grades: Record<number, typeof poor | typeof good | typeof great> = {
  [hashtagColor.poor0]: poor,
  [hashtagColor.poor1]: poor,
  [hashtagColor.good]: good,
  [hashtagColor.great3]: great,
  [hashtagColor.great4]: great,
};

export function HashtagItem({ hashtag, onPress }: { hashtag: HashtagSuggestion; onPress: () => void }) {
  const { translate } = useTranslation();
  const grade = grades[hashtag.color];
  const use = hashtag.twitter ? translate(AppStrings.NEW_POST_TWEETS_PER_HOUR, { number: hashtag.twitter }) : undefined;
  const label = [hashtag.value, grade && translate(grade.name), use].filter(Boolean).join(', ');

  return (
    <Touchable feedback="highlight" aria-label={label} onPress={onPress} style={styles.row}>
      <View style={styles.words}>
        <View style={styles.line}>
          <Text variant="tags" numberOfLines={1} style={styles.value}>
            {hashtag.value}
          </Text>
          {grade && <Icon name={grade.icon} size={16} color={grade.color} />}
        </View>
        {use ? (
          <Text variant="info" color="textMuted">
            {use}
          </Text>
        ) : null}
      </View>
      <Icon name="plus" size={18} color="textMuted" />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: normalize(48),
    paddingHorizontal: spacing.xl,
    paddingVertical: spacing.xs,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
  },
  words: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  value: { flexShrink: 1 },
});
