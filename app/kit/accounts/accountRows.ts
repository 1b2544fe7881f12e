import type { Account, Customizations, Id, MediaFailure, Provider } from '@/foundation/records';
import { sameId } from '@/foundation/rules/ids';
import { getMediaFailure } from '@/foundation/rules/mediaProblems';
import { checkTextWarning } from '@/foundation/text';
import type { AccountMarks } from './AccountPicture';

/** What the composer knows about its post, under the names of its slice. */
export interface PostProblems {
  /** Of the last submission. */
  failures: readonly { account_id?: Id }[] | null | undefined;
  selectedAccounts: readonly { id: Id }[];
  customizations: Customizations;
  mediaFailures: readonly MediaFailure[];
  textWarnings: readonly Provider[];
}

export function marksOf({ id, provider }: Pick<Account, 'id' | 'provider'>, problems: PostProblems): AccountMarks {
  const { failures, selectedAccounts, customizations, mediaFailures, textWarnings } = problems;
  const isInPost = selectedAccounts.some(selected => sameId(selected.id, id));
  const version = customizations[provider];
  return {
    newPostFailure: failures?.some(failure => sameId(failure.account_id, id)),
    mediaFailure: isInPost && getMediaFailure(mediaFailures, provider, version?.type, version?.details) !== undefined,
    textWarning: isInPost && checkTextWarning(textWarnings, provider),
  };
}

/** Network by network, in the order in which each first occurs. */
export function byNetwork<Item extends Pick<Account, 'provider'>>(accounts: readonly Item[]) {
  const networks = [...new Set(accounts.map(account => account.provider))];
  return networks.flatMap((network, place) =>
    accounts
      .filter(account => account.provider === network)
      .map((account, index) => ({ account, place, startsNetwork: index === 0 && place > 0 })),
  );
}
