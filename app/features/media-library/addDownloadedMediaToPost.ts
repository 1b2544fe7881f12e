import type { AppThunk } from '@/core/hooks';
import { failed, firstError } from '@/core/request';
import { sendFor } from '@/core/whichWorkspace';
import type { SavedMedia } from '@/device/types';
import { newPostUseMedia } from '@/features/composer-state';
import { showError } from '@/foundation/banners';
import { mediaFromUrlType } from '@/foundation/tables/mediaSources';
import { AppStrings, translate } from '@/i18n';
import { generateMediaFromUrl } from './actions';
import { onBehalfOf } from './onBehalfOf';
import { madeBy, sortOutMedia } from './sortOutMedia';

function showAll(errors: string[]) {
  const lines = [translate(AppStrings.NEW_POST_SOME_MEDIAS_COULDNT_BE_PROCESSED), ...errors];
  showError(lines.map(line => `• ${line}\n`).join(''));
}

/**
 * Has the service fetch what the downloader saved, and adds it to the post. It shows every failure itself, and tells
 * whether the post has gained media. Nothing is added once the post was cleared or `isStillAsked` says no.
 */
export const addDownloadedMediaToPost =
  (saved: readonly Pick<SavedMedia, 'originalMedia'>[], isStillAsked = () => true): AppThunk<Promise<boolean>> =>
  dispatch =>
    dispatch(
      onBehalfOf('composer', async ({ isWanted }) => {
        const addresses = saved.map(({ originalMedia }) => ({ url: originalMedia.path }));
        const order = { media: addresses, type: mediaFromUrlType.single, directUpload: false, inLibrary: false };
        const result = await dispatch(sendFor('composer', generateMediaFromUrl(order)));
        if (!result || !isWanted() || !isStillAsked()) return false;

        const { media: made, errors } = sortOutMedia(madeBy(result));
        const media = failed(result) ? [] : made;
        if (media.length > 0) dispatch(newPostUseMedia(media));
        if (errors.length > 0) showAll(errors);
        else if (media.length === 0) showError(firstError(result));
        return media.length > 0;
      }),
    );
