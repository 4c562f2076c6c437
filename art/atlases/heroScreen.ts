/** Pictures that only a hero's pages use. */
import { band, shape, stroke } from '../draw/ink';

import { centred, type Sprite, type Sprites, sprite } from '../draw/sprite';
import { at, circle, linear, linearXY, path, radialXY, rect, type Svg } from '../draw/svg';
import { text } from '../draw/text';
import { glyphIcon } from '../icons/glyphIcon';
import { icon } from '../icons/icon';
import { activity } from '../kit/activity';
import { PLUS } from '../kit/control';
import { bronze, cutCorners } from '../kit/outline';
import { panelDark } from '../kit/panel';
import { nibOrnament } from '../kit/plate';
import { stamp } from '../kit/word';

/** Round button for a picture, r 32. */
const key = (art: Svg = ''): Sprite =>
  centred(
    64,
    68,
    at(0, -2, [
      circle(0, 3, 32, { fill: '#05070f', opacity: 0.45 }),
      circle(0, 0, 32, { fill: '#120c1c' }),
      circle(0, 0, 30.5, { fill: bronze() }),
      circle(0, 0, 26.5, { fill: '#120c1c' }),
      circle(0, 0, 25.5, { fill: radialXY(-6, -9, 40, ['#6f8ee0', [0.5, '#2c3f7c'], '#161f42']) }),
      art,
    ]),
  );

const sprout = (): Svg =>
  shape('M-3 16C-4 4 -3 -2 0 -8C3 -2 4 4 3 16Z', '#8a5a3a', 2.4) +
  shape('M0 -4C-16 -2 -18 -14 -17 -18C-6 -18 0 -12 0 -4Z', '#6cc047', 2.6) +
  shape('M0 -2C16 0 18 -10 17 -14C8 -15 1 -10 0 -2Z', '#8edc52', 2.6);

const knots = (): Svg =>
  stroke('M-10 2L9 -10M-10 2L9 13', '#101a3c', 9) +
  stroke('M-10 2L9 -10M-10 2L9 13', '#dfe8ff', 4) +
  [
    [-11, 2],
    [10, -11],
    [10, 13],
  ]
    .map(([x, y]) => circle(x, y, 6.5, { fill: '#ffd056', stroke: '#5a300c', strokeWidth: 2.6 }))
    .join('');

const lens = (): Svg =>
  circle(-3, -3, 9, { fill: 'none', stroke: '#0f1838', strokeWidth: 9 }) +
  stroke('M4 4L13 13', '#0f1838', 10) +
  circle(-3, -3, 9, { fill: '#bfe0ff', stroke: '#fff', strokeWidth: 4 }) +
  stroke('M5 5L13 13', '#ffd056', 5.5);

/** Points to the next hero. */
const arrow = (): Svg =>
  [
    ['#1d100c', 19],
    ['#b5703a', 14],
    ['#ffc84a', 10],
    ['#fff3c4', 3.4],
  ]
    .map(([colour, width]) => stroke('M-9 -26L11 0L-9 26', String(colour), Number(width)))
    .join('');

/** A place for a skill, 90 x 90: what it holds covers its middle. */
const skillPlace = (): Svg =>
  path(cutCorners(0, 2, 90, 88, 12), { fill: '#05060f', opacity: 0.4 }) +
  path(cutCorners(0, 0, 90, 88, 12), { fill: '#1d100c' }) +
  path(cutCorners(1.8, 1.8, 86.4, 84.4, 11), { fill: bronze() }) +
  path(cutCorners(6, 6, 78, 76, 9.5), { fill: '#0d1225' }) +
  path(cutCorners(7.5, 7.5, 75, 73, 9), { fill: radialXY(45, 36, 56, ['#5a78c8', [0.55, '#2c3f7c'], '#161f42']) }) +
  path('M16 9H74L9 74V16Z', { fill: '#fff', opacity: 0.09 });

const plus = (): Svg => at(-23, -23, stroke(PLUS, '#143d10', 15) + stroke(PLUS, '#8dea64', 8), 1);

/** Divider: two lines that lead to a nib. */
const divider = (colour: string): Svg => {
  const fade = (from: number, to: number): Svg =>
    rect(Math.min(from, to), -1.2, Math.abs(to - from), 2.4, 0, {
      fill: linearXY(from, 0, to, 0, [
        [0, colour],
        [1, colour, 0],
      ]),
    });
  return fade(-24, -260) + fade(24, 260) + at(0, 0, nibOrnament(0.6, colour), 1, 90);
};

/** Background of the old and new values in an upgrade. */
const line = (colour: string): Sprite => ({
  ...sprite(
    200,
    52,
    rect(0, 0, 200, 52, 0, {
      fill: linear(
        [
          [0, colour, 0],
          [0.2, colour, 0.5],
          [0.8, colour, 0.5],
          [1, colour, 0],
        ],
        0,
      ),
    }),
  ),
  stretches: true,
});

const words = (label: string): Svg =>
  path('M-150 -20H150L132 0L150 20H-150L-132 0Z', {
    fill: linear(['#4763a8', '#1a2650']),
    stroke: '#0a0d1c',
    strokeWidth: 3,
  }) +
  band('M-142 -15H142M-142 15H142', '#cf9f4e', 2.4) +
  text(0, 0, label, { size: 25, anchor: 'middle', fill: '#ffe9a8', stroke: '#1a2650', edge: 2.6 });

export const heroScreen = (): Sprites => ({
  hero_key: key(),
  hero_growth: key(sprout()),
  hero_talk: key(icon('chat', 40)),
  hero_share: key(knots()),
  hero_look: key(lens()),
  hero_fetter: centred(76, 78, activity('friends')),
  hero_spirit: centred(76, 78, activity({ art: glyphIcon('flame', 'ember', { size: 48 }) })),
  hero_arrow: centred(44, 78, arrow()),
  hero_name: { ...sprite(120, 60, panelDark(120, 60, { scoop: 10, beads: false, opacity: 0.92 })), stretches: true },
  hero_divider: centred(560, 24, divider('#b88848')),

  hero_skill_bg: sprite(90, 90, skillPlace()),
  hero_add: centred(78, 78, plus()),

  /** Replaces the level-up button at the last level, and where the next one needs more stars. */
  hero_max_lv: centred(260, 76, stamp('已达最高等级', '#b3541e', 30), 14),
  hero_need_star: centred(260, 76, stamp('请先提升星级', '#7a3fd0', 30), 14),

  hero_tupo_line: line('#3a88ee'),
  hero_upstar_line: line('#d9962c'),
  hero_skill_unlock: centred(310, 48, words('解锁技能')),
  hero_skill_up: centred(310, 48, words('技能提升')),
});
