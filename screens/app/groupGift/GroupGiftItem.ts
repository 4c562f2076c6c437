import { frame, heading, image, item, part, rewardRow, type Sample } from '../../kit';

export default item('app/view/groupGift/GroupGiftItem', { width: 580, height: 130, ground: 'paper' }, [
  frame('row'),
  rewardRow('rewards', { width: 104, height: 98, x: 18, y: 15 }),
  heading('lbl_des', { lineHeight: 28, wrap: true, valign: 'middle', x: 138, y: 10, width: 290, height: 56 }),
  part('app/components/base/Progress', 'bar', { x: 138, y: 70, width: 290, height: 34 }),
  image('img_given', { src: 'pack/groupGift/given.png', right: 8, centerY: 0, visible: false }),
]);

export const sample: Sample = {
  rewards: { show: [{ attr: 7, id: 0, num: 580 }] },
  lbl_des: '通关第10章并击败镇守王城的首领',
};
