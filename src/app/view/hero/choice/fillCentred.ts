import type { BaseList } from '#app/components/base/BaseList';

const COLUMNS = 4;
/** The half row shows that the list scrolls. */
const MOST_ROWS = 3.5;

/** Fills a centred grid and makes it as large as its items. Returns how much it has grown, for its window. */
export function fillCentred(list: BaseList, items: unknown[], cell: { width: number; height: number }): number {
  const before = list.height;
  const columns = Math.max(1, Math.min(items.length, COLUMNS));
  const rows = Math.max(1, Math.min(Math.ceil(items.length / COLUMNS), MOST_ROWS));
  list.columns = columns;
  list.width = columns * (cell.width + list.gapX) - list.gapX;
  list.height = Math.round(rows * (cell.height + list.gapY) - list.gapY);
  list.array = items;
  return list.height - before;
}
