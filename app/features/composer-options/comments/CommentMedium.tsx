import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { tusService } from '@/core/tusService';
import { AddTile, Media } from '@/features/composer-media';
import { CommentPicker } from '@/features/media-library';
import type { Network, PostType, VersionMedia } from '@/foundation/records';
import { allMedia, publishedTraits } from '@/foundation/tables/networkTraits';
import { AppStrings, useTranslation } from '@/i18n';

const onlyPhotos: readonly PostType[] = ['photo'];

interface Props {
  provider: Network;
  medium: VersionMedia | undefined;
  onChange: (medium: VersionMedia | undefined) => void;
}

/** The one medium of a comment, or the place for it. */
export function CommentMedium({ provider, medium, onChange }: Props) {
  const { translate } = useTranslation();

  // What arrives after the editor has closed belongs to no comment.
  useEffect(() => () => tusService.abortUploadsOf('followUpComment'), []);

  return (
    <View style={styles.place}>
      {medium ? (
        <Media
          isFromFollowUpComments
          media={medium}
          provider={provider}
          onMediaRemove={() => onChange(undefined)}
          customAltTextSave={(caption, described) => onChange({ ...described, caption })}
        />
      ) : (
        <CommentPicker
          owner="followUpComment"
          provider={provider}
          label={translate(AppStrings.MEDIA_ADD_MEDIA)}
          mediaTypes={publishedTraits[provider]?.followUpMedia === 'photos' ? onlyPhotos : allMedia}
          onChange={onChange}
          onProgress={(_progress, uploadInfo) => onChange({ uploadInfo })}
        >
          <AddTile />
        </CommentPicker>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ place: { alignSelf: 'flex-start' } });
