// Flat pictures: marks of companies, and what a designer makes for a post.
import type { Random } from '../seed/random';
import { mix, type Color } from './canvas';
import { box, hole, oval } from './paths';
import type { Pen } from './pen';
import { amber, backdrop, cloths, coral, cream, darker, lighter, navy, sway, white, type Scene } from './scene';

/** `hue` runs from 0 to 6 around the colour wheel. */
function tone(hue: number, strength: number, brightness: number): Color {
  const channel = (offset: number) => {
    const place = (offset + hue) % 6;
    return Math.round(255 * brightness * (1 - strength * Math.max(0, Math.min(place, 4 - place, 1))));
  };
  return (channel(5) << 16) | (channel(3) << 8) | channel(1);
}

/** What Facebook lays behind a short text: dark enough for white letters, and each unlike the others. */
export const background: Scene = (pen, random) => {
  const hue = random.between(0, 6);
  const [from, to] = [tone(hue, 0.62, 0.74), tone(hue + random.between(0.4, 1.1), 0.72, random.between(0.36, 0.6))];
  pen.canvas.blend(from, to);
  const pattern = random.pick(['plain', 'discs', 'waves', 'rays', 'dots', 'hearts']);
  const faint = { opacity: 0.13 };
  if (pattern === 'discs') {
    for (let disc = 0; disc < 5; disc++) {
      pen.fill(oval(random.between(-10, 110), random.between(-10, 110), random.between(12, 34)), white, faint);
    }
  }
  if (pattern === 'waves') {
    for (const y of [58, 70, 82]) {
      pen.fill(
        `M-200 ${y} Q-100 ${y - 22} 0 ${y} Q50 ${y + 14} 100 ${y} Q200 ${y - 22} 300 ${y} L300 300 L-200 300Z`,
        white,
        faint,
      );
    }
  }
  if (pattern === 'rays') {
    for (let ray = 0; ray < 10; ray++) pen.at(50, 110, 1, ray * 36).fill('M50 50 L250 26 L250 74Z', white, faint);
  }
  if (pattern === 'dots') {
    for (let dot = 0; dot < 49; dot++) {
      pen.fill(oval((dot % 7) * 16 + 2, Math.floor(dot / 7) * 16 + 2, 2.4), white, faint);
    }
  }
  if (pattern === 'hearts') {
    for (let heart = 0; heart < 9; heart++) {
      pen
        .at(random.between(0, 100), random.between(0, 100), random.between(0.12, 0.3), random.between(-30, 30))
        .fill('M50 92 Q4 56 14 30 Q28 6 50 28 Q72 6 86 30 Q96 56 50 92Z', white, { opacity: 0.2 });
    }
  }
};

const grounds = [
  [0x19a7b8, 0x1d4ed8],
  [0xf2a33a, 0xd9443f],
  [0x3fbf8c, 0x14695f],
  [0x9a63e0, 0x4338ca],
  [0xf47c86, 0x8f3bb0],
  [0x49b4ec, 0x174a80],
  [0xee7b3a, 0x98391a],
  [0x5b6b82, 0x172036],
  [0x9ab648, 0x3b6b3a],
  [0xd9a441, 0x7a4a1e],
] as const;

type Mark = (pen: Pen, behind: Color) => void;

const marks: Mark[] = [
  (pen, behind) => {
    pen.fill('M62 38 L92 74 L34 74Z', behind);
    pen.fill('M42 28 L76 74 L8 74Z', white);
  },
  (pen, behind) => {
    pen.fill(oval(50, 50, 28), behind);
    pen.fill('M26 64 L50 38 L74 64 Q64 78 50 78 Q36 78 26 64Z', white);
  },
  (pen, behind) => {
    pen.fill(oval(60, 50, 21), behind);
    pen.fill(oval(41, 50, 21), white);
  },
  (pen, behind) => {
    pen.fill(oval(50, 40, 16), behind);
    pen.fill('M14 54 Q32 42 50 54 Q68 66 86 54 L86 74 L14 74Z', white);
  },
  (pen, behind) => {
    pen.fill('M50 14 L58 42 L86 50 L58 58 L50 86 L42 58 L14 50 L42 42Z', white);
    pen.at(50, 50, 0.62, 45).fill('M50 14 L58 42 L86 50 L58 58 L50 86 L42 58 L14 50 L42 42Z', behind);
  },
  (pen, behind) => {
    pen.fill('M50 14 L68 42 L32 42Z M50 30 L74 62 L26 62Z', behind);
    pen.fill('M50 42 L80 78 L20 78Z', white);
  },
  (pen, behind) => {
    pen.fill('M26 76 Q18 30 74 22 Q82 76 26 76Z', white);
    pen.line('M26 78 Q42 52 62 38', 4, behind);
  },
  (pen, behind) => {
    pen.fill(oval(50, 50, 32) + hole(50, 50, 23), behind);
    pen.fill('M64 32 L56 56 L36 68 L44 44Z', white);
  },
];

/** A star over a mountain. */
const northlight: Mark = (pen, behind) => {
  pen.fill('M62 44 L90 78 L38 78Z', behind);
  pen.fill('M40 32 L74 78 L6 78Z', white);
  pen.at(74, 26, 0.34).fill('M50 4 L60 40 L96 50 L60 60 L50 96 L40 60 L4 50 L40 40Z', 0xffe08a);
};

const cup: Mark = (pen, behind) => {
  pen.fill(oval(69, 50, 11) + hole(69, 50, 6), behind);
  pen.fill('M24 36 L70 36 L68 60 Q66 72 54 72 L40 72 Q28 72 26 60Z', white);
  pen.line('M38 28 Q42 22 38 16 M52 28 Q56 22 52 16', 3.4, behind);
};

const blossom: Mark = pen => {
  for (let petal = 0; petal < 5; petal++) pen.at(50, 50, 1, petal * 72).fill(oval(50, 30, 12, 17), white);
  pen.fill(oval(50, 50, 7), 0xf7c65d);
};

/** The accounts of one company share its mark; Northlight's tell their channels apart by colour. */
const houseMarks: [name: RegExp, mark: Mark, ground?: readonly [Color, Color]][] = [
  [/northlight/i, northlight],
  [/zo[ëe]/i, cup, [0xc8784a, 0x8a4630]],
  [/bergsport/i, marks[1]!, [0x3fbf8c, 0x14695f]],
  [/sakura|さくら/i, blossom, [0xe58ba4, 0xb04a6b]],
];

/** The picture of a company. */
export const emblem: Scene = (pen, random, _time, name) => {
  const [, mark = random.pick(marks), ground = random.pick(grounds)] =
    houseMarks.find(([company]) => company.test(name)) ?? [];
  const [from, to] = ground;
  pen.canvas.blend(from, to);
  mark(pen, lighter(mix(from, to, 0.5), 0.5));
};

function card(pen: Pen, random: Random) {
  backdrop(pen, random);
  pen.shadow(51, 55, 64, 62);
  pen.fill(box(14, 12, 72, 76, 4), white);
}

const digits = (pen: Pen, color: Color) => {
  pen.line('M14 50 L24 50', 5, color);
  pen.line('M33 40 L41 33 L41 67', 6, color);
  pen.line('M66 33 L53 33 L52 46 Q58 43 62 45 Q68 48 67 56 Q66 67 56 67 Q52 67 50 64', 6, color);
  pen.line('M92 34 L76 66', 4.6, color);
  for (const [x, y] of [
    [77, 39],
    [91, 61],
  ] as const) {
    pen.fill(oval(x, y, 6.4) + hole(x, y, 2.6), color);
  }
};

/** Fifteen per cent off. */
export const offer: Scene = (pen, random) => {
  const paint = random.pick([coral, 0x1f8a84, 0x3c6fb0, 0x7b5ab0]);
  pen.canvas.blend(lighter(paint, 0.1), darker(paint, 0.12));
  for (let ray = 0; ray < 9; ray++) {
    pen.at(50, 50, 1, ray * 40).fill('M50 50 L250 24 L250 76Z', white, { opacity: 0.07 });
  }
  const label = pen.at(50, 50, 1, -7);
  label.shadow(52, 56, 58, 36);
  label.fill(box(4, 22, 92, 56, 6), cream);
  digits(label.at(46, 50, 0.92), paint);
};

export const chart: Scene = (pen, random) => {
  card(pen, random);
  const paint = random.pick(cloths);
  pen.fill(box(21, 20, 30, 4, 2) + box(21, 27, 20, 2.6, 1.3), navy, { opacity: 0.75 });
  for (const y of [42, 54, 66]) pen.line(`M21 ${y} L79 ${y}`, 0.4, navy, 0.2);
  for (let bar = 0; bar < 6; bar++) {
    const height = 10 + bar * 4.6 + random.between(-4, 5);
    pen.fill(box(23 + bar * 9.6, 78 - height, 6.4, height, 1.6), bar === 5 ? amber : paint);
  }
  pen.line('M21 78.5 L79 78.5', 0.8, navy, 0.5);
};

/** Points to remember, one a line. */
export const checklist: Scene = (pen, random) => {
  card(pen, random);
  const paint = random.pick(cloths);
  pen.fill(box(14, 12, 72, 16, 4) + box(14, 20, 72, 8), paint);
  pen.fill(box(22, 18, 34, 4, 2), white);
  for (let row = 0; row < 5; row++) {
    const y = 37 + row * 10;
    pen.fill(oval(25, y, 3.4), row < 4 ? paint : lighter(navy, 0.75));
    if (row < 4) pen.line(`M23.4 ${y} L24.7 ${y + 1.4} L26.8 ${y - 1.4}`, 0.9, white);
    pen.fill(box(32, y - 1.6, random.between(24, 46), 3.2, 1.6), navy, { opacity: row < 4 ? 0.6 : 0.3 });
  }
};

export const confetti: Scene = (pen, random, time) => {
  const ground = random.pick([0x3b2f6b, 0x1f5d6b, 0x8c3350, 0x274b8c]);
  pen.canvas.blend(ground, darker(ground));
  for (let piece = 0; piece < 46; piece++) {
    const [x, y, turn] = [random.between(-5, 105), random.between(0, 120), random.between(0, 360)];
    const fallen = ((y + time * 120) % 120) - 10;
    const flake = pen.at(x + sway(time, y / 40) * 2, fallen, random.between(0.05, 0.1), turn + time * 360);
    flake.fill(piece % 3 === 0 ? oval(50, 50, 30) : box(20, 32, 60, 36), random.pick([coral, amber, cream, 0x5ec4b6]));
  }
  const glass = pen.at(50, 54 - Math.abs(sway(time / 2)) * 4, 0.72);
  for (const [x, turn, drink] of [
    [28, 5 + sway(time) * 5, amber],
    [72, -5 - sway(time) * 5, coral],
  ] as const) {
    const one = glass.at(x, 50, 1, turn);
    one.fill('M34 22 L66 22 L56 84 L44 84Z', white, { opacity: 0.35 });
    one.fill('M36 36 L64 36 L56 82 L44 82Z', drink);
    one.fill(oval(50, 36, 14, 3), lighter(drink, 0.4));
  }
};
