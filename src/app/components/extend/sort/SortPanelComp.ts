import { AComponent } from '#core/component/AComponent';
import { type Callback, callBack } from '#engine';
import type { TypeSort } from '#enums/ComEnums';
import type { Nodes } from '#generated/nodes';
import { type RowOptions, SortItemList } from './SortItemList';

export interface SortPanelComp extends Nodes<'components/SortPanelComp'> {}

/** What a list is filtered by in one kind: 0 is all, for stars the least that it shows. */
export interface SortEntry {
  type: TypeSort;
  index: number;
}

export type SortChange = Callback<[choices: SortEntry[]]>;

const ROW = 70;
const RIM = 30;
/** Above the button that opens the panel. */
const GAP = 5;

/** A row of values for each kind. */
export class SortPanelComp extends AComponent {
  dataList: SortEntry[] = [];

  /** The handler is called at once, and after each change. */
  setSortTypes(
    kinds: readonly TypeSort[],
    onChange: SortChange,
    starBase = 0,
    options: readonly (RowOptions | undefined)[] = [],
  ): void {
    const box = this.m_BoxItem;
    box.destroyChildren();
    const rows = kinds.map(() => box.addChild(new SortItemList()));
    const report = (): void => {
      this.dataList = rows.map(({ value: index }, i) => ({ type: kinds[i], index }));
      callBack(onChange, this.dataList);
    };
    for (const [i, row] of rows.entries()) row.setSortType(kinds[i], report, starBase, options[i]);
    this.height = ROW * rows.length + RIM;
    this.y = -(this.height + GAP);
    report();
  }
}
