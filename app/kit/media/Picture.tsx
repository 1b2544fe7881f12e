import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Image, type ImageProps } from '@/device/image';
import { radii, themedStyles } from '@/foundation/theme';

interface Props extends Omit<ImageProps, 'style' | 'contentFit'> {
  /** The shape of the frame, width by height, if the whole picture is to be seen in it. Otherwise it fills its frame. */
  fittedInto?: number;
  /** Of the frame's corners, where they are less round than a card's. */
  radius?: number;
  style?: StyleProp<ViewStyle>;
}

/** What stays open at each end if a picture takes this share of its frame's length. */
const gap = (share: number) => `${50 * Math.max(0, 1 - share)}%` as const;

/**
 * A medium in a tile. It may be a white or a black logo on a transparent ground, and nothing tells which pictures are.
 * So beneath each one lies a colour on which both can be seen, and which an ordinary photo hides.
 */
export function Picture({ fittedInto, radius = radii.lg, style, onLoad, ...picture }: Props) {
  const styles = useStyles();
  const { source } = picture;
  const [loaded, setLoaded] = useState<{ source: Props['source']; shape: number }>();
  const stretch = loaded && fittedInto ? loaded.shape / fittedInto : 1;
  const [x, y] = [gap(stretch), gap(1 / stretch)];

  return (
    <View style={style}>
      {/* Any earlier, the ground would flash. In a reused row, `loaded` may still be about the last picture. */}
      {loaded && loaded.source === source && (
        <View style={[styles.ground, { left: x, right: x, top: y, bottom: y, borderRadius: radius }]} />
      )}
      <Image
        {...picture}
        contentFit={fittedInto ? 'contain' : 'cover'}
        onLoad={event => {
          setLoaded({ source, shape: event.source.width / event.source.height });
          onLoad?.(event);
        }}
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
}

const useStyles = themedStyles(colors => ({
  // As far from black as from white. At the picture's very edge, it would shine through the corners of a photo.
  ground: { position: 'absolute', margin: 2, backgroundColor: colors.neutral600 },
}));
