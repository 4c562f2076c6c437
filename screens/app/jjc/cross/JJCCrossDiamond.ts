import { caption, frame, group, image, list, type Sample, titlePlate } from '../../../kit';
import { CROSS, crossPage } from '../../../kit/crossArena';

export default crossPage('JJCCrossDiamondView', 'jjc_cross', [
  image({ src: 'res/assets/aimages/jjc/cross_diamond.png', width: 560, height: 560, centerX: 0, y: 80 }),
  group({ left: 0, right: 0, y: 100, height: 34 }, [titlePlate(undefined, '钻石赛')]),
  frame('namePlate', { width: 420, height: 42, centerX: 0, y: 620 }, [
    caption('lbl_des', { color: '#ffe9a8', centerX: 0, centerY: -1 }),
  ]),
  list('list', {
    cell: `${CROSS}DiamondGroupButton`,
    columns: 2,
    gapX: 14,
    gapY: 12,
    x: 32,
    y: 700,
    width: 686,
    height: 490,
  }),
]);

export const sample: Sample = { lbl_des: '你没有进入钻石赛' };
