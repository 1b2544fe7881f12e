import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '@/device/image';
import type { Media, Network } from '@/foundation/records';
import { mediaThumbnailUri } from '@/foundation/rules/thumbnails';
import { normalize, spacing, useTheme } from '@/foundation/theme';
import { isYoutubeLink } from '@/foundation/utils/links';
import { AppStrings, useTranslation } from '@/i18n';
import { Card, Disc, openLink } from '@/kit';
import { FullScreenVideo, TagMarker } from '@/kit/media';

const UPRIGHT = 9 / 16;
const WIDE = 16 / 9;

interface Props {
  media: Media;
  isVertical: boolean;
  provider: Network | undefined;
}

/** The video's cover. A press plays it; one that lies on YouTube is played there. */
export function VideoMedia({ media, isVertical, provider }: Props) {
  const { translate } = useTranslation();
  const colors = useTheme();
  const [isPlaying, setIsPlaying] = useState(false);
  const [ownRatio, setOwnRatio] = useState(media.width && media.height ? media.width / media.height : WIDE);
  const aspectRatio = isVertical ? UPRIGHT : ownRatio;

  return (
    <>
      <Card
        flush
        kind="outlined"
        label={translate(AppStrings.POST_DETAILS_PLAY_VIDEO)}
        onPress={() => (isYoutubeLink(media.path) ? openLink(media.path) : setIsPlaying(true))}
        style={aspectRatio < 1 && styles.upright}
      >
        <Image
          source={mediaThumbnailUri({ type: 'video', media: [media] })}
          contentFit={provider === 'pinterest' ? 'cover' : 'contain'}
          onLoad={({ source: { width, height } }) => width > 0 && height > 0 && setOwnRatio(width / height)}
          style={{ width: '100%', aspectRatio, backgroundColor: colors.black }}
        />
        <View style={[StyleSheet.absoluteFill, styles.centred]}>
          <Disc icon="play" tone="scrim" size={48} />
        </View>
        <TagMarker media={media} style={styles.tags} />
      </Card>
      <FullScreenVideo url={media.path} visible={isPlaying} onDismiss={() => setIsPlaying(false)} />
    </>
  );
}

const styles = StyleSheet.create({
  // A phone's whole width. In a wider column it would be higher than the window.
  upright: { maxWidth: normalize(390) },
  centred: { alignItems: 'center', justifyContent: 'center' },
  tags: { left: spacing.sm },
});
