import { normalize } from '@/foundation/theme';

export const tileSize = (isVertical: boolean) => ({ width: normalize(100), height: normalize(isVertical ? 178 : 100) });
