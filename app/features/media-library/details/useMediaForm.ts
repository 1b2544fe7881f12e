import { useState } from 'react';
import { getLabels, getLabelsForType } from '@/core/actions/labels';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { failed, firstError, succeeded } from '@/core/request';
import { showError, showSuccess } from '@/foundation/banners';
import type { ChosenLabel, LibraryMedia, Media } from '@/foundation/records';
import { sameId } from '@/foundation/rules/ids';
import { listOnLatest, onLatest } from '@/foundation/rules/onLatest';
import { labelsType } from '@/foundation/tables/labels';
import { AppStrings, translate } from '@/i18n';
import { mediaLibraryAddFavorites, saveMediaChanges } from '../actions';
import { getLatestMedia } from './latestMedia';

const textsOf = ({ name, caption }: Partial<Media>) => ({ name: name ?? '', caption: caption ?? '' });

/** The edits of one item, which only `save` sends, and its favourite mark, which is sent at once. */
export function useMediaForm(opened: LibraryMedia) {
  const dispatch = useAppDispatch();
  const workspaceLabels = useAppSelector(state => state.labels.labels);
  const [texts, setTexts] = useState(() => textsOf(opened));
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
    // The service takes only all of it together.
    const latest = await dispatch(getLatestMedia(opened));
    if (!latest) return false;
    const { name, caption } = onLatest(textsOf(opened), texts, textsOf(latest));
    const result = await dispatch(
      saveMediaChanges(opened.id, name.trim(), caption.trim(), listOnLatest(opened.labels, labels, latest.labels)),
    );
    if (failed(result)) showError(firstError(result, translate(AppStrings.MEDIA_SAVE_MEDIA_ERROR)));
    if (!succeeded(result)) return false;
    void dispatch(getLabels());
    void dispatch(getLabelsForType(labelsType.medium));
    showSuccess(translate(AppStrings.MEDIA_MEDIA_UPDATED_SUCCESSFULLY));
    return true;
  }

  return {
    media,
    ...texts,
    setName: (name: string) => setTexts({ ...texts, name }),
    setCaption: (caption: string) => setTexts({ ...texts, caption }),
    labels,
    setLabels,
    onFavoritePress,
    save,
  };
}
