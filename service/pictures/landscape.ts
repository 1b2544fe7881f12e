import { cycle, type Random } from '../seed/random';
import { mix, type Canvas, type Color } from './canvas';
import { flatten, oval } from './paths';

export const moods = [
  { sky: 0x2f7fd6, horizon: 0xd6f0fa, sun: 0xfffdf0, far: 0x7fb2d9, near: 0x14493f },
  { sky: 0x4a4a9c, horizon: 0xffb27a, sun: 0xfff1c9, far: 0xc26b8a, near: 0x261b40 },
  { sky: 0x7db4dc, horizon: 0xffe3cf, sun: 0xffffff, far: 0xb4a6cc, near: 0x2b3f66 },
  { sky: 0xe9804d, horizon: 0xffe5a8, sun: 0xfffbe8, far: 0xe39a62, near: 0x5a2420 },
  { sky: 0x0d1b3e, horizon: 0x3fa79b, sun: 0xeaf6ff, far: 0x27647a, near: 0x071424 },
  { sky: 0x69b7c9, horizon: 0xf6f3d2, sun: 0xffffff, far: 0x93c2a2, near: 0x1d4a2e },
  { sky: 0x8b6fc9, horizon: 0xffd0d6, sun: 0xfff6ee, far: 0xc58fc4, near: 0x3b2a63 },
];

/** A line of hills from -1 to 1: waves of ever finer size, pointed for mountains. */
function ridge(random: Random, isPointed: boolean) {
  const knots = Array.from({ length: 64 }, () => random.between(-1, 1));
  const wave = (position: number) => {
    const index = Math.floor(position);
    const step = position - index;
    const share = isPointed ? step : step * step * (3 - 2 * step);
    return cycle(knots, index) * (1 - share) + cycle(knots, index + 1) * share;
  };
  const sizes = isPointed ? [4, 9, 23, 57] : [2.4, 5];
  return (x: number) => sizes.reduce((sum, size, level) => sum + wave(x * size + level * 11) * 0.7 * 0.42 ** level, 0);
}

/** How far firs stand out above a ridge. */
function firs(random: Random, spacing: number) {
  const heights = Array.from({ length: 97 }, () => (random.chance(0.25) ? 0 : random.between(1.2, 3.4) * spacing));
  return (x: number) => {
    const nearest = Math.round(x / spacing);
    const rises = [-1, 0, 1].map(side => {
      const tree = nearest + side;
      return cycle(heights, tree + 97) - Math.abs(x - tree * spacing) * 3.6;
    });
    return Math.max(0, ...rises);
  };
}

/** Fills the picture below a line, fading into mist. */
function drawLand(canvas: Canvas, lineAt: (x: number) => number, color: Color, mist: Color, mistBegins: number) {
  const { width, height } = canvas;
  const colors = Array.from({ length: height }, (_, row) => mix(color, mist, (row / height - mistBegins) * 3));
  let left = lineAt(0) * height;
  for (let column = 0; column < width; column++) {
    // The line runs through several rows of a column on a steep slope; each gets its share.
    const right = lineAt((column + 1) / width) * height;
    const [top, bottom] = [Math.min(left, right), Math.max(left, right)];
    for (let row = Math.max(0, Math.floor(top)); row < Math.min(height, bottom); row++) {
      canvas.put(column, row, colors[row] ?? color, (row + 1 - top) / (bottom - top + 1));
    }
    canvas.drop(column, Math.ceil(bottom), colors);
    left = right;
  }
}

function drawLake(canvas: Canvas, shore: number, water: Color) {
  const { width, height } = canvas;
  const first = Math.round(shore * height);
  for (let row = first; row < height; row++) {
    const depth = (row - first) / (height - first);
    const ripple = Math.round(Math.sin(Math.sqrt(depth) * 70) * depth * width * 0.008);
    const mirrored = Math.max(0, Math.round(first - 1 - (row - first) * 1.25));
    canvas.mirror(mirrored, row, ripple, water, 0.18 + depth * 0.3);
  }
}

export type Mood = (typeof moods)[number];

/** A disc with a halo. Its place and radius are shares of the picture. */
export function drawSun(canvas: Canvas, x: number, y: number, size: number, color: Color) {
  const [column, row, radius] = [x * canvas.width, y * canvas.height, size * canvas.height];
  canvas.glow(column, row, radius * 5, radius * 5, color, 0.65);
  canvas.fill(flatten(oval(column, row, radius)), color, color, 1);
}

interface View {
  mood?: Mood;
  hasLake?: boolean;
  hasMountains?: boolean;
}

/** The clips in ../static were filmed from it: what it draws from a name has to stay as it is. */
export function drawLandscape(canvas: Canvas, random: Random, view: View = {}): Mood {
  const { mood = random.pick(moods) } = view;
  const { sky, horizon, sun, far, near } = mood;
  const aspect = canvas.width / canvas.height;
  canvas.blend(sky, horizon, 0.55);
  drawSun(canvas, random.between(0.2, 0.8), random.between(0.2, 0.36), random.between(0.04, 0.075), sun);

  const { hasLake = random.chance(0.5), hasMountains = random.chance(0.75) } = view;
  const layers = hasLake ? 4 : 5;
  for (let layer = 0; layer < layers; layer++) {
    const nearness = layer / (layers - 1);
    const base = 0.44 + nearness * (hasLake ? 0.245 : 0.44);
    const rise = (hasMountains ? 0.17 : 0.1) * (1 - nearness * (hasLake ? 0.85 : 0.5));
    const hills = ridge(random, hasMountains && nearness < 0.6);
    const trees = nearness > 0.7 && hasMountains ? firs(random, hasLake ? 0.016 : 0.03 * nearness ** 3) : undefined;
    const color = mix(far, near, nearness);
    const mist = mix(color, horizon, 0.55 * (1 - nearness));
    drawLand(canvas, x => base - hills(x * aspect) * rise - (trees?.(x * aspect) ?? 0), color, mist, base - rise);
  }
  if (hasLake) drawLake(canvas, 0.71, mix(sky, near, 0.4));
  return mood;
}
