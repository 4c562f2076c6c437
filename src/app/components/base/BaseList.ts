import { ItemBox } from '#core/component/ItemBox';
import { ScreenUpdate } from '#core/view/ScreenUpdate';
import { List, later, type Node, subjects } from '#engine';
import type { EmptyKind } from '#formats/emptyKinds';
import { ItemEmpty } from '../pop/ItemEmpty';

/** The player, team or guild that an item names, at most so many records deep. */
function nameIn(item: unknown, depth = 3): number | undefined {
  if (!depth || (item as object | null)?.constructor !== Object) return undefined;
  const { rid, teamId, faction } = item as { rid?: number; teamId?: number; faction?: { id: number } };
  const inner = () => Object.values(item as object).flatMap(each => nameIn(each, depth - 1) ?? [])[0];
  return rid ?? teamId ?? faction?.id ?? inner();
}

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
  private itemEmpty: ItemEmpty | null = null;
  /** The last content of `startAt`, its row (-1 if the player had scrolled before), and the scroll position there. */
  private start: { content: unknown; row: number; position: number } | null = null;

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
    else {
      super.array = items;
      this.start = null;
    }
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

  /**
   * Opens the list at its first wanted item, such as the first reward to claim; one that is in view at the top leaves it
   * there. Call it whenever the server's data has filled the list by `update`: only the first call scrolls, and afterwards
   * the player's own scrolling holds. Another `content`, such as the next chapter, opens at its own first wanted item, and
   * so does a new `array`.
   */
  startAt<Item>(isWanted: (item: Item) => boolean, content: unknown = null): void {
    const { start, scrollBar } = this;
    const items = this.array as Item[];
    if (!items.length || start?.content === content) return;
    // The player may have scrolled stored data before the first reply.
    const isMoved = !start && (scrollBar.value !== 0 || scrollBar.isHeld);
    this.start = { content, row: isMoved ? -1 : Math.max(0, items.findIndex(isWanted)), position: 0 };
    this.scrollToStart();
  }

  private scrollToStart(): void {
    const { start, scrollBar } = this;
    if (!start || start.row < 0) return;
    scrollBar.value = 0;
    this.scrollIntoView(start.row);
    if (scrollBar.value) this.scrollTo(start.row);
    start.position = scrollBar.value;
  }

  /** A page may give its list less room once its pictures have loaded. */
  protected override resized(): void {
    const isAtStart = this.start?.position === this.scrollBar.value;
    super.resized();
    if (isAtStart) this.scrollToStart();
  }

  protected override fillCell(cell: Node, index: number): void {
    // What others do may bring another player under a finger that is on its way.
    const name = nameIn(this.getItem(index));
    if (name !== undefined) subjects.set(cell, name, 'row');
    super.fillCell(cell, index);
  }

  override redraw(): void {
    const { value } = this.scrollBar;
    super.redraw();
    // A list that gets shorter may scroll back, which brings another player under a finger, too.
    const hasScrolledBack = this.scrollBar.value !== value;
    if (hasScrolledBack && nameIn(this.getItem(0)) !== undefined) subjects.set(this, {}, 'row');
  }

  private showEmptyState(): void {
    const { emptyText } = this;
    if (this.array.length || !emptyText) {
      this.itemEmpty?.destroy();
      this.itemEmpty = null;
      return;
    }
    this.itemEmpty ??= this.addChild(new ItemEmpty());
    this.itemEmpty.kind = this.emptyKind;
    this.itemEmpty.text = emptyText;
    this.itemEmpty.centerY = 0;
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
