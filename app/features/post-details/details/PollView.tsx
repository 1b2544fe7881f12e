import { StyleSheet } from 'react-native';
import type { Post } from '@/foundation/records';
import { sameId } from '@/foundation/rules/ids';
import { infoType } from '@/foundation/tables/infoType';
import { optionCharLimitBySocialNetwork, pollDurationsOf } from '@/foundation/tables/polls';
import { spacing } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { Card, InfoText, Text } from '@/kit';
import { IconLine } from './IconLine';

export function PollView({ poll }: { poll: Post }) {
  const { translate } = useTranslation();
  const provider = poll.account?.provider ?? 'default';
  const limit = optionCharLimitBySocialNetwork[provider] ?? Infinity;
  const duration = pollDurationsOf(provider).find(({ id }) => sameId(id, poll.duration));

  return (
    <>
      {poll.options?.some(option => option.length > limit) && (
        <InfoText type={infoType.warning} text={translate(AppStrings.NEW_POST_YOUR_OPTIONS_WILL_BE_TRUNCATED)} />
      )}
      <Card kind="outlined" style={styles.poll}>
        {provider === 'linkedin' && poll.question ? (
          <>
            <Text variant="caption">{translate(AppStrings.NEW_POST_YOUR_QUESTION)}</Text>
            <Card kind="quiet" style={styles.box}>
              <Text variant="body">{poll.question}</Text>
            </Card>
          </>
        ) : null}
        <Text variant="caption">{translate(AppStrings.NEW_POST_OPTIONS)}</Text>
        {poll.options?.map((option, index) => (
          <Card key={index} kind="quiet" style={styles.box}>
            <IconLine icon="circleDot" variant="body">
              {option}
            </IconLine>
          </Card>
        ))}
        {duration && (
          <>
            <Text variant="caption">{translate(AppStrings.NEW_POST_POLL_DURATION)}</Text>
            <Card kind="quiet" style={styles.box}>
              <IconLine icon="clock" variant="body">
                {translate(duration.name)}
              </IconLine>
            </Card>
          </>
        )}
      </Card>
    </>
  );
}

const styles = StyleSheet.create({ poll: { gap: spacing.sm }, box: { padding: spacing.md } });
