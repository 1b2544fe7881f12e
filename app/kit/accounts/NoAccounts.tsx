import { useAppSelector } from '@/core/hooks';
import { AppStrings } from '@/i18n';
import { EmptyPlaceholder } from '../notices/EmptyPlaceholder';
import { Indicator } from '../notices/Indicator';
import { AccountsFailed } from './AccountsFailed';

/** In the place of the workspace's accounts while there are none: they are on their way, have failed or don't exist. */
export function NoAccounts({ isList }: { isList: boolean }) {
  const { getAccountsLoading, hasLoadFailed } = useAppSelector(state => state.accounts);
  if (getAccountsLoading) return <Indicator size={24} />;
  if (hasLoadFailed || !isList) return <AccountsFailed compact={!isList} />;
  return <EmptyPlaceholder icon="atSign" description={AppStrings.HOME_ADD_SOCIAL_ACCOUNT_DESCRIPTION} />;
}
