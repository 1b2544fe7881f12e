import { normalize } from '@/foundation/theme';

const square = { width: normalize(100), height: normalize(100) };
const upright = { width: normalize(120), height: normalize(220) };

export const tileSize = (isVertical = false) => (isVertical ? upright : square);

/** In the toolbar of a comment. */
export const smallTileSize = { width: normalize(28), height: normalize(28) };
