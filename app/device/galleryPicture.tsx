import { Image } from './image';
import type { GalleryPictureProps } from './types';

/** Fills its box. For the gallery's address of a video, both systems give a frame of it. */
export function GalleryPicture({ entry: { node }, style }: GalleryPictureProps) {
  return <Image source={node.image.uri} recyclingKey={node.image.uri} alt="" style={style} />;
}
