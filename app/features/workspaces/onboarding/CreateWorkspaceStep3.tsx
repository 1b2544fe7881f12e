import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { useAppSelector } from '@/core/hooks';
import { failed, firstError, succeeded, type Result } from '@/core/request';
import { Icon } from '@/foundation/icons';
import { normalize, radii, sharedStyles, spacing, themedStyles } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { Account, FailedState, Indicator, Strip, Text, Touchable } from '@/kit';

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
  const isEmpty = accounts.length === 0;
  const invitation = translate(AppStrings.ACCOUNTS_ADD_NEW_ACCOUNT);
  const ink = isSettled ? 'link' : 'placeholder';

  return (
    <>
      <View style={styles.row}>
        <Touchable
          aria-label={invitation}
          disabled={!isSettled}
          onPress={() => navigation.navigate('AccountsNavigation', { screen: 'SelectAccountProviderScreen' })}
          style={[styles.add, isEmpty && sharedStyles.fill]}
        >
          <View style={[styles.circle, isSettled && styles.ready]}>
            {settling ? <Icon name="plus" size={24} color={ink} /> : <Indicator size={20} />}
          </View>
          {isEmpty && (
            <Text variant="menu" color={ink} style={sharedStyles.fill}>
              {invitation}
            </Text>
          )}
        </Touchable>
        {!isEmpty && (
          <Strip style={styles.strip} contentContainerStyle={styles.accounts}>
            {accounts.map(account => (
              <Account key={account.id} account={account} size={PICTURE_SIZE} />
            ))}
          </Strip>
        )}
      </View>
      {failed(settling) && <FailedState compact message={firstError(settling)} onRetry={onRetry} />}
    </>
  );
}

const useStyles = themedStyles(colors => ({
  row: {
    flexDirection: 'row',
    borderRadius: radii.lg,
    borderWidth: 1,
    borderColor: colors.border,
    backgroundColor: colors.background,
  },
  add: { flexDirection: 'row', alignItems: 'center', gap: spacing.lg, padding: spacing.lg, borderRadius: radii.lg },
  circle: {
    width: normalize(PICTURE_SIZE),
    height: normalize(PICTURE_SIZE),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radii.round,
    borderWidth: 1.5,
    borderStyle: 'dashed',
    borderColor: colors.borderStrong,
  },
  ready: { borderColor: colors.link, backgroundColor: colors.primarySoft },
  strip: { flexShrink: 1 },
  accounts: { alignItems: 'center', gap: spacing.md, paddingRight: spacing.lg },
}));
