import type { Random } from '../seed/random';
import type { Pen } from './pen';
import { box, oval } from './paths';
import { amber, cloths, coral, cream, darker, lighter, pine, sand, sway, white, wood, type Scene } from './scene';

function table(pen: Pen, random: Random) {
  const board = random.pick([wood, 0x8d6a4f, 0xd9b98c, 0x7c8f94]);
  pen.canvas.blend(lighter(board, 0.12), board);
  for (let gap = -140; gap < 240; gap += 20) pen.line(`M-200 ${gap} L300 ${gap}`, 0.7, darker(board, 0.4), 0.55);
}

function plate(pen: Pen, size: number, color = cream) {
  pen.shadow(53, 57, size * 1.35, size * 1.3);
  pen.fill(oval(50, 50, size), color, { to: darker(color, 0.06) });
  pen.fill(oval(50, 50, size * 0.78), darker(color, 0.07), { to: color });
}

export const soup: Scene = (pen, random) => {
  table(pen, random);
  const [broth, swirl] = random.pick([
    [0xe58a3a, 0xfbe3b8],
    [0xb9463a, 0xf6d3c0],
    [0x8fa64e, 0xeef0cf],
    [0xf0dfb8, 0xf2a48c],
  ] as const);
  const cloth = random.pick(cloths);
  pen.at(22, 62, 1, -14).fill(box(24, 10, 46, 84, 2), lighter(cloth, 0.3));
  pen.at(22, 62, 1, -14).line('M30 10 L30 94 M64 10 L64 94', 1.6, white, 0.7);
  const bowl = pen.at(46, 52);
  bowl.shadow(54, 58, 46, 46);
  bowl.fill(oval(50, 50, 33), lighter(cloth, 0.08), { to: darker(cloth, 0.2) });
  bowl.fill(oval(50, 50, 29), cream);
  bowl.fill(oval(50, 51, 27), broth, { to: lighter(broth, 0.12) });
  bowl.line('M36 48 Q40 36 52 38 Q66 42 62 54 Q58 64 48 60 Q42 54 50 50', 2.6, swirl);
  for (let leaf = 0; leaf < 9; leaf++) {
    const herb = bowl.at(random.between(34, 66), random.between(36, 66), 0.06, random.between(0, 180));
    herb.fill(oval(50, 50, 42, 18), pine);
  }
  const spoon = pen.at(88, 46, 1, 12);
  spoon.fill(oval(50, 30, 5.5, 8), 0xdfe5ea, { to: 0xb7c2cb });
  spoon.line('M50 38 L50 76', 2.2, 0xc5ced6);
  const bread = pen.at(80, 82, 0.9, -20);
  bread.shadow(52, 54, 22, 16);
  bread.fill('M34 60 Q28 42 42 40 Q50 34 58 40 Q72 42 66 60Z', 0xa8683a);
  bread.fill('M37 58 Q32 45 43 43 Q50 38 57 43 Q68 45 63 58Z', 0xf3d9ab);
};

export const buns: Scene = (pen, random) => {
  table(pen, random);
  plate(pen, 40, random.pick([cream, 0xdcebf0, 0xf5dcd6]));
  for (const [x, y] of [
    [37, 40],
    [63, 43],
    [49, 65],
  ] as const) {
    const bun = pen.at(x, y, 0.32, random.between(0, 360));
    bun.shadow(54, 60, 56, 54);
    bun.fill(oval(50, 50, 42), 0xc27a3c, { to: 0xa9632c });
    bun.fill(oval(50, 48, 38), 0xe0a25c, { to: 0xcf8a45 });
    bun.line(
      'M82 48 Q80 74 52 76 Q24 74 24 48 Q26 26 50 26 Q70 28 70 48 Q68 62 52 62 Q38 60 40 47 Q44 38 54 42',
      5,
      0x87481f,
    );
    for (let pearl = 0; pearl < 12; pearl++) bun.fill(oval(random.between(24, 76), random.between(24, 74), 3), white);
  }
};

/** Seen from above, so that `coffee` can draw milk into it. */
function cup(pen: Pen, random: Random, drink: number, time: number) {
  const china = random.pick([cream, 0xf2c9bd, 0xbfdde3, 0x2f4a63, 0xe5634d]);
  plate(pen, 38, lighter(china, 0.35));
  pen.shadow(54, 58, 36, 36);
  pen.line('M74 50 L86 42', 6, darker(china, 0.08));
  pen.fill(oval(50, 50, 27), china, { to: darker(china, 0.12) });
  pen.fill(oval(50, 50, 23.5), darker(china, 0.2));
  pen.fill(oval(50, 50, 22.5), drink, { to: lighter(drink, 0.1) });
  const wisp = sway(time) * 3;
  for (const x of [40, 52, 64])
    pen.line(`M${x} 22 Q${x + 6 + wisp} 14 ${x} 7 Q${x - 6 - wisp} 0 ${x} -8`, 2.4, white, 0.35);
}

export const coffee: Scene = (pen, random, time) => {
  table(pen, random);
  cup(pen, random, 0xa9692f, time);
  const art = pen.at(50, 51, 0.34, random.between(-30, 30));
  art.fill('M50 92 Q4 56 14 30 Q28 6 50 28 Q72 6 86 30 Q96 56 50 92Z', 0xf8e6c8);
  art.line('M50 74 Q24 54 30 38 M50 74 Q76 54 70 38', 4, 0xc88a4e);
  const spoon = pen.at(16, 56, 0.8, -24);
  spoon.fill(oval(50, 34, 5, 7), 0xdfe5ea);
  spoon.line('M50 42 L50 72', 2, 0xc5ced6);
  const biscuit = pen.at(76, 74, 0.16);
  biscuit.shadow(56, 60, 60, 50);
  biscuit.fill(oval(50, 50, 46), 0xd9a05b);
  for (let chip = 0; chip < 7; chip++) biscuit.fill(oval(random.between(22, 78), random.between(22, 78), 6), 0x5b3420);
};

export const tea: Scene = (pen, random, time) => {
  table(pen, random);
  cup(pen, random, 0x9db453, time);
  const twig = pen.at(22, 78, 0.7, random.between(-20, 20));
  twig.line('M10 70 Q40 60 88 28', 2, 0x6b4429);
  for (const [x, y] of [
    [30, 56],
    [50, 60],
    [62, 38],
    [84, 26],
  ] as const) {
    for (let petal = 0; petal < 5; petal++) {
      twig.at(x, y, 0.16, petal * 72).fill(oval(50, 22, 20, 26), 0xf6bccb);
    }
    twig.fill(oval(x, y, 1.8), coral);
  }
};

export const cake: Scene = (pen, random) => {
  const wall = random.pick([0xf8dcc4, 0xd5e9d0, 0xcfe6ee, 0xf5d3d6]);
  pen.canvas.blend(lighter(wall, 0.3), wall);
  pen.fill('M-200 74 L300 74 L300 300 L-200 300Z', lighter(wood, 0.25));
  pen.shadow(50, 82, 46, 6);
  pen.fill(oval(50, 79, 38, 6), white, { to: sand });
  const [sponge, filling, fruit] = random.pick([
    [0xe9bd78, cream, coral],
    [0x6b3f26, 0xf3dfc8, 0xb3324b],
    [0xd98f4a, 0xfff3dc, amber],
  ] as const);
  pen.fill('M24 44 L70 34 L78 44 L78 76 L24 76Z', sponge, { to: darker(sponge, 0.1) });
  for (const y of [52, 63]) pen.fill(`M24 ${y} L78 ${y} L78 ${y + 4} L24 ${y + 4}Z`, filling);
  pen.fill(
    'M22 44 Q46 30 70 31 Q80 36 80 44 Q78 50 74 46 Q70 54 65 47 Q58 52 54 47 Q46 54 41 47 Q34 52 30 47 Q24 50 22 44Z',
    filling,
  );
  for (const [x, y] of [
    [38, 36],
    [53, 31],
    [67, 29],
  ] as const) {
    pen.fill(oval(x, y, 5.2), fruit, { to: darker(fruit, 0.2) });
    pen.fill(oval(x - 1.6, y - 1.8, 1.2), white, { opacity: 0.7 });
  }
};
