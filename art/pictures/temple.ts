import { at } from '../draw/svg';
import { figure } from '../heroes/figure';
import { inHand } from '../heroes/hero';
import { cutCorners } from '../kit/outline';
import { cardFloor } from '../temple/floor';
import { alcove, HALL, hall, partyStrip, shopHall } from '../temple/hall';
import { MERCHANTS } from '../temple/merchants';
import { type Picture, picture } from './pictures';

const PARTY = { width: 640, height: 220 };
const MERCHANT = { width: 290, height: 380 };
const WARES = ['potion', 'scroll', 'crystal_ball'];

export default (): Picture[] => [
  picture('aimages/bg/dungeon_bg.jpg', HALL, hall()),
  picture('aimages/bg/dungeon_cards.jpg', HALL, cardFloor()),
  picture('aimages/shop/shop_4.jpg', HALL, shopHall()),
  picture('aimages/dungeon/party.png', PARTY, partyStrip(640, 220, cutCorners(4, 4, 632, 212, 16))),
  ...MERCHANTS.map((look, i) =>
    picture(
      `aimages/shop/shop_role${i + 1}.png`,
      MERCHANT,
      [
        at(145, 374, alcove(138, 368, look.colour)),
        at(168, 360, figure({ look }, 'offer', { scale: 0.96, holds: inHand(WARES[i], 92) })),
      ],
      1.5,
    ),
  ),
];
