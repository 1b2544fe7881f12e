export { LanguageList } from './accessories/LanguageList';
export { EditThumbnail } from './cover/EditThumbnail';
export { AddTile } from './tile/AddTile';
export { CornerButton } from './tile/CornerButton';
export { Media } from './tile/Media';
export { tileSize } from './tile/tileSize';
