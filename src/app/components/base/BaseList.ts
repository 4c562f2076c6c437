import { ItemBox } from '#core/component/ItemBox';
import { L } from '#core/config/L';
import { ScreenUpdate } from '#core/view/ScreenUpdate';
import { List, later, type Node } from '#engine';
import type { EmptyKind } from '#formats/emptyKinds';
import { ItemEmpty } from '../pop/ItemEmpty';

/** The game's list: it fills its cells with the items, and scrolls by touch only when they fill it. */
export class BaseList extends List {
  readonly $viewName = 'BaseList';
  /** Decide after each rendering whether touch scrolls. */
  isWantFix = true;
  /** Shown when the list is given no items, but not while it waits for its first ones. A number is a text id. */
  emptyText: string | number = '';
  /** Chooses the picture below that text. */
  emptyKind: EmptyKind = 'goods';
  private _isMove = true;
  private emptyNotice: ItemEmpty | null = null;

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

  override get array(): unknown[] {
    return super.array;
  }
  override set array(items: unknown[] | null) {
    if (ScreenUpdate.isRunning) super.update(items);
    else super.array = items;
    this.showEmptyState();
  }

  override update(items: unknown[] | null): void {
    super.update(items);
    this.showEmptyState();
  }

  override insertItem(index: number, item: unknown): void {
    super.insertItem(index, item);
    this.showEmptyState();
  }

  override deleteItem(index: number): void {
    super.deleteItem(index);
    this.showEmptyState();
  }

  private showEmptyState(): void {
    const { emptyText } = this;
    if (this.array.length || !emptyText) {
      this.emptyNotice?.destroy();
      this.emptyNotice = null;
      return;
    }
    this.emptyNotice ??= this.addChild(new ItemEmpty());
    this.emptyNotice.kind = this.emptyKind;
    this.emptyNotice.setTips(typeof emptyText === 'number' ? L.getLan(emptyText) : emptyText);
    this.emptyNotice.centerY = 0;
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
