// All in the photo's own pixels.

export interface Point {
  x: number;
  y: number;
}

export interface Size {
  width: number;
  height: number;
}

export type Box = Point & Size;

/** The most that a canvas holds on iOS. */
const MOST_PIXELS = 16_000_000;

export const clamp = (value: number, least: number, most: number) => Math.min(Math.max(value, least), most);

export const centerOf = ({ x, y, width, height }: Box): Point => ({ x: x + width / 2, y: y + height / 2 });

export const shorterSide = ({ width, height }: Size) => Math.min(width, height);

export const holds = ({ x, y, width, height }: Box, point: Point) =>
  point.x >= x && point.x <= x + width && point.y >= y && point.y <= y + height;

/** Clockwise from the top left, so that the opposite of each is two places on. */
export const cornersOf = ({ x, y, width, height }: Box): [Point, Point, Point, Point] => [
  { x, y },
  { x: x + width, y },
  { x: x + width, y: y + height },
  { x, y: y + height },
];

/** As near to the place as the photo allows. */
export const moved = ({ width, height }: Size, to: Point, photo: Size): Box => ({
  x: clamp(to.x, 0, photo.width - width),
  y: clamp(to.y, 0, photo.height - height),
  width,
  height,
});

/** The largest frame of this ratio, around the point if there is room for that. */
export function largestFrame(ratio: number, around: Point, photo: Size): Box {
  const width = Math.min(photo.width, photo.height * ratio);
  const height = Math.min(photo.height, width / ratio);
  return moved({ width, height }, { x: around.x - width / 2, y: around.y - height / 2 }, photo);
}

interface Limits {
  photo: Size;
  ratio?: number;
  leastSide: number;
}

/** Pulls one of `cornersOf` towards a point, as far as the photo and the ratio allow. The opposite corner stays. */
export function resized(frame: Box, corner: number, to: Point, { photo, ratio, leastSide }: Limits): Box {
  const isLeft = corner === 0 || corner === 3;
  const isTop = corner < 2;
  const fixed = { x: frame.x + (isLeft ? frame.width : 0), y: frame.y + (isTop ? frame.height : 0) };
  const room = { width: isLeft ? fixed.x : photo.width - fixed.x, height: isTop ? fixed.y : photo.height - fixed.y };
  const pulled = { width: isLeft ? fixed.x - to.x : to.x - fixed.x, height: isTop ? fixed.y - to.y : to.y - fixed.y };

  let width = clamp(pulled.width, leastSide, room.width);
  let height = clamp(pulled.height, leastSide, room.height);
  if (ratio) {
    // The point of the frame's diagonal that is nearest to the finger.
    const wanted = ((pulled.width * ratio + pulled.height) * ratio) / (ratio ** 2 + 1);
    width = clamp(wanted, leastSide * Math.max(1, ratio), Math.min(room.width, room.height * ratio));
    height = width / ratio;
  }
  return { x: isLeft ? fixed.x - width : fixed.x, y: isTop ? fixed.y - height : fixed.y, width, height };
}

/** What is cut from the photo, in whole pixels, and the size in which it is stored. */
export function cutOf(frame: Box, photo: Size) {
  const size = { width: Math.max(1, Math.round(frame.width)), height: Math.max(1, Math.round(frame.height)) };
  const cut = moved(size, { x: Math.round(frame.x), y: Math.round(frame.y) }, photo);
  const scale = Math.min(1, Math.sqrt(MOST_PIXELS / (cut.width * cut.height)));
  return { cut, scale, width: Math.floor(cut.width * scale), height: Math.floor(cut.height * scale) };
}
