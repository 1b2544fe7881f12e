import { useState } from 'react';
import { updateUserInformation } from '@/core/actions/profile';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { failed, firstError } from '@/core/request';
import type { AppThunk } from '@/core/store/types';
import type { PickedFile } from '@/device/types';
import { PhotoChangeComponent } from '@/features/media-library';
import { showError } from '@/foundation/banners';
import { NameField, useInTurn, useNameSave } from '@/kit';

/** A change may wait for its turn beyond a sign-out, and must not reach whoever is signed in by then. */
const saveFor =
  (userId: number | undefined, change: { name: string } | PickedFile): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (getState().users.userProfile?.id !== userId) return;
    const result = await dispatch(updateUserInformation(change));
    if (failed(result)) showError(firstError(result));
  };

/** The user's picture and name, which save themselves. */
export function UserAccountInfo() {
  const dispatch = useAppDispatch();
  const profile = useAppSelector(state => state.users.userProfile);
  const isSaving = useAppSelector(state => state.users.updateUserInformationLoading);
  const [picked, setPicked] = useState<PickedFile>();
  const inTurn = useInTurn();

  // In turn: each answer replaces the whole profile, so an earlier one that came last would undo the later change.
  const save = (change: { name: string } | PickedFile) => inTurn(() => dispatch(saveFor(profile?.id, change)));

  const name = useNameSave(profile?.name ?? '', text => save({ name: text }));

  async function onImageChange(picture: PickedFile) {
    setPicked(picture);
    await save(picture);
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
