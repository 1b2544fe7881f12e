import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useRef } from 'react';
import { mediaHeaders } from './mediaHeaders';
import type { VideoProps } from './types';

export function Video({ source, label, playing, ambient = false, fullScreen, onFullScreenExit, style }: VideoProps) {
  const view = useRef<VideoView>(null);
  const video = typeof source === 'string' ? { uri: source, headers: mediaHeaders(source) } : source;
  const player = useVideoPlayer(video, created => {
    created.muted = ambient;
    created.loop = ambient;
    // Else even a muted clip stops the user's music on an iPhone.
    created.audioMixingMode = 'auto';
  });

  useEffect(() => {
    if (playing) player.play();
    else player.pause();
  }, [player, playing]);

  useEffect(() => {
    // Where the system refuses, the video plays in its place.
    if (fullScreen) view.current?.enterFullscreen().catch(() => {});
  }, [fullScreen]);

  return (
    <VideoView
      ref={view}
      player={player}
      accessibilityLabel={label}
      nativeControls={!ambient}
      playsInline
      onFullscreenExit={onFullScreenExit}
      style={style}
    />
  );
}
