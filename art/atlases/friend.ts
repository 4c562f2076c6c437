import { centred, type Sprite, type Sprites, sprite } from '../draw/sprite';
import { at, type Svg } from '../draw/svg';
import { arrow, closedGift, cross, forbidden, heart, openedGift, renew, tick } from '../friends/signs';
import { icon } from '../icons/icon';
import { activityRing } from '../kit/activity';
import { button } from '../kit/button';
import { stamp } from '../kit/word';

const round = (art: Svg): Sprite => centred(72, 72, at(0, 0, activityRing(), 0.96) + art);
const square = (colour: 'yellow' | 'red', art: Svg): Sprite => sprite(84, 64, button(84, 60, colour) + at(42, 29, art));

const friend = (): Sprites => ({
  friend_fight: round(icon('swords', 46)),
  friend_chat: round(icon('chat', 46)),
  friend_give: round(at(-3, -1, heart(), 0.86) + at(15, 9, arrow('#ffd056'), 0.85)),
  friend_take: round(at(0, 3, heart(), 0.86) + at(14, -13, arrow('#6fd84a'), 0.85, 90)),
  friend_heart: centred(52, 48, heart()),
  friend_accept: square('yellow', tick()),
  friend_refuse: square('red', cross()),
  friend_block: square('red', forbidden()),
  friend_renew: centred(36, 40, renew()),
  gift_closed: centred(96, 96, at(0, 3, closedGift(), 1.08)),
  gift_opened: centred(96, 96, at(0, 6, openedGift(), 1.04)),
  gift_expired: centred(
    96,
    96,
    at(0, 3, closedGift('#9aa2b0', '#c3cad8'), 1.08) + at(0, 14, stamp('已过期', '#5a4a6a', 20)),
    8,
  ),
});

export default { friend };
