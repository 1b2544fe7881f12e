import { StyleSheet, View } from 'react-native';
import type { UploadInfo } from '@/foundation/records';
import { useTheme } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { Badge, Card, Picture } from '@/kit';
import { tileSize } from './tileSize';

interface Props {
  upload: UploadInfo;
  name: string;
  isVertical?: boolean;
}

export function UploadingTile({ upload: { file, mediaType, progress }, name, isVertical }: Props) {
  const { translate } = useTranslation();
  const { black } = useTheme();
  // A video's file cannot be shown as a picture.
  const hasPicture = mediaType !== 'video';
  const state = progress === 100 ? AppStrings.MEDIA_PROCESSING : AppStrings.MEDIA_PERCENTAGE;
  return (
    <Card
      flush
      kind="quiet"
      label={name}
      style={[tileSize(isVertical), styles.centred, hasPicture && { backgroundColor: black }]}
    >
      {hasPicture && (
        <>
          <Picture source={file.uri} draggable={false} style={StyleSheet.absoluteFill} />
          <View style={[styles.shade, { backgroundColor: black }]} />
        </>
      )}
      <Badge noTranslation tone="scrim" text={translate(state, { percentage: progress })} />
    </Card>
  );
}

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  shade: { position: 'absolute', inset: 0, opacity: 0.5 },
});
