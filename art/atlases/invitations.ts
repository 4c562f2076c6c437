import { type Colour, dark, light } from '../draw/colour';
import { line, shape } from '../draw/ink';
import { centred, type Sprite, type Sprites, sprite } from '../draw/sprite';
import { linear, rect } from '../draw/svg';
import { type IconName, icon } from '../icons/icon';

/** Slanted, so that each tab overlaps the next. */
const tab = (colour: Colour): Sprite => sprite(216, 52, shape('M24 2H213L192 50H3Z', colour, 2.4, 90));

const gameIcon = (name: IconName, colour: Colour): Sprite =>
  centred(
    116,
    116,
    rect(-55, -55, 110, 110, 24, { fill: linear([light(colour, 0.4), dark(colour, 0.3)]), ...line(3) }) +
      icon(name, 88),
  );

export default {
  share: (): Sprites => ({ share2_selectTab: tab('#e8902c'), share2_unselectTab: tab('#4c5a98') }),
  moreGame: (): Sprites => ({
    town: gameIcon('castle', '#5fb06a'),
    dig: gameIcon('gem', '#b07a48'),
    brew: gameIcon('potion', '#7a48b8'),
  }),
};
