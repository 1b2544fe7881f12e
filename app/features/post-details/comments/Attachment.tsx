import { Keyboard, StyleSheet, View } from 'react-native';
import type { UploadOwner } from '@/core/tusService';
import { AddTile, Media } from '@/features/composer-media';
import { CommentPicker } from '@/features/media-library';
import type { Network, VersionMedia } from '@/foundation/records';
import { TAP_TARGET } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { mediaType } from '../postTypes';

interface Props {
  media: VersionMedia | undefined;
  provider: Network;
  owner: UploadOwner;
  disabled: boolean;
  onChange: (media: VersionMedia | undefined) => void;
  onRemove: () => void;
}

/** The one photo, video or GIF of a comment, or the way to get one. */
export function Attachment({ media, provider, owner, disabled, onChange, onRemove }: Props) {
  const { translate } = useTranslation();

  return (
    <View onTouchStart={Keyboard.dismiss}>
      {media ? (
        <Media media={media} isComment isFromFollowUpComments onMediaRemove={onRemove} />
      ) : (
        <CommentPicker
          owner={owner}
          provider={provider}
          label={translate(AppStrings.POST_DETAILS_ATTACH_MEDIA)}
          mediaTypes={Object.values(mediaType)}
          disabled={disabled}
          onChange={onChange}
          style={styles.target}
        >
          <AddTile isComment />
        </CommentPicker>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  target: { width: TAP_TARGET, height: TAP_TARGET, alignItems: 'center', justifyContent: 'center' },
});
