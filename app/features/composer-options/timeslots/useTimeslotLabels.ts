import { useState } from 'react';
import { useAppDispatch } from '@/core/hooks';
import { getAutoScheduleOptions } from '@/features/composer-state';
import type { Id, SelectedAccount } from '@/foundation/records';
import { sameId } from '@/foundation/rules/ids';
import { useLoadedList } from '../fields/useLoadedList';

export type TimeslotChoice = ReturnType<typeof useTimeslotLabels>;

/** Which accounts have a posting schedule, and the label that is chosen for each: empty for none. */
export function useTimeslotLabels(accounts: readonly SelectedAccount[], savedLabel?: string | null) {
  const dispatch = useAppDispatch();
  const loaded = useLoadedList(() => dispatch(getAutoScheduleOptions(accounts)));
  const [chosen, setChosen] = useState<Record<Id, string>>({});

  const entries = accounts.map(account => ({
    account,
    labels: loaded.list?.find(({ account_id }) => sameId(account_id, account.id))?.labels ?? [],
    label: chosen[account.id] ?? savedLabel ?? '',
  }));

  return {
    loaded,
    labelled: entries.filter(({ labels }) => labels.length > 0),
    withoutSchedule: entries.filter(({ labels }) => labels.length === 0).map(({ account }) => account),
    changeSelectedLabel: ({ id }: SelectedAccount, label: string) => setChosen({ ...chosen, [id]: label }),
  };
}
