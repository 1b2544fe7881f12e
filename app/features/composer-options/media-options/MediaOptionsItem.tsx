import { useAppSelector } from '@/core/hooks';
import type { AccountMediaOptions, SelectedAccount } from '@/foundation/records';
import { accountTraits } from '@/foundation/tables/networkTraits';
import { AppStrings, type TextKey } from '@/i18n';
import { SwitchRow } from '@/kit';
import { AccountRow } from '../fields/AccountRow';
import { ChoiceField } from '../fields/ChoiceField';
import type { AccountChoices } from '../fields/useAccountChoices';

const albumTexts: Partial<Record<string, Record<'label' | 'placeholder' | 'none', TextKey>>> = {
  albums: {
    label: AppStrings.NEW_POST_ALBUM,
    placeholder: AppStrings.NEW_POST_TIMELINE_PHOTOS,
    none: AppStrings.NEW_POST_TIMELINE_PHOTOS,
  },
  boards: {
    label: AppStrings.NEW_POST_SELECT_BOARD,
    placeholder: AppStrings.NEW_POST_SELECT_BOARD,
    none: AppStrings.NEW_POST_NO_BOARD,
  },
};

interface Props {
  account: SelectedAccount;
  offer: AccountMediaOptions | undefined;
  hasFailed: boolean;
  onChange: (choice: AccountChoices) => void;
}

export function MediaOptionsItem({ account, offer, hasFailed, onChange }: Props) {
  const editMode = useAppSelector(state => state.newPost.editMode);
  const { provider, selectedWatermark, selectedAlbumId } = account;
  const albums = accountTraits[provider]?.albums;
  const texts = albumTexts[albums ?? ''];

  return (
    <AccountRow account={account}>
      {!editMode && (
        <ChoiceField
          placeholder={AppStrings.NEW_POST_SELECT_WATERMARK}
          none={AppStrings.NEW_POST_NO_WATERMARK}
          hasFailed={hasFailed}
          choices={offer?.watermarks}
          chosenId={selectedWatermark?.id}
          onChoose={id => onChange({ selectedWatermark: id === undefined ? undefined : { id } })}
        />
      )}
      {texts && (
        <ChoiceField
          {...texts}
          none={editMode ? undefined : texts.none}
          hasFailed={hasFailed}
          choices={offer?.albums}
          chosenId={typeof selectedAlbumId === 'boolean' ? undefined : selectedAlbumId}
          onChoose={id => onChange({ selectedAlbumId: id })}
        />
      )}
      {albums === 'businessPhotos' && (
        <SwitchRow
          text={AppStrings.NEW_POST_ADD_TO_BUSINESS_PROFILE}
          value={Boolean(selectedAlbumId)}
          onValueChange={isOn => onChange({ selectedAlbumId: isOn })}
        />
      )}
    </AccountRow>
  );
}
