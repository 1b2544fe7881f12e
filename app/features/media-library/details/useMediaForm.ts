import { useLayoutEffect, useRef, useState } from 'react';
import { getLabels, getLabelsForType } from '@/core/actions/labels';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { failed, firstError, succeeded, wentThrough } from '@/core/request';
import { useFormWorkspace } from '@/core/whichWorkspace';
import { showError, showSuccess } from '@/foundation/banners';
import type { ChosenLabel, LibraryMedia } from '@/foundation/records';
import { sameId } from '@/foundation/rules/ids';
import { onLatest } from '@/foundation/rules/onLatest';
import { labelsType } from '@/foundation/tables/labels';
import { AppStrings, translate } from '@/i18n';
import { mediaLibraryAddFavorites, saveMediaChanges } from '../actions';
import { getLatestMedia } from './latestMedia';

const fieldsOf = ({ name, caption, labels }: LibraryMedia) => ({
  name: name ?? '',
  caption: caption ?? '',
  labels: (labels ?? []) as readonly ChosenLabel[],
});

/** The edits of one item, which only `save` sends, and its favourite mark, which is sent at once. */
export function useMediaForm(opened: LibraryMedia) {
  const dispatch = useAppDispatch();
  const { send } = useFormWorkspace();
  const workspaceLabels = useAppSelector(state => state.labels.labels);
  const [fields, setFields] = useState(() => fieldsOf(opened));
  const [favorite, setFavorite] = useState(Boolean(opened.favorite));

  const newest = useRef(fields);
  useLayoutEffect(() => void (newest.current = fields));

  const media = { ...opened, favorite };
  const labels = fields.labels.map(label => workspaceLabels?.find(({ id }) => sameId(id, label.id)) ?? label);

  async function onFavoritePress() {
    const result = await send(mediaLibraryAddFavorites([media]));
    if (!wentThrough(result)) return;
    if (result.payload.data.updated_ids.length === 1) setFavorite(!favorite);
    else showError(translate(AppStrings.MEDIA_FAVORITED_PERMISSION_ERROR));
  }

  /** Tells whether everything is saved: it isn't if the user has typed on meanwhile. */
  async function save() {
    const latest = await getLatestMedia(opened, send);
    if (!latest) return false;
    const merged = onLatest(fieldsOf(opened), { ...fields, labels }, fieldsOf(latest));
    const result = await send(saveMediaChanges(opened.id, merged.name.trim(), merged.caption.trim(), merged.labels));
    if (failed(result)) showError(firstError(result, translate(AppStrings.MEDIA_SAVE_MEDIA_ERROR)));
    if (!succeeded(result)) return false;
    void dispatch(getLabels());
    void dispatch(getLabelsForType(labelsType.medium));
    showSuccess(translate(AppStrings.MEDIA_MEDIA_UPDATED_SUCCESSFULLY));
    return newest.current === fields;
  }

  return {
    media,
    ...fields,
    setName: (name: string) => setFields({ ...fields, name }),
    setCaption: (caption: string) => setFields({ ...fields, caption }),
    labels,
    setLabels: (chosen: readonly ChosenLabel[]) => setFields({ ...fields, labels: chosen }),
    onFavoritePress,
    save,
  };
}
