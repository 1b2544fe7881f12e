import { getLabelsForType } from '@/core/actions/labels';
import type { AppThunk } from '@/core/hooks';
import { wentThrough } from '@/core/request';
import { showError } from '@/foundation/banners';
import { confirm } from '@/foundation/dialogs';
import { labelsType } from '@/foundation/tables/labels';
import { AppStrings, translate } from '@/i18n';
import {
  mediaLibraryAddFavorites,
  mediaLibraryDeleteMedia,
  mediaLibraryRemoveAllSelections,
  type SelectedMedia,
} from '../actions';

export const toggleFavorites =
  (selected: readonly SelectedMedia[]): AppThunk<Promise<void>> =>
  async dispatch => {
    const result = await dispatch(mediaLibraryAddFavorites(selected));
    if (wentThrough(result) && result.payload.data.updated_ids.length !== selected.length) {
      showError(translate(AppStrings.MEDIA_MARK_FAVORITE_ERROR));
    }
    dispatch(mediaLibraryRemoveAllSelections());
  };

/** Asks first. */
export const deleteSelected =
  (selected: readonly SelectedMedia[]): AppThunk<Promise<void>> =>
  async dispatch => {
    const title = translate(AppStrings.MEDIA_DELETE_MEDIA);
    const question = translate(AppStrings.MEDIA_DELETE_MEDIA_CONFIRMATION);
    if (!(await confirm(title, question, { text: title, style: 'destructive' }))) return;

    dispatch(mediaLibraryRemoveAllSelections());
    const result = await dispatch(mediaLibraryDeleteMedia(selected));
    if (!wentThrough(result)) return;
    if ((result.payload.data.deleted_ids ?? selected).length < selected.length) {
      showError(translate(AppStrings.APP_REQUEST_FAILED));
    }
    // A label may have lost its last item.
    if (selected.some(({ labels }) => labels?.length)) void dispatch(getLabelsForType(labelsType.medium));
  };
