import type { Colour } from '../draw/colour';
import { gem, shape } from '../draw/ink';
import { centred, type Sprite, type Sprites, sprite } from '../draw/sprite';
import { at, circle, rect } from '../draw/svg';
import { text } from '../draw/text';
import { glyphIcon, type Material } from '../icons/glyphIcon';
import { digits } from '../kit/digits';
import { glow, rays } from '../scenery/sky';

const icon = (glyph: string, material: Material): Sprite =>
  centred(
    88,
    88,
    circle(0, 0, 42, { fill: '#c8923c' }) +
      circle(0, 0, 38, { fill: '#1d2552' }) +
      glyphIcon(glyph, material, { size: 60 }),
  );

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

const crest = (): Sprite =>
  centred(
    380,
    260,
    glow(0, 0, 128, '#ffe9a8', 0.6) +
      at(0, -4, glyphIcon('laurels', 'gold', { size: 230 })) +
      at(0, -36, glyphIcon('trophy-cup', 'gold', { size: 112 })) +
      shape('M-180 46H180L160 80L180 114H-180L-160 80Z', '#b8342c', 4) +
      digits(0, 80, '跨服赛', 'power', 54),
  );

const jjcCross = (): Sprites => ({
  crest: crest(),
  signed: stamp(),
  rewards: icon('open-treasure-chest', 'gold'),
  kings: icon('crown', 'gold'),
  help: icon('book-cover', 'paper'),
  ranking: icon('podium-winner', 'gold'),
  log: icon('scroll-unfurled', 'paper'),
  vacant: centred(60, 60, glyphIcon('visored-helm', 'night', { size: 52 })),
  trophy: centred(
    300,
    300,
    glow(0, 0, 150, '#ffe08a', 0.75) +
      rays(0, 0, 150, '#fff6d0', 16, 0.4) +
      glyphIcon('trophy-cup', 'gold', { size: 138 }),
  ),
  king_1: ribbon('冠军', '#c8402c'),
  king_2: ribbon('亚军', '#3c6cc0'),
  king_3: ribbon('四强', '#5a4a8a'),
  previous: arrow(180),
  next: arrow(0),
  line: sprite(8, 8, rect(0, 0, 8, 8, 0, { fill: '#6f7ab0' })),
  line_lit: sprite(8, 8, rect(0, 0, 8, 8, 0, { fill: '#ffd45a' })),
});

export default { jjcCross };
