import { stroke } from '../draw/ink';
import { centred, type Sprites, sprite } from '../draw/sprite';
import { at, circle, linear, path, radialXY, type Svg } from '../draw/svg';
import { icon } from '../icons/icon';
import { bronze } from '../kit/outline';
import { type KitName, kit } from './kit';

/** UI kit sprites that the start screens need. Those load before the game's own atlases. */
const KIT: readonly KitName[] = [
  'yellowBig',
  'blueBig',
  'paper',
  'night',
  'row',
  'inset',
  'insetPaper',
  'navTab',
  'navTabOn',
  'plate',
  'bar',
  'barGold',
  'black',
  'close',
  'checkBox',
  'tick',
  'arrow',
];

/** A server's state: a coloured light in a dark ring. */
const lamp = (lit: string, own: string, deep: string): Svg =>
  circle(0, 0, 9.5, { fill: '#120c1c' }) +
  circle(0, 0, 8, { fill: radialXY(-2.5, -3, 11, [lit, [0.45, own], deep]) }) +
  path('M-4.5 -3C-2.5 -6 2.5 -6 4.5 -3C2 -4.4 -2 -4.4 -4.5 -3Z', { fill: '#fff', opacity: 0.7 });

/** Folded over the upper right corner of a recommended server. */
const corner = (): Svg =>
  path('M0 0H52V52Z', { fill: '#3a0810' }) +
  path('M5 1.5H50.5V47Z', { fill: linear(['#ffb39a', '#e8493c', '#aa1d24'], 45) }) +
  path('M8 3H49V44', { fill: 'none', stroke: '#ffd98a', strokeWidth: 1.6, opacity: 0.8 }) +
  path('M36 7l2.9 6 6.6 .9 -4.8 4.6 1.2 6.5 -5.9 -3.1 -5.9 3.1 1.2 -6.5 -4.8 -4.6 6.6 -.9Z', { fill: '#fff2b0' });

/** Opens the notice board. */
const notice = (): Svg =>
  circle(0, 2, 36, { fill: '#05070f', opacity: 0.45 }) +
  circle(0, 0, 35, { fill: '#120c1c' }) +
  circle(0, 0, 33.5, { fill: bronze() }) +
  circle(0, 0, 29.5, { fill: '#120c1c' }) +
  circle(0, 0, 28.5, { fill: radialXY(-6, -10, 44, ['#6f8ee0', [0.5, '#2c3f7c'], '#161f42']) }) +
  at(0, -1, icon('quest', 50));

/** Ring around a player's head. */
const headRing = (): Svg =>
  circle(0, 0, 46, { fill: 'none', stroke: '#120c1c', strokeWidth: 8 }) +
  circle(0, 0, 45.5, { fill: 'none', stroke: bronze(), strokeWidth: 5 }) +
  stroke('M-30 -34A45 45 0 0 1 -8 -44.6', '#fff', 2, 0.7);

/** Pictures of the launcher's screens, which show before the game is loaded. */
const launch = (): Sprites => ({
  ...kit(KIT),
  ld_point1: centred(20, 20, lamp('#d4ffb0', '#5dd035', '#1c6a14')),
  ld_point2: centred(20, 20, lamp('#eef0f6', '#9aa2b0', '#4a5060')),
  ld_point3: centred(20, 20, lamp('#ffc0a8', '#f43d29', '#8a0f18')),
  ld_corner: sprite(52, 52, corner()),
  ld_notice: centred(72, 76, at(0, -1, notice())),
  ld_head: centred(100, 100, headRing()),
});

export default { a__launch: launch };
