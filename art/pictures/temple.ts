import { at, sheet } from '../draw/svg';
import { figure } from '../heroes/figure';
import { inHand } from '../heroes/hero';
import { cutCorners } from '../kit/outline';
import { cardFloor } from '../temple/floor';
import { alcove, HALL, hall, partyStrip, shopHall } from '../temple/hall';
import { MERCHANTS } from '../temple/merchants';
import type { Picture } from './pictures';

const WARES = ['potion', 'scroll', 'crystal_ball'];

export default (): Picture[] => [
  { address: 'res/assets/aimages/bg/dungeon_bg.jpg', svg: sheet(HALL.width, HALL.height, hall()), scale: 1 },
  { address: 'res/assets/aimages/bg/dungeon_cards.jpg', svg: sheet(HALL.width, HALL.height, cardFloor()), scale: 1 },
  { address: 'res/assets/aimages/shop/shop_4.jpg', svg: sheet(HALL.width, HALL.height, shopHall()), scale: 1 },
  {
    address: 'res/assets/aimages/dungeon/party.png',
    svg: sheet(640, 220, partyStrip(640, 220, cutCorners(4, 4, 632, 212, 16))),
    scale: 1,
  },
  ...MERCHANTS.map((look, i) => ({
    address: `res/assets/aimages/shop/shop_role${i + 1}.png`,
    svg: sheet(290, 380, [
      at(145, 374, alcove(138, 368, look.colour)),
      at(168, 360, figure({ look }, 'offer', { scale: 0.96, holds: inHand(WARES[i], 92) })),
    ]),
    scale: 1.5,
  })),
];
