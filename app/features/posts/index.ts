export { PostMediaThumbnail } from './card/PostMediaThumbnail';
