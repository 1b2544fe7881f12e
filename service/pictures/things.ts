// What the customer sells and packs.
import { mix } from './canvas';
import { box, hole, oval } from './paths';
import { amber, backdrop, cloths, coral, cream, darker, lighter, navy, sand, sway, white, type Scene } from './scene';

export const backpack: Scene = (pen, random, time) => {
  backdrop(pen, random);
  const cloth = random.pick(cloths);
  const [dark, pale] = [darker(cloth, 0.25), lighter(cloth)];
  const mat = random.pick([amber, sand, coral].filter(color => color !== cloth));
  pen.shadow(50, 86, 36, 6);
  const bag = pen.at(50, 50 - Math.abs(sway(time / 2)) * 8, 1, sway(time) * 4);
  bag.line('M42 24 Q50 10 58 24', 2.5, dark);
  bag.fill(box(22, 54, 12, 26, 5) + box(66, 54, 12, 26, 5), dark);
  bag.fill(box(28, 24, 44, 62, 13), cloth, { to: darker(cloth, 0.12) });
  bag.fill(box(33, 58, 34, 23, 6), pale, { to: cloth });
  bag.line('M37 64 L63 64', 1, dark);
  bag.fill('M27 42 Q26 20 50 20 Q74 20 73 42 Q73 49 66 49 L34 49 Q27 49 27 42Z', dark, { to: cloth });
  for (const x of [39, 61]) {
    bag.line(`M${x} 38 L${x} 56`, 2.4, cream);
    bag.fill(box(x - 2.6, 50, 5.2, 4.4, 1), navy);
  }
  bag.fill(box(24, 12, 52, 12, 6), mat, { to: darker(mat) });
  bag.fill(oval(30, 18, 5.6) + hole(30, 18, 4) + oval(30, 18, 2), darker(mat, 0.3));
  bag.line('M41 12.5 L41 23.5 M59 12.5 L59 23.5', 1.6, navy);
};

export const boots: Scene = (pen, random, time) => {
  backdrop(pen, random);
  const leather = random.pick([0x9a5f38, 0x6f7f4f, 0x4a6a86, 0xb5533f]);
  pen.shadow(52, 80, 44, 6);
  for (const [x, y, shade, step] of [
    [42, 46, 0.22, 0],
    [54, 52, 0, 0.5],
  ] as const) {
    const boot = pen.at(x, y - Math.max(0, sway(time, step)) * 7);
    const hide = darker(leather, shade);
    boot.fill('M30 24 L54 24 L55 44 Q58 54 70 56 Q82 59 82 70 L82 74 L28 74 Q28 58 30 44Z', lighter(hide, 0.12), {
      to: hide,
    });
    boot.fill('M64 55 Q82 57 82 70 L82 74 L66 74 Q70 62 64 55Z', darker(hide, 0.2));
    boot.fill(box(28, 20, 27, 8, 3.5), darker(hide, 0.35));
    boot.fill('M26 73 L83 73 L83 79 Q83 81 81 81 L60 81 L58 78 L48 78 L46 81 L28 81 Q26 81 26 79Z', navy);
    for (const row of [0, 1, 2, 3]) {
      boot.line(`M${46 + row * 2.4} ${33 + row * 6} L${56 + row * 3} ${31 + row * 6.4}`, 1.7, cream);
    }
  }
};

export const jacket: Scene = (pen, random, time) => {
  backdrop(pen, random);
  const cloth = random.pick(cloths);
  const yoke = random.pick([navy, amber, cream].filter(color => color !== cloth));
  pen.line('M-60 13 L160 13', 2.4, 0xa9764a);
  const coat = pen.at(50, 50, 1, sway(time) * 3);
  coat.line('M50 22 L50 15 Q50 10 54 12', 1.4, navy);
  for (const side of [1, -1]) {
    const x = (value: number) => 50 + side * value;
    coat.fill(
      `M${x(15)} 27 Q${x(27)} 30 ${x(31)} 48 L${x(36)} 76 Q${x(31)} 80 ${x(26)} 78 L${x(19)} 50Z`,
      darker(cloth, 0.12),
    );
  }
  coat.fill('M32 28 Q50 22 68 28 L72 84 Q50 89 28 84Z', cloth, { to: darker(cloth, 0.1) });
  coat.fill('M32 28 Q50 22 68 28 L69 46 Q50 50 31 46Z', yoke);
  coat.fill('M36 30 Q36 16 50 16 Q64 16 64 30 Q50 38 36 30Z', darker(cloth, 0.3));
  coat.fill('M41 29 Q42 20 50 20 Q58 20 59 29 Q50 34 41 29Z', darker(cloth, 0.5));
  coat.line('M50 34 L50 86', 1.2, white, 0.85);
  coat.line('M36 62 L43 68 M64 62 L57 68', 1.4, darker(cloth, 0.4));
};

export const map: Scene = (pen, random) => {
  backdrop(pen, random);
  const sheet = pen.at(50, 50, 1, random.between(-9, 9));
  pen.shadow(52, 56, 58, 44);
  sheet.fill('M10 22 L30 18 L50 22 L70 18 L90 22 L90 80 L70 76 L50 80 L30 76 L10 80Z', 0xeaf0d6);
  sheet.fill('M10 60 Q26 52 38 62 Q50 72 50 80 L30 76 L10 80Z', 0xa5d3e2);
  for (const [size, shade] of [
    [18, 0xd3e2b4],
    [12, 0xbcd39a],
    [6, 0xe9dcc0],
  ] as const) {
    sheet.fill(oval(66, 38, size, size * 0.75), shade);
  }
  sheet.fill('M30 18 L50 22 L50 80 L30 76Z M70 18 L90 22 L90 80 L70 76Z', navy, { opacity: 0.07 });
  for (let dot = 0; dot < 13; dot++) {
    const share = dot / 12;
    sheet.fill(oval(22 + share * 46, 50 + Math.sin(share * 5) * 9 - share * 14, 1.2), coral);
  }
  sheet.fill('M70 36 Q62 27 62 23 Q62 15 70 15 Q78 15 78 23 Q78 27 70 36Z' + hole(70, 23, 3), coral);
  sheet.fill(oval(22, 50, 2.6) + hole(22, 50, 1.2), navy);
};

/** Everything for a day out, laid out to be packed. */
export const packing: Scene = (pen, random) => {
  backdrop(pen, random);
  const [one, other] = random.pick([
    [coral, amber],
    [0x3c6fb0, coral],
    [0x1f8a84, amber],
  ] as const);

  const chart = pen.at(27, 28, 0.5, -8);
  chart.shadow(52, 56, 52, 40);
  chart.fill('M8 18 L92 18 L92 82 L8 82Z', 0xeaf0d6);
  chart.fill('M8 60 Q40 44 62 82 L8 82Z', 0xa5d3e2);
  chart.line('M22 36 Q44 20 58 40 Q70 56 82 34', 3, coral);
  chart.line('M50 18 L50 82', 1, navy, 0.2);

  const compass = pen.at(72, 26, 0.36);
  compass.shadow(52, 56, 56, 54);
  compass.fill(oval(50, 50, 44), navy);
  compass.fill(oval(50, 50, 36), cream);
  const needle = compass.at(50, 50, 1, random.between(10, 80));
  needle.fill('M50 18 L58 50 L42 50Z', coral);
  needle.fill('M50 82 L58 50 L42 50Z', mix(navy, white, 0.35));
  compass.fill(oval(50, 50, 4), navy);

  const cup = pen.at(74, 72, 0.42, 20);
  cup.shadow(52, 56, 60, 54);
  cup.line('M80 50 L102 50', 12, one);
  cup.fill(oval(50, 50, 42), one);
  cup.fill(oval(50, 50, 37), cream);
  cup.fill(oval(50, 50, 33), 0x6b4429);

  const socks = pen.at(27, 73, 0.5, 6);
  for (const x of [0, 26]) {
    socks.shadow(44 + x, 56, 26, 40);
    socks.fill(
      `M${22 + x} 12 L${46 + x} 12 L${46 + x} 58 Q${48 + x} 66 ${62 + x} 72 Q${68 + x} 88 ${52 + x} 88
      Q${24 + x} 86 ${22 + x} 66Z`,
      other,
    );
    socks.fill(box(21 + x, 10, 26, 12, 3), cream);
    socks.fill(`M${22 + x} 32 L${46 + x} 32 L${46 + x} 38 L${22 + x} 38Z`, cream);
  }
};
