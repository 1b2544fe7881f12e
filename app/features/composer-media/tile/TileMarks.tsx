import { StyleSheet, View } from 'react-native';
import { Icon } from '@/foundation/icons';
import type { Media } from '@/foundation/records';
import { spacing } from '@/foundation/theme';
import { AppStrings } from '@/i18n';
import { Badge, Disc } from '@/kit';
import { hasTags, showsAltBadge, type TilePlace } from './tileRules';

/** What lies over a tile's picture, and lets presses through. */
export function TileMarks({ media, place }: { media: Media; place: TilePlace }) {
  return (
    <View style={styles.layer}>
      {media.type === 'video' && (
        <Disc tone="scrim" size={place.isComment ? 18 : 32}>
          <Icon name="play" size={place.isComment ? 8 : 15} color="onScrim" filled />
        </Disc>
      )}
      {media.type === 'gif' && <Badge tone="scrim" text={AppStrings.MEDIA_GIF} style={styles.left} />}
      {showsAltBadge(media, place) && <Badge tone="scrim" text={AppStrings.MEDIA_ALT} style={styles.left} />}
      {media.type === 'photo' && hasTags(media) && (
        <View style={styles.right}>
          <Disc tone="scrim" size={22}>
            <Icon name="tag" size={12} color="onScrim" strokeWidth={2.4} />
          </Disc>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  left: { position: 'absolute', left: spacing.sm, bottom: spacing.sm },
  right: { position: 'absolute', right: spacing.sm, bottom: spacing.sm },
});
