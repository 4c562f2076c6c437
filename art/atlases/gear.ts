import { type Colour, dark, light } from '../draw/colour';
import { band, gem, line, shape, stroke } from '../draw/ink';
import { centred, type Sprites, sprite } from '../draw/sprite';
import { at, circle, group, linear, path, radialXY, rect, type Svg } from '../draw/svg';
import { goldText } from '../draw/text';
import { inscription } from '../icons/inscription';
import { activity } from '../kit/activity';
import { bronze, cutCorners } from '../kit/outline';

const GOLD = '#e0ac50';

const disc = (r: number, colour: Colour): Svg =>
  circle(0, 0, r, { fill: '#1f1536' }) +
  circle(0, 0, r - 2.5, { fill: linear([light(colour, 0.2), dark(colour, 0.4)]), stroke: GOLD, strokeWidth: 2.5 });

const toEnd = (): Svg => disc(22, '#34426b') + stroke('M-9 -8L0 0L-9 8M8 -9V9', '#ffe08a', 4);

const selection = (): Svg =>
  [0, 90, 180, 270].map(turn => at(0, 0, band('M-63 -34V-63H-34', '#ffe08a', 6), 1, turn)).join('');

/** An empty place for a material. */
const socket = (): Svg => {
  const edge = (inset: number): string => cutCorners(inset - 60, inset - 60, 120 - 2 * inset, 120 - 2 * inset, 16);
  return (
    path(edge(2), { fill: radialXY(0, 0, 84, ['#6a55d8', [0.55, '#2b2668'], '#14163a']), ...line(5, '#100e28') }) +
    path(edge(5), { fill: 'none', ...line(3.5, bronze()) }) +
    path(edge(13), { fill: 'none', ...line(1.6, '#b8a8ff'), opacity: 0.5 })
  );
};

const gear = (): Sprites => ({
  add: centred(48, 48, band('M-16 0H16M0 -16V16', '#8be05a', 9)),
  socket: centred(121, 121, socket()),
  least: centred(46, 46, at(0, 0, toEnd(), [-1, 1])),
  most: centred(46, 46, toEnd()),
  unknown: centred(76, 76, disc(36, '#4a3f9a') + goldText(0, 0, '?', { size: 46 })),
  cast_badge: centred(34, 34, disc(16, '#7a3cc4')),
  selection: centred(140, 140, selection()),
  chosen: centred(140, 140, rect(-56, -56, 112, 112, 6, { fill: '#0b0d20', opacity: 0.35 }) + selection()),
  rule: sprite(166, 16, stroke('M2 8H144', '#c89a58', 1.5) + shape('M142 8L152 3L163 8L152 13Z', '#b88848', 1.5)),
  record: centred(76, 78, activity('scroll')),
  album: centred(76, 78, activity('book')),
});

/** The sockets of the five inscription types. */
const ming = (): Sprites =>
  Object.fromEntries(
    [1, 2, 3, 4, 5].map(type => [
      `ming_${type}`,
      centred(116, 116, disc(56, '#232850') + group(inscription(1, type), { opacity: 0.3 }) + gem(0, -50, 4, GOLD)),
    ]),
  );

export default { gear, ming };
