import { useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import type { Account } from '@/foundation/records';
import { infoType } from '@/foundation/tables/infoType';
import { AppStrings, useTranslation } from '@/i18n';
import { InfoText } from '@/kit';
import { openAuthorizationPage } from '../steps';
import { ConnectDialog } from './ConnectDialog';
import { DialogField } from './DialogField';
import type { DialogProps } from './useDialog';

/** Reauthorizes an account that was added by hand, whose user name nobody has checked yet. */
export function ThreadsModal({ account, workspaceId, onClosed }: DialogProps & { account: Account }) {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const isBusy = useAppSelector(state => state.accounts.accountConnectionRedirectUrlLoading);
  const [username, setUsername] = useState(account.username || account.social_id || '');

  // The dialog stays open: a wrong name shows only after the network's page, and can then be corrected here.
  const send = async () => {
    await dispatch(openAuthorizationPage(workspaceId, account.provider, account.type, account.id, username));
    return false;
  };

  return (
    <ConnectDialog
      title={translate(AppStrings.SOCIAL_ACCOUNT_ACTIONS_REAUTHORIZE)}
      canConfirm={username !== ''}
      isBusy={isBusy}
      onConfirm={send}
      onClosed={onClosed}
    >
      <DialogField
        title={AppStrings.SOCIAL_ACCOUNTS_CONFIRM_THREADS_USERNAME}
        placeholder={AppStrings.SOCIAL_ACCOUNTS_THREADS_USERNAME}
        value={username}
        onChangeText={setUsername}
      />
      <InfoText type={infoType.info} text={translate(AppStrings.SETTINGS_SWITCH_TO_DIRECT_API_POSTING)} />
    </ConnectDialog>
  );
}
