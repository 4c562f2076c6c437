import { TypeSort } from '#enums/ComEnums';
import { FilterBar, type FilterListener } from './FilterBar';

/** Filters heroes by one kind, or by camps and jobs. */
export class TypeSelectList extends FilterBar {
  init(kind: TypeSort, onSelect: FilterListener, canChange = false, onKind: FilterListener = null): void {
    const other = kind === TypeSort.Team ? TypeSort.Job : TypeSort.Team;
    this.start(canChange && kind !== TypeSort.Color ? [kind, other] : [kind], 0, onSelect, onKind);
  }

  protected override onChange(): void {
    this.changeKind();
  }
}
