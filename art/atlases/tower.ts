import { band, line, shape, softGradient } from '../draw/ink';
import { centred, type Sprites, sprite } from '../draw/sprite';
import { at, circle, linear, path, rect, type Svg } from '../draw/svg';
import { text } from '../draw/text';
import { icon } from '../icons/icon';
import { friendMark, guildMark } from '../icons/relations';
import { bronze } from '../kit/outline';
import { DOORWAY, door, doorLight } from '../tower/floor';
import { clearedSeal, fogBank, goalBanner } from '../tower/scenery';

const STAR = 'M0 -19L6 -7L19 -5L10 4L12 17L0 11L-12 17L-10 4L-19 -5L-6 -7Z';

export const roundButton = (face: Svg) =>
  centred(
    96,
    96,
    circle(0, 0, 45, { fill: bronze(), ...line(3) }) +
      circle(0, 0, 38, { fill: softGradient('#2c3f78'), ...line(2) }) +
      face,
  );

const doorway = (art: Svg) => sprite(DOORWAY.width, DOORWAY.height, art);

const firstBadge = (): Svg =>
  shape('M-32 -14H32L27 0L32 14H-32L-27 0Z', '#d9453c', 2.5) +
  text(0, 0, '首通', { size: 19, anchor: 'middle', fill: '#fff3cf' });

const tower = (): Sprites => ({
  door: doorway(door()),
  light: doorway(doorLight('#ffd867', '#e07a24')),
  light2: doorway(doorLight('#9cf0ff', '#3a7ae0')),
  // Stored at a third of its size: without sharp edges, the blur does not show.
  fog: centred(380, 144, at(0, 0, fogBank(), 1 / 3)),
  cleared: sprite(72, 92, at(36, 35, clearedSeal())),
  chest: centred(84, 84, icon('chest', 78)),
  energy: centred(70, 70, icon('spark', 66)),
  banner: sprite(344, 220, at(172, 2, goalBanner(336, 168, '#7d47d6'))),
  shade: {
    ...sprite(
      20,
      220,
      rect(0, 0, 20, 220, 0, {
        fill: linear([
          [0, '#10142c', 0.9],
          [1, '#10142c', 0],
        ]),
      }),
    ),
    stretches: true,
  },
  tower_star1: centred(42, 42, shape(STAR, '#ffc93c', 2.5)),
  tower_star2: centred(42, 42, shape(STAR, '#4a5078', 2.5)),
  tower_first: centred(68, 32, firstBadge()),
  tower_friend: centred(34, 34, friendMark()),
  tower_guild: centred(34, 34, guildMark()),
  rank: roundButton(icon('cup', 62)),
  filter: roundButton(at(0, 0, shape(STAR, '#ffc93c', 2), 1.5)),
  rewards: roundButton(icon('chest', 60)),
  shop: roundButton(icon('shop', 60)),
});

const lens = (): Svg =>
  band('M6 6L19 19', '#a8744a', 7) +
  circle(-5, -5, 16, { fill: bronze(), ...line(2.5) }) +
  circle(-5, -5, 11, { fill: softGradient('#9cd8ff') }) +
  path('M-12 -6A7 7 0 0 1 -6 -12', { fill: 'none', ...line(2.5, '#ffffff') });

const rank = (): Sprites => ({
  lens: centred(52, 52, lens()),
  nobody: centred(
    84,
    84,
    circle(0, 0, 38, { fill: softGradient('#cbb994'), ...line(3, '#8a6a44') }) + icon('quest', 44),
  ),
});

export default { tower, rank };
