import type { Colour } from '../draw/colour';
import { shape } from '../draw/ink';
import { centred, type Sprite, type Sprites } from '../draw/sprite';
import { at, rect, type Svg } from '../draw/svg';
import { text } from '../draw/text';
import { glyphIcon } from '../icons/glyphIcon';
import { icon } from '../icons/icon';
import { spiritSoul } from '../icons/souls';
import { activity } from '../kit/activity';
import { glow } from '../scenery/sky';
import { DRAGON, drawBeast } from '../warSpirit/beasts';
import { isle, lamp } from '../warSpirit/scenery';
import { wisp } from '../warSpirit/wisp';

const stamp = (words: string, colour: Colour): Sprite =>
  centred(
    130,
    70,
    at(
      0,
      0,
      rect(-56, -22, 112, 44, 8, { fill: '#fff4dc', stroke: colour, strokeWidth: 4 }) +
        text(0, 0, words, { size: 28, fill: colour, anchor: 'middle' }),
      1,
      -10,
    ),
  );

/** A stage on its stone, with the light that its guardian gives. */
const stage = (size: number, colour: Colour, guardian: Svg): Sprite =>
  centred(
    size,
    size,
    at(0, size * 0.26, isle(size * 0.43, colour), [1, 0.5]) + glow(0, 0, size * 0.5, colour, 0.6) + guardian,
  );

const warSpirit = (): Sprites => ({
  link_pray: centred(76, 78, activity({ art: at(0, -2, lamp(), 0.18) })),
  link_album: centred(76, 78, activity('book')),
  link_shop: centred(76, 78, activity('shop')),
  link_attr: centred(76, 78, activity({ art: spiritSoul(57) + shape('M14 -6L27 9H20V21H8V9H1Z', '#6fd040', 2.5) })),
  chest: centred(84, 84, icon('chest', 78)),
  chest_open: centred(84, 84, glyphIcon('open-chest', 'wood', { size: 72 })),
  soldOut: stamp('已售罄', '#c8334a'),
  cleared: stamp('已通关', '#2f8f3c'),
  glow: centred(128, 128, glow(0, 0, 64, '#7af0e0', 0.95)),
  arrow: centred(52, 52, at(0, 0, shape('M-8 -20H8V-2H19L0 20L-19 -2H-8Z', '#ffd24a'), 1.1, -40)),
  ws_risk_item1: stage(130, '#4fe0d0', at(0, -8, wisp('#35c8c8'), 0.82)),
  ws_risk_item2: stage(190, '#ff8a4a', at(0, -18, drawBeast(DRAGON, '#e8563a'), 0.72)),
});

export default { warSpirit };
