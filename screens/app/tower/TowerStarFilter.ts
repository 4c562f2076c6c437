import { funcTabs, list, popup, type Sample } from '../../kit';

export default popup('app/view/tower/TowerStarFilter', { title: 1083003, width: 700, height: 640 }, [
  funcTabs(60, 3),
  list('list_level', {
    cell: 'app/view/tower/TowerStarFilterItem',
    columns: 3,
    gapX: 10,
    gapY: 12,
    selectEnable: true,
    emptyText: 1083013,
    emptyKind: 'tasks',
    width: 620,
    height: 450,
    centerX: 0,
    y: 150,
  }),
]);

export const sample: Sample = { list_tab: [{ lbl_name: '1星关卡' }], list_level: [{ lbl_level: '第12关' }] };
