import type { Random } from '../seed/random';
import { mix, type Color } from './canvas';
import type { Pen } from './pen';

/** `time` runs from 0 to 1 through a moving picture, which then starts over; a still one shows its beginning. */
export type Scene = (pen: Pen, random: Random, time: number, name: string) => void;

export const tints = {
  coral: 0xe5634d,
  amber: 0xf2b33d,
  teal: 0x1f8a84,
  navy: 0x233252,
  cream: 0xfdf6e9,
  sand: 0xe8d3b3,
  pine: 0x2d6152,
  sky: 0x8cc6e0,
  wood: 0xb98252,
  ink: 0x2a1f1d,
};

export const white = 0xffffff;
export const { coral, amber, teal, navy, cream, sand, pine, sky, wood, ink } = tints;

export const darker = (color: Color, share = 0.15) => mix(color, 0x14213d, share);
export const lighter = (color: Color, share = 0.2) => mix(color, white, share);

/** The colours in which things are made. */
export const cloths = [coral, amber, teal, 0x3c6fb0, 0x7b5ab0, pine];

/** A plain ground that lets a thing stand out. */
export function backdrop(pen: Pen, random: Random) {
  const ground = random.pick([0xcfe6ee, 0xf8dcc4, 0xd5e9d0, 0xe2daf4, 0xf9e6b6, 0xf5d3d6]);
  pen.canvas.blend(lighter(ground, 0.35), ground);
  return ground;
}

/** There and back, for what sways. */
export const sway = (time: number, offset = 0) => Math.sin((time + offset) * 2 * Math.PI);
