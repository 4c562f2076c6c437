import { AComponent } from './AComponent';

/** Base of list cells. The list reuses a cell for other items, and calls `dataChanged` each time. */
export class ItemBox<Item = unknown> extends AComponent {
  static readonly Name = 'render';

  itemData?: Item;
  index = 0;
  protected _isSelect = false;

  constructor() {
    super();
    this.name = ItemBox.Name;
    this.soundClose = true;
  }

  /** The item, for code that runs only while the cell has one. */
  protected get item(): NonNullable<Item> {
    return this.itemData!;
  }

  /** Shows `item`. It must reset everything that the previous item may have set. */
  protected dataChanged(): void {}

  get selected(): boolean {
    return this._isSelect;
  }
  set selected(selected: boolean) {
    this._isSelect = selected;
    this.showSelected(selected);
  }

  /** Shows whether the cell is selected. A list may select it before it is created. */
  protected showSelected(_selected: boolean): void {}

  updateCell(item: Item, index = 0): void {
    this.itemData = item;
    this.index = index;
    if (this.$isCreated && this.$isAwaked) this.dataChanged();
  }

  override doCreateView(): void {
    super.doCreateView();
    if (this.itemData) this.dataChanged();
  }

  protected override onDestroy(): void {
    super.onDestroy();
    this.itemData = undefined;
  }
}
