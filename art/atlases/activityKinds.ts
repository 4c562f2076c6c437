import { tabIcon } from '../activity/parts';
import { dark, light } from '../draw/colour';
import { band, line, shape, stroke } from '../draw/ink';
import { centred, type Sprites, sprite } from '../draw/sprite';
import { at, circle, clipped, group, linear, linearXY, path, rect, type Svg } from '../draw/svg';
import { goldText, text } from '../draw/text';
import { icon } from '../icons/icon';
import { namedIcon } from '../icons/itemIcons';
import { bronze, cutCorners } from '../kit/outline';
import { rays } from '../scenery/sky';

/** By activity id. */
const TAB_ICONS = {
  501: 'mail',
  6001001: 'lantern',
  6002001: 'castle',
  6003001: 'hourglass',
  6003002: 'moon_stone',
  6004001: 'scroll',
  6005001: 'friends',
  6006001: 'crystal_ball',
  6007001: 'helm',
  6009001: 'wheel',
  6013001: 'gem',
  6014001: 'chest',
  6017001: 'clover',
  6101001: 'bag',
  6101002: 'scroll',
  6105001: 'sun_stone',
  6201001: 'medal',
  6203001: 'map',
  6204001: 'anvil',
  6205001: 'calendar',
  6207001: 'gift',
  6208001: 'compass',
  6220001: 'crown',
  6230001: 'trophy',
  6240001: 'gold_bar',
  6254001: 'thread',
  6254002: 'potion',
};

/** Background of the row with the overall progress, 740 by 160. */
function overallRow(): Svg {
  const inside = cutCorners(6, 6, 728, 146, 11);
  return (
    path(cutCorners(0, 0, 740, 160, 15), { fill: '#1d100c' }) +
    path(cutCorners(2, 2, 736, 154, 14), { fill: bronze() }) +
    path(inside, { fill: linearXY(0, 0, 740, 0, ['#8a3ca8', [0.5, '#5a2a8c'], '#3c2270']) }) +
    clipped(rays(560, 80, 330, '#ffe2cf', 18, 0.2), inside)
  );
}

const dayTab = (colour: string): Svg =>
  path('M3 78V14L13 3H87L97 14V78Z', {
    fill: linear([light(colour, 0.3), dark(colour, 0.12)]),
    ...line(3, dark(colour, 0.7)),
  });

/** Sprites of the daily gifts' progress track. */
function track(prefix: string, colour: string, opacity: number): Sprites {
  const numbers = [1, 2, 3, 4, 5, 6, 7].map(step => [
    `${prefix}${step}`,
    centred(28, 28, text(0, 0, step, { size: 22, anchor: 'middle', fill: dark(colour, 0.8) })),
  ]);
  return {
    ...Object.fromEntries(numbers),
    [`${prefix}0`]: centred(36, 36, circle(0, 0, 16, { fill: linear([light(colour, 0.5), colour]), ...line(2.5) })),
    [`${prefix}Line`]: sprite(68, 8, rect(0, 0, 68, 8, 3, { fill: colour })),
    [`${prefix}Dia`]: centred(68, 68, group(icon('gem', 50), { opacity })),
    [`${prefix}Gift`]: centred(68, 68, group(icon('gift', 64), { opacity })),
  };
}

/** The summon screen's sign of the featured heroes, 260 by 64. */
const luckySign = (): Svg =>
  shape('M30 10H252L238 33L252 56H30Z', '#2f8a44', 3, 80) +
  at(32, 32, namedIcon('clover', 58)) +
  goldText(148, 32, '幸运英雄UP', { size: 28 });

export default {
  'activity/activityTabIcon': (): Sprites =>
    Object.fromEntries(
      Object.entries(TAB_ICONS).map(([id, name]) => [`act_tabIcon_${id}`, tabIcon({ art: namedIcon(name, 78) })]),
    ),
  'activity/base': (): Sprites => ({ activity_itembg2: sprite(740, 160, overallRow()) }),
  'activity/dayCharge': (): Sprites => ({
    dayCharge_tab1: sprite(100, 77, dayTab('#e6c88c')),
    dayCharge_tab2: sprite(100, 77, dayTab('#b8324e')),
    dayCharge_tab3: sprite(100, 77, dayTab('#97a0b4')),
  }),
  'activity/dailyGift': (): Sprites => ({ ...track('light', '#ffc94a', 1), ...track('gray', '#9a92b8', 0.5) }),
  'activity/option6254': (): Sprites => ({
    current: sprite(140, 140, band('M8 40V8H40M100 8H132V40M132 100V132H100M40 132H8V100', '#ffc94a', 6)),
    change: centred(
      40,
      40,
      circle(0, 0, 17, { fill: '#2f86e8', ...line(3) }) + stroke('M-9 -4H9L4 -9M9 4H-9L-4 9', '#ffffff', 3),
    ),
    look: centred(52, 52, band('M6 6L19 19', '#a8642c', 6) + circle(-5, -5, 15, { fill: '#bfe6ff', ...line(4) })),
  }),
  matrix: (): Sprites => ({ luckyUp: sprite(260, 64, luckySign()) }),
  taskFinishTips: (): Sprites => ({ 6002001: centred(140, 36, goldText(0, -1, '冲级有礼', { size: 27 })) }),
};
