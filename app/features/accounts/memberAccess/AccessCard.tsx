import { View } from 'react-native';
import type { AccountRights } from '@/foundation/records';
import type { AccountRight } from '@/foundation/rules/memberAccess';
import type { ShownAccountOption } from '@/foundation/tables/memberAccountOptions';
import { FONT_SEMI_BOLD, radii, sharedStyles, spacing, themedStyles } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { Account, IconButton, Radio, Text } from '@/kit';

interface Props {
  /** The account in a member's form, the member in an account's settings. With a `provider` it gets the badge. */
  subject: { name: string; picture?: string | null; provider?: string };
  /** From `shownAccountOptions`. */
  options: readonly ShownAccountOption[];
  rights: AccountRights;
  /** Answer with `withRightToggled`. */
  onToggle: (key: AccountRight) => void;
  onRemovePress: () => void;
}

/** What one member may do with one account. */
export function AccessCard({ subject, options, rights, onToggle, onRemovePress }: Props) {
  const { translate } = useTranslation();
  const styles = useStyles();

  const renderChoices = ({ key, title, notEditable, options: choices }: ShownAccountOption) => {
    const current = choices.find(({ value }) => value === Boolean(rights[key]));
    if (notEditable) return <Text style={styles.fixed}>{translate(current?.text)}</Text>;
    return (
      <View role="radiogroup" aria-label={translate(title)} style={styles.choices}>
        {choices.map(choice => (
          <Radio
            key={choice.text}
            text={choice.text}
            isChecked={choice === current}
            onPress={() => choice === current || onToggle(key)}
            isPill
          />
        ))}
      </View>
    );
  };

  return (
    <View role="group" aria-label={subject.name} style={styles.card}>
      <View style={styles.header}>
        <Account account={subject} size={36} />
        <Text variant="body" numberOfLines={2} style={[sharedStyles.fill, FONT_SEMI_BOLD]}>
          {subject.name}
        </Text>
        <IconButton
          icon="x"
          size={20}
          color="textMuted"
          label={translate(AppStrings.APP_REMOVE_NAME, { name: subject.name })}
          onPress={onRemovePress}
          style={styles.remove}
        />
      </View>
      {options.map(option => (
        <View key={option.key} style={styles.option}>
          <Text variant="tags" color="textMuted">
            {translate(option.title)}
          </Text>
          {renderChoices(option)}
        </View>
      ))}
    </View>
  );
}

const useStyles = themedStyles(colors => ({
  card: {
    padding: spacing.lg,
    paddingTop: spacing.md,
    gap: spacing.md,
    borderRadius: radii.lg,
    borderWidth: 1,
    borderColor: colors.border,
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  remove: { marginRight: -spacing.sm },
  option: { gap: spacing.sm },
  choices: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm },
  fixed: {
    alignSelf: 'flex-start',
    paddingHorizontal: spacing.md,
    paddingVertical: spacing.sm,
    borderRadius: radii.round,
    overflow: 'hidden',
    backgroundColor: colors.surface,
  },
}));
