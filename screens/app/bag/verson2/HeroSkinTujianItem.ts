import { image, item, type Sample } from '../../../kit';

const CARD = { width: 133, height: 175 };

export default item('app/view/bag/verson2/HeroSkinTujianItem', CARD, [
  image('img_bg', CARD),
  image('img_head', CARD),
  image('img_frame', CARD),
  image('img_team', { width: 38, height: 38, x: 4, y: 4 }),
]);

export const sample: Sample = { updateCell: { skinId: 2 } };
