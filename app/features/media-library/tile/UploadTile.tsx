import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/hooks';
import { radii, spacing, themedStyles } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { Picture, Text } from '@/kit';

/** A file on its way into the library. It reads its own progress, so that the grid need not hear of it. */
export function UploadTile({ uploadId }: { uploadId: string }) {
  const { translate } = useTranslation();
  const styles = useStyles();
  const upload = useAppSelector(
    ({ mediaLibrary }) =>
      mediaLibrary.mediaLibraryAllSources.null?.media.find(item => item.uploadInfo?.uploadId === uploadId)?.uploadInfo,
  );
  const progress = upload?.progress ?? 0;
  const text =
    progress === 100
      ? translate(AppStrings.MEDIA_PROCESSING)
      : translate(AppStrings.MEDIA_PERCENTAGE, { percentage: progress });

  return (
    <View accessible role="progressbar" aria-label={text} aria-valuenow={progress} style={styles.tile}>
      <Picture source={upload?.file.uri || null} recyclingKey={uploadId} alt="" style={StyleSheet.absoluteFill} />
      <View style={styles.shade}>
        <Text variant="tags" color="onScrim" align="center">
          {text}
        </Text>
      </View>
    </View>
  );
}

const useStyles = themedStyles(colors => ({
  tile: { aspectRatio: 1, overflow: 'hidden', borderRadius: radii.md, backgroundColor: colors.surface },
  shade: { flex: 1, justifyContent: 'center', padding: spacing.xs, backgroundColor: colors.scrim },
}));
