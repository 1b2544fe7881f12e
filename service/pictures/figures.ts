import type { Random } from '../seed/random';
import { below, both, ellipse, mix, peak, without, type Canvas, type Shape } from './canvas';

const gradients = [
  [0x0ea5b7, 0x1d4ed8],
  [0xf59e0b, 0xe11d48],
  [0x34c48b, 0x0f766e],
  [0xa855f7, 0x4338ca],
  [0xfb7185, 0x9333ea],
  [0x38bdf8, 0x0f3d6e],
  [0xf97316, 0x9a3412],
  [0x475569, 0x0f172a],
] as const;

/** A plain gradient, dark enough for white text. */
export function drawBackdrop(canvas: Canvas, random: Random) {
  const [from, to] = random.pick(gradients);
  canvas.blend(from, to);
}

const disc = ellipse(0.5, 0.5, 0.28);
const standing = (shape: Shape) => without(shape, below(0.68));

/** Each mark is a paler shape and a white one above it. */
const marks: [Shape, Shape][] = [
  [standing(peak(0.64, 0.45)), standing(peak(0.44, 0.38))],
  [disc, both(disc, peak(0.5, 0.42))],
  [ellipse(0.59, 0.5, 0.2), ellipse(0.41, 0.5, 0.2)],
  [both(disc, below(0.57)), without(disc, below(0.52))],
  [ellipse(0.6, 0.42, 0.09), without(disc, ellipse(0.6, 0.42, 0.22))],
  [without(disc, ellipse(0.5, 0.5, 0.22)), both(ellipse(0.37, 0.37, 0.235), ellipse(0.63, 0.63, 0.235))],
];

/** A company's mark. */
export function drawEmblem(canvas: Canvas, random: Random) {
  drawBackdrop(canvas, random);
  const [behind, before] = random.pick(marks);
  canvas.fill(behind, 0xffffff, 0.5);
  canvas.fill(before, 0xffffff);
}

export function drawPerson(canvas: Canvas, random: Random) {
  const ground = random.pick([0xbfe3f2, 0xfbd9c0, 0xd3ecd0, 0xe2d8f7, 0xfae8b4, 0xf8d2dd]);
  const skin = random.pick([0xf7d3b8, 0xefbf9b, 0xd9a074, 0xb5794f, 0x8a5636]);
  const hair = random.pick([0x251c1a, 0x4a2f22, 0x7b4526, 0xb98441, 0x33303b]);
  const shirt = random.pick([0x2563a8, 0x1f7a68, 0xc9503f, 0x3b4256, 0x7a4fb5, 0xd9962b]);
  const style = random.pick(['long', 'bun', 'short', 'curly']);
  const ink = 0x2a1f1d;
  const pair = (shapeAt: (x: number) => Shape, apart: number, color: number, opacity?: number) => {
    for (const x of [0.5 - apart, 0.5 + apart]) canvas.fill(shapeAt(x), color, opacity);
  };

  canvas.blend(ground, mix(ground, shirt, 0.15));
  if (style === 'long') canvas.fill(ellipse(0.5, 0.55, 0.27, 0.37), hair);
  if (style === 'bun') canvas.fill(ellipse(0.5, 0.16, 0.09), hair);
  canvas.fill(style === 'curly' ? ellipse(0.5, 0.38, 0.27, 0.25) : ellipse(0.5, 0.39, 0.21), hair);
  canvas.fill(ellipse(0.5, 1.04, 0.38, 0.3), shirt);
  canvas.fill(ellipse(0.5, 0.68, 0.085, 0.14), mix(skin, ink, 0.14));
  pair(x => ellipse(x, 0.48, 0.035, 0.045), 0.18, mix(skin, ink, 0.06));
  canvas.fill(ellipse(0.5, 0.46, 0.18, 0.22), skin);
  canvas.fill(both(ellipse(0.5, 0.39, 0.205), ellipse(random.pick([0.43, 0.57]), 0.22, 0.25, 0.14)), hair);
  pair(x => ellipse(x, 0.47, 0.016, 0.02), 0.07, ink);
  pair(x => ellipse(x, 0.54, 0.035, 0.022), 0.11, 0xe86a6a, 0.22);
  canvas.fill(both(ellipse(0.5, 0.565, 0.058, 0.048), below(0.572)), 0xffffff);
  if (random.chance(0.3)) pair(x => without(ellipse(x, 0.47, 0.066), ellipse(x, 0.47, 0.055)), 0.072, ink);
}
