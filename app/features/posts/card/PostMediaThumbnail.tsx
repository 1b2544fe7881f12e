import { StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '@/foundation/icons';
import type { Post } from '@/foundation/records';
import { normalize, radii, themedStyles } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { Picture, Text } from '@/kit';
import { thumbnailBadgeOf, thumbnailOf } from './thumbnail';

const cornerIcons = { offer: 'badgePercent', event: 'calendar', link: 'link' } satisfies Record<string, IconName>;

/** The picture that stands for a post in a list, with a badge for its kind. */
export function PostMediaThumbnail({ post }: { post: Post }) {
  const styles = useStyles();
  const { translate } = useTranslation();
  const picture = thumbnailOf(post);
  const badge = thumbnailBadgeOf(post);

  return (
    <View aria-hidden testID={`thumbnail ${badge ?? 'plain'}`} style={styles.frame}>
      {picture ? (
        <Picture source={picture} recyclingKey={picture} alt="" draggable={false} style={StyleSheet.absoluteFill} />
      ) : (
        <Icon name="image" size={22} color="placeholder" />
      )}
      {badge === 'video' && (
        <View style={[styles.shaded, styles.play]}>
          <Icon name="play" size={12} color="onScrim" filled />
        </View>
      )}
      {badge === 'gif' && (
        <Text variant="socialNames" color="text" style={styles.gif}>
          {translate(AppStrings.MEDIA_GIF)}
        </Text>
      )}
      {badge && badge !== 'video' && badge !== 'gif' && (
        <View style={[styles.shaded, styles.corner]}>
          <Icon name={cornerIcons[badge]} size={12} color="onScrim" strokeWidth={2.4} />
        </View>
      )}
    </View>
  );
}

const useStyles = themedStyles(colors => ({
  frame: {
    width: normalize(80),
    height: normalize(65),
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: normalize(12),
    backgroundColor: colors.highlight,
  },
  shaded: { position: 'absolute', alignItems: 'center', justifyContent: 'center', backgroundColor: colors.scrim },
  play: { width: normalize(27), height: normalize(27), borderRadius: radii.round },
  corner: {
    top: normalize(6),
    right: normalize(6),
    width: normalize(17),
    height: normalize(17),
    borderRadius: normalize(5),
  },
  gif: {
    position: 'absolute',
    left: normalize(5),
    bottom: normalize(5),
    paddingHorizontal: normalize(5),
    overflow: 'hidden',
    borderRadius: radii.sm,
    backgroundColor: colors.background,
  },
}));
