import { sayError } from '#core/common/log';
import { TypeSort } from '#enums/ComEnums';
import { FilterBar, type FilterListener } from './FilterBar';

/** Filters heroes by one or two kinds that its owner names. */
export class SortTypeSelect extends FilterBar {
  init(kinds: readonly TypeSort[], onSelect: FilterListener, onKind: FilterListener = null): void {
    const fault = kinds.length ? (kinds.length > 2 ? '切换类型超出最大切换数' : '') : '切换类型未空';
    if (fault) sayError(`${fault}  设置默认切换类型`);
    this.start(fault ? [TypeSort.Team, TypeSort.Job] : kinds, this.starBase, onSelect, onKind);
  }

  /** For the next `init`. */
  setStarBaseIndex(base = 0): void {
    this.starBase = base;
  }

  showLine(on: boolean): void {
    this.img_line.visible = on;
  }
}
