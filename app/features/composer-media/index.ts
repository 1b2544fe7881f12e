export { EditThumbnail } from './cover/EditThumbnail';
export { CornerButton } from './tile/CornerButton';
export { Media } from './tile/Media';
export { tileSize } from './tile/tileSize';
