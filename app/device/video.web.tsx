import { Asset } from 'expo-asset';
import { useEffect, useRef, type CSSProperties } from 'react';
import { View } from 'react-native';
import type { VideoProps } from './types';

/** The browser's own element: the phones' library lets a start that is refused or cut short end as an uncaught error. */
export function Video({ source, label, playing, ambient = false, onFailure, style }: VideoProps) {
  const video = useRef<HTMLVideoElement>(null);
  const src = typeof source === 'string' ? source : Asset.fromModule(source).uri;

  useEffect(() => {
    // Where the browser won't start it by itself, its controls offer to.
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
