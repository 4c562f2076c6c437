import { digits, FILL, frame, group, image, item, type Sample } from '../../kit';

const CENTRED = { anchorX: 0.5, anchorY: 0.5, x: 75, y: 75 };

export default item('app/view/yuanZheng/YuanZhengLevelView', { width: 150, height: 150, mouseEnabled: true }, [
  group('box_next', { ...FILL, mouseEnabled: false, visible: false }, [
    image({ src: 'pack/yuanZheng/next.png', width: 300, height: 300, x: -75, y: -80 }),
    image({ src: 'pack/yuanZheng/ship.png', x: -84, y: -44 }),
  ]),
  image('img_bg', { src: 'pack/yuanZheng/isle_1.png', ...CENTRED }),
  image('img_foe', { anchorX: 0.5, anchorY: 1, x: 127, y: 104, mouseEnabled: false, visible: false }),
  frame('namePlate', 'img_plate', { width: 84, height: 38, centerX: 0, y: 94 }, [
    digits('lbl_num', { font: 'yuanZheng', centerX: 0, centerY: -2 }),
  ]),
]);

export const sample: Sample = { lbl_num: '12' };
