// Apart from the kit's index: they bring the libraries for zooming and for video.
export { FullScreenVideo } from './FullScreenVideo';
export { PhotoMedia } from './PhotoMedia';
export { TagMarker } from './TagMarker';
