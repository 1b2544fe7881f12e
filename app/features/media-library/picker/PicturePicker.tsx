import { useAppDispatch } from '@/core/hooks';
import type { PickedFile } from '@/device/types';
import { updateProcessingMedia } from '@/features/composer-state';
import { showError } from '@/foundation/banners';
import { filePickerActions } from '@/foundation/tables/mediaSources';
import { uploadTexts } from '../upload/texts';
import { FilePicker, type AreaProps } from './FilePicker';

interface Props extends AreaProps {
  onFileSelected: (picture: PickedFile) => void;
}

/** The file picker for the picture of a user, a workspace or an account: one image, which the caller sends itself. */
export function PicturePicker({ onFileSelected, ...area }: Props) {
  const dispatch = useAppDispatch();

  function take(file: PickedFile) {
    // The kinds that a file dialog is asked for are only a hint: the user can switch to all files.
    if (!/^image\//i.test(file.type)) return showError(uploadTexts.unsupported);
    onFileSelected(file);
    dispatch(updateProcessingMedia(0, 0));
  }

  return (
    <FilePicker
      {...area}
      actions={filePickerActions.settings}
      mediaTypes={['photo']}
      selectionLimit={1}
      shouldUpload={false}
      onFileSelected={take}
    />
  );
}
