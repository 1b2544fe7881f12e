import { randomFrom } from '../seed/random';
import type { Db } from '../state/db';
import { Canvas } from './canvas';
import { background, chart, checklist, confetti, emblem, offer } from './cards';
import { buns, cake, coffee, soup, tea } from './food';
import { encodeGif } from './gif';
import { drawLandscape } from './landscape';
import { aurora, camp, ferry, harbour, hikers, hut, train, van } from './outdoors';
import { Pen } from './pen';
import { guests, guide, person, wow } from './people';
import type { Scene } from './scene';
import { ball, ballot, bicycle, book, film, flower, headphones, lock, moon, phone, robot, shop, solar } from './signs';
import { drawSkyline } from './skyline';
import { backpack, boots, jacket, map, packing } from './things';

const landscape: Scene = ({ canvas }, random) => void drawLandscape(canvas, random);
const skyline: Scene = ({ canvas }, random) => drawSkyline(canvas, random);

const scenes = {
  landscape,
  skyline,
  person,
  emblem,
  background,
  aurora,
  camp,
  ferry,
  harbour,
  hikers,
  hut,
  train,
  van,
  guests,
  guide,
  wow,
  backpack,
  boots,
  jacket,
  map,
  packing,
  buns,
  cake,
  coffee,
  soup,
  tea,
  chart,
  checklist,
  confetti,
  offer,
  ball,
  ballot,
  bicycle,
  book,
  film,
  flower,
  headphones,
  lock,
  moon,
  phone,
  robot,
  shop,
  solar,
};

export type Motif = keyof typeof scenes;
export const motifs = Object.keys(scenes) as Motif[];

/**
 * The address of a drawn picture. The same name gives the same picture at every size. A picture whose name ends in a
 * colour, as "#2f7fd6", is tinted in it.
 */
export const pictureUrl = (db: Db, motif: Motif, name: string, width = 160, height = width) =>
  `${db.origin}/pictures/${motif}/${encodeURIComponent(name)}/${width}x${height}.png`;

/** What the picture at an address shows, if it is a drawn one. */
export const motifIn = (address = '') => /\/pictures\/(\w+)\//.exec(address)?.[1];

/** The address of a moving picture. */
export const gifUrl = (...picture: Parameters<typeof pictureUrl>) => pictureUrl(...picture).replace(/png$/, 'gif');

/** `time` runs from 0 to 1 through what moves. */
export function drawFrame(motif: Motif, name: string, width: number, height: number, time = 0) {
  const canvas = new Canvas(width, height);
  scenes[motif](new Pen(canvas), randomFrom(name), time, name);
  const tone = /#([\da-f]{6})$/.exec(name)?.[1];
  if (tone) canvas.tint(parseInt(tone, 16));
  return canvas;
}

const FRAMES = 10;

const drawn = new Map<string, Buffer>();
const keptAtMost = 1000;

/** PNG or GIF. */
export function drawPicture(motif: Motif, name: string, width: number, height: number, isMoving = false): Buffer {
  const key = JSON.stringify([motif, name, width, height, isMoving]);
  const known = drawn.get(key);
  if (known) return known;
  const frameAt = (_: unknown, frame: number) => drawFrame(motif, name, width, height, frame / FRAMES);
  const file = isMoving
    ? encodeGif(Array.from({ length: FRAMES }, frameAt), 10)
    : drawFrame(motif, name, width, height).png();
  if (drawn.size >= keptAtMost) drawn.clear();
  drawn.set(key, file);
  return file;
}
