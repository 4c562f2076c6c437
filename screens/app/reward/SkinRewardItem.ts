import { caption, item, part, type Sample } from '../../kit';

export default item('app/view/reward/SkinRewardItem', { width: 184, height: 175 }, [
  part('app/view/bag/verson2/HeroSkinTujianItem', 'card', { centerX: 0 }),
  caption('lbl_num', { right: 38, bottom: 10 }),
]);

export const sample: Sample = { card: { updateCell: { skinId: 1 } }, lbl_num: 'x1' };
