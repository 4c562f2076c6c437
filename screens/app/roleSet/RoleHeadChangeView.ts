import { frame, group, item, type ListOptions, list, type Part, part } from '../../kit';

const FULL = { left: 0, right: 0, top: 0, bottom: 0 };
const CELL = 'app/view/roleSet/';

const heads = (name: string, cell: string, gaps: ListOptions): Part =>
  list(name, { cell: CELL + cell, left: 30, right: 30, top: 134, bottom: 34, ...gaps });

export default item('app/view/roleSet/RoleHeadChangeView', { width: 690, height: 900, ground: 'paper' }, [
  frame('paper', { mouseEnabled: true }),
  group('box_head', FULL, [
    list('list_tab', { direction: 'horizontal', rows: 1, selectable: true, width: 606, height: 74, centerX: 0, y: 38 }),
    heads('list_hero', 'RoleHeadItem', { gapX: 10, gapY: 10 }),
    heads('list_skin', 'RoleHeadItem', { gapX: 10, gapY: 10 }),
    heads('list_sp', 'RoleSpHeadItem', { gapY: 14 }),
  ]),
  group('box_border', FULL, [
    part('app/components/pop/TitleSplit', 'com_frames', { centerX: 0, y: 36 }),
    heads('list_border', 'RoleBorderItem', { top: 92, gapY: 8 }),
  ]),
]);
