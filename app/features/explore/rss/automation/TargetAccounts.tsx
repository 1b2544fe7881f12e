import { StyleSheet } from 'react-native';
import { AutoScheduleItem, LeftOutAccounts } from '@/features/composer-options';
import { spacing } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { Account, AccountOptionItem, ContextMenuList, Dropdown, Indicator, Strip, Text } from '@/kit';
import { labelsOffered, listsOf, type TargetEvent, type Targets } from './targets';

interface Props {
  targets: Targets;
  tell: (event: TargetEvent) => void;
}

/** The picker, and under it what has been picked. */
export function TargetAccounts({ targets, tell }: Props) {
  const { translate } = useTranslation();
  const { offered, chosen, hasIneligible } = listsOf(targets);
  const postsAtOnce = targets.action === 'post_now';

  const limitations = (
    <Text variant="caption" align="center" style={styles.note}>
      {translate(AppStrings.NEW_POST_AUTOSHARE_MISSING_ACCOUNTS_LIMITATIONS)}
    </Text>
  );

  return (
    <>
      <Dropdown
        mode="outlined"
        value={undefined}
        placeholder={
          postsAtOnce ? AppStrings.EXPLORE_SELECT_WHERE_TO_POST : AppStrings.EXPLORE_SELECT_WHERE_TO_SCHEDULE
        }
        dropdown={
          <ContextMenuList
            isTall
            items={offered}
            renderItem={account => <AccountOptionItem account={account} showCheckbox={false} />}
            onSelect={account => tell({ type: 'pick', account })}
            footer={hasIneligible ? limitations : undefined}
          />
        }
      />
      {!postsAtOnce && <ScheduledAccounts targets={targets} tell={tell} />}
      {postsAtOnce && chosen.length > 0 && (
        <Strip contentContainerStyle={styles.strip}>
          {chosen.map(account => (
            <Account
              key={account.id}
              account={account}
              size={36}
              removable
              onRemove={() => tell({ type: 'remove', account })}
            />
          ))}
        </Strip>
      )}
    </>
  );
}

function ScheduledAccounts({ targets, tell }: Props) {
  if (targets.awaitsSchedules) return <Indicator size={24} />;
  const { chosen, setAside } = listsOf(targets);

  return (
    <>
      {chosen.map(account => (
        <AutoScheduleItem
          key={account.id}
          account={account}
          labels={labelsOffered(targets, account)}
          selection={targets.labels[account.id] ?? ''}
          onSelect={label => tell({ type: 'label', account, label })}
          onRemove={() => tell({ type: 'remove', account })}
        />
      ))}
      <LeftOutAccounts notice={AppStrings.EXPLORE_NO_POSTING_SCHEDULE_CONFIRMED} accounts={setAside} />
    </>
  );
}

const styles = StyleSheet.create({
  note: { padding: spacing.md },
  strip: { gap: spacing.lg },
});
