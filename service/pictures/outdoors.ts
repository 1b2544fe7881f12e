// Things that stand in a landscape.
import { mix, type Color } from './canvas';
import { drawLandscape, moods, type Mood } from './landscape';
import { box, oval } from './paths';
import type { Pen } from './pen';
import { amber, cloths, coral, cream, darker, ink, lighter, navy, sky, sway, white, type Scene } from './scene';

const night = moods[4];
const light = 0xffd98a;

/** A hill in front, for things to stand on. */
function hill(pen: Pen, { near }: Mood, top = 78) {
  pen.fill(`M-260 ${top + 14} Q-60 ${top - 4} 50 ${top} Q170 ${top + 4} 360 ${top + 12} L360 400 L-260 400Z`, near, {
    to: mix(near, ink, 0.5),
  });
}

function tent(pen: Pen, cloth: Color, inner = light) {
  pen.glow(50, 66, 60, 44, light, 0.5);
  pen.fill('M50 30 L92 80 L8 80Z', cloth, { to: lighter(cloth, 0.35) });
  pen.fill('M50 30 L92 80 L66 80Z', darker(cloth, 0.25));
  pen.fill('M48 38 L58 80 L36 80Z', inner);
  pen.line('M50 30 L47 26 M50 30 L53 26', 1.4, cream);
}

export const camp: Scene = (pen, random, time) => {
  const mood = drawLandscape(pen.canvas, random, { mood: random.pick([night, moods[1]]), hasLake: true });
  hill(pen, mood, 80);
  tent(pen.at(38, 66, 0.62), random.pick(cloths));
  const fire = pen.at(78, 80, 0.24);
  const flame = sway(time * 2) * 8;
  fire.glow(50, 50, 130, 110, 0xff9a3c, 0.5 + flame / 60);
  fire.line('M18 84 L82 70 M18 70 L82 84', 9, 0x5b3a26);
  fire.fill(
    `M50 ${4 - flame} Q${84 + flame / 2} 44 72 66 Q64 80 50 80 Q36 80 28 66 Q${20 - flame / 2} 40 50 ${4 - flame}Z`,
    0xff9a3c,
  );
  fire.fill(`M50 ${34 + flame} Q68 56 60 70 Q50 80 40 70 Q34 56 50 ${34 + flame}Z`, 0xffe08a);
};

export const hut: Scene = (pen, random, time) => {
  const mood = drawLandscape(pen.canvas, random, { hasMountains: true, hasLake: false });
  hill(pen, mood, 78);
  const wall = random.pick([0xb5452f, 0x8a5a3a, 0xcf8f3d, 0x4f6d7a]);
  for (let puff = 0; puff < 4; puff++) {
    const rise = (puff + time) / 4;
    pen.fill(oval(65 + rise * 10, 40 - rise * 26, 1.5 + rise * 4), white, { opacity: 0.5 * (1 - rise) });
  }
  pen.fill(box(62.5, 41, 5, 14), darker(wall, 0.5));
  pen.fill('M30 56 L50 40 L70 56 L70 82 L30 82Z', wall, { to: darker(wall, 0.12) });
  for (const x of [36, 42, 48, 54, 60, 66]) pen.line(`M${x} 57 L${x} 81`, 0.35, darker(wall, 0.4));
  pen.fill('M24 59 L50 36 L76 59 L73 63 L50 43 L27 63Z', darker(wall, 0.6));
  pen.fill('M24 59 L50 36 L76 59 L74.5 60 L50 39 L25.5 60Z', white, { opacity: 0.85 });
  for (const x of [35, 56]) {
    pen.fill(box(x, 62, 9, 9), cream);
    pen.fill(box(x + 1, 63, 7, 7), light);
    pen.line(`M${x + 4.5} 63 L${x + 4.5} 70 M${x + 1} 66.5 L${x + 8} 66.5`, 0.7, cream);
  }
  pen.fill(box(46, 67, 8, 15), darker(wall, 0.5));
};

function hiker(pen: Pen, coat: Color, pack: Color, stride: number) {
  pen.line(`M50 60 L${50 - stride} 77 L${47 - stride} 92 M50 60 L${52 + stride} 76 L${52 + stride} 92`, 6.5, navy);
  pen.fill(box(33, 32, 14, 26, 5), pack);
  pen.fill('M43 34 Q50 28 57 34 L59 63 L43 63Z', coat);
  pen.line(`M54 38 L63 50 L68 48`, 5, darker(coat, 0.2));
  pen.line(`M68 44 L${72 + stride / 2} 92`, 1.6, cream);
  pen.fill(oval(52, 22, 7.5), 0xe8b48e);
  pen.fill('M43.5 22 Q43 12 52 12 Q60 13 60 20 L62 21 L60 22Z', pack);
}

export const hikers: Scene = (pen, random, time) => {
  const mood = drawLandscape(pen.canvas, random, { hasLake: random.chance(0.4) });
  hill(pen, mood, 80);
  const coats = [coral, amber, sky];
  for (const [index, x] of [28, 50, 72].entries()) {
    const stride = 5 + sway(time, index / 3) * 4;
    hiker(pen.at(x, 63, 0.4), coats[index] ?? coral, coats[(index + 1) % 3] ?? amber, stride);
  }
};

/** Over a viaduct, from left to right. */
export const train: Scene = (pen, random, time) => {
  const mood = drawLandscape(pen.canvas, random, { hasMountains: true, hasLake: random.chance(0.6) });
  const stone = mix(mood.near, 0xd9c7a8, 0.45);
  const body = random.pick([coral, 0x3c6fb0, 0x1f8a84]);
  for (let arch = -12; arch <= 16; arch++) {
    const x = arch * 14;
    pen.fill(
      `M${x} 66 L${x + 14} 66 L${x + 14} 160 L${x + 12} 160 L${x + 12} 80 Q${x + 12} 70 ${x + 7} 70
      Q${x + 2} 70 ${x + 2} 80 L${x + 2} 160 L${x} 160Z`,
      stone,
      { to: darker(stone, 0.3) },
    );
  }
  pen.fill(box(-260, 63.5, 620, 3.5), darker(stone, 0.2));
  const front = ((time * 400 + 216) % 400) - 150;
  for (let car = 0; car < 4; car++) {
    const x = front - car * 29;
    const isFirst = car === 0;
    pen.fill(isFirst ? `M${x} 51 L${x + 18} 51 Q${x + 26} 52 ${x + 28} 63 L${x} 63Z` : box(x, 51, 28, 12, 1.5), body);
    pen.fill(box(x, 59.5, 28 - (isFirst ? 0.6 : 0), 1.4), cream);
    for (let pane = 0; pane < 4; pane++) pen.fill(box(x + 2.6 + pane * 6, 53.6, 4.2, 4, 0.8), light);
  }
};

export const ferry: Scene = (pen, random, time) => {
  drawLandscape(pen.canvas, random, { hasLake: true, hasMountains: true });
  const ship = pen.at(46 + sway(time) * 2, 66, 0.66, sway(time, 0.2) * 1.2);
  const trim = random.pick([coral, navy, 0x1f8a84]);
  ship.fill('M10 70 L96 70 L88 88 L18 88Z', trim, { to: darker(trim, 0.3) });
  ship.fill('M10 70 L96 70 L95 73 L11.5 73Z', white);
  ship.fill(box(22, 56, 58, 14, 2), white, { to: 0xdfe8ee });
  ship.fill(box(34, 45, 36, 11, 2), white);
  ship.fill(box(50, 32, 9, 13, 1), trim);
  ship.fill(box(50, 35, 9, 3), white);
  for (let pane = 0; pane < 8; pane++) ship.fill(box(26 + pane * 6.6, 60, 4, 5, 1), navy);
  for (let pane = 0; pane < 5; pane++) ship.fill(box(37 + pane * 6.4, 48, 4.4, 4, 1), navy);
  for (const [x, y] of [
    [-20, 90],
    [16, 94],
    [58, 91],
  ] as const) {
    ship.line(`M${x} ${y} L${x + 40} ${y}`, 1.5, white, 0.6);
  }
};

/** A row of houses in all colours, and the water before them. */
export const harbour: Scene = (pen, random) => {
  const { canvas } = pen;
  const mood = drawLandscape(canvas, random, { hasLake: false });
  const shore = 72;
  const paints = [0xc8442f, 0xe9b23e, 0xf3ece0, 0x3f7c8c, 0xd9793d, 0x7d9c5a, 0x9c3f3a, 0x5f87ad];
  const start = random.below(paints.length);
  for (let house = -14, x = -185; x < 290; house++) {
    const width = 13 + ((house * 7 + 70) % 5);
    const eaves = shore - 16 - ((house * 5 + 75) % 4) * 3.4;
    const paint = paints[(house + start + 16 * paints.length) % paints.length] ?? coral;
    pen.fill(
      `M${x} ${eaves} L${x + width / 2} ${eaves - 9} L${x + width} ${eaves} L${x + width} ${shore} L${x} ${shore}Z`,
      paint,
    );
    pen.fill(
      `M${x + width / 2} ${eaves - 9} L${x + width} ${eaves} L${x + width} ${shore} L${x + width - 2} ${shore}
      L${x + width - 2} ${eaves}Z`,
      ink,
      { opacity: 0.14 },
    );
    pen.line(
      `M${x - 0.5} ${eaves + 0.4} L${x + width / 2} ${eaves - 9} L${x + width + 0.5} ${eaves + 0.4}`,
      1.6,
      darker(mood.near, 0.3),
    );
    for (let floor = eaves + 3; floor < shore - 6; floor += 7) {
      for (const side of [0.2, 0.6]) {
        const pane = random.chance(0.4) ? light : mix(mood.near, sky, 0.35);
        pen.fill(box(x + width * side - 0.4, floor - 0.4, 3.8, 4.8), white);
        pen.fill(box(x + width * side, floor, 3, 4), pane);
      }
    }
    x += width;
  }
  const first = Math.round(canvas.height / 2 + ((shore - 50) * Math.min(canvas.width, canvas.height)) / 100);
  for (let row = first; row < canvas.height; row++) {
    const depth = (row - first) / (canvas.height - first);
    const ripple = Math.round(Math.sin(Math.sqrt(depth) * 60) * depth * canvas.width * 0.004);
    canvas.mirror(Math.max(0, 2 * first - row - 1), row, ripple, mix(mood.sky, mood.near, 0.5), 0.3 + depth * 0.3);
  }
};

export const aurora: Scene = (pen, random, time) => {
  const { canvas } = pen;
  const { width, height } = canvas;
  const draft = drawLandscape(canvas, random, { mood: night, hasLake: false });
  canvas.blend(0x0a1434, 0x1d4a63, 0.7);
  for (let star = 0; star < 60; star++) {
    const size = random.between(0.15, 0.45);
    pen.fill(oval(random.between(-60, 160), random.between(-40, 60), size), white, {
      opacity: random.between(0.3, 0.9),
    });
  }
  const [phase, slope] = [random.between(0, 6), random.between(-0.12, 0.12)];
  for (let column = 0; column < width; column++) {
    const x = column / width;
    for (const [offset, color, reach] of [
      [0, 0x54f0a6, 0.34],
      [0.13, 0x7b6cf0, 0.26],
    ] as const) {
      const wave = Math.sin(x * 7 + phase + offset * 20 + time * 2 * Math.PI) * 0.05;
      const foot = Math.round((0.5 - offset + wave + slope * (x - 0.5)) * height);
      const strength = 0.55 + 0.35 * Math.sin(x * 31 + phase * 3 + Math.sin(x * 9) * 3 + time * 2 * Math.PI);
      for (let row = Math.max(0, foot - Math.round(reach * height)); row < foot; row++) {
        const share = 1 - (foot - row) / (reach * height);
        canvas.put(column, row, color, strength * share * share * Math.min(1, (foot - row) / (0.04 * height)));
      }
    }
  }
  hill(pen, { ...draft, near: 0x12303a }, 66);
  hill(pen, { ...draft, near: 0x0a1b28 }, 82);
  hiker(pen.at(44, 70, 0.32), 0x1d3a4a, 0x16303e, 4);
  hiker(pen.at(58, 70.5, 0.32), 0x1d3a4a, 0x16303e, 3);
};

/** The road moves under the van. */
export const van: Scene = (pen, random, time) => {
  const mood = drawLandscape(pen.canvas, random, { hasLake: false });
  hill(pen, mood, 76);
  pen.fill(box(-260, 82, 620, 60), 0x4a5161);
  for (let dash = -16; dash < 22; dash++) pen.fill(box(dash * 16 - time * 32, 91, 8, 1.6), cream);
  const paint = random.pick([coral, amber, 0x1f8a84, sky]);
  const car = pen.at(50, 62 + sway(time * 2) * 0.8, 0.72);
  car.shadow(50, 88, 52, 6);
  car.fill(box(22, 20, 50, 7, 2), 0xb98252);
  car.fill('M10 82 L10 38 Q10 28 20 28 L74 28 Q82 28 86 40 L92 58 L92 82Z', cream);
  car.fill('M10 82 L10 56 L92 56 L92 82Z', paint, { to: darker(paint, 0.1) });
  for (const x of [16, 34, 52]) car.fill(box(x, 36, 15, 14, 3), 0x9fd0de, { to: 0xd6edf2 });
  car.fill('M70 36 L77 36 Q80 37 82 43 L84.5 50 L70 50Z', 0x9fd0de, { to: 0xd6edf2 });
  car.fill(oval(89.5, 64, 2.6, 3.4), light);
  for (const x of [27, 75]) {
    car.fill(oval(x, 82, 9), ink);
    car.fill(oval(x, 82, 4.6), 0xdfe5ea);
    const spoke = car.at(x, 82, 0.1, time * 720);
    spoke.line('M50 18 L50 82 M18 50 L82 50', 8, 0x8a949f);
  }
};
