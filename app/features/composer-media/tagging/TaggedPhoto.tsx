import { useState } from 'react';
import { Pressable, StyleSheet, View, type GestureResponderEvent } from 'react-native';
import type { Media, TagPosition } from '@/foundation/records';
import { getAspectRatioForInstagramCropping } from '@/foundation/rules/mediaShape';
import { normalize } from '@/foundation/theme';
import { PhotoMedia } from '@/kit/media';
import { pointOf, type Point } from './tagRules';
import { MARKER_SIZE, TagView } from './TagView';

interface Props {
  media: Media;
  /** What a tap does, translated, for screen readers. */
  label?: string;
  tags: readonly TagPosition[];
  onTap?: (point: Point) => void;
}

/** Where a press was: `location` on a phone, `offset` in the browser. A press by key or screen reader has neither. */
type PressPlace = Partial<Record<'locationX' | 'locationY' | 'offsetX' | 'offsetY', number>>;

export function TaggedPhoto({ media, label, tags, onTap }: Props) {
  const [size, setSize] = useState({ width: 1, height: 1 });

  const handlePress = ({ nativeEvent }: GestureResponderEvent) => {
    const { locationX, locationY, offsetX, offsetY }: PressPlace = nativeEvent ?? {};
    const point = pointOf(locationX ?? offsetX ?? size.width / 2, locationY ?? offsetY ?? size.height / 2, size);
    if (point) onTap?.(point);
  };

  return (
    <View onLayout={event => setSize(event.nativeEvent.layout)}>
      <PhotoMedia media={media} aspectRatio={getAspectRatioForInstagramCropping(media)} fromTaggingScreen />
      {tags.map(({ x, y }, index) =>
        x === undefined || y === undefined ? null : (
          <View
            key={index}
            aria-hidden
            testID={`marker ${index + 1}`}
            style={[styles.marker, { left: `${x * 100}%`, top: `${y * 100}%` }]}
          >
            <TagView index={index + 1} />
          </View>
        ),
      )}
      {/* Without children: the place of a press is measured from the innermost view under it. */}
      {onTap && <Pressable role="button" aria-label={label} onPress={handlePress} style={StyleSheet.absoluteFill} />}
    </View>
  );
}

const styles = StyleSheet.create({
  marker: { position: 'absolute', margin: -normalize(MARKER_SIZE) / 2, pointerEvents: 'none' },
});
