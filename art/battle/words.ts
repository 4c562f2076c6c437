import { centred, type Sprite, sprite } from '../draw/sprite';
import { linear, linearXY, path, type Stop, type Svg } from '../draw/svg';
import { text } from '../draw/text';
import { type DigitKind, digits } from '../kit/digits';
import { bronze } from '../kit/outline';

// Floating damage numbers and skill names.

const FONTS: Record<string, [kind: DigitKind, size: number]> = {
  battle_hurt_: ['hit', 36],
  battle_crit_: ['crit', 36],
  battle_cure_: ['heal', 38],
};
const WIDTHS: Record<string, number> = { '1': 0.5, '-': 0.4, '+': 0.6 };
const WIDTH = 0.59;
/** Extra width for a character's outline, relative to the font size. The next character overlaps it. */
const EDGE = 0.15;

const letter = (sign: string, [kind, size]: [DigitKind, number]): Sprite => {
  const width = Math.round(size * ((WIDTHS[sign] ?? WIDTH) + EDGE));
  const height = Math.round(size * 1.1);
  return sprite(width, height, digits(width / 2, height / 2, sign, kind, size), 12);
};

const blocked = (word: string): Sprite =>
  centred(
    word.length * 29 + 8,
    36,
    text(0, 0, word, {
      size: 27,
      anchor: 'middle',
      face: 'serif',
      fill: linear(['#ffffff', '#a9d2ff']),
      stroke: '#14305e',
      edge: 3.6,
      letterSpacing: 2,
    }),
    6,
  );

export const battleNumbers = (): Record<string, Sprite> => ({
  ...Object.fromEntries(
    Object.entries(FONTS).flatMap(([prefix, font]) =>
      [...'0123456789+-'].map(sign => [prefix + sign, letter(sign, font)]),
    ),
  ),
  battle_miss: blocked('格挡'),
  battle_miss2: blocked('完美格挡'),
});

const SHINE: Stop[] = [
  [0, '#ffe9a0', 0],
  [0.5, '#ffe9a0'],
  [1, '#ffe9a0', 0],
];

/** Background of an active skill's name. */
export const banner = (w = 300): Svg =>
  path(`M0 28L30 2H${w - 14}L${w} 22L${w - 30} 50H14Z`, {
    fill: linearXY(0, 0, w, 0, [
      [0, '#7a1420', 0],
      [0.22, '#c02a2c', 0.96],
      [0.78, '#8e1626', 0.96],
      [1, '#5a0c20', 0],
    ]),
  }) +
  [3, 49].map(y => path(`M24 ${y}H${w - 24}`, { stroke: linearXY(0, 0, w, 0.1, SHINE), strokeWidth: 2.6 })).join('');

/** Background of a passive skill's name. */
export const label = (w = 120): Svg => {
  const layer = (i: number) =>
    `M${12 + i} ${i}H${w - 12 - i}L${w - i * 1.4} 16L${w - 12 - i} ${32 - i}H${12 + i}L${i * 1.4} 16Z`;
  return (
    path(layer(0), { fill: '#0a0818' }) +
    path(layer(1.4), { fill: bronze() }) +
    path(layer(3.2), { fill: linearXY(0, 2, 0, 30, ['#41558f', '#1b2549']) })
  );
};
