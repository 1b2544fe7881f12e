import { useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { helpArticles } from '@/foundation/config';
import { sharedStyles } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { Info, Text } from '@/kit';
import { openMastodonPage } from '../steps';
import { Acknowledgement } from './Acknowledgement';
import { ConnectDialog } from './ConnectDialog';
import { DialogField } from './DialogField';
import { LinkedText } from './LinkedText';
import type { DialogProps } from './useDialog';

export function MastodonConnectModal({ workspaceId, onClosed }: DialogProps) {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const isBusy = useAppSelector(state => state.accounts.accountConnectionRedirectUrlLoading);
  const [server, setServer] = useState('');
  const [hasReadPolicy, setHasReadPolicy] = useState(false);

  return (
    <ConnectDialog
      title={translate(AppStrings.SOCIAL_ACCOUNTS_CONNECT_MASTODON)}
      confirmTitle={AppStrings.PLACEHOLDERS_ADD}
      canConfirm={hasReadPolicy && server !== ''}
      isBusy={isBusy}
      onConfirm={() => dispatch(openMastodonPage(workspaceId, server))}
      onClosed={onClosed}
    >
      <DialogField
        title={AppStrings.SOCIAL_ACCOUNTS_ENTER_MASTODON_SERVER}
        placeholder={AppStrings.NEW_POST_EXAMPLE_SERVER}
        keyboardType="url"
        value={server}
        onChangeText={setServer}
      />
      <Acknowledgement
        statement={AppStrings.SOCIAL_ACCOUNTS_MASTODON_BOT_POLICY}
        value={hasReadPolicy}
        onValueChange={setHasReadPolicy}
      >
        <Text style={sharedStyles.fill}>{translate(AppStrings.SOCIAL_ACCOUNTS_MASTODON_BOT_POLICY)}</Text>
        <Info tooltipText={AppStrings.SETTINGS_SOME_MASTODON_SERVERS_REQUIRE_SPECIFIC_HASHTAG} top />
      </Acknowledgement>
      <LinkedText textKey={AppStrings.SETTINGS_IF_YOU_NEED_HELP_FOLLOW_THIS} url={helpArticles.connectMastodon} />
    </ConnectDialog>
  );
}
