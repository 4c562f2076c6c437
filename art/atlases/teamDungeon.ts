import { type Colour, dark } from '../draw/colour';
import { line, shape, softGradient } from '../draw/ink';
import { centred, type Sprite, type Sprites, sprite } from '../draw/sprite';
import { at, linear, path, rect, type Svg } from '../draw/svg';
import { text } from '../draw/text';
import { glyphIcon } from '../icons/glyphIcon';
import { icon } from '../icons/icon';
import { bronze, cutCorners } from '../kit/outline';
import { glow } from '../scenery/sky';
import { roundButton } from './tower';

const WORD = { size: 21, fill: '#fffdf5', anchor: 'middle' } as const;

const pennant = (word: string, colour: Colour): Sprite =>
  sprite(
    38,
    76,
    shape('M2 2H36V72L19 60L2 72Z', colour) + [...word].map((sign, i) => text(19, 19 + 24 * i, sign, WORD)).join(''),
  );

const state = (word: string, colour: Colour): Sprite =>
  sprite(
    132,
    38,
    rect(2, 2, 128, 34, 17, { fill: softGradient(colour, 90), ...line(3, dark(colour, 0.7)) }) +
      text(66, 19, word, WORD),
  );

const BUST = 'M-50 46C-50 14 -26 6 -14 2A28 30 0 1 1 14 2C26 6 50 14 50 46Z';

const vacant = (): Svg =>
  rect(3, 3, 200, 244, 14, { fill: '#151238', opacity: 0.7 }) +
  rect(3, 3, 200, 244, 14, { fill: 'none', stroke: '#8a7cd0', strokeWidth: 3, strokeDasharray: '12 9' }) +
  at(103, 102, path(BUST, { fill: '#3c3674' }), 1.3);

/** Parchment, to stand out from the hall's dark panels. */
const card = (): Svg =>
  path(cutCorners(3, 3, 474, 86, 14), { fill: linear(['#fff6dc', '#f0d9a4']), ...line(6) }) +
  path(cutCorners(3, 3, 474, 86, 14), { fill: 'none', ...line(3, bronze()) });

const teamCopy = (): Sprites => ({
  reward: roundButton(icon('chest', 62)),
  rank: roundButton(icon('cup', 62)),
  mark_leader: pennant('队长', '#d8452e'),
  mark_hire: pennant('雇佣', '#3a78d8'),
  ready: state('已准备', '#3f9e3a'),
  not_ready: state('未准备', '#8a8298'),
  members: centred(28, 28, at(0, 1, shape(BUST, '#8a6ac8', 8), 0.25)),
  vacant: sprite(206, 250, vacant()),
  card: sprite(480, 92, card()),
  lantern: centred(
    150,
    150,
    glow(0, 0, 74, '#5cf0c0', 0.45) + glyphIcon('lantern-flame', 'gold', { size: 110, upright: true }),
  ),
});

export default { teamCopy };
