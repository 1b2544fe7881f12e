import type { Account, Id, Provider } from '@/foundation/records';
import { hasId } from '@/foundation/rules/ids';
import { checkTextWarning } from '@/foundation/text';
import type { AccountMarks } from './AccountPicture';

export interface PostProblems {
  /** The accounts that have refused the post. */
  failures: readonly Id[];
  /** The networks that can't take its media. */
  mediaFailures: readonly Provider[];
  /** The networks for which its text is too long. */
  textWarnings: readonly Provider[];
}

export const marksOf = (
  { id, provider, selected }: Pick<Account, 'id' | 'provider'> & { selected?: boolean },
  { failures, mediaFailures, textWarnings }: PostProblems,
): AccountMarks => ({
  newPostFailure: hasId(failures, id),
  mediaFailure: selected && mediaFailures.includes(provider),
  textWarning: selected && checkTextWarning(textWarnings, provider),
});

/** Network by network, in the order in which each first occurs. */
export function byNetwork<Item extends Pick<Account, 'provider'>>(accounts: readonly Item[]) {
  const networks = [...new Set(accounts.map(account => account.provider))];
  return networks.flatMap((network, place) =>
    accounts
      .filter(account => account.provider === network)
      .map((account, index) => ({ account, place, startsNetwork: index === 0 && place > 0 })),
  );
}
