import { ItemBox } from '#core/component/ItemBox';
import { clamp, type List } from '#engine';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface CrazyMoonGetRewItem extends Nodes<'crazyMoon/CrazyMoonGetRewItem'> {}

/** Icons stand this far apart, both ways. */
export const GRID_STEP = 105;

/** An icon in the reward grids of the carnival pass's offers. */
export class CrazyMoonGetRewItem extends ItemBox<GItem> {
  protected override dataChanged(): void {
    this.icon.setItemJSON(this.item);
    this.icon.hideJobIcon();
  }
}

/** Fills a centred grid, which is only as wide as its first row. */
export function showGrid(grid: List, items: GItem[], columns: number): void {
  grid.columns = columns;
  grid.width = GRID_STEP * clamp(1, columns, items.length) - grid.gapX;
  grid.array = items;
}
