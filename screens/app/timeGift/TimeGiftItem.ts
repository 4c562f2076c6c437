import { frame, image, item, label, part, type Sample } from '../../kit';

export default item('app/view/activity/online/TimeGiftItem', { width: 176, height: 186, ground: 'paper' }, [
  frame('row'),
  part('app/components/extend/ItemIcon', 'gift', { centerX: 0, y: 14 }),
  image('got', { src: 'pack/battleSet/bs_g.png', centerX: 0, y: 40, visible: false }),
  label('gName', { centerX: 0, y: 142 }),
]);

export const sample: Sample = { gName: '在线30分钟' };
