import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Image } from '@/device/image';
import { AppStrings } from '@/i18n';
import { Button, ButtonRow, SectionHead } from '@/kit';
import { Pager } from '@/kit/pager';

interface Props {
  thumbnails: readonly string[];
  defaultThumbnailIndex?: number;
  onCancel: () => void;
  onSave: (images: string[], index: number) => void;
}

/** The content of a pop-up in which the picture of a video or a link is chosen. */
export function EditThumbnail({ thumbnails, defaultThumbnailIndex = 0, onCancel, onSave }: Props) {
  const [page, setPage] = useState(defaultThumbnailIndex);
  return (
    <>
      <SectionHead
        title={AppStrings.NEW_POST_CHANGE_THUMBNAIL}
        description={AppStrings.NEW_POST_SWIPE_TO_CHANGE_THUMBNAIL}
      />
      <Pager
        showIndicator
        items={thumbnails}
        keyOf={(_image, index) => index}
        renderPage={image => <Image source={image} contentFit="contain" draggable={false} style={styles.page} />}
        page={page}
        onPageChange={setPage}
      />
      <ButtonRow>
        <Button buttonType="cancel" title={AppStrings.PLACEHOLDERS_CANCEL} onPress={onCancel} />
        <Button title={AppStrings.PLACEHOLDERS_SAVE} onPress={() => onSave([...thumbnails], page)} />
      </ButtonRow>
    </>
  );
}

const styles = StyleSheet.create({ page: { aspectRatio: 1 } });
