import type { BaseList } from '#app/components/base/BaseList';
import { clamp } from '#engine';

const COLUMNS = 4;
/** The half row shows that the list scrolls. */
const MOST_ROWS = 3.5;

/** Fills a centred grid and makes it as large as its items. Returns how much it has grown, for its window. */
export function fillCentred(list: BaseList, items: unknown[], cell: { width: number; height: number }): number {
  const before = list.height;
  const columns = clamp(1, COLUMNS, items.length);
  const rows = clamp(1, MOST_ROWS, Math.ceil(items.length / COLUMNS));
  list.columns = columns;
  list.width = columns * (cell.width + list.gapX) - list.gapX;
  list.height = Math.round(rows * (cell.height + list.gapY) - list.gapY);
  list.array = items;
  return list.height - before;
}
