import { StyleSheet, View } from 'react-native';
import type { AccountRights } from '@/foundation/records';
import type { AccountRight } from '@/foundation/rules/memberAccess';
import type { ShownAccountOption } from '@/foundation/tables/memberAccountOptions';
import { sharedStyles, spacing } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { Account, Badge, Card, FieldLabel, IconButton, Radio, Text } from '@/kit';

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

  const renderChoices = ({ key, title, notEditable, options: choices }: ShownAccountOption) => {
    const current = choices.find(({ value }) => value === Boolean(rights[key]));
    if (notEditable) return <Badge text={current?.text} style={styles.fixed} />;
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
    <Card kind="outlined" label={subject.name}>
      <View style={styles.header}>
        <Account isCaptioned account={subject} size={36} />
        <Text variant="h2" numberOfLines={2} style={sharedStyles.fill}>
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
          <FieldLabel text={translate(option.title)} />
          {renderChoices(option)}
        </View>
      ))}
    </Card>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  remove: { marginRight: -spacing.sm },
  option: { gap: spacing.sm },
  choices: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm },
  fixed: { alignSelf: 'flex-start' },
});
