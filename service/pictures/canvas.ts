import { crc32, deflateSync } from 'node:zlib';

import type { Point } from './paths';

/** 0xRRGGBB. */
export type Color = number;

const clamp = (value: number) => Math.min(1, Math.max(0, value));

export function mix(from: Color, to: Color, share: number): Color {
  const part = clamp(share);
  const red = (from >> 16) + ((to >> 16) - (from >> 16)) * part;
  const green = ((from >> 8) & 255) + (((to >> 8) & 255) - ((from >> 8) & 255)) * part;
  const blue = (from & 255) + ((to & 255) - (from & 255)) * part;
  return (red << 16) | (green << 8) | blue;
}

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
  readonly pixels: Int32Array;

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

  /** Moves every pixel towards `color`, and keeps its brightness. */
  tint(color: Color) {
    this.pixels.forEach((pixel, index) => {
      const brightness = ((pixel >> 16) * 0.3 + ((pixel >> 8) & 255) * 0.59 + (pixel & 255) * 0.11) / 255;
      const toned = brightness < 0.5 ? mix(0, color, brightness * 2) : mix(color, 0xffffff, brightness * 2 - 1);
      this.pixels[index] = mix(pixel, toned, 0.8);
    });
  }

  /** Light that fades towards the edge of an oval. Everything is in pixels. */
  glow(x: number, y: number, reachX: number, reachY: number, color: Color, strength: number) {
    for (let row = Math.max(0, Math.ceil(y - reachY)); row < Math.min(this.height, y + reachY); row++) {
      for (let column = Math.max(0, Math.ceil(x - reachX)); column < Math.min(this.width, x + reachX); column++) {
        const [across, down] = [(column - x) / reachX, (row - y) / reachY];
        const light = 1 - Math.sqrt(across * across + down * down);
        if (light > 0) this.put(column, row, color, strength * light * light);
      }
    }
  }

  /**
   * Fills outlines, given in pixels, with a blend from their top to their bottom. Sums the coverage of the edges along
   * each row, for smooth edges.
   */
  fill(outlines: readonly (readonly Point[])[], from: Color, to: Color, opacity: number) {
    const { width, height } = this;
    let [top, bottom, left, right] = [Infinity, -Infinity, Infinity, -Infinity];
    for (const outline of outlines) {
      for (const [x, y] of outline) {
        [top, bottom] = [Math.min(top, y), Math.max(bottom, y)];
        [left, right] = [Math.min(left, x), Math.max(right, x)];
      }
    }
    const [first, last] = [Math.max(0, Math.floor(top)), Math.min(height, Math.ceil(bottom))];
    const [start, end] = [Math.max(0, Math.floor(left)), Math.min(width, Math.ceil(right))];
    if (first >= last || start >= end) return;
    const stride = end - start + 2;
    const covers = new Float32Array(stride * (last - first));

    for (const outline of outlines) {
      let [lastX, lastY] = outline.at(-1) ?? [0, 0];
      for (const [x, y] of outline) {
        const direction = y > lastY ? 1 : -1;
        const [upperX, upperY, lowerX, lowerY] = y > lastY ? [lastX, lastY, x, y] : [x, y, lastX, lastY];
        [lastX, lastY] = [x, y];
        if (upperY === lowerY) continue;
        const slope = (lowerX - upperX) / (lowerY - upperY);
        for (let row = Math.max(first, Math.floor(upperY)); row < Math.min(last, lowerY); row++) {
          const [enters, leaves] = [Math.max(row, upperY), Math.min(row + 1, lowerY)];
          const inside = (value: number) => Math.min(end - start, Math.max(0, value - start));
          const one = inside(upperX + (enters - upperY) * slope);
          const other = inside(upperX + (leaves - upperY) * slope);
          const [near, far] = one < other ? [one, other] : [other, one];
          const weight = (leaves - enters) * direction;
          const offset = (row - first) * stride;
          // Over several pixels, each gets the share in which the side crosses it.
          for (let column = Math.floor(near); column <= far; column++) {
            const [begins, stops] = [Math.max(near, column), Math.min(far, column + 1)];
            const part = far > near ? (weight * (stops - begins)) / (far - near) : weight;
            const beside = (begins + stops) / 2 - column;
            covers[offset + column] = (covers[offset + column] ?? 0) + part * (1 - beside);
            covers[offset + column + 1] = (covers[offset + column + 1] ?? 0) + part * beside;
          }
        }
      }
    }

    for (let row = first; row < last; row++) {
      const color = from === to ? from : mix(from, to, (row - top) / (bottom - top));
      let sum = 0;
      for (let column = start; column < end; column++) {
        sum += covers[(row - first) * stride + column - start] ?? 0;
        const cover = Math.min(1, Math.abs(sum)) * opacity;
        if (cover > 0.996) this.pixels[row * width + column] = color;
        else if (cover > 0.004) this.put(column, row, color, cover);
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
