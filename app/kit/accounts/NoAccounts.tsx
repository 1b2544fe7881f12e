import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/hooks';
import { hasRightToConnect } from '@/core/selectors';
import { spacing } from '@/foundation/theme';
import { AppStrings } from '@/i18n';
import { Button } from '../buttons/Button';
import { navigate } from '../navigation/navigationRef';
import { EmptyPlaceholder } from '../notices/EmptyPlaceholder';
import { Indicator } from '../notices/Indicator';
import { AccountsFailed } from './AccountsFailed';

/** In the place of the workspace's accounts while there are none: they are on their way, have failed or don't exist. */
export function NoAccounts({ isList }: { isList: boolean }) {
  const { getAccountsLoading, hasLoadFailed } = useAppSelector(state => state.accounts);
  const mayConnect = useAppSelector(hasRightToConnect);
  if (getAccountsLoading) return <Indicator size={24} />;
  if (hasLoadFailed) return <AccountsFailed compact={!isList} />;

  const connect = mayConnect && (
    <Button
      small={!isList}
      buttonType="tertiary"
      title={AppStrings.HOME_ADD_SOCIAL_ACCOUNT_BUTTON}
      onPress={() => navigate('AccountsNavigation')}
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
