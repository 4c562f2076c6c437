import { FuncUtils } from '#app/utils/FuncUtils';
import type { AView } from '#core/base/AView';
import { sayError } from '#core/common/log';
import { AComponent } from '#core/component/AComponent';
import { C } from '#core/config/C';
import type { Nodes } from '#generated/nodes';
import type { PathRow } from './PathItem';

export interface GetPathView extends Nodes<'tips/GetPathView'> {}

const ROWS_IN_VIEW = 6;
const ROW_HEIGHT = 50;
const FOOT = 28;

/** The ways that a table's text names: groups by ";", each a chain of jumps by ",". */
function readPaths(text: string, parent: AView | null): PathRow[] {
  const rows: PathRow[] = [];
  for (const group of text.split(';')) {
    const ids = group.split(',').map(Number);
    if (!group) sayError('路径配置有问题，配置为0的ID');
    else if (ids.every(isShown)) rows.push({ ids, parent });
  }
  return rows;
}

function isShown(id: number): boolean {
  const jump = C.InterfaceIdCfg[id];
  return jump !== undefined && FuncUtils.FuncBtnShow(jump.functionId);
}

/** Lists an item's sources. A tap jumps there, and closes the parent window. */
export class GetPathView extends AComponent {
  setPathData(text: string, parent: AView | null = null): PathRow[] | undefined {
    if (!text) return undefined;
    const rows = readPaths(text, parent);
    const { list_path: list } = this;
    const inView = Math.min(ROWS_IN_VIEW, rows.length);
    this.height = list.y + inView * (ROW_HEIGHT + list.gapY) - list.gapY + FOOT;
    list.array = rows;
    return [...rows];
  }
}
