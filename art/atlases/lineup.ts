/** Pictures of the formation editors. */
import { dark } from '../draw/colour';
import { line, stroke } from '../draw/ink';
import { centred, type Sprites, sprite } from '../draw/sprite';
import { at, circle, linearXY, path, radialXY, type Svg } from '../draw/svg';
import { text } from '../draw/text';
import { icon } from '../icons/icon';
import { activity } from '../kit/activity';
import { bronze, cutCorners } from '../kit/outline';
import { nibOrnament } from '../kit/plate';
import { chosen } from './marks';

const GOLD = '#cbb362';

/** A standing sign beside a row of places. */
const rowSign = (word: string, colour: string): Svg =>
  path('M0 0H38V86L19 100L0 86Z', { fill: linearXY(0, 0, 0, 100, [colour, '#1b2549']), ...line(3, '#120c1c') }) +
  path('M4 4H34V84L19 95L4 84Z', { fill: 'none', stroke: GOLD, strokeWidth: 1.6, opacity: 0.7 }) +
  [...word]
    .map((letter, i) =>
      text(19, 28 + i * 30, letter, { size: 24, anchor: 'middle', fill: '#fff3cf', stroke: '#10162e', edge: 2.4 }),
    )
    .join('');

/** An empty place; its number is drawn over it. */
const emptyPlace = (): Svg =>
  path(cutCorners(0, 0, 121, 119, 15), { fill: '#0a0d1c', opacity: 0.6 }) +
  path(cutCorners(3, 3, 115, 113, 13), { fill: 'none', ...line(3, '#8fa2cf'), strokeDasharray: '13 9', opacity: 0.8 });

/** Overlay on heroes in the list that are already in the formation. */
const cover = (): Svg => path(cutCorners(3, 3, 115, 112, 12), { fill: dark('#1e2948', 0.5), opacity: 0.66 });

const lens = (): Svg =>
  path('M9 9L20 20', { ...line(11, '#120c1c'), fill: 'none' }) +
  path('M9 9L20 20', { ...line(6, '#f0bd55'), fill: 'none' }) +
  circle(0, -2, 14, { fill: '#120c1c', stroke: '#120c1c', strokeWidth: 7 }) +
  circle(0, -2, 14, {
    fill: linearXY(-10, -14, 10, 12, ['#f2ffff', '#8fd8f2', '#3a7fc0']),
    stroke: '#f0bd55',
    strokeWidth: 4,
  }) +
  stroke('M-8 -6C-6 -11 -2 -13 3 -12', '#fff', 3);

/** The six places of a halo's camps, from the top and clockwise. */
const BEADS = [0, 1, 2, 3, 4, 5].map(i => {
  const turn = ((i * 60 - 90) * Math.PI) / 180;
  return [Math.cos(turn) * 32, Math.sin(turn) * 32].map(n => +n.toFixed(1));
});

/** The ring of a halo: it lights up when every place is filled. */
const halo = (isLit: boolean): Svg =>
  circle(0, 2, 42, { fill: '#05070f', opacity: 0.4 }) +
  circle(0, 0, 41, { fill: '#120c1c' }) +
  circle(0, 0, 39.5, { fill: isLit ? bronze() : '#57628a' }) +
  circle(0, 0, 36, { fill: '#120c1c' }) +
  circle(0, 0, 35, {
    fill: radialXY(-6, -10, 46, isLit ? ['#fff0b4', [0.4, '#7a62c8'], '#2a2360'] : ['#4a5a8c', '#1a2347']),
  }) +
  path(`M${BEADS.map(bead => bead.join(' ')).join('L')}Z`, {
    fill: 'none',
    ...line(2, isLit ? '#ffe9a0' : '#6a7ab0'),
    opacity: 0.7,
  }) +
  nibOrnament(0.72, isLit ? '#f4c65c' : '#8a96bc') +
  BEADS.map(([x, y]) => circle(x, y, 11, { fill: '#1a2347', ...line(2.4, dark('#57628a', 0.3)) })).join('');

/** Behind a ring that is lit. */
const haloLight = (): Svg =>
  [0, 45, 90, 135]
    .map(turn => at(0, 0, path('M0 -62L9 0L0 62L-9 0Z', { fill: '#fff3b0', opacity: 0.35 }), 1, turn))
    .join('') +
  circle(0, 0, 62, {
    fill: radialXY(0, 0, 62, [
      [0, '#fff3b0', 0.95],
      [0.55, '#ffc84a', 0.5],
      [1, '#ff9a2e', 0],
    ]),
  });

const lineup = (): Sprites => ({
  ...chosen(),
  bs_front: sprite(38, 100, rowSign('前排', '#a8342e'), 2),
  bs_back: sprite(38, 100, rowSign('后排', '#2c4f9a'), 2),
  bs_place: sprite(121, 121, emptyPlace()),
  bs_cover: sprite(121, 121, cover()),
  bs_lens: centred(40, 42, at(-3, -3, lens(), 15 / 19)),
  bs_power: centred(50, 50, icon('swords', 46)),
  bs_guild: centred(76, 78, activity('banner')),
  bs_halo: centred(88, 90, halo(false)),
  bs_halo_on: centred(88, 90, halo(true)),
  bs_halo_light: centred(130, 130, haloLight()),
});

export default { battleSet: lineup };
