import { FILL, frame, group, item, type ListOptions, list, type Part, part, type Sample } from '../../kit';

const TAB = 'app/components/extend/ATabItem1';
const STRIP = { width: 606, height: 74, centerX: 0, y: 38 };
const CELL = 'app/view/roleSet/';

const heads = (name: string, cell: string, gaps: ListOptions): Part =>
  list(name, { cell: CELL + cell, left: 30, right: 30, top: 134, bottom: 34, ...gaps });

export default item('app/view/roleSet/RoleHeadChangeView', { width: 690, height: 900, ground: 'paper' }, [
  frame('paper', { mouseEnabled: true }),
  group('box_head', FILL, [
    list('list_tab', { cell: TAB, direction: 'horizontal', rows: 1, selectEnable: true, ...STRIP }),
    heads('list_hero', 'RoleHeadItem', { gapX: 10, gapY: 10 }),
    heads('list_skin', 'RoleHeadItem', { gapX: 10, gapY: 10 }),
    heads('list_sp', 'RoleSpHeadItem', { gapY: 14 }),
  ]),
  group('box_border', FILL, [
    part('app/components/pop/TitleSplit', 'com_frames', { centerX: 0, y: 36 }),
    heads('list_border', 'RoleBorderItem', { top: 92, gapY: 8 }),
  ]),
]);

const tab = (funcType: number, type: number) => ({ updateCell: { funcType, type }, selected: type === 0 });
const head = (_: unknown, i: number) => ({
  img_head: { src: `res/assets/icon/itemIcon/hero${i + 1}.png` },
  img_sel: { visible: i === 2 },
  img_red: { visible: i === 7 },
});

export const sample: Sample = {
  box_border: { active: false },
  list_tab: [tab(1898, 0), tab(1889, 1), tab(1897, 2)],
  list_hero: Array.from({ length: 30 }, head),
};
