import { fightCounter, image, list, popup, rich, type Sample } from '../../kit';

export default popup('app/view/shengqiTask/ShengqiTaskSelectView', { title: '圣器试炼', width: 710, height: 1000 }, [
  image('img_banner', { src: 'res/assets/shengWu/banner_1.png', width: 650, height: 130, centerX: 0, y: 52 }),
  rich('lbl_hint', { color: '#fffdf5', width: 420, x: 64, y: 100 }),
  list('list', {
    cell: 'app/view/shengqiTask/ShengqiTaskSelectItem',
    emptyText: '这个阵营暂时没有关卡',
    emptyKind: 'tasks',
    width: 650,
    gapY: 6,
    centerX: 0,
    top: 192,
    bottom: 106,
  }),
  fightCounter({ centerX: 0, bottom: 32 }),
]);

export const sample: Sample = {
  lbl_hint: { text: '只有炽焰阵营的英雄可以出战' },
  lbl_count: '剩余挑战次数：25',
  list: ['1', '2', '3'].map(lbl_number => ({ lbl_number, img_lock: { visible: false } })),
};
