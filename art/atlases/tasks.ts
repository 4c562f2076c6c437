import { tabIcon } from '../activity/parts';
import { type Colour, dark, light } from '../draw/colour';
import { line, shape } from '../draw/ink';
import { centred, type Sprites, sprite } from '../draw/sprite';
import { at, circle, linear, linearXY, path, rect, type Svg } from '../draw/svg';
import { goldText } from '../draw/text';
import { bust } from '../heroes/bust';
import { ROSTER } from '../heroes/roster';
import { glyphIcon } from '../icons/glyphIcon';
import { icon } from '../icons/icon';
import { activity } from '../kit/activity';
import { titlePlate } from '../kit/plate';
import { stamp } from '../kit/word';
import { LOGIN_HEROES, NIGHT } from '../pictures/tasks';
import { archeryTarget, greenTick, pennant } from '../tasks/parts';

const numbered = (prefix: string, size: number, drawings: Svg[]): Sprites =>
  Object.fromEntries(drawings.map((art, i) => [`${prefix}${i + 1}`, centred(size, size, art)]));

const tasks = (): Sprites => ({
  nameGround: sprite(
    320,
    36,
    rect(0, 0, 320, 36, 0, {
      fill: linearXY(0, 0, 320, 0, [
        [0, '#d9a052', 0.6],
        [1, '#d9a052', 0],
      ]),
    }),
  ),
  ground: { ...sprite(20, 20, rect(0, 0, 20, 20, 0, { fill: NIGHT })), stretches: true },
  chest: centred(96, 96, icon('chest', 92)),
});

const campTab = (cloth: Colour, trim: Colour): Svg =>
  rect(3, 3, 134, 134, 20, { fill: linear([light(cloth, 0.2), dark(cloth, 0.35)]), ...line(4, '#120c1c') }) +
  rect(8, 8, 124, 124, 16, { fill: 'none', ...line(3, trim) });

const bootCamp = (): Sprites => ({
  tab: sprite(140, 140, campTab('#3d4788', '#7884c8')),
  tab_on: sprite(140, 140, campTab('#d9822c', '#ffe08a')),
  ...numbered(
    'bootCamp_icon_',
    84,
    (['swords', 'helm', 'gear', 'scroll', 'castle'] as const).map(name => icon(name, 78)),
  ),
});

/** A leaf of a calendar. */
const leaf = (head: Colour, paper: Colour): Svg =>
  rect(2, 2, 129, 129, 12, { fill: linear([light(paper, 0.5), paper]), ...line(2.5, dark(head, 0.4)) }) +
  path('M2 31V14Q2 2 14 2H119Q131 2 131 14V31Z', { fill: linear([light(head, 0.15), dark(head, 0.15)]) }) +
  [26, 107].map(x => circle(x, 16, 4.5, { fill: dark(head, 0.6) })).join('');

const sign = (): Sprites => ({
  day: sprite(133, 133, leaf('#5a6cb4', '#f3e2bc')),
  day_on: sprite(133, 133, leaf('#e0522c', '#ffd45e')),
  signed: sprite(133, 133, rect(2, 2, 129, 129, 12, { fill: '#2a1c18', opacity: 0.5 }) + at(66, 78, greenTick(1.2))),
  again: sprite(121, 30, shape('M2 2H119L111 15L119 28H2L10 15Z', '#d8383c', 2.4, 80)),
});

const heroMedal = (index: number): Svg => at(-42, -44, bust(ROSTER[index].look), 0.42);

const dayTitle = (colour: Colour): Svg => shape('M2 2H90V40H2Z', colour, 3, 80);

const sevenLogin = (): Sprites => ({
  sevenLogin_ItemBg1: sprite(92, 200, pennant(92, 200, '#f6e6c2', '#c49a58')),
  sevenLogin_ItemBg2: sprite(92, 200, pennant(92, 200, '#ffd45e', '#fff6de')),
  sevenLogin_title1: sprite(92, 42, dayTitle('#4c5cb0')),
  sevenLogin_title2: sprite(92, 42, dayTitle('#d8383c')),
  sevenLogin_selected: sprite(92, 200, path('M3 3H89V183L46 197L3 183Z', { fill: 'none', ...line(6, '#6fe04a') })),
  sevenLogin_claimed: sprite(
    92,
    200,
    path('M2 2H90V183L46 198L2 183Z', { fill: '#1c1430', opacity: 0.3 }) + at(46, 96, greenTick()),
  ),
  ...numbered('sevenLogin_item', 84, [
    icon('gem', 70),
    heroMedal(LOGIN_HEROES[2].index),
    icon('gift', 74),
    icon('scroll', 74),
    icon('wheel', 74),
    icon('chest', 76),
    heroMedal(LOGIN_HEROES[7].index),
  ]),
  ...Object.fromEntries(
    Object.entries(LOGIN_HEROES).map(([day, { strength }]) => [
      `sevenLogin_power${day}`,
      sprite(300, 68, at(1.5, 1.5, titlePlate(297)) + goldText(150, 31, strength, { size: 27 })),
    ]),
  ),
});

const qiri = (): Sprites => ({
  day: sprite(98, 112, pennant(98, 112, '#3d4788', '#7884c8')),
  day_on: sprite(98, 112, pennant(98, 112, '#c8402c', '#ffd873')),
  discount: sprite(68, 34, shape('M2 2H66L58 17L66 32H2Z', '#d8383c', 2.4, 80)),
  soldOut: centred(150, 80, stamp('已售罄', '#c8402c', 28)),
});

export default {
  tasks,
  bootCamp,
  sign,
  sevenLogin,
  qiri,
  'activity/activityIcon': (): Sprites => ({
    target: centred(76, 80, activity({ art: at(0, 2, archeryTarget(), 0.6) })),
    hood: centred(76, 80, activity({ art: glyphIcon('hooded-figure', 'violet', { size: 56 }) })),
    // The icons of the task-finished banner.
    icon_mainUi_1_1: centred(76, 80, activity('quest')),
    icon_mainUi_5_1: centred(76, 80, activity('banner')),
    hangUp_achievementBtn: centred(76, 80, activity('crown')),
  }),
  'activity/funcTabIcon': (): Sprites => ({
    fac_tabIcon_1260: tabIcon({ art: at(0, 0, archeryTarget(), 0.85) }),
    fac_tabIcon_1850: tabIcon('calendar'),
    fac_tabIcon_3500: tabIcon('chest'),
  }),
  'activity/activityTabIcon': (): Sprites => ({ act_btn_6002: tabIcon('cup') }),
};
