import { frame, funcTabs, image, list, popup, type Sample } from '../../kit';

export default popup('app/view/tower/TowerStarFilter', { title: 1083003, width: 700, height: 714 }, [
  image({ src: 'res/assets/tower/summit.png', width: 644, height: 153, centerX: 0, y: 54 }),
  funcTabs(216, 3),
  frame('insetPaper', { width: 644, height: 376, centerX: 0, y: 300 }),
  list('list_level', {
    cell: 'app/view/tower/TowerStarFilterItem',
    columns: 3,
    gapX: 8,
    gapY: 12,
    selectEnable: true,
    emptyText: 1083013,
    emptyKind: 'tasks',
    width: 616,
    height: 348,
    centerX: 0,
    y: 314,
  }),
]);

export const sample: Sample = { list_tab: [{ lbl_name: '1星关卡' }], list_level: [{ lbl_level: '第12关' }] };
