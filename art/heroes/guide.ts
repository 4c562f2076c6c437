import { dark, light } from '../draw/colour';
import { band, gem, INK, line, shade, shape, softGradient, stroke } from '../draw/ink';
import { rimLight } from '../draw/relief';
import { at, clip, ellipse, group, path, type Svg } from '../draw/svg';
import { nibOrnament } from '../kit/plate';
import { warm } from './face';
import { HAIR } from './hair';
import { head } from './head';
import { withDefaults } from './look';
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
  colour: VIOLET,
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

const CREAM = '#f6e8cc';
const SLEEVE = '#4a62b8';
const cuff = (d: string): Svg => band(d, GOLD, 4.6);
const fist = (x: number, y: number, turn = 0): Svg => {
  const outline = line(2.6, dark(warm(skin, 0.3), 0.68));
  return at(
    x,
    y,
    path('M-10 -8C-4 -13 8 -12 11 -5C13 3 9 11 1 12C-8 12 -14 3 -10 -8Z', { fill: softGradient(skin), ...outline }) +
      stroke('M-4 -1Q2 -4 9 -2M-5 5Q1 3 8 4', dark(warm(skin, 0.4), 0.4), 1.8),
    1.05,
    turn,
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

const sleeve = (d: string, width: number): Svg =>
  stroke(d, dark(SLEEVE, 0.72), width + 6) +
  stroke(d, SLEEVE, width) +
  at(-width * 0.16, -width * 0.1, stroke(d, light(SLEEVE, 0.3), width * 0.3, 0.55));

const robe = (): Svg =>
  shape(
    'M70 160C60 182 62 210 68 234C60 270 50 304 42 342H162C156 304 146 270 136 234C142 210 142 182 132 160Z',
    NAVY,
  ) +
  shade(
    'M120 160C130 186 126 212 122 234C132 270 140 304 142 342H162C156 304 146 270 136 234C142 210 142 182 132 160Z',
  ) +
  shape('M88 160L101 180L114 160L118 234L128 342H76L84 234Z', CREAM, 2.6) +
  path('M101 180L114 160L118 234L128 342H104Z', { fill: '#8a5a8c', opacity: 0.2 }) +
  band('M89 162L84 236L76 342M113 162L118 236L128 342', GOLD, 3.6) +
  band('M67 236C84 246 120 246 137 236', '#a8713f', 9) +
  at(101, 243, gem(0, 0, 8, VIOLET));

const mantle = (): Svg =>
  shape(
    'M80 146C60 150 46 164 42 188C41 198 44 206 48 210C60 200 74 208 86 200C93 195 98 188 101 180' +
      'C104 188 109 195 116 200C128 208 142 200 154 210C158 206 161 198 160 188C156 164 142 150 122 146Z',
    VIOLET,
  ) +
  shade(
    'M122 146C142 150 156 164 160 188C161 198 158 206 154 210C146 204 138 204 130 203C134 184 132 162 122 146Z',
    0.22,
  ) +
  band(
    'M46 205C59 194 73 203 85 195C92 190 97 184 101 175C105 184 110 190 117 195C129 203 143 194 156 205',
    GOLD,
    3.6,
  ) +
  at(101, 172, nibOrnament(0.6));

/** The book that she holds to her chest. */
const book = (): Svg =>
  at(
    128,
    262,
    shape('M-25 -32H23V30H-25Z', '#a8384a', 3) +
      path('M17 -28H23V26H17Z', { fill: CREAM, ...line(1.6, '#6a3a2a') }) +
      band('M-19 -27V25', GOLD, 3.2) +
      at(0, -1, nibOrnament(0.66)),
    1,
    -12,
  );
const restingArm = (): Svg =>
  sleeve('M146 190C164 212 168 238 148 264', 24) + cuff('M162 272L138 256') + fist(138, 274, 20);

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
    box: [24, 112, 156, 230],
    joint: [100, 342],
    draw: () =>
      inked(
        'M24 112H180V360H24Z',
        robe(),
        shape('M86 122L118 122L120 158Q102 170 84 158Z', warm(skin, 0.3), 2.6),
        mantle(),
        book(),
        restingArm(),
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
    draw: () => group(lids(), { clipPath: clip(path('M61 84V112H138V84Z')) }),
  },
  arm: {
    box: [-28, 62, 108, 198],
    joint: [56, 190],
    draw: () =>
      inked(
        'M-28 62H80V260H-28Z',
        at(14, 186, WEAPONS.quill('#c9b6f2', GOLD), 0.78, -14),
        sleeve('M56 188C40 206 28 222 26 238', 24),
        sleeve('M26 238C28 226 24 214 18 204', 20),
        cuff('M6 208L28 200'),
        fist(15, 190, -14),
      ),
  },
} satisfies Record<string, Piece>;

export type GuidePiece = keyof typeof GUIDE;
