// One thing each on a plain ground, as a newspaper illustrates a subject.
import { mix } from './canvas';
import { box, hole, oval } from './paths';
import type { Pen } from './pen';
import {
  amber,
  backdrop,
  coral,
  cream,
  darker,
  ink,
  lighter,
  navy,
  pine,
  sand,
  sky,
  teal,
  white,
  wood,
  type Scene,
} from './scene';

const onGround =
  (paint: (pen: Pen) => void): Scene =>
  (pen, random) => {
    backdrop(pen, random);
    pen.shadow(50, 86, 40, 6);
    paint(pen);
  };

export const ball = onGround(pen => {
  pen.fill(oval(50, 52, 32), white, { to: 0xd9e0e8 });
  const patch = 'M50 20 L82 43 L70 81 L30 81 L18 43Z';
  pen.at(50, 52, 0.34).fill(patch, navy);
  for (let turn = 0; turn < 5; turn++) {
    const edge = pen.at(50, 52, 1, turn * 72);
    edge.line('M50 39.5 L50 28', 1.6, navy);
    edge.fill('M41 21.5 Q50 16.5 59 21.5 L56 27 L50 30 L44 27Z', navy);
  }
});

export const bicycle = onGround(pen => {
  for (const x of [26, 74]) {
    pen.fill(oval(x, 66, 18) + hole(x, 66, 15.6), ink);
    for (let spoke = 0; spoke < 6; spoke++) pen.at(x, 66, 1, spoke * 30).line('M50 35 L50 65', 0.4, navy, 0.5);
  }
  pen.line('M26 66 L42 42 L67 40 L48 66 L26 66 M42 42 L48 66 M74 66 L65 32', 3, coral);
  pen.line('M36 36 L47 36 M65 32 L74 30', 3.4, ink);
  pen.fill(oval(48, 66, 4), navy);
});

export const film = onGround(pen => {
  pen.fill(box(20, 40, 60, 42, 3), navy);
  const clap = pen.at(21, 38, 1, -9);
  clap.fill(box(49, 44, 60, 10, 2), white);
  for (const x of [52, 66, 80, 94]) clap.fill(`M${x} 44 L${x + 7} 44 L${x + 3} 54 L${x - 4} 54Z`, navy);
  pen.fill('M43 50 L63 61 L43 72Z', amber);
});

export const headphones = onGround(pen => {
  pen.line('M24 62 C22 14 78 14 76 62', 5, navy);
  for (const x of [16, 66]) pen.fill(box(x, 54, 18, 28, 7), coral, { to: darker(coral) });
  for (const [x, reach] of [
    [42, 4],
    [50, 10],
    [58, 6],
  ] as const) {
    pen.line(`M${x} ${66 - reach} L${x} ${66 + reach}`, 3, teal);
  }
});

export const book = onGround(pen => {
  pen.fill('M10 30 L50 36 L90 30 L90 80 L50 86 L10 80Z', teal);
  pen.fill('M14 26 Q34 22 50 34 Q66 22 86 26 L86 75 Q66 72 50 82 Q34 72 14 75Z', cream);
  pen.line('M50 34 L50 82', 1, sand);
  for (const y of [38, 46, 54, 62]) {
    pen.line(`M22 ${y - 2} Q34 ${y - 3} 43 ${y + 3} M57 ${y + 3} Q66 ${y - 3} 78 ${y - 2}`, 1.6, navy, 0.35);
  }
});

export const phone = onGround(pen => {
  pen.fill(box(31, 12, 38, 74, 6), ink);
  pen.fill(box(34, 16, 32, 66, 3), sky, { to: lighter(sky, 0.6) });
  for (const [x, y, paint] of [
    [20, 28, coral],
    [52, 46, teal],
    [24, 62, amber],
  ] as const) {
    pen.fill(box(x, y, 30, 13, 5), paint);
    pen.line(`M${x + 6} ${y + 6.5} L${x + 22} ${y + 6.5}`, 2, white);
  }
});

export const lock = onGround(pen => {
  pen.line('M34 50 L34 36 C34 14 66 14 66 36 L66 50', 7, 0x9aa6b2);
  pen.fill(box(24, 46, 52, 40, 7), amber, { to: darker(amber) });
  pen.fill(oval(50, 62, 5.5) + box(47.6, 63, 4.8, 13, 2), navy);
});

export const robot = onGround(pen => {
  pen.line('M50 30 L50 18', 2.6, navy);
  pen.fill(oval(50, 15, 4.4), coral);
  for (const x of [15, 77]) pen.fill(box(x, 46, 8, 18, 3), navy);
  pen.fill(box(22, 29, 56, 52, 13), lighter(teal, 0.25), { to: teal });
  pen.fill(box(30, 39, 40, 22, 9), navy);
  for (const x of [41, 59]) pen.fill(oval(x, 50, 4.6), 0x9ff0dd);
  pen.line('M42 70 Q50 75 58 70', 2.6, navy);
});

export const solar = onGround(pen => {
  pen.glow(74, 26, 34, 34, amber, 0.8);
  pen.fill(oval(74, 26, 11), amber);
  pen.line('M50 66 L50 86', 4, 0x8a949f);
  pen.fill('M26 42 L84 42 L74 72 L12 72Z', 0x274b8c, { to: 0x3c6fb0 });
  pen.line('M21.5 52 L80.5 52 M17 62 L77 62 M45 42 L33 72 M65 42 L54 72', 1, white, 0.7);
});

export const flower = onGround(pen => {
  pen.line('M50 50 Q48 70 50 88', 3, pine);
  pen.fill('M50 78 Q30 78 26 60 Q46 60 50 78Z M50 84 Q68 82 74 66 Q54 66 50 84Z', pine);
  for (let petal = 0; petal < 8; petal++) pen.at(50, 40, 1, petal * 45).fill(oval(50, 33, 7, 12), white);
  pen.fill(oval(50, 40, 9), amber);
  const bee = pen.at(76, 24, 0.3, 18);
  bee.fill(oval(40, 22, 12, 20) + oval(60, 22, 12, 20), white, { opacity: 0.85 });
  bee.fill(oval(50, 50, 32, 21), amber);
  bee.line('M42 31 L42 69 M56 31 L56 69', 7, ink);
});

export const moon = onGround(pen => {
  pen.canvas.blend(0x22305c, 0x5a5f9c);
  for (const [x, y, size] of [
    [22, 24, 1.6],
    [78, 20, 1.2],
    [84, 44, 1.7],
    [14, 50, 1.1],
  ] as const) {
    pen.fill(oval(x, y, size), cream);
  }
  pen.fill('M58 12 Q30 18 32 44 Q38 66 66 60 Q48 54 46 38 Q45 22 58 12Z', 0xffe2a0);
  pen.fill('M-200 84 Q50 66 300 84 L300 300 L-200 300Z', white);
  pen.fill(box(26, 62, 48, 17, 8), lighter(sky, 0.4));
});

export const shop = onGround(pen => {
  pen.fill(box(16, 40, 68, 46, 1), cream);
  pen.fill(box(22, 50, 32, 24, 1), sky, { to: lighter(sky, 0.5) });
  pen.fill(box(60, 50, 17, 36, 1), wood);
  pen.fill(oval(73, 69, 1.4), amber);
  for (let stripe = 0; stripe < 6; stripe++) {
    const x = 12 + stripe * 12.67;
    pen.fill(`M${x} 26 L${x + 12.67} 26 L${x + 12.67} 42 Q${x + 6.3} 51 ${x} 42Z`, stripe % 2 ? white : coral);
  }
});

export const ballot = onGround(pen => {
  pen.at(50, 34, 1, -6).fill(box(36, 30, 28, 36, 1), white);
  pen.at(50, 34, 1, -6).line('M43 42 L48 47 L57 37', 3, coral);
  pen.fill('M18 50 L82 50 L88 60 L12 60Z', mix(navy, white, 0.25));
  pen.fill(box(34, 53, 32, 3.4, 1.7), ink);
  pen.fill(box(12, 60, 76, 26, 1), navy);
});
