import { group, list, panel } from './boxes';
import { WHOLE } from './draws';
import type { Part } from './node';
import { item } from './windows';

const TAB_WIDTH = 138;

/** A strip of `ListFuncTabItem` cells. */
export const funcTabs = (y: number, count: number): Part =>
  list('list_tab', {
    cell: 'app/view/rank/ListFuncTabItem',
    direction: 'horizontal',
    rows: 1,
    selectable: true,
    width: TAB_WIDTH * count,
    height: 74,
    centerX: 0,
    y,
  });

/** A page of the rankings window: the strip of functions, and room for a list. */
export const rankPage = (type: string): Part =>
  item(type, { width: 690, height: 1000, ground: 'paper' }, [
    panel('paper', { ...WHOLE, mouseEnabled: true }),
    funcTabs(22, 4),
    group('box_list', { width: 630, centerX: 0, top: 104, bottom: 24 }),
  ]);
