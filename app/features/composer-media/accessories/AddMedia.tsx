import { StyleSheet } from 'react-native';
import { shallowEqual } from 'react-redux';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { newPostUseMedia, postUploadCallbacks } from '@/features/composer-state';
import { FilePicker } from '@/features/media-library';
import { allowedMediaTypes, getSelectionLimit } from '@/foundation/rules/mediaChoice';
import { AppStrings, useTranslation } from '@/i18n';
import { AddTile } from '../tile/AddTile';
import { AccessoryItem, chipTarget } from './AccessoryItem';
import { mayAddMedia, mediaSourcesOf } from './addMediaRules';

interface Props {
  /** A chip of the accessory row. Otherwise it is the first tile of a strip. */
  isOnEditor?: boolean;
  isVertical?: boolean;
}

/** Adds media to the edited version. The picker stays mounted when there is no room left: its sheet may be open. */
export function AddMedia({ isOnEditor, isVertical }: Props) {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const mayAdd = useAppSelector(state => mayAddMedia(state.newPost));
  const sources = useAppSelector(state => mediaSourcesOf(state.newPost));
  const isFetching = useAppSelector(state => state.mediaLibrary.mediaFromUrlLoading);
  const limit = useAppSelector(({ newPost }) => getSelectionLimit(newPost.customizations, newPost.customizingProvider));
  const mediaTypes = useAppSelector(
    ({ newPost }) => allowedMediaTypes(newPost.customizingProvider, newPost.customizations),
    shallowEqual,
  );

  return (
    <FilePicker
      label={translate(AppStrings.NEW_POST_MEDIA)}
      actions={sources}
      mediaTypes={mediaTypes}
      selectionLimit={limit}
      disabled={!mayAdd || isFetching}
      owner="composer"
      {...postUploadCallbacks(dispatch)}
      onUseMedias={media => dispatch(newPostUseMedia(media))}
      style={isOnEditor ? chipTarget : !mayAdd && styles.gone}
    >
      {isOnEditor ? (
        <AccessoryItem title={AppStrings.NEW_POST_MEDIA} icon="image" isDisabled={!mayAdd} />
      ) : (
        <AddTile isVertical={isVertical} isLoading={isFetching} />
      )}
    </FilePicker>
  );
}

const styles = StyleSheet.create({ gone: { display: 'none' } });
