import { type Colour, dark, light } from '../draw/colour';
import { line, shape, stroke } from '../draw/ink';
import { centred, type Sprite, type Sprites, sprite } from '../draw/sprite';
import { at, circle, linear, linearXY, path, radialXY, rect, type Svg } from '../draw/svg';
import { squareBadge } from '../icons/glyphIcon';
import { icon } from '../icons/icon';
import { tick } from '../kit/control';
import { bronze } from '../kit/outline';
import { namePlate, nibOrnament } from '../kit/plate';
import { redPoint, star } from '../kit/point';
import { stamp } from '../kit/word';
import { kit } from './kit';

/** Star icon for ten stars and more. The game writes the number on it. */
const highStar = (): Svg =>
  star('violet', 1.5) +
  at(
    0,
    1,
    circle(0, 0, 8.5, { fill: '#3a1676' }) + circle(0, 0, 7, { fill: radialXY(-2, -3, 10, ['#caa0ff', '#6a2cc8']) }),
  );

/** Divider between two captions: a line that fades out, with a nib in its middle. */
function ornament(from: Colour, to: Colour): Svg {
  const fade = (x1: number, x2: number): Svg =>
    rect(Math.min(x1, x2), -1.2, Math.abs(x2 - x1), 2.4, 0, {
      fill: linearXY(x1, 0, x2, 0, [
        [0, to, 0],
        [1, to],
      ]),
    });
  return fade(-60, -14) + fade(60, 14) + at(0, 0, nibOrnament(0.5, from), 1, 90);
}
const plainLine = (): Sprite => ({
  ...sprite(
    120,
    4,
    rect(0, 1, 120, 2, 0, {
      fill: linear(
        [
          [0, '#c2934f', 0],
          [0.15, '#c2934f', 0.8],
          [0.85, '#c2934f', 0.8],
          [1, '#c2934f', 0],
        ],
        0,
      ),
    }),
  ),
  stretches: true,
});

/** Floating chat button at the right edge of the screen. Narrow, so that it covers little. */
function floatingChat(): Svg {
  const tab = (inset: number, fill: Colour): Svg =>
    path(
      `M46 ${inset - 36}H${10 + inset * 0.4}L${inset - 8} ${inset * 0.4 - 18}V${18 - inset * 0.4}L${10 + inset * 0.4} ${36 - inset}H46Z`,
      { fill },
    );
  const night = radialXY(10, -10, 50, ['#6f8ee0', [0.5, '#2c3f7c'], '#161f42']);
  return tab(0, '#120c1c') + tab(1.6, bronze()) + tab(5.4, '#120c1c') + tab(6.4, night) + at(21, 1, icon('chat', 40));
}

const arrow = (colour: Colour): Svg => {
  const d = 'M-16 -6H2V-15L18 0L2 15V6H-16Z';
  return path(d, { fill: linear([light(colour, 0.6), colour, dark(colour, 0.3)]), ...line(3, dark(colour, 0.75)) });
};
/** Badges at the corner of an item: a shard, a hero's skin. */
const pieceBadge = (): Svg => squareBadge('jigsaw-piece', '#3a88ee', 17, 1.6);
const dressBadge = (): Svg => squareBadge('clothes', '#9a58ee', 17, 1.5);

const comMain = (): Sprites => ({
  ...kit(['black']),
  com_red: centred(28, 30, redPoint()),
  com_yellow: centred(30, 30, shape('M0 -13A13 13 0 1 0 0 13A13 13 0 1 0 0 -13Z', '#ffc42e', 2.4)),
  com_star: centred(26, 26, star('gold', 0.8)),
  com_star3: centred(34, 34, star('gold')),
  com_star4: centred(36, 34, star('red')),
  com_star5: centred(48, 48, highStar()),
  com_star6: centred(24, 24, star('gold', 0.7)),
  com_star7: centred(24, 24, star('violet', 0.7)),
  com_star8: centred(40, 40, star('gold', 1.2)),
  com_star9: centred(40, 40, star('off', 1.2)),
  com_gou: sprite(36, 36, tick()),
  com_line: plainLine(),
  com_line15: centred(124, 16, ornament('#a9b4cc', '#a9b4cc')),
  com_line16: centred(124, 16, ornament('#e9bb5c', '#f0bd55')),
  // Thin, so that what it crosses out can be read.
  com_del: centred(90, 20, stroke('M-43 8L43 -8', '#ff4a2e', 2.6)),
  com_arrow1: centred(40, 36, arrow('#f2b54a')),
  com_has_get: centred(160, 90, stamp('已领取', '#c2342c', 32)),
  com_piece1: centred(40, 40, pieceBadge()),
  com_skin: centred(40, 40, dressBadge()),
  com_team: centred(61, 61, squareBadge('flame', '#44548c', 26, 1.2)),
  com_job: centred(61, 61, squareBadge('crossed-swords', '#44548c', 26, 1.2)),
  chatBtn: centred(88, 88, floatingChat()),
  buildNameBg: { ...sprite(80, 42, namePlate(80)), stretches: true },
});

export default { a__com_main: comMain };
