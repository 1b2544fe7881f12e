import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { useAppSelector } from '@/core/hooks';
import { failed, firstError, succeeded, type Result } from '@/core/request';
import { Icon } from '@/foundation/icons';
import { Account, FailedState, Indicator, Strip, Touchable } from '@/foundation/kit';
import { normalize, radii, spacing, themedStyles } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';

const PICTURE_SIZE = 56;

interface Props {
  /** How the service took the change to the new workspace. Nothing while it is being asked. */
  settling: Result;
  onRetry: () => Promise<void>;
}

export function CreateWorkspaceStep3({ settling, onRetry }: Props) {
  const { translate } = useTranslation();
  const navigation = useNavigation();
  const styles = useStyles();
  const accounts = useAppSelector(state => state.accounts.accounts);
  const isSettled = succeeded(settling);

  return (
    <>
      <View style={styles.row}>
        <Touchable
          aria-label={translate(AppStrings.ACCOUNTS_ADD_NEW_ACCOUNT)}
          disabled={!isSettled}
          onPress={() => navigation.navigate('AccountsNavigation', { screen: 'SelectAccountProviderScreen' })}
          style={[styles.add, isSettled && styles.ready]}
        >
          {settling ? (
            <Icon name="plus" size={24} color={isSettled ? 'link' : 'borderStrong'} />
          ) : (
            <Indicator size={20} />
          )}
        </Touchable>
        <Strip style={styles.strip} contentContainerStyle={styles.accounts}>
          {accounts.map(account => (
            <Account key={account.id} account={account} size={PICTURE_SIZE} />
          ))}
          {accounts.length === 0 &&
            [0.7, 0.45, 0.2].map(opacity => <View key={opacity} style={[styles.vacancy, { opacity }]} />)}
        </Strip>
      </View>
      {failed(settling) && <FailedState compact message={firstError(settling)} onRetry={onRetry} />}
    </>
  );
}

const useStyles = themedStyles(colors => {
  const circle = { width: normalize(PICTURE_SIZE), height: normalize(PICTURE_SIZE), borderRadius: radii.round };
  return {
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.xs,
      paddingLeft: spacing.lg,
      borderRadius: radii.lg,
      borderWidth: 1,
      borderColor: colors.border,
    },
    add: {
      ...circle,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 1.5,
      borderStyle: 'dashed',
      borderColor: colors.borderStrong,
    },
    ready: { borderColor: colors.link, backgroundColor: colors.primarySoft },
    strip: { flexShrink: 1 },
    accounts: { gap: spacing.md, padding: spacing.lg, paddingLeft: spacing.sm },
    vacancy: { ...circle, backgroundColor: colors.border },
  };
});
