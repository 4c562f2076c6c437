import { comButton, list, type Part, paperFilter, popup } from '../../kit';

export const choices = (y: number): Part =>
  list('list', {
    cell: 'app/view/fetter/FetterSelectListItem',
    columns: 4,
    gapX: 30,
    // The frames of heroes stand out above their cells.
    gapY: 12,
    centerX: 0,
    top: y,
    width: 574,
    height: 474,
    emptyText: '没有可选的英雄',
    emptyKind: 'heroes',
  });

export default popup('app/view/fetter/FetterSelect', { title: '设置外援', width: 690, height: 760 }, [
  paperFilter('TypeSelectList2', 'sortType', { centerX: 0, y: 56 }),
  choices(156),
  comButton('btn_set', { text: '设置', state: 'yellow', centerX: 0, bottom: 46 }),
]);
