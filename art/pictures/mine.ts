import { type Svg, sheet } from '../draw/svg';
import { banner, CAVERN, cavern, entrance, hallBanner, singleCard, teamCard } from '../mine/cavern';
import type { Picture } from './pictures';

const picture = (file: string, width: number, height: number, art: Svg, scale = 1.25): Picture => ({
  address: `res/assets/aimages/${file}`,
  svg: sheet(width, height, art),
  scale,
});

export default (): Picture[] => [
  picture('bg/mine_bg.jpg', CAVERN.width, CAVERN.height, cavern(), 1),
  picture('bg/mine_enterbg.jpg', CAVERN.width, CAVERN.height, entrance(), 1),
  picture('mine/mine_ItemBg1.png', 732, 230, singleCard()),
  picture('mine/mine_ItemBg2.png', 732, 230, teamCard()),
  picture('mine/mine_banner.png', 620, 170, banner()),
  picture('mine/mine_hall.png', 650, 150, hallBanner()),
];
