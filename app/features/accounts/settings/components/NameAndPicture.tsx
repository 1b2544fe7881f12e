import { useState } from 'react';
import { updateSocialAccountImage } from '@/core/actions/socialAccountSettings';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import type { PickedFile } from '@/device/types';
import { PhotoChangeComponent } from '@/features/media-library';
import { NameField, useNameSave } from '@/foundation/kit';
import { reportChange } from '../../reportChange';
import { useChosenAccount } from '../chosenAccount';

/** The service takes only both together, so each change carries the other as it is shown. */
export function NameAndPicture() {
  const dispatch = useAppDispatch();
  const { account, workspaceId } = useChosenAccount();
  const isSaving = useAppSelector(state => state.socialAccountSettings.updateSocialAccountImageLoading);

  // After a refusal it stays for the next save, unless the account gets another picture meanwhile.
  const [picked, setPicked] = useState<{ uri: string; replaces: string | null }>();
  const picture = picked?.replaces === account.picture ? picked?.uri : account.picture;

  const save = async (name: string, uri: string | null | undefined) => {
    const result = await dispatch(updateSocialAccountImage({ name, uri }, workspaceId, account.id));
    if (dispatch(reportChange(result))) setPicked(latest => (latest?.uri === uri ? undefined : latest));
  };

  const name = useNameSave(account.name ?? '', text => save(text, picture));

  const onImageChange = ({ uri }: PickedFile) => {
    setPicked({ uri, replaces: account.picture });
    // A name that still waited would bring the old picture back.
    void save(name.take(), uri);
  };

  return (
    <>
      <PhotoChangeComponent image={picture} onImageChange={onImageChange} pressable={!isSaving} />
      <NameField name={name} editable={!isSaving} />
    </>
  );
}
