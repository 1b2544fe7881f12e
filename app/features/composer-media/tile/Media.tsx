import { StyleSheet } from 'react-native';
import { Image } from '@/device/image';
import type { VersionMedia } from '@/foundation/records';
import { mediaThumbnailUri } from '@/foundation/rules/thumbnails';
import { sharedStyles } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { Badge, Card, Touchable } from '@/kit';
import { CornerButton } from './CornerButton';
import { tileSize } from './tileSize';

interface Props {
  media: VersionMedia;
  /** Its place in the list. */
  index: number;
  isVertical: boolean;
  onMediaPress: () => void;
  onMediaRemove: () => void;
}

/** One medium of a post, from the start of its upload on. */
export function Media({ media, index, isVertical, onMediaPress, onMediaRemove }: Props) {
  const { translate } = useTranslation();
  const name = translate(AppStrings.APP_MEDIUM_NUMBER, { number: index + 1 });

  if (media.id === undefined) {
    const { file, progress } = media.uploadInfo;
    const state = progress === 100 ? AppStrings.MEDIA_PROCESSING : AppStrings.MEDIA_PERCENTAGE;
    return (
      <Card flush kind="quiet" label={name} style={[tileSize(isVertical), styles.centred]}>
        <Image source={file.uri} draggable={false} style={StyleSheet.absoluteFill} />
        <Badge noTranslation tone="scrim" text={translate(state, { percentage: progress })} />
      </Card>
    );
  }

  return (
    <Card flush kind="quiet" style={tileSize(isVertical)}>
      <Touchable aria-label={name} onPress={onMediaPress} style={sharedStyles.fill}>
        <Image
          source={mediaThumbnailUri({ type: media.type, media: [media] })}
          draggable={false}
          style={sharedStyles.fill}
        />
      </Touchable>
      <CornerButton icon="x" label={translate(AppStrings.APP_REMOVE_NAME, { name })} onPress={onMediaRemove} />
    </Card>
  );
}

const styles = StyleSheet.create({ centred: { alignItems: 'center', justifyContent: 'center' } });
