import { useState } from 'react';
import { putPinterestDefaultBoard } from '@/core/actions/socialAccountSettings';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import type { Account, Album } from '@/foundation/records';
import { infoType } from '@/foundation/tables/infoType';
import { AppStrings, useTranslation } from '@/i18n';
import { InfoText } from '@/kit';
import { useChosenAccount } from './chosenAccount';
import { getLatestAccount } from './latestAccount';
import { NamedDropdown } from './NamedDropdown';
import { SettingsForm } from './SettingsForm';

const defaultBoard = ({ albums, default_board }: Account) => albums?.find(({ id }) => id === default_board);

export function PinterestDefaultBoardScreen() {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const chosen = useChosenAccount();
  const { id, albums } = chosen.account;
  const isSaving = useAppSelector(state => state.socialAccountSettings.putPinterestDefaultBoardLoading);
  const [picked, setPicked] = useState<Album>();

  const noBoard = { id: 0, name: translate(AppStrings.SETTINGS_NO_DEFAULT_BOARD) };

  const save = async () => {
    const latest = picked ? undefined : await dispatch(getLatestAccount(chosen));
    // Without the list of boards nothing says that the stored one is gone, so it is kept.
    const unchanged = latest?.albums ? defaultBoard(latest)?.id : latest?.default_board;
    return dispatch(putPinterestDefaultBoard(id, picked?.id ?? unchanged ?? null));
  };

  return (
    <SettingsForm
      save={save}
      success={translate(AppStrings.SETTINGS_SUCCESSFULLY_UPDATED_DEFAULT_PINTEREST_BOARD)}
      isSaving={isSaving}
    >
      <InfoText type={infoType.info} text={translate(AppStrings.SETTINGS_BOARD_WILL_BE_SELECTED_BY_DEFAULT)} />
      <NamedDropdown
        title={AppStrings.SETTINGS_SELECT_A_DEFAULT_BOARD}
        items={[noBoard, ...(albums ?? [])]}
        selected={picked ?? defaultBoard(chosen.account) ?? noBoard}
        onSelect={setPicked}
      />
    </SettingsForm>
  );
}
