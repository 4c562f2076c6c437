import { image, item, type Part, part } from '../../../kit';

export const wornCard = (): Part[] => [
  part('app/view/bag/verson2/HeroSkinTujianItem', 'card'),
  image('img_use', { src: 'pack/a__com_ui/com_use.png', width: 84, height: 32, centerX: 0, bottom: 10 }),
];

export default item('app/view/bag/verson2/HeroSkinItem', { width: 133, height: 175 }, wornCard());
