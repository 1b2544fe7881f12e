import { useState } from 'react';
import { updateSocialAccountImage } from '@/core/actions/socialAccountSettings';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import type { PickedFile } from '@/device/types';
import { PhotoChangeComponent } from '@/features/media-library';
import { NameField, useInTurn, useNameSave } from '@/kit';
import { reportChange } from '../reportChange';
import { useChosenAccount } from './chosenAccount';

/** The service takes only both together, so each change carries the other as it is shown. */
export function NameAndPicture() {
  const dispatch = useAppDispatch();
  const { account, workspaceId } = useChosenAccount();
  const isSaving = useAppSelector(state => state.socialAccountSettings.updateSocialAccountImageLoading);
  const inTurn = useInTurn();

  // After a refusal it stays for the next save, unless the account gets another picture meanwhile.
  const [picked, setPicked] = useState<string>();
  const [followed, setFollowed] = useState(account.picture);
  if (followed !== account.picture) {
    setFollowed(account.picture);
    setPicked(undefined);
  }
  const picture = picked ?? account.picture;

  // A name may go out while the user is picking. Were it to arrive last, it would bring the old picture back.
  const save = (name: string, uri: string | null) =>
    inTurn(async () => {
      const result = await dispatch(updateSocialAccountImage({ name, uri }, workspaceId, account.id));
      if (dispatch(reportChange(result))) setPicked(latest => (latest === uri ? undefined : latest));
    });

  const name = useNameSave(account.name ?? '', text => save(text, picture));

  const onImageChange = ({ uri }: PickedFile) => {
    setPicked(uri);
    void save(name.take(), uri);
  };

  return (
    <>
      <PhotoChangeComponent image={picture} onImageChange={onImageChange} pressable={!isSaving} />
      <NameField name={name} isSaving={isSaving} />
    </>
  );
}
