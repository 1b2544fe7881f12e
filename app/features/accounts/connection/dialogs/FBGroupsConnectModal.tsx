import { useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { helpArticles } from '@/foundation/config';
import { infoType } from '@/foundation/tables/infoType';
import { AppStrings, useTranslation } from '@/i18n';
import { InfoText, openLink } from '@/kit';
import { connectFBGroupAccount } from '../actions';
import { changeAccounts } from '../steps';
import { ConnectDialog } from './ConnectDialog';
import { DialogField } from './DialogField';
import type { DialogProps } from './useDialog';

/** Always English, on purpose. */
const title = 'Connect FB Group';

export function FBGroupsConnectModal({ workspaceId, onClosed }: DialogProps) {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const isBusy = useAppSelector(state => state.socials.connectFBGroupAccountLoading);
  const [link, setLink] = useState('');

  const send = () => {
    const success = translate(AppStrings.SOCIAL_ACCOUNTS_CONNECTED_FACEBOOK_GROUP);
    return dispatch(changeAccounts(workspaceId, connectFBGroupAccount(link), success));
  };

  return (
    <ConnectDialog
      title={title}
      confirmTitle={AppStrings.PLACEHOLDERS_CONNECT}
      canConfirm={link !== ''}
      isBusy={isBusy}
      onConfirm={send}
      onClosed={onClosed}
    >
      <InfoText
        type={infoType.info}
        text={translate(AppStrings.SETTINGS_SINCE_META_NO_LONGER_OFFERS_GROUPS)}
        pressableText={translate(AppStrings.SETTINGS_LEARN_MORE)}
        onPressPressableText={() => openLink(helpArticles.connectFacebookGroups)}
      />
      <DialogField
        title={AppStrings.SOCIAL_ACCOUNTS_GROUP_LINK}
        placeholder={AppStrings.SOCIAL_ACCOUNTS_GROUP_LINK}
        keyboardType="url"
        value={link}
        onChangeText={setLink}
      />
    </ConnectDialog>
  );
}
