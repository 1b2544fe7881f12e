import { useState } from 'react';
import { putPinterestDefaultBoard } from '@/core/actions/socialAccountSettings';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import type { Album } from '@/foundation/records';
import { infoType } from '@/foundation/tables/infoType';
import { AppStrings, useTranslation } from '@/i18n';
import { InfoText } from '@/kit';
import { useChosenAccount } from './chosenAccount';
import { NamedDropdown } from './NamedDropdown';
import { SettingsForm } from './SettingsForm';

export function PinterestDefaultBoardScreen() {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const { id, albums, default_board } = useChosenAccount().account;
  const isSaving = useAppSelector(state => state.socialAccountSettings.putPinterestDefaultBoardLoading);
  const [picked, setPicked] = useState<Album>();

  const noBoard = { id: 0, name: translate(AppStrings.SETTINGS_NO_DEFAULT_BOARD) };
  const stored = albums?.find(album => album.id === default_board);
  // Without the list of boards nothing says that the stored one is gone, so it is kept.
  const unchanged = albums ? stored?.id : default_board;

  return (
    <SettingsForm
      save={() => dispatch(putPinterestDefaultBoard(id, picked?.id ?? unchanged ?? null))}
      success={translate(AppStrings.SETTINGS_SUCCESSFULLY_UPDATED_DEFAULT_PINTEREST_BOARD)}
      isSaving={isSaving}
    >
      <InfoText type={infoType.info} text={translate(AppStrings.SETTINGS_BOARD_WILL_BE_SELECTED_BY_DEFAULT)} />
      <NamedDropdown
        title={AppStrings.SETTINGS_SELECT_A_DEFAULT_BOARD}
        items={[noBoard, ...(albums ?? [])]}
        selected={picked ?? stored ?? noBoard}
        onSelect={setPicked}
      />
    </SettingsForm>
  );
}
