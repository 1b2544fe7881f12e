import { StyleSheet, View } from 'react-native';
import { GalleryPicture } from '@/device/galleryPicture';
import type { GalleryEntry } from '@/device/types';
import { normalize, sharedStyles } from '@/foundation/theme';
import { Card, Disc } from '@/kit';

const IN_A_ROW = normalize(48);

/** The square picture of something in the gallery. Without a `side` it is as small as a row needs it. */
export function Media({ media, side }: { media: GalleryEntry; side?: number }) {
  return (
    <Card flush kind="quiet" style={{ width: side ?? IN_A_ROW, aspectRatio: 1 }}>
      <GalleryPicture entry={media} style={sharedStyles.fill} />
      {media.node.type === 'video' && (
        <View style={[StyleSheet.absoluteFill, styles.mark]}>
          <Disc icon="play" tone="scrim" size={side ? 56 : 24} />
        </View>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({ mark: { alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' } });
