import type { ReactNode } from 'react';
import { infoType } from '@/foundation/tables/infoType';
import { useTranslation, type TextKey } from '@/i18n';
import { Divider, InfoText } from '@/kit';
import { LeftOutAccounts } from '../fields/AccountStrips';
import { AfterLoading } from '../fields/AfterLoading';
import { AutoScheduleItem } from './AutoScheduleItem';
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
            <AutoScheduleItem
              key={account.id}
              {...{ account, labels }}
              selection={label}
              onSelect={chosen => changeSelectedLabel(account, chosen)}
            />
          ))}
          <Divider />
          {children}
        </>
      )}
      <LeftOutAccounts notice={notice} accounts={withoutSchedule} />
    </AfterLoading>
  );
}
