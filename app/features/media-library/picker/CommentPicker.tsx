import type { Network, PostType, VersionMedia } from '@/foundation/records';
import { filePickerActions } from '@/foundation/tables/mediaSources';
import { useIsMounted } from '@/kit';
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
  const isWaiting = useIsMounted();

  return (
    <FilePicker
      {...picker}
      followUpCommentsProvider={provider}
      actions={filePickerActions.followUpComments}
      selectionLimit={1}
      onStart={uploadInfo => onChange({ uploadInfo })}
      onResponse={uploaded => onChange([uploaded].flat()[0])}
      onError={() => onChange(undefined)}
      // Once the comment has another medium, the picker is gone: what comes late must not take its place.
      onUseMedias={([first]) => isWaiting() && onChange(first)}
    />
  );
}
