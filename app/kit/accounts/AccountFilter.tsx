import { StyleSheet } from 'react-native';
import { useAppSelector } from '@/core/hooks';
import type { Account } from '@/foundation/records';
import { normalize } from '@/foundation/theme';
import { Indicator } from '../notices/Indicator';
import { AccountsFailed } from './AccountsFailed';
import { SocialNetworks } from './SocialNetworks';

interface Props {
  accounts: readonly (Account & { selected: boolean })[] | undefined;
  isDisabled?: boolean;
  onAccountSelect: (account: Account) => void;
}

/** The workspace's accounts, above a tab. The tab shows only what belongs to the selected ones. */
export function AccountFilter({ accounts, ...filter }: Props) {
  const isLoading = useAppSelector(state => state.accounts.getAccountsLoading);
  if (isLoading) return <Indicator size={24} style={styles.strip} />;
  if (!accounts?.length) return <AccountsFailed />;
  return <SocialNetworks {...filter} orientation="horizontal" accounts={accounts} showLocked={false} />;
}

const styles = StyleSheet.create({ strip: { height: normalize(72) } });
