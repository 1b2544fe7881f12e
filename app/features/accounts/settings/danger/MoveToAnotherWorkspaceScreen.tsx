import { useState } from 'react';
import { moveWorkspace } from '@/core/actions/socialAccountSettings';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import type { Workspace } from '@/foundation/records';
import { sameId } from '@/foundation/rules/ids';
import { infoType } from '@/foundation/tables/infoType';
import { AppStrings, useTranslation } from '@/i18n';
import { InfoText } from '@/kit';
import { useChosenAccount } from '../chosenAccount';
import { NamedDropdown } from '../NamedDropdown';
import { SettingsForm } from '../SettingsForm';

/** Once the account has moved, its settings close by themselves. */
export function MoveToAnotherWorkspaceScreen() {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const { account, workspaceId } = useChosenAccount();
  const workspaces = useAppSelector(state => state.workspaces.workspaces) ?? [];
  const isSaving = useAppSelector(state => state.socialAccountSettings.moveWorkspaceLoading);
  const [target, setTarget] = useState<Workspace>();

  return (
    <SettingsForm
      save={target && (() => dispatch(moveWorkspace(target.id, account.id)))}
      success={translate(AppStrings.SETTINGS_SUCCESSFULLY_MOVED_WORKSPACE)}
      isSaving={isSaving}
    >
      <InfoText type={infoType.info} text={translate(AppStrings.SETTINGS_THIS_ACTION_WILL_MOVE_SOCIAL_ACCOUNT)} />
      <NamedDropdown
        title={AppStrings.SETTINGS_SELECT_WORKSPACE_TO_MOVE_TO}
        placeholder={AppStrings.SETTINGS_SELECT_WORKSPACE}
        items={workspaces.filter(({ id }) => !sameId(id, workspaceId))}
        selected={target}
        onSelect={setTarget}
      />
      {target && (
        <InfoText type={infoType.info} text={translate(AppStrings.SETTINGS_IF_SOCIAL_ACCOUNT_ASSIGNED_TO_MEMBER)} />
      )}
    </SettingsForm>
  );
}
