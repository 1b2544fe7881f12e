import type { Random } from '../seed/random';
import { mix } from './canvas';
import { drawLandscape } from './landscape';
import { box, hole, oval } from './paths';
import type { Pen } from './pen';
import { cloths, darker, ink, lighter, sway, white, type Scene } from './scene';

interface Mien {
  /** From 0 to 1: how far the mouth is open. */
  surprise?: number;
  hairstyles?: readonly string[];
}

const hairstyles = ['long', 'bun', 'curly', 'hat', 'short'];

/** The seeded users that are drawn as men. */
const men = /^(Felix|Jan|Jonas|Mateo|Maximilian|Noah|Tom|Tomás|Victor)\b/;

/** Head and shoulders. */
function drawBust(pen: Pen, random: Random, { surprise = 0, hairstyles: styles = hairstyles }: Mien = {}) {
  const skin = random.pick([0xf7d3b8, 0xefbf9b, 0xd9a074, 0xb5794f, 0x8a5636]);
  const hair = random.pick([0x251c1a, 0x4a2f22, 0x7b4526, 0xc08d4c, 0x33303b, 0x9a9490]);
  const shirt = random.pick(cloths);
  const style = random.pick(styles);
  const parting = random.pick([-1, 1]);

  if (style === 'long') pen.fill('M24 46 Q22 16 50 16 Q78 16 76 46 L79 84 L21 84Z', hair);
  if (style === 'bun') pen.fill(oval(50, 16, 9.5), hair);
  if (style === 'curly') {
    for (const [x, y, size] of [
      [32, 34, 12],
      [42, 23, 12],
      [58, 23, 12],
      [68, 34, 12],
      [27, 47, 9],
      [73, 47, 9],
    ] as const) {
      pen.fill(oval(x, y, size), hair);
    }
  } else pen.fill(oval(50, 39, 21.5), hair);
  pen.fill('M11 112 Q12 80 36 76 L64 76 Q88 80 89 112 L89 300 L11 300Z', shirt, { to: darker(shirt, 0.4) });
  pen.fill('M41 60 L59 60 L60 77 Q50 88 40 77Z', mix(skin, ink, 0.16));
  for (const x of [31.5, 68.5]) pen.fill(oval(x, 48, 3.6, 4.8), mix(skin, ink, 0.07));
  pen.fill(oval(50, 46, 18, 22), skin);
  pen.fill(
    parting > 0
      ? 'M30 46 Q27 18 50 17 Q73 18 70 46 Q69 36 64 32 Q46 35 36 30 Q32 36 30 46Z'
      : 'M70 46 Q73 18 50 17 Q27 18 30 46 Q31 36 36 32 Q54 35 64 30 Q68 36 70 46Z',
    hair,
  );
  if (style === 'hat') {
    const wool = random.pick(cloths.filter(color => color !== shirt));
    pen.fill(oval(50, 9, 5.5), lighter(wool, 0.4));
    pen.fill('M28 34 Q27 11 50 11 Q73 11 72 34Z', wool);
    pen.fill(box(26, 28, 48, 9, 4), lighter(wool, 0.25));
  }
  const brow = 40 - surprise * 4;
  for (const x of [43, 57]) {
    pen.fill(oval(x, 47.5, 1.7 + surprise * 0.7, 2.1 + surprise), ink);
    pen.line(`M${x - 3} ${brow + 0.6} Q${x} ${brow - 1} ${x + 3} ${brow + 0.6}`, 1.1, mix(hair, ink, 0.3));
  }
  for (const x of [38.5, 61.5]) pen.fill(oval(x, 54, 3.6, 2.3), 0xe86a6a, { opacity: 0.22 });
  if (surprise > 0.1) pen.fill(oval(50, 59.5, 3 + surprise, 1.5 + surprise * 4), 0x7c2f33);
  else pen.fill('M43.5 56.5 Q50 58.5 56.5 56.5 Q54.5 62.5 50 62.5 Q45.5 62.5 43.5 56.5Z', white);
  if (random.chance(0.25)) {
    for (const x of [42.8, 57.2]) pen.fill(oval(x, 47.5, 6.4) + hole(x, 47.5, 5.4), ink);
    pen.line('M49 47 L51 47', 1, ink);
  }
}

/** The picture of an account. */
export const person: Scene = (pen, random, _time, name) => {
  const ground = random.pick([0xbfe3f2, 0xfbd9c0, 0xd3ecd0, 0xe2d8f7, 0xfae8b4, 0xf8d2dd]);
  pen.canvas.blend(ground, darker(ground, 0.08));
  drawBust(pen, random, { hairstyles: men.test(name) ? hairstyles.slice(2) : hairstyles.slice(0, 4) });
};

/** A guide in the landscape of a trip. */
export const guide: Scene = (pen, random) => {
  drawLandscape(pen.canvas, random, { hasLake: false });
  drawBust(pen.at(50, 62, 0.82), random);
};

export const guests: Scene = (pen, random) => {
  drawLandscape(pen.canvas, random, { hasLake: random.chance(0.5) });
  for (const [x, y, size] of [
    [24, 66, 0.5],
    [76, 65, 0.5],
    [50, 72, 0.58],
  ] as const) {
    drawBust(pen.at(x, y, size), random);
  }
};

/** Somebody who is amazed. */
export const wow: Scene = (pen, random, time) => {
  const ground = random.pick([0xffcf5c, 0xff9f80, 0x7fd1c7, 0xb9a5f0]);
  const surprise = Math.min(1, Math.max(0, sway(time) * 1.6));
  pen.canvas.blend(ground, ground);
  for (let ray = 0; ray < 12; ray++) {
    pen.at(50, 50, 1, ray * 30 + time * 30).fill('M50 50 L180 38 L180 62Z', lighter(ground, 0.35));
  }
  drawBust(pen.at(50, 58 - surprise * 5, 0.82 + surprise * 0.06), random, { surprise });
};
