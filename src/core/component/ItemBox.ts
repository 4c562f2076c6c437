import { AComponent } from './AComponent';

/** A cell of a list: it is given one item after another, and fills itself anew in `dataChanged`. */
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

  /** Shows `itemData`. Whatever the former item left on the cell has to go. */
  protected dataChanged(): void {}

  get selected(): boolean {
    return this._isSelect;
  }
  set selected(selected: boolean) {
    this._isSelect = selected;
  }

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
