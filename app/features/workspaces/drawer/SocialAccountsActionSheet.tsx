import type { Account } from '@/foundation/records';
import {
  drawerSocialAccountOptionsStates as options,
  type DrawerAccountAction,
} from '@/foundation/tables/accountLists';
import { isWordPress } from '@/foundation/tables/networks';
import { AppStrings } from '@/i18n';
import { ActionItem } from '@/kit';

interface Props {
  chosenAccount: Account;
  onOptionSelected: (option: DrawerAccountAction) => Promise<void>;
}

export function SocialAccountsActionSheet({ chosenAccount, onOptionSelected }: Props) {
  return (
    <>
      <ActionItem
        icon="settings"
        title={AppStrings.SOCIAL_ACCOUNT_ACTIONS_ACCOUNT_SETTINGS}
        onPress={() => onOptionSelected(options.settings)}
      />
      <ActionItem
        icon="refreshCw"
        title={AppStrings.SOCIAL_ACCOUNT_ACTIONS_REAUTHORIZE}
        disabled={isWordPress(chosenAccount.provider)}
        onPress={() => onOptionSelected(options.reauthorize)}
      />
      <ActionItem
        icon="trash"
        title={AppStrings.PLACEHOLDERS_DELETE}
        destructive
        onPress={() => onOptionSelected(options.delete)}
      />
    </>
  );
}
