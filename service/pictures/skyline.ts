import type { Random } from '../seed/random';
import { mix, type Canvas, type Color } from './canvas';
import { drawSun, moods } from './landscape';

interface Street {
  /** The heights between which every roof lies, as shares of the picture, counted from its top. */
  roofs: [high: number, low: number];
  /** The width of a usual house, as a share of the picture's. */
  breadth: number;
  color: Color;
  mist: Color;
}

/** Gives the row of the roof for each column. */
function drawStreet(canvas: Canvas, random: Random, { roofs, breadth, color, mist }: Street) {
  const { width, height } = canvas;
  const colors = Array.from({ length: height }, (_, row) => mix(color, mist, (row / height - 0.35) * 0.9));
  const tops = Array.from({ length: width }, () => height);

  for (let left = -random.between(0, breadth); left < 1;) {
    const right = left + random.between(0.55, 1.3) * breadth;
    const roof = random.between(...roofs);
    const slope = random.pick([0, 0, 0, 0, 0.2, -0.2]);
    const mast = random.chance(0.15) ? random.between(0.05, 0.1) : 0;
    const middle = Math.round(((left + right) / 2) * width);
    for (let column = Math.max(0, Math.round(left * width)); column < Math.min(width, right * width); column++) {
      const top = roof + slope * (column / width - left);
      tops[column] = Math.round(top * height);
      canvas.drop(column, Math.round((Math.abs(column - middle) <= width / 400 ? top - mast : top) * height), colors);
    }
    left = right + (random.chance(0.3) ? 0.15 * breadth : 0);
  }
  return tops;
}

/** A town at the hour of the mood, with light in its nearest windows. */
export function drawSkyline(canvas: Canvas, random: Random) {
  const { sky, horizon, sun, far, near } = random.pick(moods);
  const { width, height } = canvas;
  canvas.blend(sky, horizon, 0.7);
  drawSun(canvas, random.between(0.2, 0.8), random.between(0.18, 0.4), random.between(0.04, 0.075), sun);
  drawStreet(canvas, random, { roofs: [0.4, 0.62], breadth: 0.07, color: mix(far, horizon, 0.35), mist: horizon });
  drawStreet(canvas, random, { roofs: [0.46, 0.72], breadth: 0.1, color: mix(far, near, 0.3), mist: horizon });
  const tops = drawStreet(canvas, random, { roofs: [0.6, 0.86], breadth: 0.16, color: near, mist: near });

  const step = Math.max(4, Math.round(width / 60));
  const size = Math.round(step / 2);
  const light = mix(sun, 0xffc861, 0.55);
  const lit = random.between(0.15, 0.4);
  for (let left = 0; left < width - step; left += step) {
    const top = Math.max(...tops.slice(left, left + size + 1)) + size;
    for (let row = Math.ceil(top / step) * step; row < height - size; row += Math.round(step * 1.5)) {
      if (!random.chance(lit)) continue;
      for (let place = 0; place < size * size; place++) {
        canvas.put(left + (place % size), row + Math.floor(place / size), light, 1);
      }
    }
  }
}
