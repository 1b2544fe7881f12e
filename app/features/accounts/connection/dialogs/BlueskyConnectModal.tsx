import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { blueskyAppPasswordsUrl, blueskyExampleHandle } from '@/foundation/config';
import type { Account } from '@/foundation/records';
import { infoType } from '@/foundation/tables/infoType';
import { FONT_MEDIUM, spacing, TAP_TARGET } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { InfoText, openLink, Text, Touchable } from '@/kit';
import { connectBlueskyAccount, reauthorizeBluesky } from '../actions';
import { changeAccounts } from '../steps';
import { ConnectDialog } from './ConnectDialog';
import { DialogField } from './DialogField';
import type { DialogProps } from './useDialog';

/** Connects a Bluesky account, or reauthorizes `account`. */
export function BlueskyConnectModal({ account, workspaceId, onClosed }: DialogProps & { account?: Account }) {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const isBusy = useAppSelector(
    ({ socials }) => socials.connectBlueskyAccountLoading || socials.reauthorizingBlueskyAccountLoading,
  );
  const [handle, setHandle] = useState(account?.username?.replace('@', '') ?? '');
  const [password, setPassword] = useState('');

  const send = () => {
    const request = account
      ? reauthorizeBluesky(account.id, handle, password)
      : connectBlueskyAccount(handle, password);
    const success = account
      ? AppStrings.SOCIAL_ACCOUNTS_REAUTHORIZED_BLUESKY
      : AppStrings.SOCIAL_ACCOUNTS_CONNECTED_BLUESKY;
    return dispatch(changeAccounts(workspaceId, request, translate(success)));
  };

  return (
    <ConnectDialog
      title={translate(
        account ? AppStrings.SOCIAL_ACCOUNTS_REAUTHORIZE_BLUESKY : AppStrings.SOCIAL_ACCOUNTS_CONNECT_BLUESKY,
      )}
      confirmTitle={account ? AppStrings.SOCIAL_ACCOUNT_ACTIONS_REAUTHORIZE : AppStrings.PLACEHOLDERS_ADD}
      isBusy={isBusy}
      onConfirm={send}
      onClosed={onClosed}
    >
      <InfoText
        type={infoType.info}
        text={translate(AppStrings.SETTINGS_BLUESKY_CLICK_AVATAR, { name: blueskyExampleHandle })}
      />
      <DialogField
        title={AppStrings.SOCIAL_ACCOUNTS_USERNAME}
        placeholder={AppStrings.NEW_POST_USERNAME_BSKY_SOCIAL}
        autoComplete="off"
        keyboardType="email-address"
        value={handle}
        onChangeText={setHandle}
      />
      <InfoText type={infoType.info} text={translate(AppStrings.SETTINGS_BLUESKY_USE_APP_PASSWORD)} />
      <DialogField
        title={AppStrings.SOCIAL_ACCOUNTS_BLUESKY_APP_PASSWORD}
        placeholder={AppStrings.NEW_POST_XXX_XXX}
        // Otherwise a password manager offers the user's password for this app.
        autoComplete="off"
        secureTextEntry
        value={password}
        onChangeText={setPassword}
      >
        <Touchable role="link" onPress={() => openLink(blueskyAppPasswordsUrl)} style={styles.link}>
          <Text color="link" style={FONT_MEDIUM}>
            {translate(AppStrings.SOCIAL_ACCOUNTS_GENERATE_BLUESKY_APP_PASSWORD)}
          </Text>
        </Touchable>
      </DialogField>
    </ConnectDialog>
  );
}

const styles = StyleSheet.create({
  link: { alignSelf: 'flex-start', justifyContent: 'center', minHeight: TAP_TARGET, marginVertical: -spacing.sm },
});
