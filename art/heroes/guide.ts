import { dark } from '../draw/colour';
import { band, INK, line, shape, softGradient, stroke } from '../draw/ink';
import { rimLight } from '../draw/relief';
import { at, clipped, ellipse, group, path, type Svg } from '../draw/svg';
import { nibOrnament } from '../kit/plate';
import { clothes } from './body/clothes';
import type { Held } from './body/held';
import { lit } from './body/ink';
import { arm, leg } from './body/limbs';
import { type Side, Stance } from './body/stance';
import { Trunk } from './body/trunk';
import { warm } from './face';
import { HAIR } from './hair';
import { head } from './head';
import { withDefaults } from './look';
import { type Action, POSES } from './poses';
import { WEAPONS } from './weapons';

const VIOLET = '#8a63d8';
const NAVY = '#3f55a4';
const GOLD = '#f0bd55';

/** The character of the beginner's guide: ink-blue hair, a heather behind the ear, a quill in the hand. */
const LOOK = withDefaults({
  hair: 'twins',
  hairColour: '#4a4fa0',
  iris: '#8a5ae0',
  mood: 'smile',
  colour: NAVY,
  outfit: 'robe',
  build: 'slim',
  trim: GOLD,
  rim: '#ffd9a0',
});
const { skin } = LOOK;

/**
 * Adds the outline and the rim light. SVG sizes a filter's area without the strokes and would cut them off, so an
 * invisible `box` widens it.
 */
const inked = (box: string, ...art: Svg[]): Svg =>
  group([path(box, { fill: INK, opacity: 0 }), ...art], { filter: rimLight(LOOK.rim) });

const heather = (): Svg => {
  const bell = (x: number, y: number, size: number, turn: number, colour: string): Svg =>
    at(x, y, shape('M0 -5C5 -5 7 0 6 6L3 4.5L0 7L-3 4.5L-6 6C-7 0 -5 -5 0 -5Z', colour, 1.8), size, turn);
  return (
    stroke('M-2 22Q-4 0 4 -26', '#3f7a3a', 3) +
    shape('M-3 12Q-16 8 -18 -2Q-8 0 -3 12Z', '#5da648', 1.8) +
    bell(-8, 4, 1.1, 50, '#b06be4') +
    bell(8, 0, 1.1, -50, '#c98af0') +
    bell(-7, -9, 1, 62, '#c98af0') +
    bell(9, -13, 0.95, -60, '#b06be4') +
    bell(-3, -20, 0.85, 30, '#d9a6f6') +
    bell(5, -27, 0.8, 4, '#e6c2fa')
  );
};

/** Fingers that grip an edge from behind. */
export const fingers = (): Svg =>
  [-13, 0, 13]
    .map(
      (x, i) =>
        `M${x - 6} -5C${x - 6} -11 ${x + 6} -11 ${x + 6} -5V${i === 1 ? 11 : 8}C${x + 5} 15 ${x - 5} 15 ${x - 6} 8Z`,
    )
    .map(d => path(d, { fill: softGradient(skin), ...line(2.6, dark(warm(skin, 0.3), 0.68)) }))
    .join('');

/** Her body is that of a figure, and her head that of a bust. */
const SIZE = 1.16;
const POSE = {
  ...POSES.greet,
  hipTurn: [0, 4, -3],
  chest: [-2, 0, 6],
  handR: [-0.3, -0.03, 0.2],
  handL: [0.04, -0.34, 0.12],
  drift: [0.3, 0, -0.2],
} satisfies Action;
const stance = new Stance(POSE, -20, LOOK.build);
const trunk = new Trunk(stance, LOOK.build);
const onGround = (...art: Svg[]): Svg => at(100, 334, art, SIZE);

/** A cape on one shoulder. */
const cape = (side: Side): Svg => {
  const { x, y } = stance.spot(`Arm_${side}`);
  const half =
    lit('M-22 12C-24 -8 -8 -19 6 -18C15 -16 18 -4 17 12C6 19 -10 19 -22 12Z', VIOLET, 4) +
    band('M-22 12C-10 19 6 19 17 12', GOLD, 3.4);
  return at(x, y + 2, half, [side === 'R' ? 0.92 : -0.92, 0.92]);
};
const collar = (): Svg =>
  shape(`${trunk.trace('-0.9 0.02, 0 0.84, 0.9 0.02, 0 0.1, -0.9 0.02')}Z`, VIOLET, 2.6) +
  band(trunk.trace('-0.9 0.02, 0 0.84, 0.9 0.02'), GOLD, 3.4);

/** The pale front of the skirt, from the belt down. */
const apron = (): Svg => {
  const { x, y } = trunk.spot(0, 1);
  const [left, right] = [`M${x - 9} ${y}L${x - 27} -26`, `M${x + 9} ${y}L${x + 13} -25`];
  return shape(`${left}Q${x - 6} -19 ${x + 13} -25L${x + 9} ${y}Z`, '#f6e8cc', 2.6) + band(left + right, GOLD, 3.4);
};

const quill = (): Held => ({ art: at(0, 0, WEAPONS.quill('#c9b6f2', GOLD), 0.62), degrees: -8, length: 1 });

/** Held to her side. */
const book = (): Svg =>
  at(
    34,
    -96,
    shape('M-25 -32H23V30H-25Z', '#a8384a', 3) +
      path('M17 -28H23V26H17Z', { fill: '#f6e8cc', ...line(1.6, '#6a3a2a') }) +
      band('M-19 -27V25', GOLD, 3.2) +
      at(0, -1, nibOrnament(0.66)),
    0.8,
    -12,
  );

/** Closed eyes, drawn over the open ones to blink. */
const lids = (): Svg =>
  [
    [77, 99, 16, 13],
    [114, 98, 19, 14],
  ]
    .map(
      ([x, y, w, h]) =>
        ellipse(x, y, w, h, { fill: skin }) +
        stroke(`M${x - w + 4} ${y + 2}Q${x} ${y + 11} ${x + w - 4} ${y}`, INK, 3.6),
    )
    .join('');

interface Piece {
  /** Bounds of the sprite. */
  box: readonly [x: number, y: number, width: number, height: number];
  /** Point about which the piece rotates. */
  joint: readonly [x: number, y: number];
  draw(): Svg;
}

/** Sprites of the animated figure, from back to front. All share one coordinate system, with the feet at 100, 342. */
export const GUIDE = {
  hair: {
    box: [-6, 46, 214, 136],
    joint: [101, 100],
    draw: () => {
      const colour = LOOK.hairColour;
      const locks = path(HAIR.twins.back, { fill: softGradient(dark(colour, 0.22)), ...line(3, dark(colour, 0.8)) });
      return inked('M0 52H200V174H0Z', locks);
    },
  },
  body: {
    box: [20, 112, 184, 238],
    joint: [100, 342],
    draw: () =>
      inked(
        'M20 112H204V350H20Z',
        onGround(
          leg(stance, 'R', LOOK),
          leg(stance, 'L', LOOK),
          clothes(trunk, LOOK, POSE.drift),
          collar(),
          apron(),
          book(),
          ...arm(stance, 'L', LOOK, 'fist'),
          cape('L'),
          cape('R'),
        ),
        shape('M86 122L118 122L120 158Q102 170 84 158Z', warm(skin, 0.3), 2.6),
        path('M78 140C88 158 116 158 126 138Z', { fill: INK, opacity: 0.3 }),
      ),
  },
  head: {
    box: [36, 12, 142, 134],
    joint: [101, 138],
    draw: () => {
      const { middle, front } = head(LOOK);
      return inked('M36 12H178V146H36Z', middle, front, at(147, 70, heather(), 1.15, 30));
    },
  },
  lids: {
    box: [60, 84, 78, 30],
    joint: [101, 138],
    draw: () => clipped(lids(), 'M61 84V112H138V84Z'),
  },
  arm: {
    box: [-32, 14, 142, 186],
    joint: [77, 157],
    draw: () => inked('M-32 14H110V200H-32Z', onGround(...arm(stance, 'R', LOOK, 'fist', quill()), cape('R'))),
  },
} satisfies Record<string, Piece>;

export type GuidePiece = keyof typeof GUIDE;
