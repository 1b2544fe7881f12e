import { crc32, deflateSync } from 'node:zlib';

/** 0xRRGGBB. */
export type Color = number;

/** The distance of a point from a shape's edge, negative inside. Points run from 0 to 1 across the picture. */
export type Shape = (x: number, y: number) => number;

const clamp = (value: number) => Math.min(1, Math.max(0, value));

export function mix(from: Color, to: Color, share: number): Color {
  const part = clamp(share);
  const red = (from >> 16) + ((to >> 16) - (from >> 16)) * part;
  const green = ((from >> 8) & 255) + (((to >> 8) & 255) - ((from >> 8) & 255)) * part;
  const blue = (from & 255) + ((to & 255) - (from & 255)) * part;
  return (red << 16) | (green << 8) | blue;
}

const length = (x: number, y: number) => Math.sqrt(x * x + y * y);

export const ellipse =
  (centerX: number, centerY: number, radiusX: number, radiusY = radiusX): Shape =>
  (x, y) =>
    (length((x - centerX) / radiusX, (y - centerY) / radiusY) - 1) * Math.min(radiusX, radiusY);

/** The corner is at the top, the sides fall at 45 degrees, and it has no base. */
export const peak =
  (topX: number, topY: number): Shape =>
  (x, y) =>
    (Math.abs(x - topX) - (y - topY)) * Math.SQRT1_2;

export const below =
  (line: number): Shape =>
  (_x, y) =>
    line - y;

export const both =
  (one: Shape, other: Shape): Shape =>
  (x, y) =>
    Math.max(one(x, y), other(x, y));

export const without = (shape: Shape, hole: Shape) => both(shape, (x, y) => -hole(x, y));

function chunk(type: string, data: Buffer) {
  const content = Buffer.concat([Buffer.from(type), data]);
  const framed = Buffer.alloc(content.length + 8);
  framed.writeUInt32BE(data.length);
  content.copy(framed, 4);
  framed.writeUInt32BE(crc32(content), content.length + 4);
  return framed;
}

/** Drawing holds up every other request, so the loops over pixels are kept plain. */
export class Canvas {
  private readonly pixels: Int32Array;

  constructor(
    readonly width: number,
    readonly height: number,
  ) {
    this.pixels = new Int32Array(width * height);
  }

  put(column: number, row: number, color: Color, cover: number) {
    const index = row * this.width + column;
    this.pixels[index] = mix(this.pixels[index] ?? 0, color, cover);
  }

  /** Covers the picture with a blend from top to bottom, where `to` is reached at the height `end`. */
  blend(from: Color, to: Color, end = 1) {
    const { width, height } = this;
    for (let row = 0; row < height; row++) {
      this.pixels.fill(mix(from, to, row / height / end), row * width, (row + 1) * width);
    }
  }

  /** Fills a column from a row down, each row with its own colour. */
  drop(column: number, first: number, colors: Color[]) {
    const { width, height, pixels } = this;
    for (let row = Math.max(0, first); row < height; row++) pixels[row * width + column] = colors[row] ?? 0;
  }

  /** Copies a row to another one, shifted sideways and tinted. */
  mirror(source: number, row: number, shift: number, tint: Color, share: number) {
    const { width, pixels } = this;
    let [color, tinted] = [-1, 0];
    for (let column = 0; column < width; column++) {
      const next = pixels[source * width + Math.min(width - 1, Math.max(0, column + shift))] ?? 0;
      if (next !== color) tinted = mix((color = next), tint, share);
      pixels[row * width + column] = tinted;
    }
  }

  /** A disc with a halo. Its radius is a share of the height. */
  shine(x: number, y: number, radius: number, color: Color) {
    const { width, height } = this;
    const [centerX, centerY, size] = [x * width, y * height, radius * height];
    const reach = size * 5;
    for (let row = Math.max(0, Math.ceil(centerY - reach)); row < Math.min(height, centerY + reach); row++) {
      for (let column = Math.max(0, Math.ceil(centerX - reach)); column < Math.min(width, centerX + reach); column++) {
        const distance = length(column - centerX, row - centerY);
        const halo = 1 - distance / reach;
        if (halo > 0) this.put(column, row, color, Math.max(0.65 * halo * halo, size - distance));
      }
    }
  }

  fill(shape: Shape, color: Color, opacity = 1) {
    for (let row = 0; row < this.height; row++) {
      for (let column = 0; column < this.width; column++) {
        const cover = 0.5 - shape((column + 0.5) / this.width, (row + 0.5) / this.height) * this.width;
        if (cover > 0) this.put(column, row, color, clamp(cover) * opacity);
      }
    }
  }

  /** PNG, since a phone's plain image view shows no SVG. Each row holds its difference to the one above. */
  png(): Buffer {
    const { width, height, pixels } = this;
    const rows = Buffer.alloc((width * 3 + 1) * height);
    for (let row = 0, offset = 0; row < height; row++) {
      rows[offset++] = 2;
      for (let column = 0; column < width; column++) {
        const color = pixels[row * width + column] ?? 0;
        const above = row > 0 ? (pixels[(row - 1) * width + column] ?? 0) : 0;
        rows[offset++] = (color >> 16) - (above >> 16);
        rows[offset++] = (color >> 8) - (above >> 8);
        rows[offset++] = color - above;
      }
    }
    const header = Buffer.from([0, 0, 0, 0, 0, 0, 0, 0, 8, 2, 0, 0, 0]);
    header.writeUInt32BE(width, 0);
    header.writeUInt32BE(height, 4);
    const content = [
      chunk('IHDR', header),
      chunk('IDAT', deflateSync(rows, { level: 1 })),
      chunk('IEND', Buffer.alloc(0)),
    ];
    return Buffer.concat([Buffer.from('89504e470d0a1a0a', 'hex'), ...content]);
  }
}
