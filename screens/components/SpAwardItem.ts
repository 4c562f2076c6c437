import { image, item, part, type Sample } from '../kit';

const SCALE = { scaleX: 0.9, scaleY: 0.9 };

export default item('app/components/extend/SpAwardItem', { width: 121, height: 151, ...SCALE }, [
  part('app/components/extend/ItemIcon', 'itemIcon'),
  image('img_spTips', { src: 'pack/reward/rew_tips.png', centerX: 0, top: 112, visible: false }),
]);

export const sample: Sample = {
  itemIcon: { setItemJSON: { attr: 2, id: 11003, num: 10 } },
  img_spTips: { visible: true },
};
