import { View } from 'react-native';
import type { Account } from '@/foundation/records';
import { infoType } from '@/foundation/tables/infoType';
import { sharedStyles } from '@/foundation/theme';
import { useTranslation, type TextKey } from '@/i18n';
import { InfoText, SocialNetworks } from '@/kit';
import { layout } from './layout';

interface SwitchProps {
  accounts: readonly Account[];
  current: Account;
  onChange: (account: Account) => void;
}

/** Chooses the account whose settings stand below. */
export function AccountSwitch({ accounts, current, onChange }: SwitchProps) {
  return (
    <SocialNetworks
      orientation="horizontal"
      accounts={accounts.map(account => ({ ...account, selected: account.id === current.id }))}
      onAccountSelect={onChange}
      style={sharedStyles.edgeToEdge}
    />
  );
}

/** The accounts that cannot use an option, if there are any. */
export function LeftOutAccounts({ notice, accounts }: { notice: TextKey; accounts: readonly Account[] }) {
  const { translate } = useTranslation();
  if (accounts.length === 0) return null;
  const text = translate(notice).trim();

  return (
    <View role="group" aria-label={text} style={layout.field}>
      <InfoText type={infoType.warning} text={text} />
      <SocialNetworks orientation="horizontal" accounts={accounts} isDisabled style={sharedStyles.edgeToEdge} />
    </View>
  );
}
