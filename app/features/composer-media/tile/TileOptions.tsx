import { useNavigation } from '@react-navigation/native';
import { useAppDispatch } from '@/core/hooks';
import { newPostSetMediaCaption, newPostSetMediaCover } from '@/features/composer-state';
import type { Media } from '@/foundation/records';
import { altTextCharLimit } from '@/foundation/tables/limits';
import { AppStrings, useTranslation } from '@/i18n';
import { ActionSheet, AlternativeText, PopUp, useOverlay } from '@/kit';
import { EditThumbnail } from '../cover/EditThumbnail';
import { ImageOptionsActionSheet } from './ImageOptionsActionSheet';
import { coverOf, type TileAction, type TilePlace, type TileRights } from './tileRules';

interface Props {
  media: Media;
  index: number;
  place: TilePlace;
  rights: TileRights;
  label: string;
  sheet: ReturnType<typeof useOverlay<void>>;
  onMediaRemove: (media: Media) => void;
  customAltTextSave?: (text: string, media: Media) => void;
}

/** A tile's sheet, and all that it leads to. */
export function TileOptions({ media, index, place, rights, label, sheet, onMediaRemove, customAltTextSave }: Props) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { translate } = useTranslation();
  const altText = useOverlay();
  const cover = useOverlay();
  const { provider } = place;

  const run = async (action: TileAction) => {
    await sheet.close();
    if (action === 'remove') onMediaRemove(media);
    else if (action === 'alternative_text') altText.open();
    else if (action === 'editThumbnail') cover.open();
    else if (action === 'edit') navigation.navigate('PhotoEditorScreen', { media, index });
    else if (provider) navigation.navigate('TaggingScreen', { media, provider });
  };

  const saveCover = (images: string[], chosen: number) => {
    cover.hide();
    dispatch(newPostSetMediaCover(media, coverOf(media, images, chosen)));
  };

  return (
    <>
      <ActionSheet {...sheet.props} label={label}>
        <ImageOptionsActionSheet media={media} place={place} rights={rights} onMethodSelected={run} />
      </ActionSheet>
      <AlternativeText
        {...altText.props}
        media={media}
        charactersLimit={provider ? altTextCharLimit[provider] : undefined}
        customizingProvider={provider}
        customAltTextSave={customAltTextSave ?? (text => dispatch(newPostSetMediaCaption(media, text || null)))}
        onCancel={altText.hide}
      />
      <PopUp {...cover.props} label={translate(AppStrings.NEW_POST_CHANGE_THUMBNAIL)}>
        <EditThumbnail
          thumbnails={media.thumbnails?.map(({ real, small }) => real ?? small) ?? []}
          defaultThumbnailIndex={media.default_thumbnail}
          canUpload={rights.canUploadThumbnail}
          onCancel={cover.hide}
          onSave={saveCover}
        />
      </PopUp>
    </>
  );
}
