import { type Colour, dark, light, mix } from '../draw/colour';
import { band, gem, line, shape, stroke } from '../draw/ink';
import { at, circle, ellipse, mirrored, path, type Svg } from '../draw/svg';
import { wings } from './body/behind';
import type { FullLook } from './look';

const WOOD = '#8a5a3a';
const IRON = '#6a7290';
const PAPER = '#f6e8c6';

/** Shapes that spread out like a fan: angle from straight up, distance, size. */
const fan = (places: number[][], art: (i: number) => Svg): Svg =>
  places.map(([angle, far, size = 1], i) => at(0, 0, at(0, -far, art(i), size), 1, angle)).join('');
/** Places for `fan` along one shoulder. */
const SHOULDER = [
  [30, 56, 1.1],
  [54, 54],
  [78, 46, 0.85],
];

const FEATHER = 'M0 14C-13 0 -14 -32 0 -62C14 -32 13 0 0 14Z';
const FLAME =
  'M0 20C-26 8 -22 -16 -12 -30C-10 -20 -6 -18 -3 -22C-8 -40 0 -56 10 -66C8 -46 24 -34 20 -8C18 8 10 16 0 20Z';
const CRYSTAL = 'M-12 14L-14 -30L0 -64L13 -28L11 14Z';
const EAR = 'M0 10C-9 0 -10 -16 -6 -26L-10 -30L-4 -34L0 -46L4 -34L10 -30L6 -26C10 -16 9 0 0 10Z';

const arrows = (colour: Colour): Svg =>
  [-9, 0, 9]
    .map(
      (x, i) =>
        stroke(`M${x} -30V-56`, WOOD, 3) + at(x, -58 - (i % 2) * 9, shape('M-6 12V-6L0 -14L6 -6V12L0 6Z', colour, 2.2)),
    )
    .join('');
const hilt = (colour: Colour, trim: Colour): Svg =>
  shape('M-5 10H5V-22H-5Z', dark(colour, 0.4), 2.4) + band('M-14 10H14', trim, 5) + gem(0, -26, 6, trim);
const toadstool =
  shape('M-7 18H7L5 -8H-5Z', PAPER, 2.4) +
  shape('M-26 -4C-24 -30 24 -30 26 -4C12 4 -12 4 -26 -4Z', '#d8503c', 2.6) +
  circle(-10, -13, 4.4, { fill: PAPER }) +
  circle(7, -16, 5, { fill: PAPER }) +
  circle(17, -8, 3, { fill: PAPER });

/**
 * What heroes wear or carry on the back, as seen from the front, behind the shoulders. 0,0 is the middle of the
 * shoulders. Single things stand on the left, where busts have room.
 */
const BACKS = {
  /** Hidden by the shoulders. */
  cape: () => '',
  feathers: (colour, trim) =>
    mirrored(fan(SHOULDER, i => shape(FEATHER, i % 2 ? mix(colour, trim, 0.5) : dark(colour, 0.45), 2.8))),
  tatters: () => '',
  train: (_colour, trim) =>
    shape('M-66 -4C-74 -34 -44 -44 -30 -34H32C46 -44 78 -34 70 -4C40 -16 -36 -16 -66 -4Z', '#f7eee0', 2.8) +
    [-54, -36, 40, 58].map(x => ellipse(x, -20, 2.6, 4.6, { fill: dark(trim, 0.7) })).join(''),
  scarf: colour =>
    shape('M-24 -18C-48 -34 -62 -20 -92 -38C-84 -24 -88 -14 -98 -6C-70 4 -50 -4 -26 2Z', dark(colour, 0.12), 2.8),
  shawl: colour =>
    stroke('M-92 34C-70 10 -96 -40 -62 -84C-30 -122 34 -122 64 -84C98 -40 72 10 94 34', dark(colour, 0.6), 17) +
    stroke('M-92 34C-70 10 -96 -40 -62 -84C-30 -122 34 -122 64 -84C98 -40 72 10 94 34', light(colour, 0.3), 11),
  wings,
  petals: colour =>
    mirrored(
      shape('M10 -4C30 -60 66 -92 96 -78C108 -52 74 -14 10 -4Z', light(colour, 0.45), 2.8) +
        shape('M10 0C40 -12 84 -8 90 18C82 42 40 34 10 0Z', light(colour, 0.2), 2.8) +
        stroke('M18 -12C42 -30 66 -56 84 -66M20 0C44 4 62 10 78 18', '#fff', 2.4, 0.6),
    ),
  tail: (_colour, _trim, skin) =>
    shape('M-20 30C-60 44 -100 10 -90 -38C-86 -62 -70 -74 -58 -84C-58 -60 -44 -50 -46 -26C-48 -8 -36 6 -16 8Z', skin) +
    shape('M-90 -40C-86 -62 -70 -74 -58 -84C-58 -68 -50 -58 -47 -44L-58 -50L-66 -36L-76 -48Z', '#fff6e6', 2.4),
  crystals: colour => mirrored(fan(SHOULDER, () => shape(CRYSTAL, mix(light(colour, 0.6), '#7fe8ff', 0.6), 2.8))),
  tusks: () => mirrored(shape('M30 0C60 4 86 -10 90 -44C92 -70 82 -88 70 -100C72 -70 66 -44 34 -30Z', '#f0e2c0')),
  boughs: () =>
    mirrored(
      stroke('M30 -6C56 -20 62 -44 66 -70M56 -30L82 -44', dark(WOOD, 0.6), 12) +
        stroke('M30 -6C56 -20 62 -44 66 -70M56 -30L82 -44', WOOD, 7) +
        shape(
          'M46 -76C40 -100 62 -114 74 -102C92 -104 96 -82 84 -72C74 -60 54 -62 46 -76ZM74 -46C74 -62 98 -62 98 -46C98 -32 78 -30 74 -46Z',
          '#6fae3c',
          2.6,
        ),
    ),
  mushrooms: () =>
    at(-66, -34, toadstool, 1.25, -18) + at(-92, -6, toadstool, 0.8, -30) + at(72, -32, toadstool, 0.95, 18),
  fin: colour =>
    mirrored(
      shape('M20 10L96 -70L84 -34L98 -30L82 -8L90 8L60 16Z', colour) +
        stroke('M30 6L80 -50M36 10L78 -14', dark(colour, 0.5), 2.4),
    ),
  flames: () =>
    mirrored(fan(SHOULDER, () => shape(FLAME, '#ff9a2e', 2.8) + at(1, 4, path(FLAME, { fill: '#ffe27a' }), 0.5))),
  quiver: colour =>
    at(
      -58,
      -14,
      arrows(light(colour, 0.35)) + shape('M-17 -36H17L12 50H-12Z', WOOD) + band('M-16 -30H16', '#f0bd55', 5),
      1.1,
      -26,
    ),
  anchor: () =>
    at(
      -54,
      -20,
      circle(0, -76, 11, { fill: 'none', ...line(11, dark(IRON, 0.75)) }) +
        circle(0, -76, 11, { fill: 'none', ...line(5.5, IRON) }) +
        shape('M-7 40V-66H7V40Z', IRON) +
        shape('M-30 -52H30V-41H-30Z', WOOD, 2.6),
      1,
      -26,
    ),
  furnace: (_colour, trim) =>
    circle(-70, -98, 13, { fill: '#fff', opacity: 0.3 }) +
    circle(-84, -116, 9, { fill: '#fff', opacity: 0.2 }) +
    shape('M-82 20V-70H-58V20Z', IRON) +
    shape('M-80 22V-10C-60 -24 20 -24 40 -10V22Z', IRON) +
    shape('M-88 -82H-52V-68H-88Z', trim, 2.6) +
    band('M-82 -34H-58', trim, 4),
  gate: (colour, trim) =>
    shape('M-86 34V-40C-80 -92 -40 -116 0 -120C40 -116 80 -92 86 -40V34Z', trim) +
    path('M-76 34V-38C-70 -82 -36 -104 0 -108C36 -104 70 -82 76 -38V34Z', { fill: dark(colour, 0.75) }) +
    stroke('M-62 34V-66M62 34V-66M-76 -30H76', dark(IRON, 0.6), 11) +
    stroke('M-62 34V-66M62 34V-66M-76 -30H76', IRON, 6),
  scroll: (colour, trim) =>
    at(
      0,
      -18,
      shape('M-88 -13H88V13H-88Z', PAPER) +
        shape('M-98 -6H-88V6H-98ZM88 -6H98V6H88Z', trim, 2.4) +
        shape('M-66 -14H-52V14H-66ZM52 -14H66V14H52Z', colour, 2),
      1,
      24,
    ),
  books: (colour, trim) =>
    ['#8c3b3b', colour, '#4a4f86']
      .map((cover, i) =>
        at(
          -70 + (i % 2) * 7,
          -8 - i * 21,
          shape('M-26 -10H40V10H-26Z', cover, 2.6) + path('M-24 -5H30V5H-24Z', { fill: PAPER }),
        ),
      )
      .join('') + band('M-62 4V-62', trim, 4),
  banner: (colour, trim) =>
    band('M-44 20L-58 -132', WOOD, 5) +
    shape('M-56 -126L-98 -118L-94 -50L-82 -62L-72 -46L-62 -58L-50 -52Z', colour) +
    band('M-97 -112L-56 -120', trim, 3) +
    at(-75, -86, shape('M0 -14L6 -4L14 0L6 5L0 15L-6 5L-14 0L-6 -4Z', light(colour, 0.7), 2)),
  oar: colour =>
    at(
      -30,
      -10,
      band('M0 40V-60', WOOD, 8) + shape('M-14 -50C-18 -80 -14 -100 0 -112C14 -100 18 -80 14 -50Z', colour),
      1,
      -36,
    ),
  sheaf: (_colour, trim) =>
    at(
      -54,
      0,
      fan(
        [
          [-34, 44],
          [-12, 56, 1.15],
          [12, 52],
          [34, 40],
        ],
        () => stroke('M0 10V50', '#d99a2e', 4) + shape(EAR, light(trim, 0.2), 2.4),
      ),
      1,
      -20,
    ),
  scallop: () =>
    mirrored(
      fan(SHOULDER, i => shape('M-6 40L-20 -22C-14 -36 14 -36 20 -22L6 40Z', i % 2 ? '#ffd6cc' : '#f79a9a', 2.6)),
    ),
  pack: colour =>
    shape('M-78 -34C-92 -34 -92 4 -78 4H78C92 4 92 -34 78 -34Z', PAPER) +
    stroke('M-80 -24C-86 -20 -86 -8 -78 -8', dark(PAPER, 0.5), 2.4) +
    band('M-60 -34V4M60 -34V4', colour, 7),
  blades: (colour, trim) => mirrored(at(66, -42, hilt(colour, trim), 1.15, 38)),
  sun: (_colour, trim) =>
    at(
      0,
      -62,
      fan(
        Array.from({ length: 12 }, (_, i) => [i * 30, 84, i % 2 ? 0.8 : 1.1]),
        () => shape('M-11 8L0 -22L11 8Z', trim, 2.6),
      ) +
        circle(0, 0, 76, { fill: 'none', ...line(15, dark(trim, 0.75)) }) +
        circle(0, 0, 76, { fill: 'none', ...line(9, trim) }),
    ),
  drum: (colour, trim) =>
    at(
      -66,
      -8,
      ellipse(0, 0, 34, 42, { fill: trim, ...line(3, dark(trim, 0.75)) }) +
        ellipse(-4, 0, 27, 36, { fill: PAPER, ...line(2.4, dark(colour, 0.6)) }),
      1,
      14,
    ),
} satisfies Record<string, (colour: Colour, trim: Colour, skin: Colour) => Svg>;
export type BackName = keyof typeof BACKS;

export const drawBacks = ({ back, colour, trim, skin }: FullLook): Svg =>
  back.map(name => BACKS[name](colour, trim, skin)).join('');
