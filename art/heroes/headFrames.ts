/** Frames around players' portraits. A portrait is 121 x 121 units; a frame extends 15 above it and 5 to each side. */
import { type Colour, dark, light } from '../draw/colour';
import { band, gem, line, shape, stroke } from '../draw/ink';
import { AURORA } from '../draw/palette';
import { at, circle, group, linearXY, path, type Stop, type Svg } from '../draw/svg';
import { cutCorners } from '../kit/outline';
import { nibOrnament } from '../kit/plate';
import { star } from '../kit/point';

const HEAD = 121;
const REACH = { top: 15, side: 5, bottom: 2 };
export const HEAD_FRAME = { width: HEAD + 2 * REACH.side, height: HEAD + REACH.top + REACH.bottom };

const edge = (inset: number): string => cutCorners(inset, inset, HEAD - 2 * inset, HEAD - 2 * inset, 15 - inset * 0.5);
const between = (from: number, to: number, fill: string): Svg =>
  path(edge(from) + edge(to), { fill, fillRule: 'evenodd' });

/** The metal border that carries the ornaments. */
const bar = (colour: Colour, shine?: readonly Stop[]): Svg =>
  between(-3, 9.5, dark(colour, 0.8)) +
  between(
    -1,
    8,
    linearXY(
      0,
      0,
      HEAD,
      HEAD,
      shine ?? [light(colour, 0.75), light(colour, 0.15), dark(colour, 0.3), light(colour, 0.25)],
    ),
  ) +
  group(path(edge(3.4), { fill: 'none', stroke: dark(colour, 0.55), strokeWidth: 1.6 }), { opacity: 0.6 });

/** Repeats a drawing at the four corners, rotated by 90 degrees each. */
const corners = (draw: (i: number) => Svg): Svg =>
  [
    [6, 6, 0],
    [HEAD - 6, 6, 90],
    [HEAD - 6, HEAD - 7, 180],
    [6, HEAD - 7, 270],
  ]
    .map(([x, y, angle], i) => at(x, y, draw(i), 1, angle))
    .join('');
/** Adds a mirrored copy on the right side. */
const mirrored = (art: Svg): Svg => art + at(HEAD, 0, art, [-1, 1]);
const crest = (art: Svg): Svg => at(HEAD / 2, 0, art);

const leaf = (x: number, y: number, angle: number, size = 1, colour = '#5db045'): Svg =>
  at(
    x,
    y,
    shape('M0 0C3 -7 11 -9 18 -4C13 4 5 6 0 0Z', colour, 1.8) + stroke('M2 -1L13 -3', dark(colour, 0.6), 1.1),
    size,
    angle,
  );

function flower(x: number, y: number, size: number, colour: Colour): Svg {
  const petals = Array.from({ length: 8 }, (_, i) =>
    at(0, 0, shape('M0 -2C-4 -5 -3 -11 0 -12C3 -11 4 -5 0 -2Z', i % 2 ? colour : light(colour, 0.25), 1.4), 1, i * 45),
  );
  return at(x, y, [...petals, gem(0, 0, 3.6, '#ffc93e')], size);
}

const flame = (x: number, y: number, size: number, lean = 0): Svg =>
  at(
    x,
    y,
    shape('M0 6C-8 5 -9 -4 -4 -10C-3 -6 -1 -6 0 -14C7 -9 9 1 0 6Z', '#f2542a', 2) +
      path('M0 5C-5 4 -5 -2 -1 -6C0 -2 5 0 0 5Z', { fill: '#ffd65a' }),
    size,
    lean,
  );

const feather = (colour: Colour): Svg =>
  shape('M0 2C-7 -6 -7 -22 3 -34C9 -22 9 -6 0 2Z', colour, 2) +
  stroke('M0 5L2 -27', dark(colour, 0.6), 1.4) +
  stroke('M5 -10L2 -7M6 -17L2 -14M-4 -9L0 -5M-4 -17L1 -13', dark(colour, 0.35), 1.1);

const flake = (size: number): Svg => {
  const arm =
    stroke('M0 0V-9M0 -6L-3 -9M0 -6L3 -9', '#2d5f96', 4.2) + stroke('M0 0V-9M0 -6L-3 -9M0 -6L3 -9', '#f4fcff', 2);
  return at(
    0,
    0,
    [0, 60, 120, 180, 240, 300].map(angle => at(0, 0, arm, 1, angle)),
    size,
  );
};

const sun = (): Svg =>
  [-66, -44, -22, 0, 22, 44, 66]
    .map(angle => at(0, 3, shape('M-3.4 -9L0 -19L3.4 -9Z', '#ffd257', 1.8), 1, angle))
    .join('') +
  path('M-11 4A11 11 0 0 1 11 4Z', { fill: linearXY(0, -8, 0, 5, ['#fff7c8', '#ffb52e']), ...line(2.2, '#7a3d08') });

const wave = (): Svg =>
  shape('M-8 14C-9 2 -3 -9 9 -10C17 -10 19 -2 13 1C12 -3 7 -4 4 0C1 5 4 10 12 11C4 16 -3 16 -8 14Z', '#56b8f2', 2) +
  stroke('M-4 8C-4 0 0 -5 7 -6', '#e9fbff', 2);

const mushroom = (x: number, y: number, size: number, lean: number): Svg =>
  at(
    x,
    y,
    shape('M-3 0L-2 -9H3L4 0Z', '#f3e2c2', 1.7) +
      shape('M-10 -8C-9 -18 9 -18 11 -8C5 -5 -4 -5 -10 -8Z', '#d9503a', 1.9) +
      circle(-3, -11, 1.7, { fill: '#fff3dc' }) +
      circle(4, -12, 1.4, { fill: '#fff3dc' }),
    size,
    lean,
  );

/** The position gives the number in the file name. */
const FRAMES: readonly (() => Svg)[] = [
  /** Moor wood: bark, moss and what grows on it. */
  () =>
    bar('#a56f3c') +
    stroke('M14 3H50M62 4.6H106M3 20V66M4.6 78V100M118 22V58M116.5 70V104M16 116.5H60M74 118H104', '#5a3517', 1.5) +
    corners(i => (i % 2 ? '' : leaf(-4, 4, -32, 0.95, '#7da648') + leaf(2, 0, 12, 0.8, '#94bb55'))) +
    mushroom(HEAD - 16, 2, 0.95, 8) +
    mushroom(HEAD - 29, 2, 0.66, -10),
  /** Green leaves. */
  () =>
    bar('#4f9a3e') +
    mirrored(
      [
        [4, 22, -70],
        [4, 46, -100],
        [4, 70, -75],
        [5, 94, -105],
        [17, 4, 190],
        [32, 3, -20],
        [47, 4, 200],
      ]
        .map(([x, y, angle], i) => leaf(x, y, angle, 0.72, i % 2 ? '#7cc455' : '#58a83f'))
        .join(''),
    ) +
    crest(leaf(0, 5, -150, 1.15) + leaf(0, 5, -30, 1.15, '#6fbd4c') + gem(0, 1, 5.5, '#f2503c')),
  /** Blue tide. */
  () =>
    bar('#2f86e8') +
    at(9, HEAD - 16, wave(), 0.95) +
    at(HEAD - 9, HEAD - 16, wave(), [-0.95, 0.95]) +
    crest(
      shape('M-17 6C-17 -8 -8 -13 0 -13C8 -13 17 -8 17 6C8 10 -8 10 -17 6Z', '#f6d9c8', 2.2) +
        stroke('M0 6V-10M-6 6L-9 -7M6 6L9 -7', '#c98a72', 1.6) +
        gem(0, 4, 5, '#dff6ff'),
    ),
  /** Moor asters. */
  () =>
    bar('#e2b04e') +
    leaf(16, 6, -165, 0.8) +
    leaf(24, 4, 8, 0.8) +
    leaf(HEAD - 14, HEAD - 8, 20, 0.62) +
    leaf(HEAD - 24, HEAD - 6, 188, 0.8) +
    flower(12, 10, 1.06, '#9a5be0') +
    flower(30, 3, 0.72, '#c07bee') +
    flower(4, 29, 0.64, '#c07bee') +
    flower(HEAD - 11, HEAD - 13, 0.92, '#9a5be0') +
    flower(HEAD - 28, HEAD - 6, 0.62, '#c07bee'),
  /** Daybreak. */
  () =>
    bar('#f2bd42') +
    crest(sun()) +
    corners(() => shape('M-7 -5H14L6 3L2 7L-7 15Z', '#ffe08a', 2) + gem(1, 1, 3.4, '#ff8a3c')),
  /** Blaze. */
  () =>
    bar('#c9352b') +
    mirrored(flame(6, 7, 0.95, -16) + flame(21, 3, 0.72, -6) + flame(36, 3, 0.6) + flame(3, 24, 0.6, -12)) +
    crest(flame(0, 3, 1.12)) +
    mirrored(gem(6, HEAD - 7, 5, '#ffb03a')),
  /** Starlight. */
  () =>
    bar('#6f7be8', AURORA) +
    crest(
      shape('M-13 -9C-14 4 -3 10 8 5C0 5 -7 -2 -4 -13C-9 -13 -12 -12 -13 -9Z', '#ffe9a2', 2.2) +
        at(7, -5, star('gold', 0.62)),
    ) +
    mirrored(at(7, 8, star('gold', 0.66))) +
    at(7, HEAD - 8, star('violet', 0.6)) +
    at(HEAD - 7, HEAD - 8, star('violet', 0.6)) +
    mirrored(at(3, 60, star('gold', 0.36))),
  /** Quill and ink. */
  () =>
    bar('#3c5293') +
    path(edge(3.4), { fill: 'none', stroke: '#f0c766', strokeWidth: 2 }) +
    corners(() => shape('M-7 -5H14L6 3L2 7L-7 15Z', '#eebb55', 2)) +
    crest(
      at(-4, 7, feather('#f4f0e2'), 0.62, -62) + at(4, 7, feather('#8fb2ee'), 0.62, 62) + at(0, 0, nibOrnament(0.62)),
    ),
  /** Frost. */
  () =>
    bar('#8fc9ee') +
    [14, 26, 37, 86, 97, 108]
      .map((x, i) => at(x, 8, shape(`M-4 0H4L0 ${[13, 19, 10, 11, 20, 14][i]}Z`, '#e2f6ff', 1.5)))
      .join('') +
    band('M20 1H101', '#f2fbff', 5) +
    crest(circle(0, -1, 13, { fill: '#4a8fce', ...line(2.2, '#1c3f70') }) + at(0, -1, flake(0.95))) +
    mirrored(at(6, HEAD - 8, flake(0.8))),
];

export const HEAD_FRAMES = FRAMES.length;

export const headFrame = (number: number): Svg => at(REACH.side, REACH.top, FRAMES[number - 1]());
