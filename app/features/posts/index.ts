export type * from './routes';
export { PostMediaThumbnail } from './card/PostMediaThumbnail';
