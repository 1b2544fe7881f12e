import { createContext, use } from 'react';
import type { Account, Id } from '@/foundation/records';

export interface ChosenAccount {
  account: Account;
  workspaceId: Id;
}

export const ChosenAccountContext = createContext<ChosenAccount | undefined>(undefined);

/** For the settings stack. The content of a pop-up is drawn outside it, and needs the account as a property. */
export function useChosenAccount(): ChosenAccount {
  const chosen = use(ChosenAccountContext);
  if (!chosen) throw new Error('Only the settings of an account have a chosen account.');
  return chosen;
}
