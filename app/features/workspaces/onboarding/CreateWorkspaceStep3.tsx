import { StyleSheet, View } from 'react-native';
import { followToWorkspace } from '@/core/actions/workspaceLoads';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { failed, firstError, succeeded, type Result } from '@/core/request';
import { useFormWorkspace } from '@/core/whichWorkspace';
import { sharedStyles, spacing } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { Account, Card, Disc, FailedState, Indicator, pushRoute, Strip, Text, Touchable } from '@/kit';

const PICTURE_SIZE = 56;

interface Props {
  /** The service's answer to the change to the new workspace. Undefined while it is being asked. */
  settling: Result;
  onRetry: () => Promise<void>;
}

export function CreateWorkspaceStep3({ settling, onRetry }: Props) {
  const { translate } = useTranslation();
  const dispatch = useAppDispatch();
  const { workspaceId, isCurrent } = useFormWorkspace();
  const current = useAppSelector(state => state.accounts.accounts);
  const accounts = isCurrent ? current : [];
  const isSettled = succeeded(settling);
  const isEmpty = accounts.length === 0;
  const invitation = translate(AppStrings.ACCOUNTS_ADD_NEW_ACCOUNT);
  const ink = isSettled ? 'link' : 'placeholder';

  const openNetworks = () => pushRoute('AccountsNavigation', { screen: 'SelectAccountProviderScreen' });
  // A tapped reminder may have led away from the new workspace.
  const add = () =>
    isCurrent || !workspaceId ? openNetworks() : dispatch(followToWorkspace(workspaceId, openNetworks));

  return (
    <>
      <Card kind="outlined" flush style={sharedStyles.row}>
        <Touchable
          aria-label={invitation}
          disabled={!isSettled}
          onPress={add}
          style={[styles.add, isEmpty && sharedStyles.fill]}
        >
          <Disc icon="plus" tone={isSettled ? 'accent' : 'neutral'} size={PICTURE_SIZE}>
            {settling ? undefined : <Indicator size={20} />}
          </Disc>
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
      </Card>
      {failed(settling) && (
        // The view keeps this right under the card: by itself it would move to the middle of the free room.
        <View>
          <FailedState compact isChange message={firstError(settling)} onRetry={onRetry} />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  add: { flexDirection: 'row', alignItems: 'center', gap: spacing.lg, padding: spacing.lg, outlineOffset: -2 },
  strip: { flexShrink: 1 },
  accounts: { alignItems: 'center', gap: spacing.md, paddingRight: spacing.lg },
});
