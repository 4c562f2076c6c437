import type { Colour } from '../draw/colour';
import { shape } from '../draw/ink';
import { centred, type Sprite, type Sprites } from '../draw/sprite';
import { at, rect, type Svg } from '../draw/svg';
import { text } from '../draw/text';
import { glyphIcon, type Materials } from '../icons/glyphIcon';
import { icon } from '../icons/icon';
import { glow } from '../scenery/sky';
import { disc } from '../warSpirit/emblems';
import { isle } from '../warSpirit/scenery';

const link = (glyph: string, matter: Materials): Sprite =>
  centred(80, 80, disc(38, '#2a6a9a') + glyphIcon(glyph, matter, { size: 52 }));

const stamp = (words: string, colour: Colour): Sprite =>
  centred(
    130,
    70,
    at(
      0,
      0,
      rect(-56, -22, 112, 44, 8, { fill: '#fff4dc', stroke: colour, strokeWidth: 4 }) +
        text(0, 10, words, { size: 28, fill: colour, textAnchor: 'middle' }),
      1,
      -10,
    ),
  );

const stage = (colour: Colour, guardian: Svg): Sprite =>
  centred(130, 132, at(0, 16, isle(56, colour)) + glow(0, -18, 48, colour, 0.7) + at(0, -22, guardian));

const warSpirit = (): Sprites => ({
  link_pray: link('lantern-flame', 'gold'),
  link_album: link('spell-book', 'paper'),
  link_shop: link('swap-bag', 'gold'),
  link_attr: link('upgrade', 'leaf'),
  chest: centred(84, 84, icon('chest', 78)),
  chest_open: centred(84, 84, glyphIcon('open-chest', 'wood', { size: 72 })),
  soldOut: stamp('已售罄', '#c8334a'),
  cleared: stamp('已通关', '#2f8f3c'),
  glow: centred(128, 128, glow(0, 0, 64, '#7af0e0', 0.95)),
  arrow: centred(52, 52, at(0, 0, shape('M-8 -20H8V-2H19L0 20L-19 -2H-8Z', '#ffd24a'), 1.1, -40)),
  ws_risk_item1: stage('#4fe0d0', glyphIcon('spark-spirit', 'sea', { size: 66 })),
  ws_risk_item2: stage('#ff8a4a', glyphIcon('dragon-head', 'ember', { size: 82 })),
});

export default { warSpirit };
