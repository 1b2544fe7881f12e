// Not in the kit's index, since they bring along the libraries for zooming and for video.
export { FullScreenVideo } from './FullScreenVideo';
export { PhotoMedia } from './PhotoMedia';
export { TagMarker } from './TagMarker';
