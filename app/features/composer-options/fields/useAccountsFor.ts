import { useState } from 'react';
import { useAppSelector } from '@/core/hooks';
import type { Customizations, Id, SelectedAccount } from '@/foundation/records';
import { accountFromId } from '@/foundation/rules/accounts';

/** The selected accounts that can use an option and those that cannot. `current` starts as the first that can. */
export function useAccountsFor(isEligible: (account: SelectedAccount, versions: Customizations) => boolean) {
  const accounts = useAppSelector(state => state.newPost.selectedAccounts);
  const versions = useAppSelector(state => state.newPost.customizations);
  const [currentId, setCurrentId] = useState<Id>();
  const eligible = accounts.filter(account => isEligible(account, versions));

  return {
    accounts,
    eligible,
    others: accounts.filter(account => !eligible.includes(account)),
    current: accountFromId(eligible, currentId) ?? eligible[0],
    setCurrent: ({ id }: { id: Id }) => setCurrentId(id),
  };
}
