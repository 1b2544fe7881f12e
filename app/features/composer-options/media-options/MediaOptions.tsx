import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { getMediaOptions, newPostAddMediaOptions, newPostEditMediaOptions } from '@/features/composer-state';
import { sameId } from '@/foundation/rules/ids';
import { AppStrings } from '@/i18n';
import { useIsMounted } from '@/kit';
import { AfterLoading } from '../fields/AfterLoading';
import { OptionSheet, SheetForm, type FormProps, type SheetProps } from '../fields/OptionSheet';
import { useAccountChoices } from '../fields/useAccountChoices';
import { useLoadedList } from '../fields/useLoadedList';
import { saveOption } from '../saveOption';
import { MediaOptionsItem } from './MediaOptionsItem';

/** The sheet for each account's watermark, its album or board, and Google's photos of the business. */
export function MediaOptions(sheet: SheetProps) {
  return (
    <OptionSheet {...sheet} title={AppStrings.NEW_POST_MEDIA_OPTIONS}>
      <MediaOptionsForm onClose={sheet.onHide} />
    </OptionSheet>
  );
}

function MediaOptionsForm({ onClose }: FormProps) {
  const dispatch = useAppDispatch();
  const isOpen = useIsMounted();
  const selectedAccounts = useAppSelector(state => state.newPost.selectedAccounts);
  const savedAlbumId = useAppSelector(state => state.newPost.customizations.default.album_id);
  const loaded = useLoadedList(() => dispatch(getMediaOptions(selectedAccounts.map(({ id }) => id))));
  const { withChoices, choose } = useAccountChoices();
  const accounts = selectedAccounts.map(withChoices);

  async function onContinuePress() {
    // A saved post has one account. Google's switch reaches the service with the composer's own Save.
    const albumId = accounts[0]?.provider === 'google' ? savedAlbumId : accounts[0]?.selectedAlbumId;
    const isTaken = await dispatch(
      saveOption((postId, accountId) => newPostEditMediaOptions(postId, accountId, albumId)),
    );
    if (!isTaken) return;
    dispatch(newPostAddMediaOptions(accounts));
    if (isOpen()) onClose();
  }

  return (
    <SheetForm onSave={onContinuePress} onCancel={onClose}>
      <AfterLoading worksWithout loaded={loaded} count={accounts.length}>
        {accounts.map(account => (
          <MediaOptionsItem
            key={account.id}
            account={account}
            hasFailed={!loaded.list}
            offer={loaded.list?.find(({ id }) => sameId(id, account.id))}
            onChange={choice => choose(account, choice)}
          />
        ))}
      </AfterLoading>
    </SheetForm>
  );
}
