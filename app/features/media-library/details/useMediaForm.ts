import { useState } from 'react';
import { getLabels, getLabelsForType } from '@/core/actions/labels';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { failed, firstError, succeeded } from '@/core/request';
import { showError, showSuccess } from '@/foundation/banners';
import type { Media } from '@/foundation/records';
import { sameId } from '@/foundation/rules/ids';
import { labelsType } from '@/foundation/tables/labels';
import { AppStrings, translate } from '@/i18n';
import type { ChosenLabel } from '@/kit';
import { mediaLibraryAddFavorites, saveMediaChanges } from '../actions';

/** The edits of one item, which only `save` sends, and its favourite mark, which is sent at once. */
export function useMediaForm(opened: Media) {
  const dispatch = useAppDispatch();
  const workspaceLabels = useAppSelector(state => state.labels.labels);
  const [name, setName] = useState(opened.name ?? '');
  const [caption, setCaption] = useState(opened.caption ?? '');
  const [chosenLabels, setLabels] = useState<readonly ChosenLabel[]>(opened.labels ?? []);
  const [favorite, setFavorite] = useState(Boolean(opened.favorite));

  const media = { ...opened, favorite };
  const labels = chosenLabels.map(label => workspaceLabels?.find(({ id }) => sameId(id, label.id)) ?? label);

  async function onFavoritePress() {
    const result = await dispatch(mediaLibraryAddFavorites([media]));
    if (failed(result)) showError(firstError(result));
    if (!succeeded(result)) return;
    if (result.payload.data.updated_ids.length === 1) setFavorite(!favorite);
    else showError(translate(AppStrings.MEDIA_FAVORITED_PERMISSION_ERROR));
  }

  /** Tells whether it was saved. */
  async function save() {
    const result = await dispatch(saveMediaChanges(media.id, name.trim(), caption.trim(), labels));
    if (failed(result)) showError(firstError(result, translate(AppStrings.MEDIA_SAVE_MEDIA_ERROR)));
    if (!succeeded(result)) return false;
    void dispatch(getLabels());
    void dispatch(getLabelsForType(labelsType.medium));
    showSuccess(translate(AppStrings.MEDIA_MEDIA_UPDATED_SUCCESSFULLY));
    return true;
  }

  return { media, name, setName, caption, setCaption, labels, setLabels, onFavoritePress, save };
}
