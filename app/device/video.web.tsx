import { Asset } from 'expo-asset';
import { useEffect, useRef, type CSSProperties } from 'react';
import { View } from 'react-native';
import type { VideoProps } from './types';

/** The browser's own element, not expo-video: there, a refused `play()` is an uncaught error. */
export function Video({ source, label, playing, ambient = false, onFailure, style }: VideoProps) {
  const video = useRef<HTMLVideoElement>(null);
  const src = typeof source === 'string' ? source : Asset.fromModule(source).uri;

  useEffect(() => {
    // If the browser refuses to start it, the user can, with its controls.
    if (playing) video.current?.play().catch(() => {});
    else video.current?.pause();
  }, [playing, src]);

  return (
    <View style={style}>
      <video
        ref={video}
        src={src}
        aria-label={label}
        controls={!ambient}
        muted={ambient}
        loop={ambient}
        playsInline
        onError={onFailure}
        style={filling}
      />
    </View>
  );
}

const filling: CSSProperties = { position: 'absolute', width: '100%', height: '100%', borderRadius: 'inherit' };
