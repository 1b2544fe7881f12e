import { useAppDispatch, useAppSelector } from '@/core/hooks';
import type { Account } from '@/foundation/records';
import { redirectUrlProviderFromAccount, redirectUrlTypeFromAccount } from '@/foundation/rules/accountConnection';
import { sameId } from '@/foundation/rules/ids';
import { AppStrings, translate } from '@/i18n';
import { reauthorizeFBGroupAccount } from './actions';
import { chooseAccountType } from './chooseAccountType';
import { BlueskyConnectModal } from './dialogs/BlueskyConnectModal';
import { InstagramConnectModal } from './dialogs/InstagramConnectModal';
import { TelegramModal } from './dialogs/TelegramModal';
import { ThreadsModal } from './dialogs/ThreadsModal';
import { useDialog } from './dialogs/useDialog';
import { changeAccounts, openAuthorizationPage, openMastodonPage } from './steps';
import { useCallOffOnLeaving } from './useCallOffOnLeaving';

/**
 * The one way to reauthorize an account of any network. It reports its failures and reloads the accounts itself.
 *
 *     const { reauthorize, dialog } = useReauthorization('drawer');
 *     <ActionItem onPress={async () => { await sheet.close(); await reauthorize(account); }} />
 *     {dialog}
 *
 * Only the drawer lets the user who connected an Instagram account choose again how to connect it. Only the settings
 * ask for the user name of a Threads account that was added by hand.
 */
export function useReauthorization(place: 'drawer' | 'settings') {
  const dispatch = useAppDispatch();
  const userId = useAppSelector(state => state.users.userProfile?.id);
  const workspaceId = useAppSelector(state => state.auth.workspaceId);
  const dialog = useDialog(workspaceId);
  useCallOffOnLeaving();

  const reauthorize = async (account: Account) => {
    const { id, provider, name } = account;

    if (provider === 'telegram') {
      dialog.show(props => <TelegramModal {...props} account={account} />);
    } else if (provider === 'bluesky') {
      dialog.show(props => <BlueskyConnectModal {...props} account={account} />);
    } else if (provider === 'threads' && place === 'settings' && account.threads_reminder) {
      dialog.show(props => <ThreadsModal {...props} account={account} />);
    } else if (provider === 'instagram' && place === 'drawer' && sameId(account.added_by, userId)) {
      const type = await chooseAccountType(provider);
      if (type) dialog.show(props => <InstagramConnectModal {...props} type={type} accountId={id} />);
    } else if (provider === 'mastodon') {
      await dispatch(openMastodonPage(workspaceId, account.server, id));
    } else if (provider === 'facebook' && account.type === 'fb_group') {
      const success = translate(AppStrings.DRAWER_SUCCESSFULLY_REAUTHORIZED, { name });
      await dispatch(changeAccounts(workspaceId, reauthorizeFBGroupAccount(id), success));
    } else {
      const network = redirectUrlProviderFromAccount(account);
      await dispatch(openAuthorizationPage(workspaceId, network, redirectUrlTypeFromAccount(account), id));
    }
  };

  return { reauthorize, dialog: dialog.element };
}
