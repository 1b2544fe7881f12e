import { useEventListener } from 'expo';
import { useVideoPlayer, type VideoPlayerStatus, VideoView } from 'expo-video';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppState } from 'react-native';
import { mediaAddress } from './mediaAddress';
import { mediaHeaders } from './mediaHeaders';
import type { VideoProps } from './types';

export function Video(props: VideoProps) {
  const { source, label, playing, ambient = false, fullScreen, onFullScreenExit, onFailure, style } = props;
  const view = useRef<VideoView>(null);
  const [hasFrame, setHasFrame] = useState(false);
  const video = typeof source === 'string' ? { uri: mediaAddress(source), headers: mediaHeaders(source) } : source;
  const player = useVideoPlayer(video, created => {
    created.muted = ambient;
    created.loop = ambient;
    // Otherwise even a muted clip stops the user's music on an iPhone.
    created.audioMixingMode = 'auto';
  });

  // After an error, the player itself only stays black.
  const hear = ({ status }: { status: VideoPlayerStatus }) => {
    if (status === 'error') onFailure?.();
  };
  useEventListener(player, 'statusChange', hear);
  // A missing file fails before anybody listens.
  const hearFirst = useEffectEvent(() => hear(player));
  useEffect(() => hearFirst(), [player]);

  useEffect(() => {
    if (playing) player.play();
    else player.pause();
  }, [player, playing]);

  // Both systems pause a video when the app is left. A moving picture has no button that would start it again.
  useEffect(() => {
    if (!playing || !ambient) return;
    const subscription = AppState.addEventListener('change', state => state === 'active' && player.play());
    return () => subscription.remove();
  }, [player, playing, ambient]);

  useEffect(() => {
    // The first effect may run before the native view is in its window; a frame proves that it is. If the system
    // refuses the full screen, the video plays where it is.
    if (fullScreen && hasFrame) view.current?.enterFullscreen().catch(() => {});
  }, [fullScreen, hasFrame]);

  return (
    <VideoView
      ref={view}
      player={player}
      accessibilityLabel={label}
      nativeControls={!ambient}
      playsInline
      // Android's default surface ignores the round corners and the fading of what holds it.
      surfaceType={ambient ? 'textureView' : 'surfaceView'}
      onFirstFrameRender={() => setHasFrame(true)}
      onFullscreenExit={onFullScreenExit}
      style={style}
    />
  );
}
