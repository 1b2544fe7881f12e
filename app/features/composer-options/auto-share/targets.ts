// To whom an account's post can be shared.
import { isGroupOrProfile } from '@/features/composer-state';
import type { Account, AccountGroup } from '@/foundation/records';
import { isSelectedAccount, takesShares } from '@/foundation/rules/accounts';
import { sameId } from '@/foundation/rules/ids';

type ShareOption = Account | AccountGroup;

const isGroup = (option: ShareOption): option is AccountGroup => 'accounts' in option;

const membersAmong = (accounts: readonly Account[], group: AccountGroup) =>
  group.accounts.flatMap(id => accounts.find(account => sameId(account.id, id)) ?? []);

/** The choices of one source, among the workspace's accounts and groups. */
export function targetsFor(source: Account, accounts: readonly Account[], groups: readonly AccountGroup[]) {
  const eligible = accounts.filter(takesShares);
  const offered = eligible.filter(({ provider }) => provider !== 'pinterest' || source.provider !== 'pinterest');
  const options = isGroupOrProfile(source) || source.provider === 'threads' ? [] : [...groups, ...offered];

  const accountsOf = (option: ShareOption, among: readonly Account[]) =>
    isGroup(option) ? membersAmong(among, option) : [option];

  /** A group is chosen when all its eligible members are, and so also when it has none. */
  const isChosen = (option: ShareOption, targets: readonly Account[]) =>
    accountsOf(option, eligible).every(({ id }) => isSelectedAccount(targets, id));

  return {
    isChosen,

    search: (text: string) => options.filter(({ name }) => (name ?? '').toLowerCase().startsWith(text.toLowerCase())),

    toggle(option: ShareOption, targets: readonly Account[]): Account[] {
      if (isChosen(option, targets))
        return targets.filter(({ id }) => !isSelectedAccount(accountsOf(option, eligible), id));
      return [...targets, ...accountsOf(option, offered).filter(({ id }) => !isSelectedAccount(targets, id))];
    },
  };
}
