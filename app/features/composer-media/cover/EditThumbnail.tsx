import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { tusService } from '@/core/tusService';
import { FilePicker, type UploadedMedia } from '@/features/media-library';
import { Icon } from '@/foundation/icons';
import { filePickerActions } from '@/foundation/tables/mediaSources';
import { TAP_TARGET } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { Button, CancelAndSave, Chip, PopUp, ProgressPopUp, SectionHead, useOverlay } from '@/kit';
import { MediaPager } from './MediaPager';

interface Props {
  thumbnails: readonly string[];
  defaultThumbnailIndex?: number;
  canUpload?: boolean;
  onCancel: () => void;
  /** The given pictures followed by the uploaded ones, and the chosen one among them. */
  onSave: (images: string[], index: number) => void;
}

const abortUpload = () => tusService.abortUploadsOf('cover');

/** The content of a pop-up in which the picture of a video or a link is chosen. */
export function EditThumbnail({ thumbnails, defaultThumbnailIndex = 0, canUpload, onCancel, onSave }: Props) {
  const { translate } = useTranslation();
  const progress = useOverlay();
  const [{ images, page }, setChoice] = useState({
    images: [...thumbnails],
    page: thumbnails[defaultThumbnailIndex] ? defaultThumbnailIndex : 0,
  });

  const addUpload = (response: UploadedMedia) => {
    progress.hide();
    const paths = [response].flat().map(({ path }) => path);
    setChoice(before => ({ images: [...before.images, ...paths], page: before.images.length }));
  };

  // An upload that reaches nobody keeps trying for minutes, and this card covers the whole composer.
  const callOff = () => {
    abortUpload();
    progress.hide();
  };
  useEffect(() => abortUpload, []);

  return (
    <>
      <SectionHead
        title={AppStrings.NEW_POST_CHANGE_THUMBNAIL}
        description={AppStrings.NEW_POST_SWIPE_TO_CHANGE_THUMBNAIL}
      />
      <MediaPager
        images={images}
        currentPage={page}
        onPageChange={next => setChoice(before => ({ ...before, page: next }))}
      />
      {canUpload && (
        <FilePicker
          label={translate(AppStrings.MEDIA_UPLOAD_IMAGE)}
          actions={filePickerActions.changeThumbnail}
          mediaTypes={['photo']}
          selectionLimit={1}
          owner="cover"
          onStart={() => progress.open()}
          onResponse={addUpload}
          onError={progress.hide}
          style={styles.upload}
        >
          <UploadButton />
        </FilePicker>
      )}
      <CancelAndSave canSave={images.length > 0} onCancel={onCancel} onSave={() => onSave(images, page)} />
      <PopUp
        {...progress.props}
        label={translate(AppStrings.NEW_POST_UPLOADING_THUMBNAIL)}
        onBack={callOff}
        footer={<Button buttonType="cancel" title={AppStrings.PLACEHOLDERS_CANCEL} onPress={callOff} />}
      >
        <ProgressPopUp title={AppStrings.NEW_POST_UPLOADING_THUMBNAIL} />
      </PopUp>
    </>
  );
}

function UploadButton() {
  return <Chip isFilter hasTranslation text={AppStrings.MEDIA_UPLOAD_IMAGE} left={<Icon name="upload" size={16} />} />;
}

const styles = StyleSheet.create({ upload: { alignSelf: 'center', minHeight: TAP_TARGET, justifyContent: 'center' } });
