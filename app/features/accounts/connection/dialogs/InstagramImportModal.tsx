import { useState } from 'react';
import type { Account } from '@/foundation/records';
import { infoType } from '@/foundation/tables/infoType';
import { AppStrings, useTranslation } from '@/i18n';
import { AccountOptionItem, ContextMenuList, Dropdown, InfoText } from '@/kit';
import { ConnectDialog } from './ConnectDialog';
import type { DialogProps } from './useDialog';

interface Props extends DialogProps {
  candidates: readonly Account[];
  /** What was imported last. */
  initialChoice: Account | undefined;
  onImport: (account: Account) => void;
}

/** Picks the Instagram account whose name, user name and picture a Threads account takes over. */
export function InstagramImportModal({ candidates, initialChoice, onImport, onClosed }: Props) {
  const { translate } = useTranslation();
  const [chosen, setChosen] = useState(initialChoice);

  const confirm = () => {
    if (chosen) onImport(chosen);
    return true;
  };

  return (
    <ConnectDialog
      title={translate(AppStrings.WORKSPACES_IMPORT_FROM_INSTAGRAM)}
      canConfirm={chosen !== undefined}
      onConfirm={confirm}
      onClosed={onClosed}
    >
      <InfoText type={infoType.info} text={translate(AppStrings.SETTINGS_USE_INSTAGRAM_INFO_FOR_THREADS)} />
      <Dropdown
        mode="outlined"
        noTranslation
        value={chosen?.name}
        placeholder={AppStrings.WORKSPACES_SELECT_INSAGRAM_ACCOUNT}
        dropdown={
          <ContextMenuList
            items={candidates}
            renderItem={account => <AccountOptionItem account={account} showCheckbox={false} />}
            onSelect={account => setChosen(account)}
          />
        }
      />
    </ConnectDialog>
  );
}
