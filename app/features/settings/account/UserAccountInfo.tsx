import { useState } from 'react';
import { updateUserInformation } from '@/core/actions/profile';
import { useAppSelector } from '@/core/hooks';
import type { PickedFile } from '@/device/types';
import { PhotoChangeComponent } from '@/features/media-library';
import { NameField, useNameSave } from '@/kit';
import { useSaveInTurn } from '../useSaveInTurn';

/** The user's picture and name, which save themselves. */
export function UserAccountInfo() {
  const profile = useAppSelector(state => state.users.userProfile);
  const isSaving = useAppSelector(state => state.users.updateUserInformationLoading);
  const [picked, setPicked] = useState<PickedFile>();
  const save = useSaveInTurn();
  const name = useNameSave(profile?.name ?? '', text => save(updateUserInformation({ name: text })));

  async function onImageChange(picture: PickedFile) {
    setPicked(picture);
    await save(updateUserInformation(picture));
    setPicked(shown => (shown === picture ? undefined : shown));
  }

  return (
    <>
      <PhotoChangeComponent
        image={picked ?? profile?.picture}
        pressable={!isSaving}
        onImageChange={picture => void onImageChange(picture)}
      />
      <NameField name={name} isSaving={isSaving} />
    </>
  );
}
