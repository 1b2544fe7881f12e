import type { CSSProperties } from 'react';
import { View } from 'react-native';
import type { GalleryPictureProps } from './types';

/** A browser has no still picture of a video, so the video itself is shown, stopped at its start. */
export function GalleryPicture({ entry: { node }, style }: GalleryPictureProps) {
  return (
    <View aria-hidden style={style}>
      {node.type === 'video' ? (
        <video src={node.image.uri} muted playsInline tabIndex={-1} style={covering} />
      ) : (
        <img src={node.image.uri} alt="" draggable={false} style={covering} />
      )}
    </View>
  );
}

const covering: CSSProperties = { position: 'absolute', width: '100%', height: '100%', objectFit: 'cover' };
