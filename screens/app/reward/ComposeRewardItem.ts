import { caption, item, part, type Sample } from '../../kit';

export default item('app/view/reward/ComposeRewardItem', { width: 121, height: 152 }, [
  part('app/components/extend/ItemIcon', 'icon', { visible: false }),
  part('app/components/extend/HeroIcon', 'hero'),
  caption('lbl_num', { fontSize: 22, centerX: 0, bottom: 0 }),
]);

export const sample: Sample = { hero: { setData: { cardId: 1160105, star: 5, level: 1 } }, lbl_num: 'X 1' };
