import { caption, group, image, item, part, row, type Sample, sprite } from '../../kit';

const icon = () => part('app/components/extend/ItemIcon', { scaleX: 0.6, scaleY: 0.6 });

export default item('app/view/yuanZheng/YuanZhengDiffCard', { width: 690, height: 250, mouseEnabled: true }, [
  image('img_bg', { src: 'res/assets/aimages/bg/yuanZheng_diff1.png', y: -60, width: 690, height: 310 }),
  row('box_rewards', { gap: 4, x: 28, y: 148 }, Array.from({ length: 6 }, icon)),
  image('img_selected', { src: 'pack/yuanZheng/selected.png', visible: false }),
  group('box_lock', { x: 8, y: 8, width: 674, height: 234, visible: false }, [
    sprite('black', { left: 0, right: 0, top: 0, bottom: 0, alpha: 0.65 }),
    row({ centerX: 0, y: 50 }, [
      image({ src: 'pack/a__com_ui/com_lock.png', width: 52, height: 52 }),
      caption('lbl_lock', { fontSize: 28 }),
    ]),
  ]),
]);

export const sample: Sample = { box_lock: { visible: true }, lbl_lock: '80级解锁' };
