import { banner, CAVERN, cavern, entrance, hallBanner, singleCard, teamCard } from '../mine/cavern';
import { type Picture, picture } from './pictures';

const CARD = { width: 732, height: 230 };

export default (): Picture[] => [
  picture('aimages/bg/mine_bg.jpg', CAVERN, cavern()),
  picture('aimages/bg/mine_enterbg.jpg', CAVERN, entrance()),
  picture('aimages/mine/mine_ItemBg1.png', CARD, singleCard(), 1.25),
  picture('aimages/mine/mine_ItemBg2.png', CARD, teamCard(), 1.25),
  picture('aimages/mine/mine_banner.png', { width: 620, height: 170 }, banner(), 1.25),
  picture('aimages/mine/mine_hall.png', { width: 650, height: 150 }, hallBanner(), 1.25),
];
