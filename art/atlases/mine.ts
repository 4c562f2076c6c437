import { type Colour, dark } from '../draw/colour';
import { band, highlight, line, shape, softGradient } from '../draw/ink';
import { centred, type Sprite, type Sprites, sprite } from '../draw/sprite';
import { at, linear, path, rect, type Svg } from '../draw/svg';
import { text } from '../draw/text';
import { icon } from '../icons/icon';
import { bronze, cutCorners } from '../kit/outline';
import { mistPuff } from '../mine/cavern';
import { guard } from '../mine/miners';
import { cart, cartLoad, mineMouth } from '../mine/mines';
import { roundButton } from './tower';

const KINDS = [1, 2, 3, 4, 5];
const WORD = { size: 21, fill: '#fffdf5', anchor: 'middle' } as const;

/** A cart and its loads have sprites of one size, so that they line up. */
const inCartBox = (art: Svg): Sprite => sprite(84, 88, at(42, 83, art, 0.86));

const pennant = (word: string, colour: Colour): Sprite =>
  sprite(
    44,
    88,
    shape('M2 2H42V84L22 70L2 84Z', colour) + [...word].map((sign, i) => text(22, 22 + 26 * i, sign, WORD)).join(''),
  );

const badge = (word: string, colour: Colour): Sprite =>
  sprite(
    64,
    30,
    rect(2, 2, 60, 26, 13, { fill: softGradient(colour, 90), ...line(2.5, dark(colour, 0.7)) }) +
      text(32, 15, word, { ...WORD, size: 18 }),
  );

const mine = (): Sprites => ({
  ...Object.fromEntries(KINDS.map(kind => [`mine_icon${kind}`, sprite(96, 96, at(48, 82, mineMouth(kind), 0.56))])),
  selected: sprite(
    120,
    120,
    path(cutCorners(5, 5, 110, 110, 16), { fill: 'none', ...line(9) }) +
      path(cutCorners(5, 5, 110, 110, 16), { fill: 'none', ...line(5, '#ffe36a') }),
  ),
  lock: centred(52, 52, icon('lock', 46)),
  secret: centred(94, 94, text(0, 0, '?', { ...WORD, size: 52, stroke: '#1f1536', strokeWidth: 6 })),
  arrow: centred(
    44,
    48,
    path('M-9 -20H9V0H19L0 21L-19 0H-9Z', { fill: linear(['#fff6a8', '#ffc531', '#f08a1a']), ...line(4, '#5d2a08') }) +
      highlight('M-5 -16H0V4H-12L-5 2Z', 0.5),
  ),
  records: roundButton(at(-5, -5, icon('scroll', 56)) + at(15, 11, icon('swords', 40))),
  team: roundButton(at(0, -4, icon('friends', 58))),
  // Result flags in the battle records, the same for attacker and defender.
  log_win: pennant('攻破', '#d8452e'),
  log_lose: pennant('守住', '#3a78d8'),
  mine_leader: centred(60, 60, at(0, 0, icon('crown', 52), 1, -24)),
  team_mark_1: badge('队长', '#d89020'),
  team_mark_2: badge('队员', '#3a78d8'),
  drawer_tab: sprite(
    64,
    96,
    path('M64 4H20L4 20V76L20 92H64', { fill: softGradient('#2c3f78'), ...line(7) }) +
      path('M64 4H20L4 20V76L20 92H64', { fill: 'none', ...line(4, bronze()) }),
  ),
  drawer_arrow: centred(28, 40, band('M6 -13L-7 0L6 13', '#f0b12c', 6)),
  fog: centred(128, 40, mistPuff(0, 0, 64, 20, 0.16)),
});

const items = (): Sprites => ({
  mine_car: inCartBox(cart()),
  ...Object.fromEntries(
    KINDS.flatMap(kind => [
      [`mine_item_${kind}`, sprite(180, 164, at(90, 150, mineMouth(kind)))],
      [`guard_${kind}`, sprite(130, 120, at(65, 112, guard(kind)), 30)],
      [`mine_item_stage${kind}_0`, inCartBox(cartLoad(kind, false))],
      [`mine_item_stage${kind}_1`, inCartBox(cartLoad(kind, true))],
    ]),
  ),
});

const shop = (): Sprites => ({ icon_shop_11: roundButton(at(0, -4, icon('shop', 56))) });

export default { mine, 'mine/item': items, shop };
