import type { ReactNode } from 'react';
import type { SelectedAccount } from '@/foundation/records';
import { infoType } from '@/foundation/tables/infoType';
import { AppStrings, useTranslation, type TextKey } from '@/i18n';
import { Divider, InfoText } from '@/kit';
import { AccountRow } from '../fields/AccountRow';
import { LeftOutAccounts } from '../fields/AccountStrips';
import { AfterLoading } from '../fields/AfterLoading';
import { ChoiceField } from '../fields/ChoiceField';
import type { TimeslotChoice } from './useTimeslotLabels';

interface Props {
  choice: TimeslotChoice;
  description: TextKey;
  /** Above the accounts without a posting schedule. */
  notice: TextKey;
  /** The further settings, which show when an account has a schedule. */
  children: ReactNode;
}

export function TimeslotAccounts({ choice, description, notice, children }: Props) {
  const { translate } = useTranslation();
  const { loaded, labelled, withoutSchedule, changeSelectedLabel } = choice;

  return (
    <AfterLoading loaded={loaded} count={labelled.length + withoutSchedule.length}>
      {labelled.length > 0 && (
        <>
          <InfoText type={infoType.info} text={translate(description)} />
          {labelled.map(({ account, labels, label }) => (
            <AutoScheduleItem key={account.id} {...{ account, labels, changeSelectedLabel }} selection={label} />
          ))}
          <Divider />
          {children}
        </>
      )}
      <LeftOutAccounts notice={notice} accounts={withoutSchedule} />
    </AfterLoading>
  );
}

interface ItemProps extends Pick<TimeslotChoice, 'changeSelectedLabel'> {
  account: SelectedAccount;
  labels: readonly string[];
  selection: string;
}

function AutoScheduleItem({ account, labels, selection, changeSelectedLabel }: ItemProps) {
  const { translate } = useTranslation();
  const noLabel = translate(AppStrings.NEW_POST_NO_LABEL);
  // A saved post's label may have left the schedule. It shows as long as it would be sent.
  const offered = [...new Set([...labels, selection])].filter(label => label !== '' && label !== noLabel);

  return (
    <AccountRow account={account}>
      <ChoiceField
        placeholder={AppStrings.NEW_POST_SELECT_LABEL_OPTIONAL}
        none={AppStrings.NEW_POST_NO_LABEL}
        choices={offered.map(label => ({ id: label, name: label }))}
        chosenId={selection}
        onChoose={(label = '') => changeSelectedLabel(account, String(label))}
      />
    </AccountRow>
  );
}
