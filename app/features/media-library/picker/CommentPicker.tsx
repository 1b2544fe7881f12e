import type { Network, PostType, VersionMedia } from '@/foundation/records';
import { filePickerActions } from '@/foundation/tables/mediaSources';
import { FilePicker, type AreaProps } from './FilePicker';
import type { UploadProps } from './types';

/** `onProgress` is for a tile that shows the upload's per cent. */
interface Props extends AreaProps, Pick<UploadProps, 'owner' | 'onProgress'> {
  /** The network on which the comment will appear. */
  provider: Network;
  mediaTypes: readonly PostType[];
  /** Gets the medium's upload as it starts, then the medium, or nothing if the upload has failed. */
  onChange: (medium: VersionMedia | undefined) => void;
}

/** The file picker for the one medium of a comment, whether the comment goes out now or with its post. */
export function CommentPicker({ provider, onChange, ...picker }: Props) {
  return (
    <FilePicker
      {...picker}
      fromFollowUpComments
      followUpCommentsProvider={provider}
      directUpload
      actions={filePickerActions.followUpComments}
      selectionLimit={1}
      onStart={uploadInfo => onChange({ uploadInfo })}
      onResponse={uploaded => onChange([uploaded].flat()[0])}
      onError={() => onChange(undefined)}
      onUseMedias={([first]) => onChange(first)}
      onUseGif={onChange}
    />
  );
}
