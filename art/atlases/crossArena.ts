import { type Colour, dark } from '../draw/colour';
import { gem, shape, stroke } from '../draw/ink';
import { centred, type Sprite, type Sprites, sprite } from '../draw/sprite';
import { at, circle, mirrored, rect, type Svg, times } from '../draw/svg';
import { text } from '../draw/text';
import { glyphIcon } from '../icons/glyphIcon';
import { type IconName, icon } from '../icons/icon';
import { activity } from '../kit/activity';
import { digits } from '../kit/digits';
import { glow, rays } from '../scenery/sky';

const button = (art: IconName): Sprite => centred(88, 88, at(0, 0, activity(art), 1.18));

const ribbon = (word: string, colour: Colour): Sprite =>
  centred(140, 52, shape('M-67 -20H67L56 0L67 20H-67L-56 0Z', colour, 3) + digits(0, 0, word, 'power', 30));

const arrow = (turn: number): Sprite =>
  centred(
    72,
    72,
    circle(0, 0, 33, { fill: '#c8923c' }) +
      gem(0, 0, 28, '#3c7fd6') +
      at(0, 0, shape('M-9 -17L17 0L-9 17L-3 0Z', '#fff3cf', 2.5), 1, turn),
  );

const stamp = (): Sprite =>
  centred(
    160,
    88,
    at(
      0,
      0,
      rect(-68, -26, 136, 52, 8, { fill: '#173a1e', stroke: '#8ef060', strokeWidth: 4 }) +
        text(0, 0, '已报名', { size: 34, anchor: 'middle', fill: '#8ef060' }),
      1,
      -10,
    ),
  );

const leaf = (colour: Colour, turn: number): Svg =>
  at(
    0,
    0,
    shape('M0 4C-13 -8 -13 -26 0 -42C13 -26 13 -8 0 4Z', colour, 3) + stroke('M0 0V-28', dark(colour, 0.4), 2),
    1,
    turn,
  );
const LEAVES = leaf('#d8962a', 34) + leaf('#f8c044', -34);

/** A wreath that is open at the top, r 96. Its leaves get smaller from the foot upwards. */
const laurel = (): Svg => mirrored(times(8, i => at(0, 0, at(0, -96, LEAVES, 1 - i * 0.03, 90), 1, 202 + i * 18)));

const crest = (): Sprite =>
  centred(
    380,
    260,
    glow(0, 0, 128, '#ffe9a8', 0.6) +
      at(0, -8, laurel()) +
      at(0, -32, icon('cup', 118)) +
      shape('M-180 46H180L160 80L180 114H-180L-160 80Z', '#b8342c', 4) +
      digits(0, 80, '跨服赛', 'power', 54),
  );

const jjcCross = (): Sprites => ({
  crest: crest(),
  signed: stamp(),
  rewards: button('chest'),
  kings: button('crown'),
  help: button('book'),
  ranking: button('cup'),
  log: button('scroll'),
  vacant: centred(60, 60, glyphIcon('visored-helm', 'night', { size: 52 })),
  trophy: centred(300, 300, glow(0, 0, 150, '#ffe08a', 0.75) + rays(0, 0, 150, '#fff6d0', 16, 0.4) + icon('cup', 160)),
  king_1: ribbon('冠军', '#c8402c'),
  king_2: ribbon('亚军', '#3c6cc0'),
  king_3: ribbon('四强', '#5a4a8a'),
  previous: arrow(180),
  next: arrow(0),
  line: sprite(8, 8, rect(0, 0, 8, 8, 0, { fill: '#6f7ab0' })),
  line_lit: sprite(8, 8, rect(0, 0, 8, 8, 0, { fill: '#ffd45a' })),
});

export default { jjcCross };
