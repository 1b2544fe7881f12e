import type { Wall } from '@/foundation/time';

export interface Limits {
  minimum?: Wall;
  maximum?: Wall;
}

export function clamp(wall: Wall, { minimum, maximum }: Limits): Wall {
  if (minimum?.isAfter(wall)) return minimum;
  return maximum?.isBefore(wall) ? maximum : wall;
}

export const isWithin = (wall: Wall, { minimum, maximum }: Limits, unit: 'day' | 'minute') =>
  !minimum?.isAfter(wall, unit) && !maximum?.isBefore(wall, unit);
