import { randomFrom } from '../seed/random';
import type { Db } from '../state/db';
import { Canvas } from './canvas';
import { drawBackdrop, drawEmblem, drawPerson } from './figures';
import { drawLandscape } from './landscape';
import { drawSkyline } from './skyline';

const painters = {
  landscape: drawLandscape,
  skyline: drawSkyline,
  person: drawPerson,
  emblem: drawEmblem,
  backdrop: drawBackdrop,
};

export type Motif = keyof typeof painters;
export const motifs = Object.keys(painters) as Motif[];

/**
 * The address of a drawn picture. The same name gives the same picture at every size. A landscape whose name ends in a
 * colour, as "#2f7fd6", is drawn in it.
 */
export const pictureUrl = (db: Db, motif: Motif, name: string, width = 160, height = width) =>
  `${db.origin}/pictures/${motif}/${encodeURIComponent(name)}/${width}x${height}.png`;

const drawn = new Map<string, Buffer>();
const keptAtMost = 1000;

export function drawPicture(motif: Motif, name: string, width: number, height: number): Buffer {
  const key = JSON.stringify([motif, name, width, height]);
  const known = drawn.get(key);
  if (known) return known;
  const canvas = new Canvas(width, height);
  const tone = /#([\da-f]{6})$/.exec(name)?.[1];
  painters[motif](canvas, randomFrom(name), tone ? parseInt(tone, 16) : undefined);
  const png = canvas.png();
  if (drawn.size >= keptAtMost) drawn.clear();
  drawn.set(key, png);
  return png;
}
