import { useState } from 'react';
import { updateSocialAccountImage } from '@/core/actions/socialAccountSettings';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import type { PickedFile } from '@/device/types';
import { PhotoChangeComponent } from '@/features/media-library';
import { NameField, useInTurn, useNameSave } from '@/kit';
import { reportChange } from '../reportChange';
import { useChosenAccount } from './chosenAccount';

/** The service takes name and picture only together, so a change of one is sent with the other as it is. */
export function NameAndPicture() {
  const dispatch = useAppDispatch();
  const { account, workspaceId } = useChosenAccount();
  const isSaving = useAppSelector(state => state.socialAccountSettings.updateSocialAccountImageLoading);
  const inTurn = useInTurn();

  // After a refusal the picked picture stays for the next save, unless the account gets another one meanwhile.
  const [picked, setPicked] = useState<string>();
  const [followed, setFollowed] = useState(account.picture);
  if (followed !== account.picture) {
    setFollowed(account.picture);
    setPicked(undefined);
  }

  // One save at a time: a name sent while the user picks a picture could arrive last, and bring the old picture back.
  const save = (text: string | undefined, uri: string | undefined) =>
    inTurn(async () => {
      const profile = { name: text ?? account.name, uri: uri ?? account.picture };
      const result = await dispatch(updateSocialAccountImage(profile, workspaceId, account.id));
      if (dispatch(reportChange(result))) setPicked(shown => (shown === uri ? undefined : shown));
    });

  const name = useNameSave(account.name ?? '', text => save(text, picked));

  const onImageChange = ({ uri }: PickedFile) => {
    setPicked(uri);
    const text = name.take();
    void save(text === account.name ? undefined : text, uri);
  };

  return (
    <>
      <PhotoChangeComponent image={picked ?? account.picture} onImageChange={onImageChange} pressable={!isSaving} />
      <NameField name={name} isSaving={isSaving} />
    </>
  );
}
