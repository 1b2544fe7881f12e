// What the tools' pictures are drawn with, on a grid of 70. Colours go by name, so one drawing serves both schemes.
import type { PaletteKey } from '@/foundation/theme';

export interface Layer {
  d: string;
  fill?: PaletteKey;
  stroke?: PaletteKey;
  width?: number;
}

export function box(x: number, y: number, width: number, height: number, r: number) {
  const corner = (dx: number, dy: number) => `a${r} ${r} 0 0 1 ${dx} ${dy}`;
  const [across, down] = [width - 2 * r, height - 2 * r];
  return `M${x + r} ${y}h${across}${corner(r, r)}v${down}${corner(-r, r)}h${-across}${corner(-r, -r)}v${-down}${corner(r, -r)}z`;
}

export const disc = (x: number, y: number, r: number) => box(x - r, y - r, 2 * r, 2 * r, r);

export const sparkle = (x: number, y: number, r: number) =>
  `M${x} ${y - r}Q${x} ${y} ${x + r} ${y}Q${x} ${y} ${x} ${y + r}Q${x} ${y} ${x - r} ${y}Q${x} ${y} ${x} ${y - r}z`;

export const solid = (fill: PaletteKey, d: string): Layer => ({ d, fill });

/** A page, a card or a phone. */
export const paper = (d: string): Layer => ({ d, fill: 'background', stroke: 'textMuted', width: 1.4 });

export const pen = (stroke: PaletteKey, d: string, width = 2.4): Layer => ({ d, stroke, width });

/** Lines of text from this corner down, each with its length. */
export const writing = (x: number, y: number, ...lengths: number[]) =>
  pen('gray200', lengths.map((length, line) => `M${x} ${y + line * 6}h${length}`).join(''), 2);

/** A photo of mountains under the sun, 24 by 18. */
export const photo = (x: number, y: number): Layer[] => [
  solid('primary', box(x, y, 24, 18, 3)),
  solid('blue800', `M${x} ${y + 15}l8-8 6 6 3-3 7 5a3 3 0 0 1-3 3h-18a3 3 0 0 1-3-3z`),
  solid('yellow300', disc(x + 18, y + 5, 2.4)),
];
