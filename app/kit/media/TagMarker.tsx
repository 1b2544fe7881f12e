import { View, type StyleProp, type ViewStyle } from 'react-native';
import { Icon } from '@/foundation/icons';
import type { Media } from '@/foundation/records';
import { normalize, radii, spacing, themedStyles } from '@/foundation/theme';

interface Props {
  media: Pick<Media, 'user_tags' | 'product_tags'> | undefined;
  /** `left` or `right`. */
  style?: StyleProp<ViewStyle>;
}

/** In a lower corner of a picture in which people or products are tagged; on any other it draws nothing. */
export function TagMarker({ media, style }: Props) {
  const styles = useStyles();
  if (!media?.user_tags?.length && !media?.product_tags?.length) return null;
  return (
    <View style={[styles.marker, style]}>
      <Icon name="tag" size={16} color="onScrim" />
    </View>
  );
}

const useStyles = themedStyles(colors => ({
  marker: {
    position: 'absolute',
    bottom: spacing.sm,
    width: normalize(30),
    height: normalize(30),
    borderRadius: radii.round,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.scrim,
    pointerEvents: 'none',
  },
}));
