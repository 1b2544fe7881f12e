export interface Rect {
  x: number;
  y: number;
  width: number;
  height: number;
}

interface FloatWish {
  width: number;
  /** The height that it would like to have. It changes sides only if this side has less and the other has more room. */
  room: number;
  side: 'above' | 'below';
  /** "edge": flush with whichever edge of the anchor is nearer to the edge of the window. */
  align: 'center' | 'edge';
}

/** The window's size, and how much of it the system's bars and the keyboard cover. */
export interface Stage {
  width: number;
  height: number;
  coveredTop: number;
  coveredBottom: number;
}

export const FLOAT_MARGIN = 8;
const GAP = 4;

/** Where a menu or a tooltip goes: at its anchor and wholly in sight. */
export function placeFloat(anchor: Rect, stage: Stage, wish: FloatWish) {
  const middle = anchor.x + anchor.width / 2;
  const flush = middle > stage.width / 2 ? anchor.x + anchor.width - wish.width : anchor.x;
  const wantedLeft = wish.align === 'center' ? middle - wish.width / 2 : flush;
  const left = Math.max(FLOAT_MARGIN, Math.min(wantedLeft, stage.width - FLOAT_MARGIN - wish.width));

  const floor = stage.height - stage.coveredBottom;
  const top = anchor.y + anchor.height + GAP;
  // The keyboard may cover the anchor itself.
  const bottomEdge = Math.min(anchor.y, floor) - GAP;
  const room = { above: bottomEdge - stage.coveredTop - FLOAT_MARGIN, below: floor - top - FLOAT_MARGIN };
  const roomier = room.above > room.below ? 'above' : 'below';
  const side = room[wish.side] >= wish.room ? wish.side : roomier;

  return side === 'below'
    ? { left, top, maxHeight: room.below }
    : { left, bottom: stage.height - bottomEdge, maxHeight: room.above };
}
