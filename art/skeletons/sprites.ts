import { dark } from '../draw/colour';
import { gem, line, shape, stroke } from '../draw/ink';
import { type Attributes, at, blur, circle, group, linear, path, radial, radialXY, type Svg, times } from '../draw/svg';
import { WEAPONS } from '../heroes/weapons';
import { QUILL } from '../icons/signs';
import { cutCorners } from '../kit/outline';
import { cardBack } from '../summon/cardBack';

/** A sprite that several skeletons share. The origin of the drawing is its middle. */
export interface Sprite {
  width: number;
  height: number;
  drawing: Svg;
}

const sprite = (width: number, height: number, ...drawing: Svg[]): Sprite => ({
  width,
  height,
  drawing: drawing.join(''),
});
const WHITE = '#ffffff';

const petal = (length: number, width: number, attributes: Attributes): Svg =>
  path(`M0 ${-length}Q${width} ${-length * 0.3} 0 0Q${-width} ${-length * 0.3} 0 ${-length}Z`, attributes);

/** Repeats a drawing around 0,0, evenly rotated. */
const around = (count: number, drawing: (i: number) => Svg): Svg =>
  times(count, i => at(0, 0, drawing(i), 1, (i * 360) / count));

const beam = (length: number, from: number, to: number, opacity: number): Svg =>
  path(`M${-from} 0L${-to} ${-length}L${to} ${-length}L${from} 0Z`, {
    fill: linear([
      [0, WHITE, 0],
      [0.55, WHITE, opacity * 0.55],
      [1, WHITE, opacity],
    ]),
  });

/** A glowing line along a path, brightest in its middle. */
const gleam = (d: string): Svg =>
  group(stroke(d, WHITE, 9, 0.5), { filter: blur(4) }) + stroke(d, WHITE, 5, 0.55) + stroke(d, WHITE, 2);

/** Twelve rays from the middle. Every second one is shorter. */
const rays = (): Svg =>
  around(12, i => beam(i % 2 ? 190 : 236, 3, i % 2 ? 16 : 30, i % 2 ? 0.5 : 0.8)) +
  circle(0, 0, 120, {
    fill: radial([
      [0, WHITE, 0.7],
      [1, WHITE, 0],
    ]),
  });
const SMALL = 0.4;

/**
 * Sprites that the main screen shows. Lights are white, so that a skeleton can tint them, and are meant for additive
 * blending.
 */
export const SPRITES = {
  glow: sprite(
    128,
    128,
    circle(0, 0, 64, {
      fill: radial([
        [0, WHITE, 1],
        [0.18, WHITE, 0.62],
        [0.5, WHITE, 0.2],
        [1, WHITE, 0],
      ]),
    }),
  ),
  /** A star of four points. */
  spark: sprite(
    64,
    64,
    circle(0, 0, 22, {
      fill: radial([
        [0, WHITE, 0.7],
        [1, WHITE, 0],
      ]),
    }),
    around(4, i => petal(i % 2 ? 22 : 31, 4.5, { fill: WHITE })),
  ),
  ring: sprite(
    128,
    128,
    circle(0, 0, 62, {
      fill: radial([
        [0.6, WHITE, 0],
        [0.86, WHITE, 0.5],
        [0.92, WHITE, 1],
        [0.96, WHITE, 0.45],
        [1, WHITE, 0],
      ]),
    }),
  ),
  /** The rays of `LATER_SPRITES`, as large as lights of the city need them. */
  smallRays: sprite(480 * SMALL, 480 * SMALL, at(0, 0, rays(), SMALL)),
  /** Upright. The grip is at 0.787 of the height: the anchor for swinging it. */
  sword: sprite(44, 108, at(0, 31, WEAPONS.sword('#e2503a', '#f0bd55'), 0.62)),
} satisfies Record<string, Sprite>;

/** All others: those of victories, rewards, summons and curtains. */
export const LATER_SPRITES = {
  rays: sprite(480, 480, rays()),
  /** One broad ray that widens upwards from the lower edge. */
  sunRay: sprite(
    96,
    400,
    path('M0 200L-46 -200H46Z', {
      fill: linear([
        [0, WHITE, 0],
        [0.35, WHITE, 0.3],
        [1, WHITE, 0.62],
      ]),
    }),
  ),
  /** A streak that points upwards and is longer above its origin than below. */
  streak: sprite(
    20,
    96,
    petal(46, 9, {
      fill: linear([
        [0, WHITE, 0],
        [1, WHITE, 0.9],
      ]),
    }),
    at(
      0,
      0,
      petal(46, 9, {
        fill: linear([
          [0, WHITE, 0],
          [1, WHITE, 0.9],
        ]),
      }),
      0.55,
      180,
    ),
  ),
  /** The nib of a quill, the emblem of the game. White, to be tinted. */
  nib: sprite(
    28,
    44,
    path('M0 -20L9 4L5 18H-5L-9 4Z', { fill: WHITE }),
    path('M0 -8V10', { fill: 'none', ...line(2, '#7a6a9a') }),
  ),
  feather: sprite(
    34,
    72,
    at(0, 0, shape('M-2 34Q-15 6 -9 -12Q-4 -28 6 -34Q14 -14 10 4Q7 16 0 22L-1 34Z', '#fff1c4', 2.5)),
    stroke('M-1 33Q0 8 5 -26', dark('#f0bd55', 0.35), 2),
  ),
  /** Glowing outlines of an item's frame and of a hero's card. */
  itemEdge: sprite(136, 136, gleam(cutCorners(-52, -52, 104, 104, 13))),
  cardEdge: sprite(166, 210, gleam(cutCorners(-67, -89, 134, 178, 13))),

  cardBack: sprite(134, 178, cardBack(134, 178)),

  /** A blot of night-blue ink with a ragged edge. */
  ink: sprite(
    336,
    336,
    path(blot(150, 22), { fill: '#151c33' }),
    path(blot(143, 22), { fill: radialXY(-30, -40, 200, ['#34426b', '#1e2948', '#151c33']) }),
  ),
  /** The rotating ring of the loading screen. */
  seal: sprite(
    220,
    220,
    circle(0, 0, 98, { fill: 'none', ...line(7, '#5a3a1c') }),
    circle(0, 0, 98, { fill: 'none', ...line(3.5, '#e8bd6a') }),
    around(12, i => at(0, -98, i % 3 ? circle(0, 0, 4, { fill: '#fbeb9f' }) : gem(0, 0, 8, '#f0b12c'))),
  ),
  quill: sprite(
    120,
    150,
    at(0, 0, shape(QUILL, '#f4ead8', 1.3), 2.7),
    at(0, 0, stroke('M-12 22Q-2 0 12 -21', '#b5803f', 1.2), 2.7),
  ),
} satisfies Record<string, Sprite>;

export type SpriteName = keyof typeof SPRITES | keyof typeof LATER_SPRITES;

/** Path data of a circle with a ragged edge. */
function blot(r: number, drops: number): string {
  const point = (k: number, out: number): string => {
    const angle = (k * 2 * Math.PI) / drops;
    return `${(Math.sin(angle) * out).toFixed(1)} ${(-Math.cos(angle) * out).toFixed(1)}`;
  };
  let d = `M${point(0, r)}`;
  for (let i = 0; i < drops; i++) d += `Q${point(i + 0.5, r + 4 + ((i * 7) % 5) * 5)} ${point(i + 1, r)}`;
  return `${d}Z`;
}
