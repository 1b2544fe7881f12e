import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Image, type ImageProps } from '@/device/image';
import { radii, themedStyles } from '@/foundation/theme';

/** How far inside the picture its ground ends. At the very edge, it would shine through the corners of a photo. */
const MARGIN = 2;

interface Size {
  width: number;
  height: number;
}

interface Props extends Omit<ImageProps, 'style' | 'onLayout'> {
  /** Of the frame's corners, where they are less round than a card's. */
  radius?: number;
  style?: StyleProp<ViewStyle>;
}

/**
 * A medium in a tile. It may be a white or a black logo on a transparent ground, and nothing tells which pictures are.
 * So beneath each one lies a colour on which both can be seen, and which an ordinary photo hides.
 */
export function Picture({ radius = radii.lg, style, onLoad, ...picture }: Props) {
  const styles = useStyles();
  const { source, contentFit } = picture;
  const [frame, setFrame] = useState<Size>();
  const [loaded, setLoaded] = useState<Size & Pick<Props, 'source'>>();
  const isFitted = contentFit === 'contain';
  // Any earlier, the ground would flash. A recycled row has gone on to another picture.
  const room = loaded && loaded.source === source && (isFitted ? frame && roomAround(loaded, frame) : { x: 0, y: 0 });

  return (
    <View onLayout={isFitted ? ({ nativeEvent }) => setFrame(nativeEvent.layout) : undefined} style={style}>
      {room && <View style={[styles.ground, insetBy(room.x + MARGIN, room.y + MARGIN), { borderRadius: radius }]} />}
      <Image
        {...picture}
        onLoad={event => {
          setLoaded({ source, width: event.source.width, height: event.source.height });
          onLoad?.(event);
        }}
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
}

const insetBy = (x: number, y: number): ViewStyle => ({ left: x, right: x, top: y, bottom: y });

/** What a picture leaves open on each side when it is fitted into a frame. */
function roomAround(picture: Size, frame: Size) {
  const scale = Math.min(frame.width / picture.width, frame.height / picture.height);
  return { x: (frame.width - picture.width * scale) / 2, y: (frame.height - picture.height * scale) / 2 };
}

const useStyles = themedStyles(colors => ({
  // As far from black as from white.
  ground: { position: 'absolute', backgroundColor: colors.neutral600 },
}));
