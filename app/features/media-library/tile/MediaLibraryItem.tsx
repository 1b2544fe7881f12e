import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Icon } from '@/foundation/icons';
import type { Media, MediaType } from '@/foundation/records';
import { normalize, radii, spacing, themedStyles } from '@/foundation/theme';
import { AppStrings, useTranslation, type TextKey } from '@/i18n';
import { Badge, Picture, Spoken, Touchable, type PressHandler } from '@/kit';

const kindNames: Partial<Record<MediaType, TextKey>> = { video: AppStrings.NEW_POST_VIDEO, gif: AppStrings.MEDIA_GIF };

interface Props {
  /** A record of the library, or a picture that a panel offers. */
  media: Partial<Media>;
  /** For screen readers, where the item has no name. */
  label?: string;
  /** Shows the selection mark. */
  isSelecting?: boolean;
  selected?: boolean;
  /** Shows the picture at its full size, and no favourite's star. */
  fromDetails?: boolean;
  onPress?: PressHandler;
  onLongPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

export const ratioOf = ({ width, height }: Partial<Media>) => (width && height ? width / height : 1);

function pictureOf({ type, path, thumbnail, thumbnails }: Partial<Media>, isLarge?: boolean) {
  if (type !== 'video') return isLarge ? path : thumbnail;
  const frame = thumbnails?.[0];
  return isLarge ? (frame?.real ?? frame?.small) : frame?.small;
}

export function MediaLibraryItem(props: Props) {
  const { media, isSelecting, selected = false, fromDetails, onPress, onLongPress } = props;
  const { translate } = useTranslation();
  const styles = useStyles();
  const picture = pictureOf(media, fromDetails);
  const isStarred = media.favorite && !isSelecting && !fromDetails;
  const label = [
    props.label || media.name || translate(kindNames[media.type ?? 'photo'] ?? AppStrings.NEW_POST_PHOTO),
    // The name that a camera gives says nothing, so the caption follows it.
    !props.label && media.caption,
    isStarred && translate(AppStrings.MEDIA_FAVORITES),
  ]
    .filter(Boolean)
    .join(', ');
  const box = [styles.tile, { aspectRatio: ratioOf(media) }, props.style];

  const content = (
    <>
      <Picture source={picture} recyclingKey={picture} alt="" draggable={false} style={StyleSheet.absoluteFill} />
      {selected && <View style={styles.frame} />}
      {media.type === 'video' && (
        <View style={[styles.play, fromDetails && styles.largePlay]}>
          <Icon name="play" size={fromDetails ? 26 : 18} color="onScrim" filled />
        </View>
      )}
      {media.type === 'gif' && <Badge tone="scrim" text={AppStrings.MEDIA_GIF} style={styles.gif} />}
      {isSelecting && (
        <View style={[styles.mark, styles.ring, selected && styles.ticked]}>
          {selected && <Icon name="check" size={14} color="onPrimary" strokeWidth={3} />}
        </View>
      )}
      {isStarred && (
        <View style={styles.mark}>
          <Icon name="star" size={13} color="onScrim" filled />
        </View>
      )}
    </>
  );

  if (!onPress) {
    return (
      <Spoken text={label} style={box}>
        {content}
      </Spoken>
    );
  }
  // No "button" if a long press starts selecting: the browser would swap the element under the finger for a checkbox.
  const role = isSelecting ? 'checkbox' : onLongPress ? 'link' : 'button';
  return (
    <Touchable
      role={role}
      aria-label={label}
      aria-checked={isSelecting ? selected : undefined}
      accessibilityActions={onLongPress && [{ name: 'longpress', label: translate(AppStrings.MEDIA_SELECT) }]}
      onAccessibilityAction={onLongPress}
      onPress={onPress}
      onLongPress={onLongPress}
      style={box}
    >
      {content}
    </Touchable>
  );
}

const useStyles = themedStyles(colors => {
  const disc = (size: number): ViewStyle => ({
    width: normalize(size),
    height: normalize(size),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radii.round,
    backgroundColor: colors.scrim,
  });
  return {
    tile: {
      alignItems: 'center',
      justifyContent: 'center',
      overflow: 'hidden',
      borderRadius: radii.md,
      backgroundColor: colors.surface,
    },
    frame: { position: 'absolute', inset: 0, borderRadius: radii.md, borderWidth: 3, borderColor: colors.primary },
    play: disc(40),
    largePlay: disc(60),
    gif: { position: 'absolute', left: spacing.sm, bottom: spacing.sm },
    mark: { ...disc(24), position: 'absolute', top: spacing.sm, right: spacing.sm },
    // An empty ring that shows up on dark pictures as well as on light ones.
    ring: {
      borderWidth: 2,
      borderColor: colors.onScrim,
      backgroundColor: colors.transparent,
      boxShadow: `0 0 5px ${colors.scrim}, inset 0 0 5px ${colors.scrim}`,
    },
    ticked: { backgroundColor: colors.primary },
  };
});
