import { gem, shape, stroke } from '../draw/ink';
import { CAMPS, JOB_GLYPHS } from '../draw/palette';
import { centred, type Sprites } from '../draw/sprite';
import { at, circle, type Svg } from '../draw/svg';
import { roundBadge } from '../icons/glyphIcon';
import { icon } from '../icons/icon';
import { activity } from '../kit/activity';
import { cutCorners } from '../kit/outline';

const crown = (): Svg => shape('M-24 20L-28 -14L-13 0L0 -20L13 0L28 -14L24 20Z', '#f0ae38') + gem(0, 8, 6, '#e03c3a');

const selected = (): Svg => {
  const edge = cutCorners(-62, -62, 124, 124, 16);
  return stroke(edge, '#ffb52e', 11, 0.4) + stroke(edge, '#ffd056', 6) + stroke(edge, '#fff8d8', 2);
};

/** White, so that a skeleton can tint it. */
function runeCircle(): Svg {
  const ring = (r: number, strokeWidth: number) => circle(0, 0, r, { fill: 'none', stroke: '#fff', strokeWidth });
  const runes = Array.from({ length: 12 }, (_, i) =>
    at(0, 0, stroke('M-5 -82L0 -72L5 -82M0 -72V-68', '#fff', 2), 1, 30 * i),
  );
  const triangles = [0, 60].map(turn => at(0, 0, stroke('M0 -62L54 31H-54Z', '#fff', 2), 1, turn));
  return [ring(88, 3), ring(63, 2), ring(30, 2), ...runes, ...triangles].join('');
}

const inscriptions = JOB_GLYPHS.slice(1).map((sign, i) => [
  `ming_${i + 1}`,
  centred(72, 72, roundBadge(sign, CAMPS[i + 1].colour, 32)),
]);

export default {
  heroGrowth: (): Sprites => ({
    crown: centred(64, 52, crown()),
    selected: centred(137, 137, selected()),
    rune_circle: centred(184, 184, runeCircle()),
    gift: centred(44, 44, icon('gift', 42)),
    shop: centred(76, 78, activity('potion')),
    ...Object.fromEntries(inscriptions),
  }),
};
