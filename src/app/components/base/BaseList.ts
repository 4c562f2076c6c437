import { ItemBox } from '#core/component/ItemBox';
import { List, later, type Node } from '#engine';

/** The game's list: it fills its cells with the items, and scrolls by touch only when they fill it. */
export class BaseList extends List {
  readonly $viewName = 'BaseList';
  /** Decide after each rendering whether touch scrolls. */
  isWantFix = true;
  private _isMove = true;

  constructor() {
    super();
    this.renderHandler = this.onRender;
    this.on('rendered', this, this.fixLater);
  }

  /** Whether touch may scroll the list at all. */
  set isMove(on: boolean) {
    this._isMove = on;
    this.scrollBar.touch = on;
  }

  onRender = (cell: Node, index: number): void => {
    if (!(cell instanceof ItemBox)) return;
    cell.updateCell(this.getItem(index), index);
    cell.selected = index === this.selectedIndex;
  };

  private fixLater(): void {
    if (this.isWantFix) later.call(this, this.fix);
  }

  private fix(): void {
    const inView = this.direction === 'horizontal' ? this.columns : this.rows;
    if (this._isMove) this.scrollBar.touch = this.array.length >= inView;
  }
}

export { BaseList as AList };
