import { useVideoPlayer, VideoView as ExpoVideoView, type VideoViewProps } from 'expo-video';
import { useEffect, useRef, type ComponentType, type Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { mediaHeaders } from './mediaHeaders';

interface VideoViewHandle {
  enterFullscreen(): Promise<void>;
}

// The library declares its browser view with inner classes, though it is used just as the phones' one.
const VideoView = ExpoVideoView as ComponentType<VideoViewProps & { ref?: Ref<VideoViewHandle> }>;

interface VideoProps {
  /** An address, or a video of the app. */
  source: string | number;
  /** The accessible name. */
  label: string;
  playing: boolean;
  /** Muted, in a loop and without controls, as a moving picture. */
  ambient?: boolean;
  /** Presents the system's full-screen player when it turns true. */
  fullScreen?: boolean;
  onFullScreenExit?: () => void;
  style?: StyleProp<ViewStyle>;
}

export function Video({ source, label, playing, ambient = false, fullScreen, onFullScreenExit, style }: VideoProps) {
  const view = useRef<VideoViewHandle>(null);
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
