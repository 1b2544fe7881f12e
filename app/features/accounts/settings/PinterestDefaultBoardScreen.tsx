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
  const { account } = useChosenAccount();
  const isSaving = useAppSelector(state => state.socialAccountSettings.putPinterestDefaultBoardLoading);
  const [picked, setPicked] = useState<Album>();

  const albums = account.albums ?? [];
  const selected = picked ?? albums.find(({ id }) => id === account.default_board);
  const noBoard = { id: 0, name: translate(AppStrings.SETTINGS_NO_DEFAULT_BOARD) };

  return (
    <SettingsForm
      save={() => dispatch(putPinterestDefaultBoard(account.id, selected?.id ?? null))}
      success={translate(AppStrings.SETTINGS_SUCCESSFULLY_UPDATED_DEFAULT_PINTEREST_BOARD)}
      isSaving={isSaving}
    >
      <InfoText type={infoType.info} text={translate(AppStrings.SETTINGS_BOARD_WILL_BE_SELECTED_BY_DEFAULT)} />
      <NamedDropdown
        title={AppStrings.SETTINGS_SELECT_A_DEFAULT_BOARD}
        items={[noBoard, ...albums]}
        selected={selected ?? noBoard}
        onSelect={setPicked}
      />
    </SettingsForm>
  );
}
