// Shapes written as SVG paths, with the commands M, L, Q, C and Z. Joined texts are one shape, in which an outline that
// runs the other way round cuts a hole.

export type Point = readonly [x: number, y: number];

const CURVE = 0.5523;

export const oval = (x: number, y: number, width: number, height = width) => {
  const [curveX, curveY] = [width * CURVE, height * CURVE];
  return `M${x + width} ${y} C${x + width} ${y + curveY} ${x + curveX} ${y + height} ${x} ${y + height}
    C${x - curveX} ${y + height} ${x - width} ${y + curveY} ${x - width} ${y}
    C${x - width} ${y - curveY} ${x - curveX} ${y - height} ${x} ${y - height}
    C${x + curveX} ${y - height} ${x + width} ${y - curveY} ${x + width} ${y}Z`;
};

export const box = (x: number, y: number, width: number, height: number, round = 0) => {
  const [right, bottom] = [x + width, y + height];
  return `M${x + round} ${y} L${right - round} ${y} Q${right} ${y} ${right} ${y + round}
    L${right} ${bottom - round} Q${right} ${bottom} ${right - round} ${bottom}
    L${x + round} ${bottom} Q${x} ${bottom} ${x} ${bottom - round} L${x} ${y + round} Q${x} ${y} ${x + round} ${y}Z`;
};

/** A hole, for an oval around it. */
export const hole = (x: number, y: number, width: number, height = width) => oval(x, y, -width, height);

const STEPS = 14;

/** Outlines to use again: pictures of one kind share most of them, and the frames of a moving picture nearly all. */
const flattened = new Map<string, Point[][]>();
const keptAtMost = 5000;

/** The outlines of a path, with straight sides in place of the curves. */
export function flatten(path: string): readonly (readonly Point[])[] {
  const known = flattened.get(path);
  if (known) return known;
  const outlines: Point[][] = [];
  for (const [, command, values = ''] of path.matchAll(/([MLQC])([^MLQCZ]*)/g)) {
    if (command === 'M') outlines.push([]);
    const outline = outlines.at(-1) ?? [];
    const numbers = (values.match(/-?[\d.]+(e-?\d+)?/g) ?? []).map(Number);
    const size = command === 'C' ? 6 : command === 'Q' ? 4 : 2;
    for (let first = 0; first < numbers.length; first += size) {
      const points = numbers.slice(first, first + size);
      if (size === 2) outline.push([points[0] ?? 0, points[1] ?? 0]);
      else addCurve(outline, points);
    }
  }
  if (flattened.size >= keptAtMost) flattened.clear();
  flattened.set(path, outlines);
  return outlines;
}

/** Continues the outline with a curve, given by two or three points. The weights are those of Bézier's curves. */
function addCurve(outline: Point[], points: number[]) {
  const [startX, startY] = outline.at(-1) ?? [0, 0];
  const [x1 = 0, y1 = 0, x2 = 0, y2 = 0, x3, y3] = points;
  for (let step = 1; step <= STEPS; step++) {
    const [to, from] = [step / STEPS, 1 - step / STEPS];
    const on = (start: number, one: number, two: number, three?: number) =>
      three === undefined
        ? from * from * start + 2 * from * to * one + to * to * two
        : from ** 3 * start + 3 * from * from * to * one + 3 * from * to * to * two + to ** 3 * three;
    outline.push([on(startX, x1, x2, x3), on(startY, y1, y2, y3)]);
  }
}
