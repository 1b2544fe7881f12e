import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/hooks';
import { hasRightToConnect } from '@/core/selectors';
import { spacing } from '@/foundation/theme';
import { AppStrings } from '@/i18n';
import { Button } from '../buttons/Button';
import { pushRoute } from '../navigation/navigationRef';
import { EmptyPlaceholder } from '../notices/EmptyPlaceholder';
import { Indicator } from '../notices/Indicator';
import { AccountsFailed } from './AccountsFailed';

interface Props {
  isList: boolean;
  /** Leaves out the button that connects an account, for a screen that has its own. */
  isPlain?: boolean;
}

/** Stands in for the workspace's accounts while they load, when that has failed, and when there are none. */
export function NoAccounts({ isList, isPlain }: Props) {
  const { getAccountsLoading, hasLoadFailed } = useAppSelector(state => state.accounts);
  const mayConnect = useAppSelector(hasRightToConnect);
  if (getAccountsLoading) return <Indicator size={24} />;
  if (hasLoadFailed) return <AccountsFailed compact={!isList} />;
  if (isPlain) return <EmptyPlaceholder icon="atSign" description={AppStrings.DRAWER_YOU_HAVE_NO_SOCIAL_ACCOUNTS} />;

  const connect = mayConnect && (
    <Button
      small={!isList}
      buttonType="tertiary"
      title={AppStrings.HOME_ADD_SOCIAL_ACCOUNT_BUTTON}
      onPress={() => pushRoute('AccountsNavigation')}
    />
  );
  if (!isList) return <View style={styles.strip}>{connect}</View>;
  return (
    <EmptyPlaceholder icon="atSign" description={AppStrings.HOME_ADD_SOCIAL_ACCOUNT_DESCRIPTION}>
      {connect}
    </EmptyPlaceholder>
  );
}

const styles = StyleSheet.create({ strip: { paddingHorizontal: spacing.xl, alignItems: 'flex-start' } });
