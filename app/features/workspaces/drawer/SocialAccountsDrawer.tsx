import { useState } from 'react';
import { useAppDispatch } from '@/core/hooks';
import { askAndRemoveAccount, openAccountSettings, useReauthorization } from '@/features/accounts';
import type { Account } from '@/foundation/records';
import {
  drawerSocialAccountOptionsStates as options,
  type DrawerAccountAction,
} from '@/foundation/tables/accountLists';
import { humanizeSocialNetworkName } from '@/foundation/utils/text';
import { ActionSheet, useOverlay } from '@/kit';
import { AddSocialAccount } from './AddSocialAccount';
import { DrawerSocialNetworks } from './DrawerSocialNetworks';
import { SocialAccountsActionSheet } from './SocialAccountsActionSheet';

/** The drawer's accounts tab. */
export function SocialAccountsDrawer() {
  const dispatch = useAppDispatch();
  const { reauthorize, dialog } = useReauthorization('drawer');
  // It holds the record that it was opened for, whatever a reload does to the list meanwhile.
  const sheet = useOverlay<Account>();
  const chosenAccount = sheet.value;
  // Accounts on several networks often share a name, and the heading with the network's name scrolls away.
  const title = [humanizeSocialNetworkName(chosenAccount?.provider), chosenAccount?.name].filter(Boolean).join(' · ');
  const [deletingIds, setDeletingIds] = useState<Account['id'][]>([]);

  async function onAccountSelected(account: Account, option: DrawerAccountAction) {
    const hideSheetAndSpin = () => {
      sheet.hide();
      setDeletingIds(ids => [...ids, account.id]);
    };

    if (option === options.delete) {
      await dispatch(askAndRemoveAccount(account, hideSheetAndSpin));
      setDeletingIds(ids => ids.filter(id => id !== account.id));
      return;
    }
    await sheet.close();
    if (option === options.settings) dispatch(openAccountSettings(account));
    else await reauthorize(account);
  }

  return (
    <>
      <AddSocialAccount />
      <DrawerSocialNetworks deletingIds={deletingIds} onAccountPress={sheet.open} />
      <ActionSheet {...sheet.props} title={title}>
        {chosenAccount && (
          <SocialAccountsActionSheet
            key={chosenAccount.id}
            chosenAccount={chosenAccount}
            onOptionSelected={option => onAccountSelected(chosenAccount, option)}
          />
        )}
      </ActionSheet>
      {dialog}
    </>
  );
}
