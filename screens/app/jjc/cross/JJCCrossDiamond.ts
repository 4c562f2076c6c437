import { caption, frame, group, list, type Sample, titlePlate } from '../../../kit';
import { CROSS, crossPage } from '../../../kit/crossArena';

export default crossPage('JJCCrossDiamondView', 'jjc_diamond', [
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

export const sample: Sample = {
  lbl_des: '你没有进入钻石赛',
  list: [1, 2, 3, 4, 5, 6, 7, 8].map(id => ({
    img_gem: { src: `res/assets/aimages/jjc/group_${id}.png` },
    lbl_name: `高级钻石赛${id}组`,
  })),
};
