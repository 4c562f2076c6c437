import type { Colour } from '../draw/colour';
import { band, gem, line, shape } from '../draw/ink';
import { centred, type Sprite, type Sprites } from '../draw/sprite';
import { circle, linear, rect } from '../draw/svg';
import { text } from '../draw/text';

const CREAM = '#fff3cf';

const roundButton = (colour: Colour, sign: string): Sprite =>
  centred(68, 68, circle(0, 0, 33, { fill: '#c8923c' }) + gem(0, 0, 28, colour) + band(sign, CREAM, 6));

const ribbon = (words: string, colour: Colour): Sprite =>
  centred(
    116,
    38,
    shape('M-55 -16H55L46 0L55 16H-55L-46 0Z', colour, 2.5) +
      text(0, 0, words, { anchor: 'middle', size: 21, fill: CREAM, stroke: '#1f1536' }),
  );

const dashedRing = (r: number, colour: Colour) =>
  circle(0, 0, r, { fill: '#1f1536', fillOpacity: 0.16, ...line(3, colour), strokeDasharray: '8 8' });

const teamArena = (): Sprites => ({
  accept: roundButton('#4aa83a', 'M-14 1L-4 11L14 -10'),
  refuse: roundButton('#d8452f', 'M-11 -11L11 11M11 -11L-11 11'),
  add: centred(110, 110, dashedRing(50, '#ccd6ea') + band('M-22 0H22M0 -22V22', '#6fd040', 10)),
  free: centred(
    76,
    76,
    dashedRing(34, '#a8845a') + text(0, 0, '空位', { anchor: 'middle', size: 20, fill: '#8a6a44' }),
  ),
  next: centred(32, 44, band('M-7 -14L7 0L-7 14', '#f0b12c', 6)),
  captain: ribbon('队长', '#d89020'),
  ready: ribbon('已准备', '#3f9a52'),
  waiting: ribbon('未准备', '#6a7088'),
  secret: centred(
    96,
    96,
    rect(-45, -45, 90, 90, 12, { fill: linear(['#3a4270', '#1a2044']), ...line(3, '#6a76a8') }) +
      text(0, 0, '?', { anchor: 'middle', size: 56, fill: '#8fa2cf' }),
  ),
});

export default { teamArena };
