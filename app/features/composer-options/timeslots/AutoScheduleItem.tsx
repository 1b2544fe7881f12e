import type { Account } from '@/foundation/records';
import { AppStrings, useTranslation } from '@/i18n';
import { IconButton } from '@/kit';
import { AccountRow } from '../fields/AccountRow';
import { ChoiceField } from '../fields/ChoiceField';

interface Props {
  account: Account;
  /** The labels in the account's posting schedule. */
  labels: readonly string[];
  /** Empty for no label. */
  selection: string;
  onSelect: (label: string) => void;
  onRemove?: () => void;
}

/** An account, and the timeslot label for its posts. */
export function AutoScheduleItem({ account, labels, selection, onSelect, onRemove }: Props) {
  const { translate } = useTranslation();
  const noLabel = translate(AppStrings.NEW_POST_NO_LABEL);
  // A saved label may have left the schedule. It shows as long as it would be sent.
  const offered = [...new Set([...labels, selection])].filter(label => label !== '' && label !== noLabel);
  const removal = translate(AppStrings.APP_REMOVE_NAME, { name: account.name });

  return (
    <AccountRow
      account={account}
      control={onRemove && <IconButton icon="x" size={20} color="textMuted" label={removal} onPress={onRemove} />}
    >
      <ChoiceField
        placeholder={AppStrings.NEW_POST_SELECT_LABEL_OPTIONAL}
        none={AppStrings.NEW_POST_NO_LABEL}
        choices={offered.map(label => ({ id: label, name: label }))}
        chosenId={selection}
        onChoose={(label = '') => onSelect(String(label))}
      />
    </AccountRow>
  );
}
