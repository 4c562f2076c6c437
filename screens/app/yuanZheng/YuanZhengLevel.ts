import { digits, frame, image, item, type Sample } from '../../kit';

export default item('app/view/yuanZheng/YuanZhengLevelView', { width: 150, height: 150, mouseEnabled: true }, [
  image('img_next', { src: 'pack/yuanZheng/next.png', visible: false }),
  image('img_bg', { src: 'pack/yuanZheng/isle_1.png' }),
  frame('namePlate', 'img_plate', { width: 84, height: 38, centerX: 0, y: 94 }, [
    digits('lbl_num', { font: 'yuanZheng', centerX: 0, centerY: -2 }),
  ]),
]);

export const sample: Sample = { lbl_num: '12' };
