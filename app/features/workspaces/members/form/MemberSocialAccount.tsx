import { AccessCard } from '@/features/accounts';
import type { MemberAccount, MemberRights, Role } from '@/foundation/records';
import { shownAccountOptions, type AccountRight } from '@/foundation/rules/memberAccess';

interface Props {
  account: MemberAccount;
  selectedRole: Role;
  selectedOptions: readonly (keyof MemberRights)[];
  onAccountChange: (account: MemberAccount, key: AccountRight) => void;
  onRemoveAccount: (account: MemberAccount) => void;
}

export function MemberSocialAccount({ account, selectedRole, selectedOptions, ...props }: Props) {
  const { name, provider, details } = account;
  return (
    <AccessCard
      subject={{ name, provider, picture: details?.picture }}
      options={shownAccountOptions(selectedRole, selectedOptions, { provider, type: details?.type })}
      rights={account}
      onToggle={key => props.onAccountChange(account, key)}
      onRemovePress={() => props.onRemoveAccount(account)}
    />
  );
}
