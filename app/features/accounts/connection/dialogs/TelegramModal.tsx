import { useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { externalLinks } from '@/foundation/config';
import type { Account } from '@/foundation/records';
import { sharedStyles } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { getTelegramAccount, reauthorizeTelegram } from '../actions';
import { changeAccounts } from '../steps';
import { Acknowledgement } from './Acknowledgement';
import { ConnectDialog } from './ConnectDialog';
import { DialogField } from './DialogField';
import { LinkedText } from './LinkedText';
import type { DialogProps } from './useDialog';

/** Connects a channel or a group, or reauthorizes `account`. */
export function TelegramModal({ account, workspaceId, onClosed }: DialogProps & { account?: Account }) {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const isBusy = useAppSelector(state => state.socials.accountsLoading);
  const [identifier, setIdentifier] = useState(account?.username || account?.social_id || '');
  const [isBotAdded, setIsBotAdded] = useState(false);

  const send = () => {
    const request = account ? reauthorizeTelegram(identifier, account.id) : getTelegramAccount(identifier);
    const success = account
      ? AppStrings.SETTINGS_SUCCESSFULLY_REAUTH_TELEGRAM
      : AppStrings.SETTINGS_SUCCESSFULLY_ADDED_TELEGRAM;
    return dispatch(changeAccounts(workspaceId, request, translate(success, { telegram: identifier })));
  };

  return (
    <ConnectDialog
      title={translate(
        account ? AppStrings.SOCIAL_ACCOUNTS_REAUTHORIZE_TELEGRAM : AppStrings.SOCIAL_ACCOUNTS_CONNECT_TELEGRAM,
      )}
      canConfirm={isBotAdded && identifier !== ''}
      isBusy={isBusy}
      onConfirm={send}
      onClosed={onClosed}
    >
      <DialogField
        title={AppStrings.SOCIAL_ACCOUNTS_TELEGRAM_GROUP_OR_CHANNEL}
        placeholder={AppStrings.SOCIAL_ACCOUNTS_TELEGRAM_USERNAME_OR_INVITE_LINK}
        value={identifier}
        onChangeText={setIdentifier}
      />
      <Acknowledgement
        statement={AppStrings.SETTINGS_I_CONFIRM_TELEGRAM}
        value={isBotAdded}
        onValueChange={setIsBotAdded}
      >
        <LinkedText
          textKey={AppStrings.SETTINGS_I_CONFIRM_TELEGRAM}
          url={externalLinks.telegramAddBot}
          style={sharedStyles.fill}
        />
      </Acknowledgement>
      <LinkedText textKey={AppStrings.SETTINGS_IF_YOU_NEED_HELP_FOLLOW_THIS} url={externalLinks.telegramTutorial} />
    </ConnectDialog>
  );
}
