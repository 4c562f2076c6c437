/** Small objects for streets and squares. The origin is the middle of the foot. */
import { type Colour, dark, light } from '../../draw/colour';
import { band, gem, line, shade, shape, stroke } from '../../draw/ink';
import { oneDecimal, rng } from '../../draw/random';
import { at, circle, ellipse, linearXY, path, rect, type Svg, times } from '../../draw/svg';
import { glow } from '../sky';

const WOOD = '#a9764a';

export function stones(seed = 3, rock: Colour = '#a5838a'): Svg {
  const random = rng(seed);
  return [0, 1, 2]
    .map(i => {
      const [left, w, h] = [i * 24 - 40 + random() * 8, 22 + random() * 18, 14 + random() * 16].map(oneDecimal);
      return shape(`M${left} 0L${left + w * 0.18} ${-h * 0.8}L${left + w * 0.6} ${-h}L${left + w} 0Z`, rock, 2.6);
    })
    .join('');
}

export function bush(colour: Colour = '#5f9e44', berries?: Colour): Svg {
  const puffs = [
    [-20, -9, 13],
    [18, -9, 14],
    [0, -17, 17],
  ];
  const coat = (fill: Colour, grow: number, up: number) =>
    puffs.map(([x, y, r]) => circle(x - up * 3, oneDecimal(y - up * 4), oneDecimal(r * grow), { fill })).join('');
  const dots = [-18, -4, 10, 22].map((x, i) => circle(x, -12 - (i % 2) * 8, 3, { fill: berries })).join('');
  return (
    coat(dark(colour, 0.7), 1.14, 0) + coat(colour, 1, 0) + coat(light(colour, 0.35), 0.55, 1) + (berries ? dots : '')
  );
}

export function fence(posts: number): Svg {
  const w = posts * 24;
  const d = `${times(posts + 1, i => `M${i * 24} 0V-24`)}M-6 -18H${w + 6}M-6 -8H${w + 6}`;
  return stroke(d, '#5c3b28', 6) + stroke(d, '#c29a68', 3);
}

export const barrel = (): Svg =>
  shape('M-12 0C-17 -10 -17 -20 -12 -30H12C17 -20 17 -10 12 0Z', WOOD, 2.6) +
  stroke('M-15 -8H15M-15 -22H15', '#5a4a58', 3.4) +
  ellipse(0, -30, 12, 4, { fill: light(WOOD, 0.3), ...line(2.2, dark(WOOD, 0.75)) });

export const crate = (colour: Colour = '#c29056'): Svg =>
  shape('M-15 0V-28H15V0Z', colour, 2.6) + stroke('M-15 -28L15 0M-15 0L15 -28', dark(colour, 0.45), 3, 0.8);

export const sack = (): Svg =>
  shape('M-13 0C-19 -12 -12 -20 -6 -24L-9 -32H9L6 -24C12 -20 19 -12 13 0Z', '#d8bd92', 2.6) +
  stroke('M-6 -24H6', '#8a5a3a', 3);

export const bench = (): Svg => band('M-26 -14H26', '#b07a48', 5) + stroke('M-20 -12V0M20 -12V0', '#5a3a2a', 5);

export const signpost = (): Svg =>
  stroke('M0 0V-62', '#5a3a2a', 6) +
  shape('M-4 -58H26L36 -50L26 -42H-4Z', WOOD, 2.6) +
  shape('M4 -38H-24L-33 -31L-24 -24H4Z', light(WOOD, 0.25), 2.6);

export function cart(load: Colour = '#e8853a'): Svg {
  const wheel = (x: number): Svg =>
    circle(x, -11, 12, { fill: 'none', ...line(7, '#4a2f24') }) +
    circle(x, -11, 12, { fill: 'none', ...line(3.4, '#c29056') }) +
    stroke(`M${x - 10} -11h20M${x} -21v20`, '#8a5a3a', 3);
  const goods = [-24, -9, 7, 22].map((x, i) =>
    circle(x, -38 - (i % 2) * 4, 9, { fill: i % 2 ? light(load, 0.3) : load, ...line(2, '#4a2a1c') }),
  );
  return (
    goods.join('') +
    shape('M-40 -36H38L32 -14H-34Z', WOOD, 3) +
    stroke('M38 -32L66 -24', '#5a3a2a', 5) +
    wheel(-20) +
    wheel(20)
  );
}

export const tent = (cloth: Colour = '#c8503a'): Svg =>
  [
    shape('M-52 0L0 -72L52 0Z', cloth, 3, 20),
    shade('M0 -72L52 0H18Z', 0.22),
    path('M-14 0L0 -52L14 0Z', { fill: '#3a2238', ...line(2.6, dark(cloth, 0.7)) }),
    stroke('M-34 -24L-52 0M34 -24L52 0', light(cloth, 0.6), 2.6, 0.7),
    gem(0, -74, 5, '#f0bd55'),
  ].join('');

/** About 110 high. */
export const campfire = (): Svg =>
  [
    ellipse(0, 0, 52, 12, { fill: '#3a2a3c' }),
    stroke('M-36 0L28 -18M-28 -18L36 0', '#4a2a28', 15),
    stroke('M-36 -2L28 -20M-28 -20L36 -2', '#a8704a', 7),
    shape('M-32 -14C-50 -56 -16 -66 -10 -116C22 -88 14 -70 26 -78C46 -48 42 -30 28 -14Z', '#ff8a2a', 3.4),
    path('M-15 -14C-24 -40 0 -48 2 -76C20 -52 24 -34 14 -14Z', { fill: '#fff0a0' }),
  ].join('');

/** A banner with a nib, the emblem of the game. */
export const banner = (cloth: Colour = '#7a48b8'): Svg =>
  stroke('M0 0V-104', '#5a3a2a', 5) +
  stroke('M-4 -100H34', '#5a3a2a', 4) +
  shape('M4 -98H32V-44L18 -54L4 -44Z', cloth, 2.8) +
  path('M18 -90C23 -82 25 -76 22 -70L18 -64L14 -70C11 -76 13 -82 18 -90Z', { fill: '#fbeb9f' }) +
  gem(0, -106, 4.5, '#f0bd55');

/** Standing stone with a glowing rune. */
export const runeStone = (light0: Colour = '#8fe6ff', h = 66): Svg =>
  glow(0, -h * 0.6, 40, light0, 0.4) +
  shape(`M-15 0L-17 ${-h * 0.7}L-5 ${-h}L12 ${-h * 0.86}L16 0Z`, '#8f86a8', 3) +
  shade(`M4 0L6 ${-h * 0.9}L12 ${-h * 0.86}L16 0Z`) +
  stroke(`M-3 ${-h * 0.7}L4 ${-h * 0.56}L-4 ${-h * 0.44}L3 ${-h * 0.3}`, light0, 3.4);

/** Broken, fluted column of a ruined temple. */
export const column = (h = 70, stone: Colour = '#d8c6be'): Svg =>
  shape(`M-17 0V-8H17V0Z`, stone, 2.6) +
  shape(`M-12 -8V${-h + 6}L-5 ${-h - 3}L3 ${-h + 5}L12 ${-h - 6}V-8Z`, stone, 2.8, 10) +
  stroke(`M-4 -12V${-h + 8}M4 -12V${-h + 8}`, dark(stone, 0.35), 2.2, 0.7);

export const crystals = (colour: Colour = '#6fd8ff', scale = 1): Svg =>
  at(
    0,
    0,
    glow(0, -18, 40, colour, 0.5) +
      shape('M-20 0L-26 -18L-17 -30L-9 -16L-8 0Z', colour, 2.4) +
      shape('M8 0L10 -20L19 -30L26 -14L20 0Z', colour, 2.4) +
      shape('M-10 0L-11 -32L1 -50L12 -30L10 0Z', light(colour, 0.15), 2.6) +
      stroke('M1 -46V-4', '#ffffff', 2.2, 0.7),
    scale,
  );

/** Bare tree for the ground around the old temple. */
export const deadTree = (colour: Colour = '#5d4a5c'): Svg => {
  const wood =
    'M0 0C-4 -24 4 -40 -2 -62M-1 -34C-14 -46 -24 -48 -30 -64M-20 -52' +
    'L-34 -52M-2 -50C10 -60 18 -64 22 -84M14 -68L30 -70M-2 -62L-10 -86';
  return stroke(wood, dark(colour, 0.7), 10) + stroke(wood, colour, 5.5);
};

export const reeds = (seed = 2): Svg => {
  const random = rng(seed);
  return times(7, i => {
    const x = oneDecimal(i * 6 - 18);
    const h = oneDecimal(20 + random() * 22);
    return (
      stroke(`M${x} 0Q${x + 1} ${-h * 0.6} ${x + 4} ${-h}`, '#4f7a4a', 3) +
      (i % 2 ? stroke(`M${x + 3} ${-h + 9}L${x + 4} ${-h}`, '#8a5a3a', 5) : '')
    );
  });
};

export const mushrooms = (colour: Colour = '#d8503a'): Svg =>
  [
    [-9, 13, 0.8],
    [8, 19, 1.1],
  ]
    .map(
      ([x, h, s]) =>
        shape(`M${x - 3} 0V${-h}H${x + 3}V0Z`, '#f0e2c8', 2) +
        shape(
          `M${x - 11 * s} ${-h}C${x - 9 * s} ${-h - 15 * s} ${x + 9 * s} ${-h - 15 * s} ${x + 11 * s} ${-h}Z`,
          colour,
          2.4,
        ) +
        circle(x - 3, -h - 5, 2, { fill: '#fff' }),
    )
    .join('');

export const hay = (): Svg =>
  shape('M-26 0C-34 -22 -18 -42 0 -44C18 -42 34 -22 26 0Z', '#e2b04a', 2.8) +
  stroke(
    'M-16 -6C-14 -20 -8 -30 -2 -36M2 -4C6 -18 6 -26 4 -34M16 -8C16 -16 14 -24 10 -30',
    dark('#e2b04a', 0.35),
    2.4,
    0.8,
  );

/** Stone bridge, `w` wide, with its road at y = -`h`. */
export function bridge(w: number, h = 26, stone: Colour = '#cbb3aa'): Svg {
  const from = -w / 2;
  const to = w / 2;
  const arch = `M${from - 26} 8C${from} ${-h} ${to} ${-h} ${to + 26} 8`;
  return (
    shape(
      `M${from - 30} 14C${from} ${-h - 16} ${to} ${-h - 16} ${to + 30} 14` +
        `H${to + 4}C${to - 8} ${-h * 0.2} ${from + 8} ${-h * 0.2} ${from - 4} 14Z`,
      stone,
      3,
      70,
    ) + stroke(arch, light(stone, 0.55), 4, 0.8)
  );
}

/** Planks and ropes from 0,0 to x, y. */
export function ropeBridge(x: number, y: number): Svg {
  const sag = 22;
  const rope = (up: number): string => `M0 ${-up}Q${x / 2} ${y / 2 + sag - up} ${x} ${y - up}`;
  const count = Math.round(x / 12);
  const planks = Array.from({ length: count + 1 }, (_, i) => {
    const t = i / count;
    const [px, py] = [x * t, y * t + sag * 2 * t * (1 - t)].map(oneDecimal);
    return { d: `M${px} ${py - 4}v9`, post: i % 3 === 0 ? `M${px} ${py}v-22` : '' };
  });
  return (
    stroke(planks.map(one => one.post).join(''), '#5a3a2a', 2.4) +
    stroke(rope(22), '#5a3a2a', 4) +
    stroke(rope(22), '#d8bd92', 2) +
    stroke(planks.map(one => one.d).join(''), '#4a2f24', 12) +
    stroke(planks.map(one => one.d).join(''), '#b98a5c', 8)
  );
}

export function windmill(): Svg {
  const sail = (degrees: number): Svg =>
    at(
      0,
      -106,
      stroke('M0 0V-74', '#5a3a2a', 5) +
        shape('M3 -20H22V-72H3Z', '#f4e6cc', 2.4) +
        stroke('M3 -38H22M3 -54H22', '#b98a5c', 2),
      1,
      degrees,
    );
  return [
    shape('M-34 0L-22 -96H22L34 0Z', '#e8d2b0', 3.2, 10),
    shade('M8 -96H22L34 0H14Z', 0.18),
    shape('M-28 -94C-24 -126 24 -126 28 -94Z', '#b9503a', 3),
    path('M-10 0V-26A10 10 0 0 1 10 -26V0Z', { fill: '#5a3a2a', ...line(2.6, '#3a2238') }),
    path('M-7 -50V-64A7 7 0 0 1 7 -64V-50Z', { fill: '#ffc04c', ...line(2.6, '#5a3220') }),
    ...[20, 110, 200, 290].map(sail),
    gem(0, -106, 6, '#f0bd55'),
  ].join('');
}

/** Stone statue of a hero. */
export const statue = (stone: Colour = '#b9b0c4'): Svg =>
  [
    shape('M-22 0V-20H22V0Z', dark(stone, 0.1), 2.8),
    shape('M-15 -20V-28H15V-20Z', stone, 2.6),
    shape('M-13 -28C-16 -52 -13 -70 -8 -78H8C13 -70 16 -52 13 -28Z', stone, 2.8),
    circle(0, -88, 10, { fill: light(stone, 0.25), ...line(2.6, dark(stone, 0.75)) }),
    stroke('M11 -72L24 -60V-112', dark(stone, 0.7), 7),
    stroke('M11 -72L24 -60V-112', light(stone, 0.3), 3.4),
    shade('M2 -28V-78H8C13 -70 16 -52 13 -28Z'),
  ].join('');

export const waterfall = (x: number, top: number, foot: number, w: number): Svg =>
  path(
    `M${x - w * 0.42} ${top}C${x - w * 0.5} ${top + 16} ${x - w * 0.46} ${foot - 30} ${x - w * 0.6} ${foot}` +
      `H${x + w * 0.6}C${x + w * 0.46} ${foot - 30} ${x + w * 0.5} ${top + 16} ${x + w * 0.42} ${top}Z`,
    {
      fill: linearXY(0, top, 0, foot, ['#6fc0ee', [0.2, '#f4fdff'], [0.6, '#8fd2f2'], '#eafaff']),
      ...line(2.5, '#4f86b8'),
    },
  ) + stroke(`M${x - w * 0.2} ${top + 12}V${foot - 12}M${x + w * 0.18} ${top + 20}V${foot - 4}`, '#ffffff', 4.5, 0.85);

export const pool = (rx: number, ry: number, water: Colour = '#5fb6e6'): Svg =>
  [
    ellipse(0, 5, rx + 9, ry + 8, { fill: '#6f5a52' }),
    ellipse(0, 2, rx + 8, ry + 6, { fill: '#d8c3a4' }),
    ellipse(0, 0, rx, ry, {
      fill: linearXY(0, -ry, 0, ry, [light(water, 0.5), [0.4, water], dark(water, 0.35)]),
      ...line(3, dark(water, 0.6)),
    }),
    stroke(
      `M${-rx * 0.5} ${-ry * 0.25}h${rx * 0.5}` +
        `M${rx * 0.2} ${ry * 0.2}h${rx * 0.4}M${-rx * 0.3} ${ry * 0.5}h${rx * 0.28}`,
      '#fff',
      3,
      0.6,
    ),
  ].join('');

export const flowerBed = (w: number, colours: readonly Colour[] = ['#e8607a', '#ffd86a', '#fff']): Svg => {
  const random = rng(w);
  const heads = Array.from({ length: Math.round(w / 8) }, (_, i) => {
    const x = oneDecimal(i * 8 - w / 2 + random() * 5);
    const y = oneDecimal(-5 - random() * 9);
    return (
      stroke(`M${x} 0V${y}`, '#4f8a3a', 2.4) +
      circle(x, y, 4.2, { fill: colours[i % colours.length], ...line(1.4, '#5a2a44') })
    );
  });
  return rect(oneDecimal(-w / 2 - 5), -4, w + 8, 9, 4, { fill: '#7a5a48', ...line(2, '#4a2f2c') }) + heads.join('');
};
