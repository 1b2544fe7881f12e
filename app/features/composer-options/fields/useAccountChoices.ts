import { useState } from 'react';
import type { Id, SelectedAccount } from '@/foundation/records';

export type AccountChoices = Pick<SelectedAccount, 'selectedSignature' | 'selectedWatermark' | 'selectedAlbumId'>;

/** What the user has changed, kept apart from the accounts, which the service may update in the meantime. */
export function useAccountChoices() {
  const [choices, setChoices] = useState<Record<Id, AccountChoices>>({});
  return {
    withChoices: (account: SelectedAccount): SelectedAccount => ({ ...account, ...choices[account.id] }),
    choose: ({ id }: SelectedAccount, choice: AccountChoices) =>
      setChoices({ ...choices, [id]: { ...choices[id], ...choice } }),
  };
}
