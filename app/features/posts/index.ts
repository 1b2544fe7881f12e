export { PostMediaThumbnail } from './card/PostMediaThumbnail';
export { useFilterButton } from './tab/useFilterButton';
