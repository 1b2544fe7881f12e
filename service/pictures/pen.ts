import { mix, type Canvas, type Color } from './canvas';
import { flatten, type Point } from './paths';

interface Ink {
  /** The colour at the bottom, if it differs from the one at the top. */
  to?: Color;
  opacity?: number;
}

/** Draws on a square of 100 by 100 in the middle of the picture. What reaches further shows where there is room. */
export class Pen {
  constructor(
    readonly canvas: Canvas,
    private readonly middle: Point = [canvas.width / 2, canvas.height / 2],
    private readonly scale = Math.min(canvas.width, canvas.height) / 100,
    private readonly turn = 0,
  ) {}

  /** Gives a pen for one part of the drawing. The part has a square of its own, with this point in the middle. */
  at(x: number, y: number, size = 1, degrees = 0) {
    return new Pen(this.canvas, this.place([x, y]), this.scale * size, this.turn + (degrees * Math.PI) / 180);
  }

  private place([x, y]: Point): Point {
    const [across, down] = [(x - 50) * this.scale, (y - 50) * this.scale];
    const [sine, cosine] = [Math.sin(this.turn), Math.cos(this.turn)];
    return [this.middle[0] + across * cosine - down * sine, this.middle[1] + across * sine + down * cosine];
  }

  fill(path: string, color: Color, { to = color, opacity = 1 }: Ink = {}) {
    const outlines = flatten(path).map(outline => outline.map(point => this.place(point)));
    this.canvas.fill(outlines, color, to, opacity);
  }

  /** A line with round ends. */
  line(path: string, width: number, color: Color, opacity = 1) {
    const radius = (width * this.scale) / 2;
    const sides = Math.max(8, Math.ceil(radius * 2));
    const strokes = flatten(path).flatMap(outline => {
      const points = outline.map(point => this.place(point));
      const dots = points.map(([x, y]) =>
        Array.from({ length: sides }, (_, side): Point => {
          const angle = (side / sides) * 2 * Math.PI;
          return [x + Math.cos(angle) * radius, y + Math.sin(angle) * radius];
        }),
      );
      const bars = points.slice(1).map(([x, y], index): Point[] => {
        const [fromX, fromY] = points[index] ?? [x, y];
        const length = Math.hypot(x - fromX, y - fromY) || 1;
        const [across, down] = [((x - fromX) / length) * radius, ((y - fromY) / length) * radius];
        return [
          [fromX + down, fromY - across],
          [x + down, y - across],
          [x - down, y + across],
          [fromX - down, fromY + across],
        ];
      });
      return [...dots, ...bars];
    });
    this.canvas.fill(strokes, color, color, opacity);
  }

  glow(x: number, y: number, reachX: number, reachY: number, color: Color, strength: number) {
    const [column, row] = this.place([x, y]);
    this.canvas.glow(column, row, reachX * this.scale, reachY * this.scale, color, strength);
  }

  /** The soft shadow of a thing that lies on the ground. */
  shadow(x: number, y: number, reachX: number, reachY: number) {
    this.glow(x, y, reachX, reachY, mix(0x14213d, 0, 0.2), 0.5);
  }
}
