import { caption, image, list, popup, type Sample } from '../../kit';

export default popup('app/view/superTask/SuperTeamSelectView', { title: '阵营试炼', width: 710, height: 1000 }, [
  image('img_banner', { src: 'res/assets/superTask/banner_1.png', width: 650, height: 130, centerX: 0, y: 52 }, [
    caption('lbl_hint', { x: 34, centerY: 0 }),
  ]),
  list('list', {
    cell: 'app/view/superTask/SuperTeamSelectItem',
    emptyText: '这个阵营暂时没有关卡',
    emptyKind: 'tasks',
    width: 650,
    gapY: 6,
    centerX: 0,
    top: 192,
    bottom: 32,
  }),
]);

export const sample: Sample = {
  lbl_hint: '只有炽焰阵营的英雄可以出战',
  list: ['1', '2', '3'].map(lbl_number => ({ lbl_number, lbl_power: '12.48万', img_lock: { visible: false } })),
};
